/*
 * Runs a pawn battle from its start to its result. OnPawnBattleStart listens for deaths and wakes
 * the units, at once in a dungeon and otherwise after the run to the front. Deaths lower the
 * counts in PawnBattleData, and the side whose count reaches zero loses; too long a spell without
 * OnHealthLost is a loss for the player. These endings meet in OnPawnBattleOver, where isFighting
 * lets only the first one pass, and the battle type chooses who is told. CleanUp empties both
 * teams and raises the field counter, so that a result still waiting is dropped.
 */
using System.Collections;

namespace Gridhold;

/// <summary>The fighters of a pawn battle, from their arrival to the last one standing.</summary>
public sealed partial class PawnBattleUnitControl : Component
{
    public const float TRAVEL_SECONDS = 2f;

    /// <summary>So long may a fight go on in which nobody is hurt.</summary>
    private const float STALEMATE_SECONDS = 30f;

    private const double SECONDS_TO_SETTLE = 0.5;

    private readonly List<UnitBase> enemyPawns = [];
    private readonly List<UnitBase> playerPawns = [];

    /// <summary>Counts fields, so that what waited on one can tell that it has been cleared.</summary>
    private int field;

    /// <summary>
    /// Game seconds since the start or the last OnHealthLost. It stands still while the battle is
    /// paused.
    /// </summary>
    private float secondsUnhurt;

    /// <summary>The fight has begun and isn't decided.</summary>
    public bool isFighting { get; private set; }

    public IReadOnlyList<UnitBase> PlayerPawns => playerPawns;

    public IReadOnlyList<UnitBase> EnemyPawns => enemyPawns;

    public void Init()
    {
        enemyPawns.Clear();
        playerPawns.Clear();
    }

    public void OnPawnBattleStart(bool isDungeon)
    {
        // Must be set before the counts are checked below, because OnPawnBattleOver returns at
        // once when no fight is on.
        isFighting = true;
        secondsUnhurt = 0f;
        EventManager.StartListening<BattleActionArgs>(EventNameAction.EVENT_ON_BATTLE_ACTION, OnBattleAction);
        if (isDungeon) ActivateBattlePawns();
        else StartRoutine(MoveToFront());
        // A side that starts empty has no death to report, so its defeat is settled here. If both
        // are empty the player wins, as the enemy's count is looked at first.
        if (PawnBattleData.enemyPawnCount == 0) OnPawnBattleOver(true).Forget();
        else if (PawnBattleData.playerPawnCount == 0) OnPawnBattleOver(false).Forget();
    }

    public void ActivateBattlePawns()
    {
        foreach (UnitBase unit in enemyPawns) unit.SwitchUnitBehavior(true);
        foreach (UnitBase unit in playerPawns) unit.SwitchUnitBehavior(true);
    }

    /// <summary>Decides the fight, once.</summary>
    public async Task OnPawnBattleOver(bool isWin)
    {
        if (!isFighting) return;
        // Ends the fight before the wait, so that a death or a stalemate in the next half second
        // can't decide it again.
        StopFight();
        int fought = field;
        await Delay.Game(SECONDS_TO_SETTLE);
        // CleanUp during the wait makes the numbers differ, say 3 remembered and 4 now, and the
        // result of the cleared field is not reported.
        if (fought != field) return;
        switch (PawnBattleData.battleType)
        {
            case PawnBattleType.Arena: ArenaSystem.Instance.OnArenaBattleEnd(isWin); break;
            case PawnBattleType.Test: LevelControl.OnQuitPawnBattle(); break;
            default: EndSystem.Instance.OnPawnOpen(new EndArgs { isWin = isWin }); break;
        }
    }

    public void DebugWinPawnBattle() => OnPawnBattleOver(true).Forget();

    public void OnHealthLost() => secondsUnhurt = 0f;

    public float GetPlayerUnitHealth() => Health(playerPawns);

    public float GetEnemyUnitHealth() => Health(enemyPawns);

    public void CleanUp()
    {
        field++;
        StopFight();
        StopAllRoutines();
        playerPawns.Clear();
        enemyPawns.Clear();
        UnitSystem.Instance.OnBattleEnd();
    }

    protected override void OnUpdate()
    {
        if (!isFighting || BattleBehaviourManager.Instance.IsPaused) return;
        secondsUnhurt += GameTime.Delta;
        if (secondsUnhurt > STALEMATE_SECONDS) OnPawnBattleOver(false).Forget();
    }

    private static float Health(List<UnitBase> units)
    {
        float sum = 0f;
        // A pawn below zero counts as zero, so it takes nothing from its team: 50 and -20 give 50,
        // not 30.
        foreach (UnitBase unit in units) sum += Math.Max(unit.currentHealth, 0f);
        return sum;
    }

    /// <summary>The teams race toward each other, each pawn a little late in its own way.</summary>
    private IEnumerator MoveToFront()
    {
        Vector2 way = new(0f, CameraManager.ARENA_TRAVEL);
        foreach (UnitBase unit in enemyPawns) Move(unit, -way);
        foreach (UnitBase unit in playerPawns) Move(unit, way);
        yield return Pause.Game(TRAVEL_SECONDS);
        PawnBattleSystem.Instance.OnTeamsMet();
        ActivateBattlePawns();

        static void Move(UnitBase unit, Vector2 way) =>
            unit.Object.TweenMove(unit.Object.Position + way, TRAVEL_SECONDS)
                .SetEase(PawnBattleSystem.Instance.GetPawnTravelCurve())
                .SetDelay(Rng.Rules.Range(0.1f, 0.2f));
    }

    /// <summary>Whoever a pawn has summoned may fall without anyone losing by it.</summary>
    private void OnBattleAction(BattleActionArgs args)
    {
        if (args.battleAction == BattleActionType.EnemyKilled)
        {
            // With three pawns left, a fallen summoned unit leaves 3 standing against a count of
            // 3, and nothing changes. A fallen pawn leaves 2 against 3, so the count drops to 2.
            // This relies on the dead unit having left enemyUnitList before the event arrives.
            if (Standing(enemyPawns, UnitSystem.Instance.enemyUnitList) == PawnBattleData.enemyPawnCount) return;
            PawnBattleData.DecreasePawnCount(false);
            if (PawnBattleData.enemyPawnCount == 0) OnPawnBattleOver(true).Forget();
        }
        else if (args.battleAction == BattleActionType.FriendDead)
        {
            if (Standing(playerPawns, UnitSystem.Instance.playerUnitList) == PawnBattleData.playerPawnCount) return;
            PawnBattleData.DecreasePawnCount(true);
            if (PawnBattleData.playerPawnCount == 0) OnPawnBattleOver(false).Forget();
        }
    }

    private static int Standing(List<UnitBase> pawns, UnitSet onField)
    {
        int count = 0;
        foreach (UnitBase pawn in pawns)
        {
            if (onField.Contains(pawn)) count++;
        }
        return count;
    }

    /// <summary>
    /// Can run twice for one fight, from OnPawnBattleOver and again from CleanUp.
    /// </summary>
    private void StopFight()
    {
        isFighting = false;
        EventManager.StopListening<BattleActionArgs>(EventNameAction.EVENT_ON_BATTLE_ACTION, OnBattleAction);
    }
}
