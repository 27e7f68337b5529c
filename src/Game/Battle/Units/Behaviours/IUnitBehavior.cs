namespace Gridhold;

/// <summary>
/// Decides where a unit goes and what it attacks. It sets the unit's velocity vector and switches its attack mode; the
/// unit does the rest.
/// </summary>
public interface IUnitBehavior
{
    void Init(UnitBase unit);

    void UnitUpdate();

    void CleanUp();

    /// <summary>The battle has no more use for a summoned unit.</summary>
    void SendUnitBack() { }
}
