/*
 * Counts battles, results, merges and kills, and moves luck with the run of wins or losses. A win
 * ends the run of losses and a loss the run of wins. Luck starts at 1 in InitData and stays
 * between MinLuck and MaxLuck.
 */
namespace Gridhold;

/// <summary>What a player has done in all battles, and the luck that evens out long streaks.</summary>
public sealed class UserStats
{
    private const int MinLuck = -1;
    private const int MaxLuck = 3;

    public int totalPlayTime;
    public int battleCount;
    public int winCount;
    public int failCount;
    public int mergeCount;
    public int wavePassed;
    public int battleTokenEarned;
    public int enemyKill;
    public int eliteKill;
    public int bossKill;
    public int luck;
    public int winCountContinuous;
    public int failCountContinuous;

    public void InitData() => luck = 1;

    public void OnLevelStart() => battleCount++;

    /// <summary>
    /// High luck falls back to 1 first, then the second and fourth win in a row each take one. From
    /// luck 1, four wins lead to 1, 0, 0, -1; further wins change nothing.
    /// </summary>
    public void OnLevelWin()
    {
        winCount++;
        winCountContinuous++;
        failCountContinuous = 0;
        if (luck >= 2) luck = 1;
        if (winCountContinuous is 2 or 4) DecreaseLuck();
    }

    /// <summary>
    /// The mirror of a win: low luck rises back to 1 first. From luck 1, four losses lead to 1, 2,
    /// 2, 3.
    /// </summary>
    public void OnLevelFail()
    {
        failCount++;
        failCountContinuous++;
        winCountContinuous = 0;
        if (luck <= 0) luck = 1;
        if (failCountContinuous is 2 or 4) IncreaseLuck();
    }

    public void DecreaseLuck() => luck = Math.Clamp(luck - 1, MinLuck, MaxLuck);

    public void IncreaseLuck() => luck = Math.Clamp(luck + 1, MinLuck, MaxLuck);

    public void OnBattleMerge() => mergeCount++;

    public void OnWavePassed() => wavePassed++;

    public void OnBattleTokenEarned(int num) => battleTokenEarned += num;

    public void OnEnemyKill() => enemyKill++;

    public void OnEliteKill() => eliteKill++;

    public void OnBossKill() => bossKill++;
}
