namespace Gridhold;

/// <summary>The player's fights, and those in which others attack while the player is away.</summary>
public sealed partial class ArenaSystem
{
    private const int WIN_SCORE = 40;
    private const float ATTACKED_CHANCE = 0.167f;
    private const float DEFENDED_CHANCE = 0.33f;

    /// <summary>What a fight changes. The higher the player's rank, the more a defeat costs everybody.</summary>
    public static int GetScoreResult(bool isWin) => isWin ? WIN_SCORE : User.arenaRank switch { 1 => -10, 2 => -20, 3 => -30, 4 => -50, _ => 0 };

    /// <summary>Leads to the formation. The ticket is paid when the fight begins.</summary>
    /// <param name="revengeIndex">The entry of the log that is avenged.</param>
    /// <param name="onEnterBattle">Runs if there is a ticket.</param>
    public void PrepareBattle(ArenaPlayerArgs opponentArgs, ArenaBattleOpponentType opponentType, bool isRevenge, int revengeIndex, Action? onEnterBattle)
    {
        if (ItemSystem.Instance.GetItemNum(ConstantItem.TOKEN_PVP) < 1)
        {
            OnClickBuy();
            return;
        }
        StartBattle(new ArenaBattleArgs { playerArgs = playerArgs, opponentArgs = opponentArgs, opponentType = opponentType, isRevenge = isRevenge, revengeIndex = revengeIndex });
        onEnterBattle?.Invoke();
    }

    public void StartBattle(ArenaBattleArgs args)
    {
        if (args.isRevenge && User.arenaLogList.ElementAtOrDefault(args.revengeIndex) is { } avenged) (avenged.isRevengeable, avenged.isDoneRevenge) = (false, true);
        LevelControl.OnPlayPawnBattle(new PawnBattleArgs { pawmBattleType = PawnBattleType.Arena, arenaArgs = args });
        CloseUI();
    }

    /// <summary>Books a fight. From here on its ticket is spent, also if the game ends under the result.</summary>
    public void OnArenaBattleEnd(bool isWin)
    {
        ArenaBattleArgs fight = PawnBattleData.arenaArgs;
        int seed = fight.opponentArgs.randomSeed, change = GetScoreResult(isWin);
        ChangeScore(change);
        User.AddArenaLog(new UserArenaLog { opponentType = fight.opponentType, isWin = isWin, randomSeed = seed, scoreChange = change });
        if (fight.opponentType == ArenaBattleOpponentType.Current) User.currentOpponent = null;
        else if (fight.opponentType == ArenaBattleOpponentType.League && User.dummyPlayerList.Find(player => player.randomSeed == seed) is { } rival)
        {
            rival.score = Math.Max(0, rival.score + GetScoreResult(!isWin));
            rival.isKilled = true;
        }
        ActionArgs.Raise(ActionType.ArenaUpdate);
        BattleData.ClearUserBattleData();
        BattleBehaviourManager.Instance.SetPause(true);
        PopupManager.Instance.OnPopup(new PopupArenaResultArgs
        {
            target = "popup_arena_result",
            playerArgs = fight.playerArgs,
            opponentArgs = fight.opponentArgs,
            isWin = isWin,
            scoreChange = change,
        });
    }

    private static void ChangeScore(int change) => User.score = Math.Max(0, User.score + change);

    /// <summary>Every hour away somebody may have attacked, but never across the end of a season.</summary>
    private void SetUserDummyLog()
    {
        int passed = HoursPassed;
        if (User.isNewSeason)
        {
            User.defenceStage = passed;
            return;
        }
        if (User.defenceStage >= passed) return;
        for (User.defenceStage = Math.Max(0, User.defenceStage); User.defenceStage < passed; User.defenceStage++)
        {
            if (Rng.Rules.Value() < ATTACKED_CHANCE) ChangeScore(GenerateDummyLog().scoreChange);
        }
        playerArgs.score = User.score;
        ActionArgs.Raise(ActionType.ArenaUpdate);
    }

    /// <summary>Half of the attackers come from the league.</summary>
    private static UserArenaLog GenerateDummyLog()
    {
        bool isStranger = Rng.Rules.Value() < 0.5f || User.dummyPlayerList.Count == 0;
        int seed = isStranger ? Rng.Rules.Range(100000, 999999) : Rng.Rules.Pick(User.dummyPlayerList).randomSeed;
        bool isWin = Rng.Rules.Value() < DEFENDED_CHANCE;
        var log = new UserArenaLog
        {
            opponentType = isStranger ? ArenaBattleOpponentType.Stranger : ArenaBattleOpponentType.League,
            randomSeed = seed,
            isWin = isWin,
            isRevengeable = !isWin,
            scoreChange = GetScoreResult(isWin),
        };
        User.AddArenaLog(log);
        return log;
    }
}
