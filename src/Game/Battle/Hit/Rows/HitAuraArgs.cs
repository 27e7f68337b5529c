namespace Gridhold;

/// <summary>A row of "hit_aura_data".</summary>
public sealed class HitAuraArgs
{
    public string hitAuraName = "";
}
