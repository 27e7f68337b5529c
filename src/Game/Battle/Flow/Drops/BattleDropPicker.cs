namespace Gridhold;

/// <summary>Lets a hero pick up the drops it touches.</summary>
public sealed class BattleDropPicker : Component
{
    public Unit_Hero self = null!;
}
