namespace Gridhold;

/// <summary>A fighter of the pawn battles, bound to one of the player's gears.</summary>
public sealed class PawnData
{
    public string pawnName = "";

    [TextRef]
    public string displayName = "";

    public Rarity rarity;

    [Ref(typeof(UnitArgs))]
    public string unitName = "";

    [Ref(typeof(GearArgs))]
    public string gearName = "";

    [Ref(typeof(LaunchArgs))]
    public string launchName = "";

    [Ref(typeof(HitArgs))]
    public string hitName = "";

    public float effectRange = 1f;

    /// <summary>0 for that of the gear.</summary>
    public float bulletSpeed;

    /// <summary>What each shot does of the gear's damage: the more of them, the less.</summary>
    public float damageShare = 1f;

    public BattleActorType summonType;
    public string summonName = "";
    public int summonLimit;
    public float summonRadius;

    [Ref(typeof(AbilityArg))]
    public List<string> _abilities = [];
}

/// <summary>The data asset "all_pawn".</summary>
public sealed class PawnDataCollection
{
    public List<PawnData> listPawnData = [];
}

public sealed class AllPawn
{
    public Dictionary<string, PawnData> dictPawnData = [];

    public async Task Init() =>
        dictPawnData = await DataCollection.Load<PawnDataCollection, string, PawnData>("all_pawn", all => all.listPawnData, row => row.pawnName);
}
