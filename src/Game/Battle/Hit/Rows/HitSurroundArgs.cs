namespace Gridhold;

/// <summary>A row of "hit_surround_data".</summary>
public sealed class HitSurroundArgs
{
    public string hitSurroundName = "";
}
