namespace Gridhold;

public enum SummonModifierType
{
    Attribute = 0,
    AddAbility = 1,
}

/// <summary>A row of "summon_modifier_data": what a summoner gives to its summonees.</summary>
public sealed class SummonModifierArgs
{
    public SummonModifierType summonModifierType;
    public SummonModifierParam? summonModifierParam;
    public string summonModifierName = "";

    /// <summary>A construct hands it on to its own summonees.</summary>
    public bool passBuff;

    public string _summonModifierParams = "";

    public void Init()
    {
        if (summonModifierType != SummonModifierType.Attribute) return;
        summonModifierParam = new SummonModifierParam_ChangeAttribute(
            ListAssetsParser.DeserializeObject<UnitHitValueData>(_summonModifierParams));
    }
}
