/*
 * Checks the ring of walls that the base control builds around the open cells of the board, and
 * how it changes when the board grows or a preview is shown. The constructor creates the cells,
 * opens only cell 2,3 and then initialises the control, because the walls follow from the cells
 * that are open at that moment. Walls are looked up by a "column,row" key, which may lie outside
 * the board.
 */
namespace Gridhold.Tests;

public sealed class BaseWallTests : GameTest
{
    private readonly BattleGridControl grid;
    private readonly BaseControl control;

    public BaseWallTests()
    {
        new SceneObject("[Events]").AddComponent<EventManager>();
        var root = new SceneObject("[Battle]");
        root.AddComponent<CameraManager>();
        root.AddComponent<VFXControl>();
        grid = root.AddComponent<BattleGridControl>();
        control = root.AddComponent<BaseControl>();
        BattleData.battleBase = new BattleBaseArgs { baseName = "battle_base_01" };
        grid.CreateCells();
        grid.gridArgs[2, 3].Unlock();
        Await(control.Init());
    }

    [Fact]
    public void A_ring_stands_around_the_open_cells()
    {
        Assert.Equal(["1,2", "1,3", "1,4", "2,2", "2,4", "3,2", "3,3", "3,4"], control.DictWallGridCoord.Keys.Order());
        control.GetMinMaxWallPoint(out Vector2 min, out Vector2 max);
        // World positions are the cell numbers less 2, so corners 1,2 and 3,4 lie at (-1, 0) and
        // (1, 2). The hitbox adds 0.4 to that span of 2.
        Assert.Equal((new Vector2(-1, 0), new Vector2(1, 2)), (min, max));
        BaseCollisionBox box = new SceneObject("box").AddComponent<BaseCollisionBox>().Init();
        Assert.Equal(new Vector2(2.4f), box.hitbox.Size);
    }

    [Fact]
    public void Growing_moves_one_side_and_leaves_the_others_standing()
    {
        BaseWall left = control.DictWallGridCoord["1,3"];
        BaseWall right = control.DictWallGridCoord["3,3"];
        grid.gridArgs[3, 3].Unlock();
        control.OnRefreshBaseWall();
        Assert.Same(left, control.DictWallGridCoord["1,3"]);
        Assert.False(Lifetime.Alive(right));
        // Two open cells in a row need a ring of 4 x 3 - 2 = 10. The old corner at 3,4 now stands
        // above an open cell and becomes a top wall.
        Assert.Equal(10, control.DictWallGridCoord.Count);
        Assert.Equal(BaseWallDirection.Top, control.DictWallGridCoord["3,4"].direction);
    }

    [Fact]
    public void A_preview_stays_grey_while_it_appears()
    {
        Rgba finished = control.DictWallGridCoord["1,3"].render.Color;
        control.OnBaseExpandPreview();
        Rgba planned = control.DictWallGridCoord["-1,3"].render.Color;
        Assert.True(planned.R < finished.R);
        Run(0.5);
        // Only the alpha may change during the fade; the grey has to last to its end.
        Assert.Equal(planned.WithAlpha(1f), control.DictWallGridCoord["-1,3"].render.Color);
    }

    [Fact]
    public void A_preview_leaves_nothing_behind()
    {
        control.OnBaseExpandPreview();
        // The preview rings the whole board of 5 x 7 cells: 7 x 9 - 35 = 28.
        Assert.Equal(28, control.DictWallGridCoord.Count);
        Assert.Contains("-1,-1", control.DictWallGridCoord.Keys);
        control.OnBaseExpandPreviewEnd();
        control.OnRefreshBaseWall();
        Assert.Equal(8, control.DictWallGridCoord.Count);
    }
}
