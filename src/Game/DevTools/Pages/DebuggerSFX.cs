namespace Gridhold;

public sealed class DebuggerSFX : Component
{
    [Authored] private readonly TextInput inputField = null!;

    private void OnDebugPlay() => AudioControl.Instance.PlaySFX(inputField.Text);

    private void OnDebugStop() => AudioControl.Instance.StopSFX(inputField.Text);
}
