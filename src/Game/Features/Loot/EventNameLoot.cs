namespace Gridhold;

public static class EventNameLoot
{
    public const string EVENT_LOOT_INIT = "EVENT_LOOT_INIT";
    public const string EVENT_LOOT_REFRESH_UI = "EVENT_LOOT_REFRESH_UI";
    public const string EVENT_LOOT_CLAIM_REFRESH = "EVENT_LOOT_CLAIM_REFRESH";

    /// <summary>The crates burst open. What was in them is the player's already.</summary>
    public const string EVENT_LOOT_OPEN = "EVENT_LOOT_OPEN";
}
