/*
 * Switches the three faces of one drag marker; Unavailable has no face of its own, so it shows
 * nothing.
 */
namespace Gridhold;

/// <summary>One drag marker.</summary>
public sealed class BattleGridHelperView : Component
{
    [Authored] public SceneObject objOn = null!;
    [Authored] public SceneObject objOff = null!;
    [Authored] public SceneObject objTut = null!;

    public void OnRefresh(BattleGridHelperType type)
    {
        // Clears the tutorial face too, which the lines below don't set.
        Reset();
        objOn.Active = type == BattleGridHelperType.Available;
        objOff.Active = type == BattleGridHelperType.OnHold;
    }

    public void Reset() => objOn.Active = objOff.Active = objTut.Active = false;

    public void OnTutorial() => objTut.Active = true;
}
