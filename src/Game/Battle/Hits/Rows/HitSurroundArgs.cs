namespace Gridhold;

/// <summary>A row of "hit_surround_data": a ring of bullets that circles a point.</summary>
public sealed class HitSurroundArgs
{
    public string hitSurroundName = "";

    /// <summary>How wide the ring grows; 0 is without limit.</summary>
    public float range;

    public BuffDurationType durationType;
    public float duration;
    public int count;

    /// <summary>Degrees a second.</summary>
    public float speed;

    /// <summary>Triggers of each hit, joined by "&amp;".</summary>
    [Ref(typeof(HitTriggerArgs), Separator = '&')]
    public string triggerName = "";

    [Ref(typeof(HitStatusArgs))]
    public string statusName = "";

    [TemplateRef]
    public string bullet = "";

    public List<string> listTriggerName => field ??= ListAssetsParser.ParseListedString(triggerName);
}
