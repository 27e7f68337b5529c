namespace Gridhold.Workshop;

/// <summary>Watches a player's way through the chapters: how long each level took, how many tries, and what it cost.</summary>
public sealed class Journey
{
    private readonly List<LevelRecord> levels = [];
    private LevelRecord? current;
    private double began;
    private int start;
    private bool isWon;

    /// <summary>To be called between acts.</summary>
    public void Look(Bot bot)
    {
        bool isFighting = Game.Exists && Game.Instance.CurrentState == GameStates.Battle && BattleData.chapterID > 0;
        if (isFighting && current is null) Begin(bot);
        if (current is null) return;
        if (bot.Starts != start)
        {
            // It goes on later, or begins again.
            current = null;
            return;
        }
        if (isFighting)
        {
            isWon = BattleData.isPassLevel;
            current.Seconds = bot.Now - began;
            current.Wave = BattleData.currentWave;
            current.Waves = BattleData.totalWave;
            current.Health = BaseControl.Instance.BaseObject?.GetHealthPercent() ?? 0f;
            return;
        }
        bot.Note(FormattableString.Invariant($"--- {current.Name} {(isWon ? "won" : "lost")} in wave {current.Wave} of {current.Waves} after {current.Seconds / 60:0.0} minutes, base {current.Health:P0}"));
        current = null;
    }

    /// <summary>A line for each level, and one for the whole.</summary>
    public IEnumerable<string> Tell(Bot bot)
    {
        if (levels.Count == 0) yield break;
        yield return "level  tries  minutes  waves  base left  power";
        foreach (LevelRecord level in levels)
        {
            yield return FormattableString.Invariant($"{level.Name,-5}  {level.Tries,5}  {level.Seconds / 60,7:0.0}  {level.Wave,5}  {level.Health,9:P0}  {level.Power,5}");
        }
        int energy = levels.Sum(static level => level.Tries) * UISector.LEVEL_ENERGY;
        yield return FormattableString.Invariant($"{(bot.Now - bot.Away) / 60:0} minutes of play, {energy} energy spent, {bot.Away / 3600:0} hours waited for more");
    }

    private void Begin(Bot bot)
    {
        string name = $"{BattleData.chapterID}-{BattleData.levelID}";
        current = levels.Find(level => level.Name == name);
        if (current is null) levels.Add(current = new LevelRecord(name));
        if (!BattleData.IsResuming) current.Tries++;
        start = bot.Starts;
        current.Power = PowerSystem.Instance.totalAllPower;
        began = bot.Now - (BattleData.IsResuming ? current.Seconds : 0);
        isWon = false;
        Dictionary<string, int> items = GameData.userData.userItem.userItemDict;
        bot.Note($"    coins {items.GetValueOrDefault(ConstantItem.COIN)}, gems {items.GetValueOrDefault(ConstantItem.GEM)}, talents {GameData.userData.userTalent.listTalentLevel.Sum()}");
        bot.Note("    gears " + string.Join(' ', GameData.userData.userGear.dictGear.Select(static gear => $"{(GameData.userData.userGear.listEquipGear.Contains(gear.Key) ? "*" : "")}{gear.Key}:{gear.Value.level}")));
    }
}
