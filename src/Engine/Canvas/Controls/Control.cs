namespace Gridhold.Engine;

/// <summary>What the player acts on.</summary>
public abstract class Control : Component
{
    /// <summary>When off the control doesn't act. Presses and releases are still told to other components.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Whether it would act: switched on, and so are all groups above.</summary>
    public bool CanAct => Interactable && IsActiveAndEnabled && CanvasGroup.IsInteractable(Object);

    protected internal override void OnCreate() => Object.AddRect();
}
