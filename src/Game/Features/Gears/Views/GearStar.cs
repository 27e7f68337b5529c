/*
 * Draws a star count by switching objects on and off: the longer Init sets how many places show,
 * then calls the shorter one to light them.
 */
namespace Gridhold;

/// <summary>A row of stars. Beyond its length they begin anew in red.</summary>
public sealed class GearStar : Component
{
    [Authored] private readonly List<SceneObject> stars = [];
    [Authored] private readonly List<SceneObject> fills = [];
    [Authored] private readonly List<SceneObject> reds = [];

    public void Init(int star, int maxStar)
    {
        for (int i = 0; i < stars.Count; i++) stars[i].Active = i < maxStar;
        Init(star);
    }

    public void Init(int star)
    {
        for (int i = 0; i < fills.Count; i++) fills[i].Active = i < star;
        // With five fills and star 7, i + 5 < 7 holds for i = 0 and 1, so two reds light up.
        for (int i = 0; i < reds.Count; i++) reds[i].Active = i + fills.Count < star;
    }
}
