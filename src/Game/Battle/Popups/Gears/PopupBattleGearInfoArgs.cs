/*
 * Names the gear, its merge level and the table that PopupBattleGearInfo looks it up in.
 */
namespace Gridhold;

public sealed class PopupBattleGearInfoArgs : PopupArgs
{
    public string gearName = "";
    public int level;
    public GearType gearType;
}
