namespace Gridhold;

/// <summary>A request for one summonee.</summary>
public struct SummonArgs
{
    public BattleActorType summonneeType;
    public string summonnerID;
    public string summonneeName;
    public Vector2 summonPosition;
    public bool isEnemy;
    public int summonneeLevel;

    /// <summary>How many the summoner may have at once; below 0, any number.</summary>
    public int summonLimit;

    public List<SummonModifierArgs>? summonModifiers;
    public string damageStatsName;
}
