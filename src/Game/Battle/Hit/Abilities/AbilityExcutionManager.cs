namespace Gridhold;

/// <summary>Runs the abilities of all units.</summary>
public sealed class AbilityExcutionManager : Singleton<AbilityExcutionManager>
{
    public void Init() { }

    public void CleanUpExcutionRoot() { }
}
