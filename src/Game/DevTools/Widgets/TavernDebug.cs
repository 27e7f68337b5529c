/*
 * Hands a button press on to the tavern system's token grant.
 */
namespace Gridhold;

public sealed class TavernDebug : DebuggerSharedMenu
{
    private void OnGetToken() => TavernSystem.Instance.OnGetToken();
}
