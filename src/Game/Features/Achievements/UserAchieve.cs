/*
 * Holds the player's progress by name; InitData starts it empty.
 */
namespace Gridhold;

public sealed class UserAchieve
{
    public Dictionary<string, UserAchieveArgs> dictUserAchieve = null!;

    public void InitData() => dictUserAchieve = [];
}

public sealed class UserAchieveArgs
{
    public int doneNum;
    public int doneStage;
}
