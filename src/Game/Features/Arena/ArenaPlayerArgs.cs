namespace Gridhold;

/// <summary>
/// Someone in the arena: the player, or one of the league. Of the others only the seed and what changes is kept; name, face
/// and team follow from the seed each time.
/// </summary>
public sealed class ArenaPlayerArgs
{
    private const int TEAM_SIZE = 5;
    private const float LOSS_CHANCE = 0.1f;

    /// <summary>What opponents are worth at each rank, measured by the player's best team.</summary>
    private static readonly float[] strengthByRank = [0.8f, 0.9f, 0.97f, 1.1f, 1.17f];

    public string displayName = "";
    public string avatarName = "";
    public int randomSeed;
    public int score;
    public int grouthLevel;

    /// <summary>Hours of the season that have passed for this player.</summary>
    public int grouthStage;

    public int pawnAverageLevel;

    /// <summary>The team, by places of the formation.</summary>
    public Dictionary<int, PawnInBattleArgs> pawnDict = [];

    /// <summary>Known only of the player. That of the others follows from their team.</summary>
    public int power;

    public bool isUser;
    public bool isKilled;

    public int ShownPower => power != 0 ? power : PawnUtil.GetPawnTotalPower(pawnDict);

    private static UserArena User => GameData.userData.userArena;

    /// <summary>Joins the league. Who plays in a higher one meets players who get ahead faster.</summary>
    public void InitDummyPlayer(AgentData agentData)
    {
        randomSeed = agentData.seed;
        displayName = agentData.userName;
        avatarName = agentData.userAvatar;
        grouthLevel = Rng.Rules.Range(User.arenaRank >= 1 ? 5 : 0, 10);
        SetStrength(0.8f + (grouthLevel * 0.04f));
    }

    public void SetPawnDictBySeed()
    {
        var dice = new SeededRandom(randomSeed);
        string[] team = [.. GameData.allPawn.dictPawnData.Keys.Select(pawn => (pawn, order: dice.Next())).ToArray().OrderBy(static pawn => pawn.order).Take(TEAM_SIZE).Select(static pawn => pawn.pawn)];
        pawnDict = [];
        for (int i = 0; i < team.Length; i++) pawnDict[i] = new PawnInBattleArgs { pawnName = team[i], level = Math.Max(1, pawnAverageLevel + dice.Next(-5, 6)), star = 1 };
    }

    /// <summary>Finds the level at which the seed's team is as strong as the player's rank asks for.</summary>
    /// <param name="share">Of what is usual there.</param>
    private void SetStrength(float share)
    {
        float power = PawnUtil.GetPlayerTeamPower(PawnUtil.GetBestTeam()) * strengthByRank[Math.Clamp(User.arenaRank, 0, 4)] * share;
        for (pawnAverageLevel = 1; pawnAverageLevel < EventNamePawn.MAX_LEVEL; pawnAverageLevel++)
        {
            SetPawnDictBySeed();
            if (PawnUtil.GetPawnTotalPower(pawnDict) >= power) return;
        }
        SetPawnDictBySeed();
    }

    public void InitDummyCurrentOpponent() => InitDummyOpponentBySeed(Rng.Rules.Range(100000, 999999));

    /// <summary>Somebody about as good as the player's rank asks for now.</summary>
    public void InitDummyOpponentBySeed(int seed)
    {
        SetSeed(seed);
        var dice = new SeededRandom(seed);
        SetStrength(1f + (dice.Next(-5, 6) * 0.05f));
        score = Math.Max(0, User.score + dice.Next(-100, 101));
    }

    public void InitDummyPlayerViaUserData(UserArenaDummyPlayer data)
    {
        SetSeed(data.randomSeed);
        (pawnAverageLevel, score, grouthLevel, grouthStage, isKilled) = (Math.Max(1, data.pawnAverageLevel), data.score, data.grouthLevel, data.grouthStage, data.isKilled);
        SetPawnDictBySeed();
    }

    /// <summary>Lets the hours pass that the season has run since the last time.</summary>
    public void UpdateScore(int secondsUntilNextWeek)
    {
        int passed = ArenaSystem.SEASON_DURATION_HOUR - (secondsUntilNextWeek / 3600);
        for (grouthStage = Math.Max(0, grouthStage); grouthStage < passed; grouthStage++) ScoreGrouthOnce();
    }

    /// <summary>One draw decides both: in the same hour a player may win and lose.</summary>
    public void ScoreGrouthOnce()
    {
        float draw = Rng.Rules.Value();
        float winChance = grouthLevel switch { < 4 => 0.01f, < 7 => 0.03f, < 9 => 0.15f, 9 => 0.25f, _ => 0f };
        if (draw < winChance) score += ArenaSystem.GetScoreResult(true);
        if (draw < LOSS_CHANCE) score += ArenaSystem.GetScoreResult(false);
        score = Math.Max(0, score);
    }

    /// <summary>What is kept of a simulated player.</summary>
    public UserArenaDummyPlayer ToUserData() => new()
    {
        randomSeed = randomSeed,
        pawnAverageLevel = pawnAverageLevel,
        score = score,
        grouthLevel = grouthLevel,
        grouthStage = grouthStage,
    };

    private void SetSeed(int seed)
    {
        randomSeed = seed;
        displayName = AgentUtility.GetRandomUserName(seed);
        avatarName = AgentUtility.GetRandomUserAvatar(seed);
    }
}
