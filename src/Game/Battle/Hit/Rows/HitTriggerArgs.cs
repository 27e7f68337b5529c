namespace Gridhold;

/// <summary>A row of "hit_trigger_data".</summary>
public sealed class HitTriggerArgs
{
    public string hitTriggerName = "";
}
