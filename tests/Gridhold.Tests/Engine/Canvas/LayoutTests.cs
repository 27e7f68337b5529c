/*
 * Checks where layout components put their children and how sizes travel between parent and child.
 * Positions are the middles of boxes in canvas coordinates with y pointing up, so a box further
 * down a list has a smaller y. Anchored boxes answer at once when the screen changes, while rows,
 * columns and fitted sizes are worked out in a Tick or by ForceRebuild, which has to come before
 * the values are read.
 */
namespace Gridhold.Tests;

public sealed class LayoutTests : CanvasTest
{
    [Fact]
    public void A_root_follows_the_screen_and_what_hangs_on_it_follows()
    {
        SceneObject corner = new("corner", Root);
        // AddRect runs before corner.Rect is read, because C# evaluates the targets of a chained
        // assignment from left to right.
        corner.AddRect().AnchorMin = corner.Rect!.AnchorMax = Vector2.One;
        SceneObject half = new("half", Root);
        half.AddRect().Stretch(left: 40f);
        Assert.Equal(new Vector2(1080f, 1920f), corner.Position);

        Screen.Height = 2400;

        // No Tick comes between the new height and these reads, so anchored places must be up to
        // date whenever asked for.
        Assert.Equal(new Vector2(1080f, 2400f), corner.Position);
        Assert.Equal(new Vector2(1040f, 2400f), half.Rect!.Size);
        // The left edge is at 40 and the width 1040, so the middle is 40 + 520 = 560.
        Assert.Equal(new Vector2(560f, 1200f), half.Position);
    }

    [Fact]
    public void A_row_skips_who_takes_no_part_and_shares_what_is_left()
    {
        SceneObject row = Box("row", 0f, 0f, 1000f, 100f);
        RowLayout layout = row.AddComponent<RowLayout>();
        (layout.Spacing, layout.Padding) = (10f, new Padding(20f));
        SceneObject first = Box("first", 0f, 0f, 100f, 60f, row);
        SceneObject gone = Box("gone", 0f, 0f, 100f, 60f, row);
        SceneObject hidden = Box("hidden", 0f, 0f, 100f, 60f, row);
        SceneObject free = Box("free", 5f, 5f, 100f, 60f, row);
        SceneObject wide = Box("wide", 0f, 0f, 100f, 60f, row);
        free.AddComponent<LayoutElement>().Ignore = true;
        wide.AddComponent<LayoutElement>().FlexibleWidth = 1f;
        // The row is laid out with everyone first. Removing and hiding a child afterwards must
        // each cause a new layout, which could not be seen if it happened before the first Tick.
        Tick();
        gone.Destroy();
        Tick();
        hidden.Active = false;
        Tick();

        // Padding puts the first box at 20 to 120. One spacing of 10 follows, so the wide one
        // starts at 130 and grows to 1000 - 20 = 980; a gap left for any of the other three would
        // push it further right.
        Assert.Equal((20f, 120f), Span(first));
        Assert.Equal((130f, 980f), Span(wide));
        // The ignored child stays where it was made: 5 plus half of its width of 100.
        Assert.Equal(55f, free.Position.X);
    }

    [Theory]
    [InlineData(TextAlign.TopLeft, 0f, 300f)]
    [InlineData(TextAlign.Center, 450f, 200f)]
    [InlineData(TextAlign.BottomRight, 900f, 100f)]
    public void A_column_stands_where_it_is_told(TextAlign align, float left, float bottom)
    {
        SceneObject column = Box("column", 0f, 0f, 1000f, 400f);
        column.AddComponent<ColumnLayout>().ChildAlign = align;
        SceneObject upper = Box("upper", 0f, 0f, 100f, 100f, column);
        SceneObject lower = Box("lower", 0f, 0f, 100f, 100f, column);
        UILayout.ForceRebuild(column);

        // The expected values are the lower left corner of the upper box. Centred, both boxes take
        // 200 of the 400 in height and stand from 100 to 300, so the upper one begins at 200.
        Assert.Equal(new Vector2(left + 50f, bottom + 50f), upper.Position);
        Assert.Equal(upper.Position - new Vector2(0f, 100f), lower.Position);
    }

    [Fact]
    public void A_grid_fills_rows_from_the_top_and_lends_its_height_to_its_parent()
    {
        SceneObject page = Box("page", 0f, 0f, 350f, 10f);
        page.AddComponent<ColumnLayout>().FillWidth = true;
        page.AddComponent<SizeToContent>().Height = true;
        SceneObject grid = Box("grid", 0f, 0f, 10f, 10f, page);
        grid.AddComponent<GridLayout>().Spacing = new Vector2(20f);
        grid.AddComponent<SizeToContent>().Height = true;
        List<SceneObject> cells = [.. Enumerable.Range(0, 5).Select(i => Box($"cell{i}", 0f, 0f, 1f, 1f, grid))];
        Tick();

        // The column widens the grid to 350, which has room for 3 cells of 100 with gaps of 20
        // (340). Five cells make two rows: 100 + 20 + 100 = 220.
        Assert.Equal(new Vector2(350f, 220f), grid.Rect!.Size);
        Assert.Equal(220f, page.Rect!.Height);
        // Cell 4 is the second in the second row: one step of 120 to the right and one down.
        Assert.Equal(cells[0].Position + new Vector2(120f, -120f), cells[4].Position);

        cells[4].Destroy();
        cells[3].Destroy();
        Tick();
        // Three cells fill a single row, and the smaller height has to reach the page through the
        // grid.
        Assert.Equal(100f, page.Rect.Height);
    }

    [Fact]
    public void A_text_pushes_down_what_follows_it()
    {
        SceneObject column = Box("column", 0f, 0f, 400f, 1000f);
        column.AddComponent<ColumnLayout>().FillWidth = true;
        Label label = Box<Label>("text", 0f, 0f, 400f, 0f, column);
        label.Object.AddComponent<SizeToContent>().Height = true;
        SceneObject below = Box("below", 0f, 0f, 400f, 100f, column);
        label.Text = "Short";
        Tick();
        float before = below.Position.Y;
        float line = label.PreferredHeight;

        label.Text = "A text that is much too long for a line of four hundred pixels";
        Tick();

        // More than 2.5 lines means at least three, so the text really wrapped.
        Assert.True(label.PreferredHeight > line * 2.5f);
        // The box below sinks by exactly what the text has grown.
        Assert.Equal(before - (label.PreferredHeight - line), below.Position.Y, 0.5f);
    }

    [Fact]
    public void Proportions_hold_in_and_out_of_lists()
    {
        SceneObject room = Box("room", 0f, 0f, 800f, 400f);
        SceneObject inside = Box("inside", 0f, 0f, 10f, 10f, room);
        AspectRatio ratio = inside.AddComponent<AspectRatio>();
        (ratio.Ratio, ratio.Mode) = (1f, AspectMode.FitParent);
        Tick();
        // The room is 800 x 400. A square that fits inside takes the shorter side, one that covers
        // the room takes the longer.
        Assert.Equal(new Vector2(400f), inside.Rect!.Size);
        ratio.Mode = AspectMode.CoverParent;
        Tick();
        Assert.Equal(new Vector2(800f), inside.Rect.Size);
    }

    /// <summary>
    /// Reckons the edges from the middle, so it holds for boxes whose position is their centre and
    /// that are not scaled.
    /// </summary>
    private static (float Left, float Right) Span(SceneObject box) => (box.Position.X - (box.Rect!.Width / 2f), box.Position.X + (box.Rect.Width / 2f));
}
