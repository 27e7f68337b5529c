namespace Gridhold;

/// <summary>A row of "hit_relaunch_data".</summary>
public sealed class HitRelaunchArgs
{
    public string hitRelaunchName = "";
}
