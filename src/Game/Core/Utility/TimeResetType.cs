namespace Gridhold;

/// <summary>When a count starts anew.</summary>
public enum TimeResetType
{
    None = 0,
    Daily = 1,
    Weekly = 2,
    Monthly = 3,
}
