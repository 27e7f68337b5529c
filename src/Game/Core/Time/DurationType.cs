namespace Gridhold;

/// <summary>How long an offer or a task stays.</summary>
public enum DurationType
{
    Daily = 0,
    Weekly = 1,
    Monthly = 2,
    Day3 = 3,
    Endless = 4,
}
