/*
 * Holds the player's arena season: score, simulated league players, current opponents and the
 * fight log. The day and week resets leave this data alone; they raise a flag, and the weekly one
 * also advances seasonID. SetNewSeason then clears the data and lowers isNewSeason.
 * UpdateOrInitializeData must fill the two lists if they are null before AddArenaLog can run.
 */
namespace Gridhold;

public sealed class UserArena
{
    private const int MaxLogs = 10;

    public bool isNewSeason;
    public bool isNewDay;
    public int seasonID;
    public int arenaRank;
    public int score;
    public int defenceStage;
    public List<UserArenaDummyPlayer> dummyPlayerList = null!;
    public List<UserArenaDummyPlayer>? currentOpponent;
    public List<UserArenaLog> arenaLogList = null!;

    public void InitData() => UpdateOrInitializeData();

    public void UpdateOrInitializeData()
    {
        dummyPlayerList ??= [];
        arenaLogList ??= [];
    }

    public void AddArenaLog(UserArenaLog log)
    {
        arenaLogList.Add(log);
        // The oldest log sits at index 0, so an eleventh entry pushes it out and the newest ten
        // stay.
        if (arenaLogList.Count > MaxLogs) arenaLogList.RemoveAt(0);
    }

    public void SetNewSeason()
    {
        isNewSeason = false;
        score = 0;
        dummyPlayerList = [];
        arenaLogList = [];
        currentOpponent = null;
    }

    public void ResetDaily() => isNewDay = true;

    public void ResetWeekly()
    {
        isNewSeason = true;
        seasonID++;
    }
}

/// <summary>A simulated player of the league.</summary>
public sealed class UserArenaDummyPlayer
{
    public int randomSeed;
    public int pawnAverageLevel;
    public int score;
    public int grouthLevel;
    public int grouthStage;
    public bool isKilled;
}

public sealed class UserArenaLog
{
    public ArenaBattleOpponentType opponentType;
    public bool isRevengeable;
    public bool isDoneRevenge;
    public int randomSeed;
    public int scoreChange;
    public bool isWin;
}

public enum ArenaBattleOpponentType
{
    Current = 0,
    League = 1,
    Stranger = 2,
}
