/*
 * Creates units and constructs on behalf of summoners and tracks them in one list per summoner ID.
 * Battle action events open and close summoning and reset the lists. In between, TryCreateSummon
 * checks the limit, settles the position, creates the summonee and records it, while the remove
 * event takes it off its list and so frees a place. Buff updates reach the summonees already
 * listed; later ones get their modifiers from their own request.
 */
namespace Gridhold;

/// <summary>
/// The one entry for summons. It keeps every summoner to its limit and the ground units off blocked cells. Summoning is
/// open from the start of a wave until the wave is won.
/// </summary>
public sealed class BattleSummonManage : Singleton<BattleSummonManage>
{
    /// <summary>
    /// Keyed by summoner ID. The size of a list is what the limit is checked against, so each
    /// removal has to be reported by event.
    /// </summary>
    private readonly Dictionary<string, List<ISummonnee>> summonDict = [];

    public bool isActivated { get; private set; }

    /// <summary>Gives none when summoning is closed or the summoner has all it may have.</summary>
    public ISummonnee? TryCreateSummon(SummonArgs summonArgs, bool safePosCheck)
    {
        if (!isActivated)
        {
            Log.Error("召唤管理器未在该时段开启，请检查召唤时机是否正确!");
            return null;
        }
        List<ISummonnee> summonees = SummoneesOf(summonArgs.summonnerID);
        // With a limit of 3, two summonees let a third in, and three refuse the next without a log
        // entry; four are logged as an error and refused too. A limit of 0 allows none, a negative
        // one skips the check.
        if (summonArgs.summonLimit >= 0 && summonees.Count >= summonArgs.summonLimit)
        {
            if (summonees.Count > summonArgs.summonLimit) Log.Error($"有超过数量上限的召唤物出现!!! {Describe(summonArgs)}");
            return null;
        }
        Vector2 position = summonArgs.summonPosition;
        if (safePosCheck) position = RawPosToSafePos(position, summonArgs);
        if (Create(summonArgs, position) is not { } summonee)
        {
            Log.Error($"创建召唤物失败! {Describe(summonArgs)}");
            return null;
        }
        // The summonee learns its summoner's ID here, and OnRemove later finds the list by that
        // ID. It is listed last, so a failed creation takes up no place. The modifiers may be null
        // and are passed on as they are.
        summonee.OnSummon(summonArgs.summonnerID);
        summonee.ApplySummonModify(summonArgs.summonModifiers);
        summonees.Add(summonee);
        return summonee;
    }

    /// <summary>What flies may appear anywhere; all others only where they can stand.</summary>
    public Vector2 RawPosToSafePos(Vector2 rawPos, SummonArgs summonArgs) =>
        RawPosToSafePos(
            rawPos,
            summonArgs.summonneeType != BattleActorType.Unit
                || !GameData.allUnit.TryGetValue(summonArgs.summonneeName, out UnitArgs? row)
                || row.motionType == ActorLayer.Land);

    /// <summary>
    /// Without a map, even a ground unit keeps the raw position.
    /// </summary>
    public Vector2 RawPosToSafePos(Vector2 rawPos, bool grounded) =>
        grounded && MapNodeControl.Exists ? MapNodeControl.Instance.GetClosestAvailableGridAtPos(rawPos) : rawPos;

    /// <summary>
    /// An unknown summoner counts as 0 and gets no entry here, unlike in SummoneesOf.
    /// </summary>
    public int GetCurrentSummonAmount(string summonerID) =>
        summonDict.TryGetValue(summonerID, out List<ISummonnee>? summonees) ? summonees.Count : 0;

    public void OnBattleStart()
    {
        summonDict.Clear();
        isActivated = true;
    }

    /// <summary>The wave is won: everyone goes home.</summary>
    public void OnCleanUpSummon()
    {
        // Closed before anyone is sent back, so that a summon requested meanwhile is refused.
        isActivated = false;
        // Works on a copy, because sending one back may raise the remove event, which changes the
        // lists during the loop. It may also end another summonee further on, hence the Alive
        // check.
        foreach (ISummonnee summonee in summonDict.Values.SelectMany(summonees => summonees).ToArray())
        {
            if (Alive(summonee)) summonee.SendSummonneeBack();
        }
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        EventManager.StartListening<SummonneeBuffUpdateArgs>(EventNameUnit.EVENT_SUMMON_ON_BUFF_UPDATE, OnBuffUpdate);
        EventManager.StartListening<SummonneeRemoveArgs>(EventNameUnit.EVENT_SUMMON_ON_SUMMONNEE_REMOVE, OnRemove);
        EventManager.StartListening<BattleActionArgs>(EventNameAction.EVENT_ON_BATTLE_ACTION, OnBattleAction);
    }

    protected override void OnDestroy()
    {
        summonDict.Clear();
        base.OnDestroy();
    }

    /// <summary>
    /// Gives the stored list itself, not a copy, so what the caller adds is tracked at once.
    /// </summary>
    private List<ISummonnee> SummoneesOf(string summonerID)
    {
        if (!summonDict.TryGetValue(summonerID, out List<ISummonnee>? summonees))
        {
            summonDict.Add(summonerID, summonees = []);
        }
        return summonees;
    }

    /// <summary>
    /// A name missing from its table falls through to default and gives null, which TryCreateSummon
    /// logs. Mind the argument order: the level follows the side for a unit, but precedes the
    /// position for a construct.
    /// </summary>
    private static ISummonnee? Create(in SummonArgs args, Vector2 position)
    {
        switch (args.summonneeType)
        {
            case BattleActorType.Unit when GameData.allUnit.ContainsKey(args.summonneeName):
                return UnitSystem.Instance.CreateUnit(
                    args.summonneeName,
                    position,
                    args.isEnemy,
                    args.summonneeLevel,
                    true,
                    args.damageStatsName,
                    true);
            case BattleActorType.Construction when GameData.allConstruct.ContainsKey(args.summonneeName):
                return ConstructSystem.Instance.CreateConstruct(
                    args.summonneeName,
                    args.summonneeLevel,
                    position,
                    args.isEnemy,
                    true,
                    args.damageStatsName);
            default:
                return null;
        }
    }

    private static string Describe(in SummonArgs args) => $"Summonner ID: {args.summonnerID}, Summonnee Name: {args.summonneeName}";

    /// <summary>
    /// A summoner without a list is passed over silently, as it may not have summoned yet. The copy
    /// lets a summonee leave the list while modifiers are being applied.
    /// </summary>
    private void OnBuffUpdate(SummonneeBuffUpdateArgs args)
    {
        if (!summonDict.TryGetValue(args.summonerID, out List<ISummonnee>? summonees)) return;
        foreach (ISummonnee summonee in summonees.ToArray()) summonee.ApplySummonModify(args.buffList);
    }

    /// <summary>
    /// A removal that arrives after the lists were cleared finds no summoner and only leaves a
    /// warning.
    /// </summary>
    private void OnRemove(SummonneeRemoveArgs args)
    {
        ISummonnee summonee = args.summonnee;
        if (summonDict.TryGetValue(summonee.summonnerID, out List<ISummonnee>? summonees)) summonees.Remove(summonee);
        else
        {
            Log.Warning(
                $"未找到召唤者ID! Summonner ID: {summonee.summonnerID}, Summonnee Name: {summonee.summonneeName}");
        }
    }

    /// <summary>
    /// Other actions on this channel, such as OpenSkillSelect, change nothing. WaveEnd only forgets
    /// the summonees; sending them back is left to OnCleanUpSummon.
    /// </summary>
    private void OnBattleAction(BattleActionArgs args)
    {
        if (args.battleAction == BattleActionType.WaveStart) OnBattleStart();
        else if (args.battleAction == BattleActionType.WaveEnd)
        {
            summonDict.Clear();
            isActivated = false;
        }
    }
}
