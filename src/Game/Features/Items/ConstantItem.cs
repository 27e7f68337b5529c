/*
 * Gathers the item names that code refers to directly. They must stay compile-time constants,
 * because ItemSource matches some of them as switch patterns. ItemSource.GetText also looks names
 * up in dictItemData, so a name passed there has to equal an itemName in the data, or the lookup
 * throws.
 */
namespace Gridhold;

/// <summary>The items that code knows by name.</summary>
public static class ConstantItem
{
    public const string BATTLE_EXP = "item_battle_exp";
    public const string BATTLE_ITEM_BACKPACK = "item_battle_BACKPACK";
    public const string BATTLE_TOKEN = "item_battle_token";
    public const string COIN = "item_coin";
    /// <summary>
    /// HandbookSystem pays its rewards in this item.
    /// </summary>
    public const string GEM = "item_gem";
    /// <summary>
    /// ItemSource answers this one with the energy popup, which is tied to no feature and so never
    /// locked.
    /// </summary>
    public const string ENERGY = "item_energy";
    public const string TOKEN_TROPHY = "item_token_trophy";
    public const string TOKEN_TAVERN = "item_token_tavern";
    public const string TOKEN_EQUIP_LEVEL = "item_token_equip_level";
    public const string TOKEN_EQUIP_TIER = "item_token_equip_tier";
    public const string TOKEN_PET = "item_token_pet";
    public const string TOKEN_PVP = "item_token_pvp";
    public const string TOKEN_RELIC = "item_token_relic";
    /// <summary>
    /// ItemSource leads from here to the sector feature, while TOKEN_TAVERN leads to the tavern and
    /// TOKEN_TICKET_AD to the shop.
    /// </summary>
    public const string TOKEN_STAR = "item_token_star";
    public const string TOKEN_TICKET_AD = "item_token_ticket_ad";
    public const string TOKEN_TOWER = "item_token_tower";
    public const string TOKEN_TASK = "item_token_task";
    public const string KEY_DUNGEON_1 = "item_key_dungeon_1";
    public const string KEY_DUNGEON_2 = "item_key_dungeon_2";
    public const string KEY_RECRUIT_1 = "item_key_recruit_1";
    public const string KEY_RECRUIT_2 = "item_key_recruit_2";
    public const string PASS_SEASON = "item_pass_season";

    /// <summary>Followed by a gear's name, this is the gear's shard.</summary>
    public const string SHARD_GEAR_HEAD = "item_shard_gear_";

    public const string CARD_GEAR = "card_gear";
    public const string CARD_RELIC = "card_relic";
    public const string LOOT_1 = "item_loot_box_1";
    public const string LOOT_2 = "item_loot_box_2";
    public const string LOOT_3 = "item_loot_box_3";
    public const string LOOT_4 = "item_loot_box_4";
    public const string LOOT_5 = "item_loot_box_5";
}
