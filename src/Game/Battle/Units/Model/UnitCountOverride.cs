namespace Gridhold;

/// <summary>Keeps a body's units out of the count of living enemies.</summary>
public sealed class UnitCountOverride : Component, IUnitModifier
{
    public bool incrementOnCreate = true;
    public bool decrementOnDeath = true;

    public void Init(UnitBase unit)
    {
        unit.incrementOnSpawn = incrementOnCreate;
        unit.decrementOnDeath = decrementOnDeath;
    }
}
