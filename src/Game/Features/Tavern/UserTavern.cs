/*
 * Keeps the player's tavern state: the slots, the luck, and separate counters for the lasting and
 * the limited pool.
 */
namespace Gridhold;

public sealed class UserTavern
{
    /// <summary>
    /// Null until slots are first set; InitData doesn't create them.
    /// </summary>
    public List<TavernSlot>? userTavernSlotList;
    public int luckyPoint;
    public int luckyTier;
    public int tavernTimer;
    public int recruitStage;

    /// <summary>How many summons one press makes.</summary>
    public int ratio;

    public int totalSummonCount;
    public int fundSummonCount;
    public int totalRefresh;
    public int dailyRefresh;
    public int conCount;
    public int conSelectCount;
    public int conventionAD;
    public int limitCount;
    public int limitSelectCount;
    public int limitAD;
    public int limitName;
    public int limitEndTime;

    public void InitData() => ratio = 1;

    /// <summary>
    /// Gives back both free draws and clears the day's refreshes. The totals and the draw counts of
    /// the pools outlast the day.
    /// </summary>
    public void OnResetDaily() => conventionAD = limitAD = dailyRefresh = 0;
}
