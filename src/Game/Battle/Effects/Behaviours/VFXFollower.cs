/*
 * Ties an effect to a unit by giving a PositionConstraint the unit as source and the unit's mount
 * offset. It can also take on the unit's scale, which OnCleanUp undoes. While following, it
 * watches for the unit's end and then has itself cleaned up as an orphan.
 */
namespace Gridhold;

/// <summary>Goes along with a unit.</summary>
public sealed class VFXFollower : Component, IVFX_Behavior
{
    private Vector2 scaleMultiplier = Vector2.One;
    private IBattleActor? targetActor;
    private PositionConstraint? positionConstraint;

    /// <summary>From the middle of a unit of normal size.</summary>
    public Vector2 offset { get; set; }

    /// <summary>Takes the unit's size.</summary>
    public bool rescaleVFX { get; set; }

    public void OnCreateVFX(Vector2 startPos, Vector2 targetPos, float life) { }

    public void OnCreateVFX(Vector2 startPos, IBattleActor target, float life)
    {
        targetActor = target;
        if (target.gameObject.GetComponent<IVFX_Mountable>() is not { } mount)
        {
            VFXControl.Instance.CleanUpVFX(Object);
            return;
        }
        // Kept after cleanup, so an effect used again finds its constraint ready.
        positionConstraint ??= Object.GetOrAddComponent<PositionConstraint>();
        positionConstraint.Source = target.gameObject;
        positionConstraint.TranslationOffset = mount.GetMountOffset(offset);
        if (!rescaleVFX) return;
        scaleMultiplier = mount.GetMountScale();
        Object.LocalScale *= scaleMultiplier;
    }

    public void OnCleanUp()
    {
        targetActor = null;
        // Without a source the constraint no longer moves the object.
        if (positionConstraint is not null) positionConstraint.Source = null;
        // Undoes the multiplication made on creation. The factor is One where no scaling took
        // place, and going back to One keeps a second cleanup from dividing again.
        Object.LocalScale /= scaleMultiplier;
        scaleMultiplier = Vector2.One;
    }

    protected override void OnUpdate()
    {
        if (targetActor is not null && IBattleActor.IsNull(targetActor)) VFXControl.Instance.CleanUpOrphan(Object);
    }
}
