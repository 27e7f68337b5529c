namespace Gridhold;

/// <summary>A row of "hit_zone_data": an area that stays on the ground.</summary>
public sealed class HitZoneArgs
{
    public string hitZoneName = "";
    public BuffDurationType durationType;
    public float range;
    public float duration;

    /// <summary>Seconds between two rounds of triggers.</summary>
    public float interval;

    /// <summary>Triggers for everyone inside, joined by "&amp;".</summary>
    [Ref(typeof(HitTriggerArgs), Separator = '&')]
    public string triggerName = "";

    [Ref(typeof(HitStatusArgs))]
    public string statusName = "";

    [Ref(typeof(HitAuraArgs))]
    public string auraName = "";

    [Ref(typeof(VFXAsset))]
    public string vfxName = "";

    public string sfxName = "";

    public List<string> listTriggerName => field ??= ListAssetsParser.ParseListedString(triggerName);
}
