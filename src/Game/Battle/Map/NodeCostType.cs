namespace Gridhold;

/// <summary>The costs that have a meaning of their own. All others are the price of entering a node.</summary>
public enum NodeCostType
{
    None = -1,
    Target = 0,
    Base = 1,
    Normal = 10,
    Block = 255,
}
