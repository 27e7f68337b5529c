namespace Gridhold;

public sealed class LootDebug : DebuggerSharedMenu
{
    /// <param name="index">The kind of crate, from 1.</param>
    private void OnGetLoot(int index) => LootSystem.Instance.OnDebugGetLoot(index);
}
