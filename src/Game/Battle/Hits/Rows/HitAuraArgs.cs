namespace Gridhold;

/// <summary>A row of "hit_aura_data": an effect that a unit carries with it.</summary>
public sealed class HitAuraArgs
{
    public string hitAuraName = "";

    /// <summary>Single is the carrier itself, Area is around it.</summary>
    public TargetType targetType;

    public float range;
    public BuffDurationType durationType;
    public float duration;
    public float interval;

    /// <summary>Triggers, joined by "&amp;".</summary>
    [Ref(typeof(HitTriggerArgs), Separator = '&')]
    public string triggerName = "";

    [Ref(typeof(HitStatusArgs))]
    public string statusName = "";

    [Ref(typeof(VFXAsset))]
    public string vfxStayName = "";

    public List<string> listTriggerName => field ??= ListAssetsParser.ParseListedString(triggerName);
}
