/*
 * Carries a summon modifier's parsed payload; the subclass holds the attribute changes.
 */
namespace Gridhold;

public abstract class SummonModifierParam;

public sealed class SummonModifierParam_ChangeAttribute(UnitHitValueData param) : SummonModifierParam
{
    public UnitHitValueData attributeModifyParams = param;
}
