/*
 * Turns repeated looks at the running game into one record per level and a table at the end. Look
 * moves between two states: without a current record it waits for a battle, and with one it copies
 * the battle's figures until the battle is over, then books the time. Begin opens or reuses the
 * record, and Tell prints the records together with the ledger's accounts.
 */
namespace Gridhold.Workshop;

/// <summary>Keeps a player's diary: how long each level took, how many tries, and what became of everything that was earned.</summary>
public sealed class Journey
{
    private readonly List<LevelRecord> levels = [];
    private readonly Ledger ledger = new();
    /// <summary>
    /// The ledger's totals when the last new level was begun; SpentSince subtracts them.
    /// </summary>
    private Dictionary<string, long> spentBefore = [];
    private LevelRecord? current;
    private double began;
    private int start;
    private bool isWon;

    /// <summary>To be called between acts.</summary>
    public void Look(Bot bot)
    {
        // Must come first, since Begin reads the purse and the spending from the ledger.
        ledger.Look(bot);
        bool isFighting = Game.Exists && Game.Instance.CurrentState == GameStates.Battle && BattleData.chapterID > 0;
        if (isFighting && current is null) Begin(bot);
        if (current is null) return;
        // A changed start count drops the try without booking its seconds or writing a note.
        if (bot.Starts != start)
        {
            // It goes on later, or begins again.
            current = null;
            return;
        }
        // Overwritten at each look, so the last look inside the battle gives the result that is
        // booked below.
        if (isFighting)
        {
            isWon = BattleData.isPassLevel;
            current.Wave = BattleData.currentWave;
            current.Waves = BattleData.totalWave;
            current.Health = BaseControl.Instance.BaseObject?.GetHealthPercent() ?? 0f;
            return;
        }
        current.Seconds += bot.Now - began;
        current.LastDay = DayOf(bot);
        bot.Note(FormattableString.Invariant($"--- {current.Name} {(isWon ? "won" : "lost")} in wave {current.Wave} of {current.Waves} after {(bot.Now - began) / 60:0.0} minutes, base {current.Health:P0}, power {current.Power}, talents {current.Talents}, gears {current.Gears}"));
        current = null;
    }

    /// <summary>A line for each level, one for each good, and one for the whole.</summary>
    public IEnumerable<string> Tell(Bot bot)
    {
        if (levels.Count == 0) yield break;
        yield return "level          days  tries  minutes  waves   base   power  talents  gears              has coins, gems, and spent before on";
        foreach (LevelRecord level in levels)
        {
            string days = level.FirstDay == level.LastDay ? $"{level.FirstDay}" : $"{level.FirstDay}-{level.LastDay}";
            yield return FormattableString.Invariant($"{level.Name,-13} {days,5}  {level.Tries,5}  {level.Seconds / 60,7:0}  {level.Wave,2}/{level.Waves,2}  {level.Health,5:P0}  {level.Power,6}  {level.Talents,7}  {level.Gears,-17}  {level.Purse}  {level.Spent}");
        }
        foreach (string good in ledger.Goods) yield return ledger.Tell(good);
        yield return FormattableString.Invariant($"{DayOf(bot)} days, {(bot.Now - bot.Away) / 60:0} minutes of play, {levels.Sum(static level => level.Tries)} fights");
    }

    /// <summary>
    /// The clock's zero lies eight hours into day 1, so day 2 begins at 57600 seconds: (57600 +
    /// 28800) / 86400 is 1, plus 1.
    /// </summary>
    private static int DayOf(Bot bot) => 1 + (int)((bot.Now + (8 * 3600)) / 86400);

    private void Begin(Bot bot)
    {
        string mode = BattleData.chapterMode == ChapterMode.Normal ? "" : $" {BattleData.chapterMode}";
        string name = $"{BattleData.chapterID}-{BattleData.levelID}{mode}";
        current = levels.Find(level => level.Name == name);
        if (current is null)
        {
            // Spending is worked out only for a new level; what is spent between retries counts
            // towards the next new one.
            levels.Add(current = new LevelRecord(name) { FirstDay = DayOf(bot), LastDay = DayOf(bot), Spent = SpentSince() });
        }
        // A resumed battle was counted when it first began.
        if (!BattleData.IsResuming) current.Tries++;
        start = bot.Starts;
        current.Power = PowerSystem.Instance.totalAllPower;
        current.Talents = GameData.userData.userTalent.listTalentLevel.Sum();
        UserGear gears = GameData.userData.userGear;
        current.Gears = string.Join(' ', gears.listEquipGear.Select(gear => gears.dictGear[gear].level).OrderDescending());
        current.Purse = $"{ledger["coin"]}, {ledger["gem"]}";
        began = bot.Now;
        isWon = false;
    }

    /// <summary>
    /// Moves the baseline with each call, so a second call in a row would tell nothing. With 500
    /// "coin for shop" before and 800 now, it tells "300 coin for shop".
    /// </summary>
    private string SpentSince()
    {
        Dictionary<string, long> now = ledger.Spent();
        string told = string.Join(", ", now.Select(flow => (flow.Key, Count: flow.Value - spentBefore.GetValueOrDefault(flow.Key)))
            .Where(static flow => flow.Count > 0 && !flow.Key.StartsWith("energy", StringComparison.Ordinal)).Select(static flow => $"{flow.Count} {flow.Key}"));
        spentBefore = now;
        return told;
    }
}
