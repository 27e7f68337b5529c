/*
 * Hands a button press on to the handbook system's unlocking.
 */
namespace Gridhold;

public sealed class HandbookDebug : DebuggerSharedMenu
{
    private void OnUnlockAll() => HandbookSystem.Instance.OnDebugUnlockAll();
}
