namespace Gridhold;

/// <summary>What depends on a unit's race, size or side alone.</summary>
public static class UnitService
{
    public const string DEFAULT_SORTING = "Default";
    public const string FLYER_SORTING = "flyer";

    /// <summary>Seconds between two looks around for a target.</summary>
    public const float UNIT_SCAN_INTERSECT = 0.5f;

    /// <summary>Units close in to this share of their range before they open fire.</summary>
    public const float UNIT_ATTACK_RANGE_SHRINK = 0.8f;

    public const float UNIT_SEARCH_RANGE_MULTIPLIER = 1.5f;
    public const float UNIT_SCAN_RATE = 2f;

    public static readonly int EnemyLayer = Layers.Enemy;
    public static readonly int FriendlyLayer = Layers.Default;

    private static readonly float[] scales = [0.35f, 0.7f, 1f, 1.5f, 3.2f];
    private static readonly float[] masses = [0.001f, 0.5f, 1f, 5f, 100f];
    private static readonly float[] pushes = [2f, 1.4f, 1f, 0.5f, 0.1f];

    public static float ResizeModifier(UnitSize size) => scales[(int)size];

    public static float SizeToMass(UnitSize size) => masses[(int)size];

    public static float SizeToPushForceFactor(UnitSize size) => pushes[(int)size];

    /// <summary>The tag that holds a race's resistances; some races have none.</summary>
    public static string? RaceTag(UnitRace race) => race switch
    {
        UnitRace.Zreep => "tag_race_zreep",
        UnitRace.Terrans => "tag_race_terrans",
        UnitRace.Iron => "tag_race_iron",
        UnitRace.Starion => "tag_race_starion",
        UnitRace.Ithari => "tag_race_ithari",
        UnitRace.Nether => "tag_race_nether",
        _ => null,
    };

    public static bool IsEnemyType(UnitType type) => type is >= UnitType.PVE_Melee and <= UnitType.PVE_Boss;
}
