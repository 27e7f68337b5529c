namespace Gridhold;

public sealed class UnitSpawnEventArgs : EventArgs
{
    public string UnitName = "";

    /// <summary>It was not planned for the wave: something called it.</summary>
    public bool IsIncrement;
    public bool IsEnemy;
}

public sealed class UnitDeathEventArgs : EventArgs
{
    public bool IsDecrement;
    public bool IsPVEEnemy;
    public UnitType unitType;
    public UnitRace unitRace;
    public Vector2 position;
}

/// <summary>A soldier calls the enemies around it onto itself.</summary>
public sealed class FlushTargetArgs : EventArgs
{
    public required UnitBase sourceUnit;
    public int priority;
    public float range;
}
