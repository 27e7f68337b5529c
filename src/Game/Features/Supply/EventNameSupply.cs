/*
 * Names the events that SupplySystem and UISupply share; a spin goes from START_SLOT_MACHINE
 * through START_REWARD to CLOSE_REWARD, and most carry the system's one UISupplyArgs.
 */
namespace Gridhold;

public static class EventNameSupply
{
    public const string EVENT_SUPPLY_INIT_UI = "EVENT_SUPPLY_INIT_UI";
    public const string EVENT_SUPPLY_REFRESH_MULTIPLIER = "EVENT_SUPPLY_REFRESH_MULTIPLIER";
    public const string EVENT_SUPPLY_START_SLOT_MACHINE = "EVENT_SUPPLY_START_SLOT_MACHINE";
    public const string EVENT_SUPPLY_START_REWARD = "EVENT_SUPPLY_START_REWARD";
    public const string EVENT_SUPPLY_CLOSE_REWARD = "EVENT_SUPPLY_CLOSE_REWARD";
    public const string EVENT_SUPPLY_SHOW_AD_PAGE = "EVENT_SUPPLY_SHOW_AD_PAGE";
}
