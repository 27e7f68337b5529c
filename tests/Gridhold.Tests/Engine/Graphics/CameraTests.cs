/*
 * Checks how a camera maps between world and screen, and how a CameraBrain steers it by virtual
 * cameras. The constructor makes the one real camera; tests add a brain to it and create views
 * with the View helper. The brain works as game time passes, so tests let time run with Tick or
 * Run before they read the camera's position and size.
 */
namespace Gridhold.Tests;

public sealed class CameraTests : GameTest
{
    private readonly Camera camera;

    public CameraTests() => camera = new SceneObject("main").AddComponent<Camera>();

    [Fact]
    public void Screen_and_world_fit_together()
    {
        camera.Object.Position = new Vector2(3, 5);
        Assert.Equal(Screen.Size / 2f, camera.WorldToScreen(new Vector2(3, 5)));
        // World height 20 is 15 above the camera and meets the top edge at 1920, so the half
        // height is 15 units. The half width is then 15 * 1080 / 1920 = 8.4375, and the lower left
        // corner lies at 3 - 8.4375 and 5 - 15 = -10.
        Assert.Equal(new Vector2(540, 1920), camera.WorldToScreen(new Vector2(3, 20)));
        Vector2 point = camera.ScreenToWorld(new Vector2(0, 0));
        Assert.Equal((3 - 8.4375f, -10f), (point.X, point.Y));
        Assert.Same(camera, Camera.Main);
    }

    [Fact]
    public void The_brain_cuts_to_the_first_view_and_blends_to_the_next()
    {
        CameraBrain brain = camera.AddComponent<CameraBrain>();
        VirtualCamera home = View("home", 0, 10);
        Tick();
        Assert.Equal((home, 10f), (brain.Active, camera.OrthographicSize));

        // The view made later takes over. After 0.25 seconds the camera is about half way, near x
        // 4 and size 15; by 0.55 the blend is over.
        VirtualCamera battle = View("battle", 8, 20);
        Run(0.25);
        Assert.Equal(4f, camera.Object.Position.X, 1f);
        Assert.InRange(camera.OrthographicSize, 13f, 17f);
        Run(0.3);
        Assert.Equal((battle, 8f, 20f, false), (brain.Active, camera.Object.Position.X, camera.OrthographicSize, brain.IsBlending));

        // With the newer view off, the brain falls back to home. A blend time of zero makes that a
        // cut within one tick.
        battle.Enabled = false;
        brain.BlendTime = 0f;
        Tick();
        Assert.Equal(0f, camera.Object.Position.X);
    }

    [Fact]
    public void A_view_follows_at_its_distance_and_a_shake_comes_to_rest()
    {
        CameraBrain brain = camera.AddComponent<CameraBrain>();
        VirtualCamera view = View("view", 1, 10);
        var ship = new SceneObject("ship");
        // The view stands 1 to the right of the ship when it starts to follow and keeps that
        // distance, so a ship at 5,5 puts the camera at 6,5.
        view.Follow = ship;
        ship.Position = new Vector2(5, 5);
        Tick(2);
        Assert.Equal(new Vector2(6, 5), camera.Object.Position);
        // The shake lasts 0.2 seconds: three ticks are still inside it, and 0.3 seconds more are
        // past its end. The camera must then return exactly.
        brain.Shake(1f, 0.2f);
        Tick(3);
        Assert.NotEqual(new Vector2(6, 5), camera.Object.Position);
        Run(0.3);
        Assert.Equal(new Vector2(6, 5), camera.Object.Position);
    }

    private static VirtualCamera View(string name, float x, float size)
    {
        var view = new SceneObject(name) { Position = new Vector2(x, 0) }.AddComponent<VirtualCamera>();
        view.OrthographicSize = size;
        return view;
    }
}
