namespace Gridhold;

/// <summary>The marker a cell shows while a brick is held over it.</summary>
public enum BattleGridHelperType
{
    /// <summary>The brick can go here.</summary>
    Available = 0,

    /// <summary>This cell could take it, the whole shape can't.</summary>
    OnHold = 1,

    Unavailable = 2,
}
