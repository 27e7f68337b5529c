/*
 * Builds the list of past fights anew from the saved log at each opening, one cloned slot per
 * entry.
 */
namespace Gridhold;

/// <summary>The last fights, the newest first.</summary>
public sealed class ArenaViewLog : Component
{
    [Authored] private readonly ArenaViewLogSlot logTemplate = null!;
    [Authored] private readonly SceneObject rectContent = null!;
    [Authored] private readonly ScrollView scrollRect = null!;
    [Authored] private readonly SceneObject objEmpty = null!;

    public void Open()
    {
        Object.Active = true;
        rectContent.DestroyChildren();
        List<UserArenaLog> logs = GameData.userData.userArena.arenaLogList;
        objEmpty.Active = logs.Count == 0;
        for (int i = logs.Count - 1; i >= 0; i--)
        {
            // The slot gets the entry's position in the saved log, not its row: with three entries
            // 2, 1, 0. A revenge finds its entry by it.
            logTemplate.Clone(rectContent).Init(i, logs[i], ArenaSystem.FindOpponent(logs[i]));
        }
        scrollRect.VerticalPosition = 1f;
    }

    public void Close() => Object.Active = false;
}
