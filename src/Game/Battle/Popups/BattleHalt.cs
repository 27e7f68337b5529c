namespace Gridhold;

/// <summary>
/// What halts the battle: popups, lessons and conversations. A boss may come while a skill is being chosen; the battle
/// goes on when the last of them is gone, whatever closed it.
/// </summary>
public static class BattleHalt
{
    private static readonly List<Component> holders = [];

    public static void Begin(Component holder)
    {
        if (!holders.Contains(holder)) holders.Add(holder);
        BattleBehaviourManager.Instance.SetPause(true);
    }

    public static void End(Component holder)
    {
        if (holders.Remove(holder)) Resume();
    }

    /// <summary>Lets the battle go on, unless something else still holds it or it is decided.</summary>
    public static void Resume()
    {
        holders.RemoveAll(static holder => !Alive(holder));
        if (holders.Count > 0 || !BattleBehaviourManager.Exists) return;
        if (BattleSystem.Instance.Phase is BattlePhase.Fallen or BattlePhase.Settled) return;
        BattleBehaviourManager.Instance.SetPause(false);
    }
}
