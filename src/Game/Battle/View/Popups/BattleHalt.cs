namespace Gridhold;

/// <summary>
/// The popups that halt the battle. A boss may come while a skill is being chosen; the battle goes on when the last of
/// them is gone, whatever closed it.
/// </summary>
public static class BattleHalt
{
    private static readonly List<PopupBase> holders = [];

    public static void Begin(PopupBase popup)
    {
        if (!holders.Contains(popup)) holders.Add(popup);
        BattleBehaviourManager.Instance.SetPause(true);
    }

    public static void End(PopupBase popup)
    {
        if (holders.Remove(popup)) Resume();
    }

    /// <summary>Lets the battle go on, unless something else still holds it or it is decided.</summary>
    public static void Resume()
    {
        holders.RemoveAll(static popup => !Alive(popup));
        if (holders.Count > 0 || !BattleBehaviourManager.Exists) return;
        if (BattleSystem.Instance.Phase is BattlePhase.Fallen or BattlePhase.Settled) return;
        BattleBehaviourManager.Instance.SetPause(false);
    }
}
