namespace Gridhold;

/// <summary>Who is in the arena beside the player.</summary>
public sealed partial class ArenaSystem
{
    /// <summary>Whom an entry of the log tells of. Someone of the league is as strong there as in its table.</summary>
    public static ArenaPlayerArgs FindOpponent(UserArenaLog log)
    {
        if (log.opponentType == ArenaBattleOpponentType.League && User.dummyPlayerList.Find(player => player.randomSeed == log.randomSeed) is { } rival) return Restore(rival);
        var opponent = new ArenaPlayerArgs();
        opponent.InitDummyOpponentBySeed(log.randomSeed);
        return opponent;
    }

    /// <summary>They stay until the player has fought one of them, or asks for others.</summary>
    private void GetCurrentOpponentData()
    {
        currentOpponentList = [];
        if (User.currentOpponent is { Count: >= MAX_OPPONENT_NUM } known)
        {
            foreach (UserArenaDummyPlayer data in known.Take(MAX_OPPONENT_NUM)) currentOpponentList.Add(Restore(data));
            return;
        }
        for (int i = 0; i < MAX_OPPONENT_NUM; i++)
        {
            var opponent = new ArenaPlayerArgs();
            opponent.InitDummyCurrentOpponent();
            currentOpponentList.Add(opponent);
        }
        User.currentOpponent = currentOpponentList.ConvertAll(static opponent => opponent.ToUserData());
        ActionArgs.Raise(ActionType.ArenaUpdate);
    }

    /// <summary>Draws the league of the season, or lets it go on to this hour; at a settlement to the last one.</summary>
    private void GetDummyPlayer(int num, bool isSettlement)
    {
        if (User.dummyPlayerList.Count < num)
        {
            dummyPlayerList = Candidates().Take(num).Select(static agent =>
            {
                var player = new ArenaPlayerArgs();
                player.InitDummyPlayer(agent);
                player.UpdateScore(SecondsLeft);
                return player;
            }).ToList();
            User.dummyPlayerList = dummyPlayerList.ConvertAll(static player => player.ToUserData());
            ActionArgs.Raise(ActionType.ArenaUpdate);
            return;
        }
        dummyPlayerList = [];
        foreach (UserArenaDummyPlayer data in User.dummyPlayerList)
        {
            ArenaPlayerArgs player = Restore(data);
            player.UpdateScore(isSettlement ? 0 : SecondsLeft);
            (data.score, data.grouthStage) = (player.score, player.grouthStage);
            dummyPlayerList.Add(player);
        }
    }

    /// <summary>
    /// The server's players, those of the same rank first. A young server has too few of the high ranks: then the nearest
    /// join, rather from below.
    /// </summary>
    private static List<AgentData> Candidates()
    {
        int growth = AgentSystem.Instance.ServerGrowth;
        List<AgentData> agents = [.. AgentSystem.Instance.GetAgentDataList()];
        Rng.Rules.Shuffle(agents);
        return [.. agents.OrderBy(agent => Distance(agent.GetArenaRank(growth) - User.arenaRank))];

        static int Distance(int ranks) => ranks > 0 ? 2 * ranks : (-2 * ranks) - (ranks < 0 ? 1 : 0);
    }

    private static ArenaPlayerArgs Restore(UserArenaDummyPlayer data)
    {
        var player = new ArenaPlayerArgs();
        player.InitDummyPlayerViaUserData(data);
        return player;
    }

    /// <summary>The player's own record, as it is now. Who has no team yet could send the best. Pawns that were lost don't count.</summary>
    private void GetUserArenaData()
    {
        UserProfile profile = GameData.userData.userProfile;
        playerArgs = new ArenaPlayerArgs
        {
            displayName = profile.userName ?? "",
            avatarName = profile.userAvatar ?? "",
            score = User.score,
            isUser = true,
        };
        Dictionary<string, PawnInBattleArgs> own = PawnSystem.Instance.OnGetUnlockPawn().ToDictionary(
            static pawn => pawn.Key, static pawn => new PawnInBattleArgs { pawnName = pawn.Key, level = pawn.Value.level, star = pawn.Value.star });
        foreach ((int slot, string pawn) in GameData.userData.userPawn.formation)
        {
            if (own.TryGetValue(pawn, out PawnInBattleArgs? member)) playerArgs.pawnDict[slot] = member;
        }
        playerArgs.power = PawnUtil.GetPlayerTeamPower(playerArgs.pawnDict.Count > 0 ? playerArgs.pawnDict.Values.Select(static pawn => pawn.pawnName) : PawnUtil.GetBestTeam());
    }
}
