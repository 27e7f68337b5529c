namespace Gridhold;

/// <summary>A mode page: exactly one is shown at a time.</summary>
public abstract class UIMode : Component
{
    public virtual void Activate() { }

    public virtual void Deactivate() { }

    protected override void OnDestroy() => Deactivate();
}
