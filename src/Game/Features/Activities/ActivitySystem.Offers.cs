/*
 * The OnPopup methods turn the player's record and the event's tables into arguments for a popup.
 * The OnClick methods act on what is chosen there, and first ask GetOpenRecord whether the event
 * still runs, since a popup can stay open past its end. Purchases and claims are written to the
 * record, and a callback lets the caller redraw. The static helpers build reward lists and pack
 * slots, which the fund's late payments use too.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>What goes with an event: its packs, its exchange and its tasks.</summary>
public sealed partial class ActivitySystem
{
    /// <summary>Opens the page of an event.</summary>
    public void OnPopupActivity(string activityName)
    {
        // A button may still be on screen after its event has ended. The events are then renewed
        // and a tip is shown instead of a page.
        if (GetRunning().All(record => record.activityName != activityName))
        {
            OnRenew();
            TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("event/over"));
            return;
        }
        // An unknown name gives null here, which matches no view, so nothing opens.
        if (GameData.allActivity.dictActivityData.GetValueOrDefault(activityName)?.activityViewType == ActivityViewType.RaveParty) RavePartyActivity.Instance.OnOpenActivity(activityName);
    }

    public void OnPopupActivityPack(ActivityType type, ActivityViewType view)
    {
        if (GetRecord(type) is null) return;
        PopupManager.Instance.OnPopup(new PopupActivityPackArgs { target = "popup_activity_pack", activityID = (int)type, activityViewType = view, activityPackName = GetPacks(type)?.activityPackName ?? "" });
    }

    public void OnPopupActivityExchange(ActivityType type, ActivityViewType view)
    {
        if (GetRecord(type) is not { } record) return;
        // The position in the list is the key under which purchases are stored, so reordering the
        // table would move the counts to other goods. A missing table gives an empty popup.
        List<ActivityExchangeSlotArgs> slots = [.. (GetExchange(type)?.listActivityExchangeSlotData ?? []).Select((slot, index) =>
        {
            // No entry means nothing bought yet.
            int buyCount = record.marketData?.GetValueOrDefault(index) ?? 0;
            return new ActivityExchangeSlotArgs
            {
                index = index,
                slotData = slot,
                buyCount = buyCount,
                soldOut = buyCount >= slot.limitCount,
                showItemName = (slot.isWeapon ? slot.isActivityWeapon ? record.mythicGearName : record.exchangeGearName : slot.itemName) ?? ConstantItem.GEM,
            };
        })];
        PopupManager.Instance.OnPopup(new PopupActivityExchangeArgs { target = "popup_activity_exchange", activityID = (int)type, activityViewType = view, listActivityExchangeSlotArgs = slots });
    }

    public void OnPopupActivityTask(ActivityType type, ActivityViewType view)
    {
        if (GetRecord(type) is null) return;
        PopupManager.Instance.OnPopup(new PopupActivityTaskArgs
        {
            target = "popup_activity_task", activityID = (int)type, activityViewType = view, listActivityTaskSlotArgs = [.. GetTasks(type)?.listActivityTaskSlotData ?? []],
        });
    }

    /// <summary>Lets the player choose how many units of an exchange to take.</summary>
    public void OnClickExchangeSlot(int activityID, ActivityViewType view, ActivityExchangeSlotArgs args, Action callback)
    {
        // Needs a running event and a record of purchases; without either there is no popup.
        if (GetOpenRecord(activityID) is not { marketData: { } market } record) return;
        // Reckoned from the record rather than from the arguments, which may be older: a limit of
        // 5 with 2 bought leaves 3.
        int left = args.slotData.limitCount - market.GetValueOrDefault(args.index);
        if (left <= 0) return;
        PopupManager.Instance.OnPopup(new PopupBuyItemArgs
        {
            target = "popup_buy_item",
            rewardItemName = args.showItemName,
            rewardItemCount = args.slotData.exchangeCount,
            costItemName = GetTokenName(view),
            costItemCount = args.slotData.consumeCount,
            limitCount = left,
            action = count =>
            {
                // Read again, because the player confirms later than the popup was opened. The
                // record and the shown slot get the same sum: 2 bought and 3 more make 5.
                args.buyCount = market[args.index] = market.GetValueOrDefault(args.index) + count;
                // At 5 of 5 the slot is sold out.
                args.soldOut = args.buyCount >= args.slotData.limitCount;
                // Raised after the count is stored, so that listeners see the purchase.
                ActionArgs.Raise(ActionType.UpdateActivity);
                callback();
            },
        });
    }

    /// <summary>Pays a finished task, once.</summary>
    public void OnClickActivityTaskClaim(int activityID, ActivityTaskSlotData slot, ActivityViewType view, Action callback)
    {
        // One test covers an ended event, a task without a record, a claimed one and one short of
        // its target.
        if (GetOpenRecord(activityID)?.dictTask?.GetValueOrDefault(slot.index) is not { isClaim: false } task || task.doneNum < slot.targetNum) return;
        // Marked before the payment, so that a further claim stops at the test above.
        task.isClaim = true;
        // GetTaskRewards splits an entry such as "name&50" at the sign into an item and its
        // number.
        RewardSystem.Instance.OnReward(GetTaskRewards(slot, view), RewardViewType.Overlay, null, withTokens: false);
        callback();
    }

    /// <summary>What a task pays, the keys last.</summary>
    public static List<RewardArgs> GetTaskRewards(ActivityTaskSlotData slot, ActivityViewType view) =>
    [
        .. slot.listReward.Select(static text => text.Split('&')).Select(static part => new RewardArgs { reward = part[0], num = int.Parse(part[1], CultureInfo.InvariantCulture) }),
        new() { reward = GetKeyName(view), num = slot.keyRewardCount },
    ];

    /// <summary>A pack with the keys that it brings for the event.</summary>
    public static UIShopSlotArgs GetPackSlot(ShopData row, ActivityViewType view)
    {
        UIShopSlotArgs slot = ShopSystem.Instance.CreateSlot(row);
        // Rows of other shop types, or without a special number, keep the reward that CreateSlot
        // gave them.
        if (row is { shopType: ShopType.Activity, specialRewardNum: > 0 }) slot.rewardArgs = new() { reward = GetKeyName(view), num = row.specialRewardNum };
        return slot;
    }

    public static ActivityPackData? GetPacks(ActivityType type) => type == ActivityType.Short ? GameData.allActivity.activityShortPackData : GameData.allActivity.activityLongPackData;

    /// <summary>The record of an event that still runs. Popups may outlive theirs.</summary>
    private UserActivityData? GetOpenRecord(int activityID)
    {
        // A missing record and an ended event are treated alike: the player gets the tip and the
        // caller gets null, so callers can return without a message of their own.
        if (GetRecord((ActivityType)activityID) is { } record && !HasEnded(record)) return record;
        TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("event/over"));
        return null;
    }

    private static ActivityExchangeData? GetExchange(ActivityType type) => type == ActivityType.Short ? GameData.allActivity.activityShortExchangeData : GameData.allActivity.activityLongExchangeData;
}
