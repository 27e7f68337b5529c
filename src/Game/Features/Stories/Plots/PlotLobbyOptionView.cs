/*
 * Shows one answer while there is a choice, and hides through Reset once it is made.
 */
namespace Gridhold;

/// <summary>An answer to choose.</summary>
public sealed class PlotLobbyOptionView : Component
{
    [Authored] private readonly Label textContent = null!;

    public void Init(string content)
    {
        Object.Active = true;
        textContent.Text = content;
    }

    public void Reset() => Object.Active = false;
}
