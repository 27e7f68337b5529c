namespace Gridhold;

/// <summary>A row of "hit_zone_data".</summary>
public sealed class HitZoneArgs
{
    public string hitZoneName = "";
}
