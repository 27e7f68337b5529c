namespace Gridhold.Workshop;

/// <summary>Watches a player's way through the chapters: how long each level took, and how many tries.</summary>
public sealed class Journey
{
    private readonly List<LevelRecord> levels = [];
    private LevelRecord? current;
    private double began;
    private bool isWon;

    public IReadOnlyList<LevelRecord> Levels => levels;

    /// <summary>To be called between acts.</summary>
    public void Look(Bot bot)
    {
        bool isFighting = Game.Exists && Game.Instance.CurrentState == GameStates.Battle && BattleData.chapterID > 0;
        if (isFighting && current is null)
        {
            string name = $"{BattleData.chapterID}-{BattleData.levelID}";
            current = levels.Find(level => level.Name == name);
            if (current is null) levels.Add(current = new LevelRecord(name));
            current.Tries++;
            current.Seconds = 0;
            began = bot.Now;
            isWon = false;
        }
        if (current is null) return;
        if (isFighting)
        {
            isWon = BattleData.isPassLevel;
            current.Seconds = bot.Now - began;
            current.Wave = BattleData.currentWave;
            current.Waves = BattleData.totalWave;
            current.Health = BaseControl.Instance.BaseObject?.GetHealthPercent() ?? 0f;
            return;
        }
        current.IsWon |= isWon;
        bot.Note(FormattableString.Invariant($"--- {current.Name} {(isWon ? "won" : "lost")} in wave {current.Wave} of {current.Waves} after {current.Seconds / 60:0.0} minutes, base {current.Health:P0}"));
        current = null;
    }
}

/// <summary>What a level has cost the player. Time and wave are those of the last try.</summary>
public sealed class LevelRecord(string name)
{
    public string Name { get; } = name;

    public int Tries { get; set; }

    public bool IsWon { get; set; }

    public double Seconds { get; set; }

    public int Wave { get; set; }

    public int Waves { get; set; }

    public float Health { get; set; }
}
