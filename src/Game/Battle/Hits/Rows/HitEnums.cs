namespace Gridhold;

/// <summary>Whom an on-hit effect reaches.</summary>
public enum TargetType
{
    Single = 0,
    Multi = 1,
    Area = 2,
}

/// <summary>The side an effect reaches, seen from its owner.</summary>
public enum TargetingTeamType
{
    OppositeSide = 0,
    SameSide = 1,
    Any = 10,
}
