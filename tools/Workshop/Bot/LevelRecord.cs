namespace Gridhold.Workshop;

/// <summary>What a level has cost the player. Wave and health tell of the last try.</summary>
public sealed class LevelRecord(string name)
{
    public string Name { get; } = name;

    /// <summary>The day of the journey on which it was first tried, from 1.</summary>
    public int FirstDay { get; set; }

    public int LastDay { get; set; }

    public int Tries { get; set; }

    /// <summary>Of all tries.</summary>
    public double Seconds { get; set; }

    public int Wave { get; set; }

    public int Waves { get; set; }

    /// <summary>The share of the base's health that was left.</summary>
    public float Health { get; set; }

    /// <summary>The player's power at the last start.</summary>
    public int Power { get; set; }

    /// <summary>The levels of the team's gears.</summary>
    public string Gears { get; set; } = "";

    public int Talents { get; set; }

    /// <summary>What the player had left then, and had spent since the last level.</summary>
    public string Purse { get; set; } = "";

    public string Spent { get; set; } = "";
}
