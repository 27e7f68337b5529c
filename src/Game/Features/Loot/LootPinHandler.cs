/*
 * Works out whether the crates' red dot is lit and sends the answer as a pin update. Init checks
 * once and then listens, so the check runs again after an item reward or a return to the lobby.
 */
namespace Gridhold;

/// <summary>The red dot of the crates: some can be opened, or a milestone is reached.</summary>
public sealed class LootPinHandler : Component
{
    public const string LOOT_BOX_PIN_ID = "pin_loot_box";

    private static UserLoot User => GameData.userData.userLoot;

    public void Init()
    {
        CheckLootPin();
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);
    }

    /// <summary>
    /// Sent for false as well, which is what puts the dot out.
    /// </summary>
    private static void CheckLootPin() => EventManager.TriggerEvent(
        EventNamePin.EVENT_ON_UPDATE_PIN, new PinUpdateArgs(LOOT_BOX_PIN_ID, GlobalFeatureData.CheckIsUnlock(FeatureType.Loot) && IsWaiting()));

    /// <summary>
    /// Without a milestone at this index needPoint is null and the comparison false, so only the
    /// crates owned count.
    /// </summary>
    private static bool IsWaiting() =>
        User.point >= LootUtil.GetChestLockArgs(User.lockIndex)?.needPoint
        || Enumerable.Range(0, LootUtil.BoxKinds).Any(static kind => ItemSystem.Instance.GetItemNum(LootUtil.GetBoxName(kind)) > 0);

    private void OnAction(ActionArgs args)
    {
        if (args.action is ActionType.ItemReward or ActionType.OnBackToLobby) CheckLootPin();
    }
}
