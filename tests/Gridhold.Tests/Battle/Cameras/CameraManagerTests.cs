/*
 * Checks where the battle camera stands, how large its view is and how it moves, with no battle
 * running. The tests order a move or an effect from CameraManager, let time pass with Run until it
 * has settled, and read Camera.Main or activeCam. Moves take time, so reading too early would give
 * a value from halfway.
 */
namespace Gridhold.Tests;

public sealed class CameraManagerTests : GameTest
{
    private readonly CameraManager cameras;

    public CameraManagerTests()
    {
        new SceneObject("[Event]").AddComponent<EventManager>();
        cameras = new SceneObject("[Cameras]").AddComponent<CameraManager>();
    }

    [Theory]
    [InlineData(LevelCameraPos.Top, 5f)]
    [InlineData(LevelCameraPos.Middle, 0.5f)]
    [InlineData(LevelCameraPos.Bottom, -5f)]
    public void The_fight_is_seen_at_the_height_of_the_level(LevelCameraPos place, float height)
    {
        Tick();
        cameras.AlignCamToPos(place);
        Run(0.6);
        Assert.Equal((new Vector2(0f, height), 15f), (Camera.Main!.Object.Position, Camera.Main.OrthographicSize));
        // The larger view belongs to one battle: after OnEndBattle the next alignment is back at
        // 15.
        cameras.ResizeBattleCamera(18f, 0.5f);
        Run(0.6);
        Assert.Equal(18f, Camera.Main.OrthographicSize);
        cameras.OnEndBattle();
        cameras.AlignCamToPos(place);
        Run(0.6);
        Assert.Equal(15f, Camera.Main.OrthographicSize);
    }

    [Fact]
    public void The_view_leans_toward_a_newcomer_until_it_has_come_near()
    {
        cameras.AlignCamToPos(LevelCameraPos.Middle);
        // The boss is 18 units below the middle height of 0.5, and the view settles at -4. That is
        // 4.5 units down, a lean toward him and not a move onto him.
        var boss = new SceneObject("boss") { Position = new Vector2(0f, -17.5f) };
        cameras.Welcome(boss);
        Run(3);
        Assert.Equal(-4f, Camera.Main!.Object.Position.Y, 0.05f);
        boss.Position = new Vector2(0f, -8f);
        Run(3);
        Assert.Equal(0.5f, Camera.Main.Object.Position.Y, 0.05f);
        cameras.Welcome(boss);
        // Leaning toward a newcomer that is destroyed must end as well, or the view would stay off
        // its place.
        boss.Position = new Vector2(0f, 17.5f);
        Run(3);
        boss.Destroy();
        Run(3);
        Assert.Equal(0.5f, Camera.Main.Object.Position.Y, 0.05f);
    }

    [Fact]
    public void Only_the_last_way_to_the_board_calls_back()
    {
        int first = 0, second = 0;
        // This way is still under way after 0.3 s when the second begins, which takes its place
        // together with its callback.
        cameras.OnMerge(() => first++);
        Run(0.3);
        cameras.OnMerge(() => second++);
        Run(0.6);
        Assert.Equal((0, 1), (first, second));
    }

    [Fact]
    public void A_shake_calms_down()
    {
        // The strength falls evenly from 2 to 0 over the half second, so it is about 1 at half
        // time.
        cameras.ShakeScreen(0.5f, 2f);
        Assert.Equal(2f, cameras.activeCam.NoiseAmplitude);
        Run(0.25);
        Assert.Equal(1f, cameras.activeCam.NoiseAmplitude, 0.15);
        Run(0.3);
        Assert.Equal(0f, cameras.activeCam.NoiseAmplitude);
    }

    [Fact]
    public void Points_behind_the_bars_are_not_on_screen()
    {
        Tick();
        // Points are turned from screen to world and judged again. Heights of 199 and 205 lie on
        // either side of the lower bar's edge, 219 from the top is behind the upper bar, and the
        // last point is just off the left side.
        Assert.False(cameras.IsPointOnScreen(cameras.ScreenToWorldPos(new Vector2(500f, 199f))));
        Assert.True(cameras.IsPointOnScreen(cameras.ScreenToWorldPos(new Vector2(500f, 205f))));
        Assert.False(cameras.IsPointOnScreen(cameras.ScreenToWorldPos(new Vector2(500f, Screen.Height - 219f))));
        Assert.False(cameras.IsPointOnScreen(cameras.ScreenToWorldPos(new Vector2(-1f, 900f))));
    }

    [Fact]
    public void The_second_camera_is_made_once_and_follows_the_size_of_the_first()
    {
        Camera second = cameras.GetRenderCam();
        Assert.Same(second, cameras.GetRenderCam());
        cameras.AlignCamToPos(LevelCameraPos.Middle);
        Run(0.7);
        // It takes on the size of 15 from the first camera, but leaves the interface layer out of
        // its picture.
        Assert.Equal((15f, false), (second.OrthographicSize, (second.CullingMask & Layers.Mask(Layers.UI)) != 0));
        cameras.CleanUpRenderCam();
        Assert.NotSame(second, cameras.GetRenderCam());
    }
}
