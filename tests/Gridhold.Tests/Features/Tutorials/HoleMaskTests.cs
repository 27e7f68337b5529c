/*
 * Tests the mask that covers the screen during a lesson and lets touches through over one target
 * only. IsRaycastLocationValid is true where the mask itself catches the touch, so false means the
 * hole.
 */
namespace Gridhold.Tests;

public sealed class HoleMaskTests : GameTest
{
    private readonly UITutHoleMask mask;
    private readonly SceneObject target;

    public HoleMaskTests()
    {
        var canvas = new SceneObject("canvas");
        canvas.AddComponent<Canvas>();
        target = new SceneObject("target", canvas);
        target.AddComponent<Image>();
        target.Rect!.Size = new Vector2(200f, 80f);
        target.Position = new Vector2(300f, 400f);
        // Added after the target, so the mask lies above it.
        var shade = new SceneObject("shade", canvas);
        shade.AddRect().Stretch();
        mask = shade.AddComponent<UITutHoleMask>();
    }

    [Fact]
    public void Touches_get_through_the_hole_only()
    {
        // Before a target is set there is no hole, not even here.
        Assert.True(mask.IsRaycastLocationValid(target.Position));
        mask.SetTarget(target, 10f);
        Assert.Equal(target, HitTest.At(new Vector2(300f, 400f)));
        // The curved corners are open, too.
        Assert.Equal(target, HitTest.At(new Vector2(201f, 361f)));
        // The target is 200 wide around x = 300, so its edge is at 200, and 198 is already
        // outside.
        Assert.Equal(mask.Object, HitTest.At(new Vector2(198f, 361f)));
        mask.StopMask();
        Assert.False(mask.Object.Active);
    }

    [Fact]
    public void The_hole_follows_its_button()
    {
        mask.SetTarget(target, 10f);
        Run(0.6);
        target.Position = new Vector2(700f, 1200f);
        Tick();
        Assert.True(mask.IsRaycastLocationValid(new Vector2(300f, 400f)));
        Assert.False(mask.IsRaycastLocationValid(new Vector2(700f, 1200f)));
        target.Destroy();
        // A destroyed target leaves no hole behind.
        Assert.True(mask.IsRaycastLocationValid(new Vector2(700f, 1200f)));
    }
}
