/*
 * Base for effects that tint a unit through its IVFX_ColorChangable. Creation with a target finds
 * that component, lets the subclass prepare in OnBegin, applies FirstColor and registers for
 * battle updates. UpdateColor then runs in each late update until OnCleanUp gives the body its own
 * colour back.
 */
namespace Gridhold;

/// <summary>An effect that shows in the colour of a body.</summary>
public abstract class VFXActorColor : BattleBehaviour, IVFX_Behavior
{
    private IVFX_ColorChangable? vfxColorChangable;
    private IBattleActor? targetActor;

    protected abstract Rgba FirstColor { get; }

    /// <summary>
    /// Without a unit there is nothing to tint, so this overload does nothing.
    /// </summary>
    public void OnCreateVFX(Vector2 startPos, Vector2 targetPos, float life) { }

    public void OnCreateVFX(Vector2 startPos, IBattleActor target, float life)
    {
        targetActor = target;
        vfxColorChangable = target.gameObject.GetComponent<IVFX_ColorChangable>();
        if (vfxColorChangable is null)
        {
            VFXControl.Instance.CleanUpVFX(Object);
            return;
        }
        OnBegin();
        ChangeColor(FirstColor);
        BattleBehaviourManager.Instance.RegisterBehaviour(this);
    }

    public void OnCleanUp()
    {
        BattleBehaviourManager.Instance.UnregisterBehaviour(this);
        // A unit that is gone has no colour to restore.
        if (!IBattleActor.IsNull(targetActor)) ResetColor();
        targetActor = null;
        vfxColorChangable = null;
    }

    public override void BattleLateUpdate()
    {
        // A plain null means no target is set; IsNull below also recognises a unit that has since
        // gone, whose effect is then cleaned up as an orphan.
        if (targetActor is null) return;
        if (IBattleActor.IsNull(targetActor)) VFXControl.Instance.CleanUpOrphan(Object);
        else UpdateColor();
    }

    protected virtual void OnBegin() { }

    protected abstract void UpdateColor();

    protected void ChangeColor(Rgba color) => vfxColorChangable?.ChangeRendererColor(color);

    protected void ResetColor() => vfxColorChangable?.ResetRendererColor();
}
