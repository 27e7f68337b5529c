namespace Gridhold;

public sealed class DebuggerServerProgress : Component
{
    private void OnSaveLocal() => GameData.OnSave();
}
