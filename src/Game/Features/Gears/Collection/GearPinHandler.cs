/*
 * Decides two dots, one for the collection and one for the team, and sends them as pin events.
 * Init and certain gear actions start the checks, and OnTeamSeen quiets the team dot. The checks
 * for a single gear also light the collection dot when they succeed, so asking about one gear has
 * an effect beyond the answer. CanLevelUp and CanGainStar have no such effect and serve
 * GearPinChecks too.
 */
namespace Gridhold;

/// <summary>The red dots of the gears: something can be unlocked, levelled or starred, or would make the team stronger.</summary>
public sealed class GearPinHandler : Component
{
    public const string GEAR_PIN_ID = "pin_gear";

    public const string TEAM_PIN_ID = "pin_gear_team";

    /// <summary>The player has seen them beside the team, and may have reasons to leave them there.</summary>
    private readonly HashSet<string> leftOut = [];

    private static UserGear UserGear => GameData.userData.userGear;

    public void Init()
    {
        CheckGearPin();
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);
    }

    public void OnAction(ActionArgs args)
    {
        if (args.action is ActionType.GearUpgrade or ActionType.GearUpdate or ActionType.GearUnlock or ActionType.OnBackToLobby)
        {
            CheckGearPin();
            CheckTeamPin();
        }
    }

    /// <summary>The player looks at the team and all that could be in it.</summary>
    public void OnTeamSeen()
    {
        // Everything owned now is left out, so the dot goes out and returns only for a gear gained
        // later that ranks among the strongest and isn't equipped.
        leftOut.UnionWith(UserGear.dictGear.Keys);
        CheckTeamPin();
    }

    /// <summary>The dot of the whole collection.</summary>
    public void CheckGearPin()
    {
        // The first gear that qualifies ends the search and has already raised the dot through
        // Raised. False is sent only when none does.
        if (!GameData.AllGear[GearType.Gear].Keys.Any(OnCheckGearPin)) Raise(false);
    }

    /// <summary>
    /// Stops at the first reason that holds, since one is enough for the dot.
    /// </summary>
    public bool OnCheckGearPin(string gearName) => OnCheckGearUnlockPin(gearName) || OnCheckGearUpgradePin(gearName) || OnCheckGearStarPin(gearName);

    public bool OnCheckGearUnlockPin(string gearName) => Raised(
        !UserGear.IsGearUnlocked(gearName)
        && Shards(gearName) >= MetaFormula.GetUnlockNeedCount(GameData.AllGear[GearType.Gear][gearName].rarity));

    public bool OnCheckGearUpgradePin(string gearName) => Raised(CanLevelUp(gearName));

    public bool OnCheckGearStarPin(string gearName) => Raised(CanGainStar(gearName));

    /// <summary>
    /// Only answers; unlike the checks above it doesn't touch the collection dot.
    /// </summary>
    public bool OnCheckVideoRewardPin(string gearName) => UserGear.dictVolatileData.ContainsKey(gearName);

    /// <summary>
    /// A gear that isn't owned, is at level 0 or has all its stars is never ready, however many
    /// shards there are.
    /// </summary>
    internal static bool CanLevelUp(string gearName) =>
        UserGear.dictGear.TryGetValue(gearName, out UserGearArgs? gear) && gear.level != 0 && gear.star != EventNameGear.MAX_GEAR_STAR
        && Shards(gearName) >= MetaFormula.GetGearUpgradeShardNeeded(gear.level);

    /// <summary>
    /// The level needed is looked up by the present star and the price by the next: at star 2, the
    /// level for 2 and the tokens for 3.
    /// </summary>
    internal static bool CanGainStar(string gearName) =>
        UserGear.dictGear.TryGetValue(gearName, out UserGearArgs? gear) && gear.level >= MetaFormula.GetGearUpgradeNeedLevel(gear.star)
        && ItemSystem.Instance.GetItemNum(ConstantItem.TOKEN_STAR) >= MetaFormula.GetStarNumByStar(gear.star + 1);

    private void CheckTeamPin()
    {
        // Looks only at as many of the strongest as can be equipped. One of them outside the team
        // and not yet seen there is enough.
        bool isBetterWaiting = GearSystem.StrongestFirst(UserGear.dictGear.Keys).Take(EventNameGear.MAX_GEAR_EQUIP)
            .Any(gear => !UserGear.listEquipGear.Contains(gear) && !leftOut.Contains(gear));
        EventManager.TriggerEvent(EventNamePin.EVENT_ON_UPDATE_PIN, new PinUpdateArgs(TEAM_PIN_ID, isBetterWaiting));
    }

    private static int Shards(string gearName) => ItemSystem.Instance.GetItemNum(ConstantItem.SHARD_GEAR_HEAD + gearName);

    /// <summary>
    /// Sends only true. If a false were sent for each gear, the next one without an upgrade would
    /// put out the dot that an earlier one had lit.
    /// </summary>
    private static bool Raised(bool state)
    {
        if (state) Raise(true);
        return state;
    }

    private static void Raise(bool state) => EventManager.TriggerEvent(EventNamePin.EVENT_ON_UPDATE_PIN, new PinUpdateArgs(GEAR_PIN_ID, state));
}
