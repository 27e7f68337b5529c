namespace Gridhold;

public enum SummonModifierType
{
    Attribute = 0,
    AddAbility = 1,
}

/// <summary>A row of "summon_modifier_data": what a gear's skills give its summons.</summary>
public sealed class SummonModifierArgs
{
    public SummonModifierType summonModifierType;
    public string summonModifierName = "";

    /// <summary>A construct that receives it gives it to its own summons too.</summary>
    public bool passBuff;

    public string _summonModifierParams = "";

    public SummonModifierParam? summonModifierParam { get; set; }

    public void Init()
    {
        if (summonModifierType != SummonModifierType.Attribute) return;
        summonModifierParam = new SummonModifierParam_ChangeAttribute(
            ListAssetsParser.DeserializeObject<UnitHitValueData>(_summonModifierParams));
    }
}

public abstract class SummonModifierParam;

public sealed class SummonModifierParam_ChangeAttribute(UnitHitValueData param) : SummonModifierParam
{
    public readonly UnitHitValueData attributeModifyParams = param;
}
