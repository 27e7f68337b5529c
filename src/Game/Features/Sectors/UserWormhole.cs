/*
 * Holds the wormhole's level and race; a race of 0 makes WormholeSystem.Init draw a new one.
 */
namespace Gridhold;

public sealed class UserWormhole
{
    public int wormholeLevel;
    public int raceType;

    public void InitData() => wormholeLevel = 1;

    public void OnResetWeekly()
    {
        wormholeLevel = 1;
        raceType = 0;
    }
}
