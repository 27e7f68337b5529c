namespace Gridhold;

/// <summary>The groups in which the spawner uses spawn points.</summary>
public enum SpawnPointRouteType
{
    Main = 0,
    Sub = 1,
    Random = 2,
    Fixed = 3,
    Boss = 4,
}

/// <summary>How fast enemies follow each other out of a point.</summary>
public enum SpawnFrequencyType
{
    Immediate = 0,
    ShortInterval = 1,
    LongInterval = 2,
}

/// <summary>A place where enemies enter a map.</summary>
public sealed class SpawnPointArgs
{
    public float posX;
    public float posY;
    public SpawnPointRouteType spawnPointType;

    /// <summary>The first wave in which the point is used; for a fixed point the only one.</summary>
    public int unlockWaveID;

    /// <summary>Seconds after the wave's start.</summary>
    public int delay;

    public string unitName = "";
    public int unitNum;
    public SpawnFrequencyType spawnFrequency;
}
