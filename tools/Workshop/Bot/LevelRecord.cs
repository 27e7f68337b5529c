namespace Gridhold.Workshop;

/// <summary>What a level has cost the player. All but the tries tells of the last one.</summary>
public sealed class LevelRecord(string name)
{
    public string Name { get; } = name;

    public int Tries { get; set; }

    public double Seconds { get; set; }

    public int Wave { get; set; }

    public int Waves { get; set; }

    /// <summary>The share of the base's health that was left.</summary>
    public float Health { get; set; }

    /// <summary>The player's power at the start.</summary>
    public int Power { get; set; }
}
