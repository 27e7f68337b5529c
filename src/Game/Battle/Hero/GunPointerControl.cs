/*
 * Turns the gun in each late update toward the aim centre of its hero's target; with no trackable
 * target it keeps its last rotation.
 */
namespace Gridhold;

/// <summary>Turns a gun toward what its hero aims at.</summary>
public sealed class GunPointerControl : BattleBehaviour
{
    [Authored]
    public SceneObject gunTrans = null!;

    /// <summary>
    /// Looked up on first use and kept.
    /// </summary>
    private UB_Controlable? controlableShip;

    private IBattleActor? Target =>
        (controlableShip ??= Object.GetComponentInParent<UB_Controlable>())?.m_target;

    public override void BattleLateUpdate()
    {
        if (Target is { } target && !IBattleActor.IsUntrackable(target))
        {
            gunTrans.Rotation = (target.aimCenter - Object.Position).ToRotation();
        }
    }
}
