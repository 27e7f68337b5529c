namespace Gridhold.Engine;

/// <summary>Fades, disables or opens to touches everything on and below its object.</summary>
public sealed class CanvasGroup : Component
{
    public float Alpha { get; set; } = 1f;

    /// <summary>When off, the controls below don't act; touches are still swallowed.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>When off, touches go through to what lies behind.</summary>
    public bool BlocksRaycasts { get; set; } = true;

    /// <summary>Whether no group on the object or above it is switched off.</summary>
    public static bool IsInteractable(SceneObject sceneObject)
    {
        for (SceneObject? above = sceneObject; above is not null; above = above.Parent)
        {
            if (above.GetComponent<CanvasGroup>() is { Enabled: true, Interactable: false }) return false;
        }
        return true;
    }
}
