/*
 * Holds the patrol's state; a new one may gather 8 hours, or 28800 seconds.
 */
namespace Gridhold;

public sealed class UserAFK
{
    public UserAFKArgs userAFKArgs = null!;

    public void InitData() => userAFKArgs = new() { maxHour = 8 };
}

public sealed class UserAFKArgs
{
    /// <summary>Idle seconds gathered so far.</summary>
    public int afkTime;

    public int maxHour;
}
