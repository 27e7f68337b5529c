/*
 * Drives a scroll view through drags, flicks, the wheel and direct positions, and a recycling list
 * built on the same view. The window is 1000 high and the content 3000, so the content can travel
 * 2000. Most tests measure this by Top, the upper edge of the content: 1000 at the beginning of
 * the list and 3000 at its end. VerticalPosition runs the other way, from 1 at the beginning to 0
 * at the end.
 */
namespace Gridhold.Tests;

public sealed class ScrollTests : CanvasTest
{
    private readonly ScrollView view;
    private readonly SceneObject content;

    public ScrollTests()
    {
        SceneObject window = Box("view", 0f, 0f, 600f, 1000f);
        window.AddComponent<Image>();
        window.AddComponent<Mask>();
        content = Box("content", 0f, 0f, 600f, 3000f, window);
        view = new ScrollView();
        // No Content is named, yet the window's child is what scrolls. It was made with its upper
        // edge at 3000; once the view is attached and ticked, that edge stands at 1000.
        window.AddComponent(view);
        Tick();
    }

    private float Top => content.ToWorld(content.Rect!.Max).Y;

    [Fact]
    public void It_begins_at_the_top_and_goes_where_it_is_told()
    {
        Assert.Equal((1000f, 1f), (Top, view.VerticalPosition));
        view.VerticalPosition = 0f;
        Assert.Equal(3000f, Top);
        // Values outside 0 to 1 are clamped, so 7 means the beginning.
        view.VerticalPosition = 7f;
        Assert.Equal((1000f, 1f), (Top, view.VerticalPosition));
    }

    [Fact]
    public void It_follows_the_finger_and_the_button_below_does_not_click()
    {
        bool clicked = false;
        MakeButton("button", 100f, 300f, parent: content).OnClick.Add(() => clicked = true);
        // Starts on the button and moves 400 up, which the content follows. The release must not
        // count as a click.
        Player.Drag(new Vector2(200f, 350f), new Vector2(200f, 750f), 0.3);
        Assert.Equal(1400f, Top, 1f);
        Assert.False(clicked);
        Player.Wait(1);
        // Without a flick nothing glides on after the release.
        Assert.Equal(1400f, Top, 1f);
    }

    [Fact]
    public void A_flick_goes_on_and_an_overpull_springs_back()
    {
        Player.Drag(new Vector2(200f, 300f), new Vector2(200f, 700f), 0.1, flick: true);
        float released = Top;
        Player.Wait(3);
        Assert.True(Top > released + 200f);

        view.VerticalPosition = 1f;
        Pointer.Down(new Vector2(200f, 800f));
        Pointer.Move(new Vector2(200f, 300f));
        Tick();
        // The finger pulls 500 past the beginning. The content follows only in part, otherwise its
        // edge would be at 500.
        Assert.InRange(Top, 600f, 999f);
        Pointer.Up(new Vector2(200f, 300f));
        Player.Wait(2);
        Assert.Equal(1000f, Top, 1f);
    }

    [Fact]
    public void The_wheel_moves_it_and_stops_at_the_ends()
    {
        Player.Wheel(new Vector2(200f, 500f), -2f);
        Player.Wait(1);
        Assert.InRange(Top, 1200f, 1500f);
        // Far more turns than the list is long, to show that the end holds at 3000.
        for (int i = 0; i < 30; i++) Player.Wheel(new Vector2(200f, 500f), -3f);
        Player.Wait(1);
        Assert.Equal(3000f, Top, 1f);
    }

    [Fact]
    public void A_list_that_lies_on_its_side_leaves_other_drags_to_the_one_around_it()
    {
        SceneObject strip = Box("strip", 0f, 300f, 600f, 200f, content);
        strip.AddComponent<Image>();
        SceneObject tiles = Box("tiles", 0f, 300f, 2000f, 200f, strip);
        var inner = new ScrollView { Content = tiles, Horizontal = true, Vertical = false };
        strip.AddComponent(inner);
        Tick();
        Player.Drag(new Vector2(300f, 400f), new Vector2(100f, 410f), 0.3);
        float moved = inner.Offset.X;
        // The finger moves 200 to the left; up to 20 may be lost before the movement counts as a
        // drag.
        Assert.InRange(moved, 180f, 200f);
        Assert.Equal(1000f, Top);
        Player.Drag(new Vector2(300f, 400f), new Vector2(310f, 700f), 0.3);
        Assert.Equal(moved, inner.Offset.X);
        // This drag is mostly upright, so the outer view takes it and the strip keeps its offset.
        Assert.InRange(Top, 1280f, 1300f);
    }

    [Fact]
    public void A_long_list_keeps_only_the_cells_in_sight()
    {
        var bound = new List<int>();
        RecyclingList list = view.Object.AddComponent<RecyclingList>();
        (list.ItemCount, list.CellSize, list.Spacing) = (900, new Vector2(600f, 100f), 10f);
        list.CreateCell = parent => new SceneObject("cell", parent);
        list.Bind = (_, index) => bound.Add(index);
        list.Reload();
        // Cells begin every 110 units, so the one at index 9 starts at 990 and still shows 10 of
        // its height. Reload binds at once, without a Tick.
        Assert.Equal(Enumerable.Range(0, 10), bound);
        Assert.Equal((900 * 110f) - 10f, content.Rect!.Height);

        bool arrived = false;
        list.JumpTo(500, 0.5f, () => arrived = true);
        Player.Wait(0.6);
        Assert.True(arrived);
        // The cell asked for stands at the upper edge of the window, so its middle is half a cell
        // below 1000.
        Assert.Equal(1000f - 50f, list.CellAt(500)!.Position.Y, 1f);
        Assert.Equal("cell 500", list.CellAt(500)!.Name);
        Assert.Null(list.CellAt(0));
        // Cells are reused: after passing hundreds of items, the content holds barely more than
        // fit in sight.
        Assert.InRange(content.Children.Count, 10, 12);

        bound.Clear();
        list.RefreshVisible();
        Assert.Contains(505, bound);
        list.JumpTo(899);
        // The last cell can't reach the top. The list stops at its end, with this cell's lower
        // edge at 0.
        Assert.Equal(50f, list.CellAt(899)!.Position.Y, 1f);

        list.ItemCount = 3;
        list.Reload();
        // Surplus cells may remain as inactive children, hence the count of active ones only.
        Assert.Equal(3, content.Children.Count(cell => cell.Active));
        Assert.Equal(1000f, Top);
    }
}
