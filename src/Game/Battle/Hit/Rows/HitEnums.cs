namespace Gridhold;

/// <summary>Whom an on-hit effect reaches.</summary>
public enum TargetType
{
    Single = 0,
    Multi = 1,
    Area = 2,
}
