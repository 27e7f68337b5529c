namespace Gridhold;

/// <summary>A component of a body template that sets up the units built from it.</summary>
public interface IUnitModifier
{
    void Init(UnitBase unit);
}
