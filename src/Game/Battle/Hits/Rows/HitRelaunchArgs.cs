namespace Gridhold;

/// <summary>A row of "hit_relaunch_data": a new launch from where a bullet hit.</summary>
public sealed class HitRelaunchArgs
{
    public string hitRelaunchName = "";

    [Ref(typeof(LaunchArgs))]
    public string launchName = "";

    /// <summary>How often a chain of bullets may do so.</summary>
    public int relaunchLimit;

    /// <summary>Also from an explosion that hit nobody.</summary>
    public bool allowRelaunchOnPosition;

    /// <summary>Bullet modifiers, joined by ";".</summary>
    [Ref(typeof(ModiferArgs), Separator = ';')]
    public string modiferName = "";

    public List<string> listModiferName => field ??= modiferName.Length == 0 ? [] : [.. modiferName.Split(';')];
}
