namespace Gridhold;

/// <summary>The player's battle speed. The names are older than the speeds, which are 1, 1.5 and 2.</summary>
public enum SpeedType
{
    x1 = 0,
    x2 = 1,
    x3 = 2,
}
