/*
 * Notes who summoned a unit, applies the modifiers meant for summoned units and starts the unit's
 * own launches. OnSummon stores the id in gearID, which OnDestroy checks later to report the
 * removal. The launch methods share one UnitLaunchHandler, and each sets the sound for its launch
 * key after the launch.
 */
namespace Gridhold;

/// <summary>The unit as something that was summoned.</summary>
public partial class UnitBase
{
    public string summonnerID => gearID;

    public string summonneeName => Object.Name;

    public void OnSummon(string summonnerID) => gearID = summonnerID;

    public void SendSummonneeBack() => unitBehavior.SendUnitBack();

    public void ApplySummonModify<T>(T buffArgs)
    {
        // The type parameter accepts anything, so an argument of another type, or null, is ignored
        // without an error.
        if (buffArgs is not List<SummonModifierArgs> modifiers) return;
        foreach (SummonModifierArgs modifier in modifiers)
        {
            // An ability modifier reads _summonModifierParams, while the attribute branch goes by
            // the type of summonModifierParam. A modifier that fits neither is skipped.
            if (modifier.summonModifierType == SummonModifierType.AddAbility)
            {
                unitAbilityControl.AddAbility(modifier._summonModifierParams);
            }
            else if (modifier.summonModifierParam is SummonModifierParam_ChangeAttribute { attributeModifyParams: var change })
            {
                TryApplyAttributeModify(change.attributeType, change.valueType, change.value, "");
            }
        }
    }

    public void HandleLaunchAuto(UnitLaunchArgs args, float launchAudioStep, float launchVolume)
    {
        LaunchHandler.Launch(args);
        SetLaunchSound(args.launchKey, launchAudioStep, launchVolume);
    }

    public void HandleLaunchAtTarget(UnitLaunchArgs args, IBattleActor target, float launchAudioStep, float launchVolume)
    {
        LaunchHandler.Launch(args, target);
        SetLaunchSound(args.launchKey, launchAudioStep, launchVolume);
    }

    public void HandleLaunchAtTarget(UnitLaunchArgs args, IBattleActor[] targets, float launchAudioStep, float launchVolume)
    {
        LaunchHandler.Launch(args, targets);
        SetLaunchSound(args.launchKey, launchAudioStep, launchVolume);
    }

    private UnitLaunchHandler LaunchHandler
    {
        get
        {
            // With no handler from Init, one is added on first use and bound to this unit before
            // it is handed out.
            if (unitLaunchHandler is null)
            {
                unitLaunchHandler = AddComponent<UnitLaunchHandler>();
                unitLaunchHandler.Init(this);
            }
            return unitLaunchHandler;
        }
    }

    /// <summary>The queue plays the sounds later, so they already follow these settings.</summary>
    private void SetLaunchSound(string launchKey, float step, float volume)
    {
        LaunchHandler.SetLaunchVolume(launchKey, volume);
        LaunchHandler.SetLaunchAudioStep(launchKey, step);
    }
}
