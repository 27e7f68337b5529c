namespace Gridhold;

/// <summary>The base only has spores that answer to hits. They are as strong as the base is.</summary>
public sealed class SporeExcutioner_Basement : SporeExcutionerBasic<BaseObject>
{
    protected override void AddStaticSpore()
    {
        if (args.sporeArgs.abilityTriggerType == AbilityTriggerType.OnGetHit) self.OnGetHit += DoHit;
    }

    protected override void CleanUpStaticSpore() => self.OnGetHit -= DoHit;

    protected override void PreApplySpore() => args.bulletAttrData.damage = self.MaxHealth;
}
