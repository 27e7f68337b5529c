namespace Gridhold;

/// <summary>A row of "active_skill_data": a skill of the base, cast for mana.</summary>
public sealed class ActiveSkillArgs
{
    [SpriteRef("icon_")]
    public string activeSkillName = "";

    [TextRef]
    public string activeSkillDisplayName = "";

    [TextRef]
    public string activeSkillDescription = "";

    public float damage;
    public DamageType damageType;
    public float coolDown;
    public float manaCost;
    public float bulletSpeed;
    public float effectRange;
    public ActiveSkillTargetingType targetingType;
    public float targetingRange;
    public float crosshairRange;

    [Ref(typeof(LaunchArgs))]
    public string launchName = "";

    [Ref(typeof(HitArgs))]
    public string hitName = "";

    public BattleActorType summoneeType;
    public string summoneeName = "";
    public int summonLimit;
}

/// <summary>How an active skill finds its targets: by its launch, about the centre, or by the player's tap.</summary>
public enum ActiveSkillTargetingType
{
    DefaultLaunch = 0,
    RandomPosition = 1,
    ManualPosition = 2,
}
