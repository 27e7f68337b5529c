/*
 * Starts promotions when EVENT_PROMO_ACTION reports a moment of play. OnAction picks the rows with
 * a matching trigger, CheckNewGear decides whether a gear starts or prolongs an offer, and Start
 * writes both the saved record and the live list. Begin has to run first, since it sets userPromo.
 */
namespace Gridhold;

/// <summary>When a promotion begins.</summary>
public sealed partial class PromoSystem
{
    private const int Hour = 3600;
    private const int Day = 24 * Hour;

    public void OnAction(UIPromoArgs args)
    {
        foreach ((string name, PromoData row) in GameData.allPromo.dictPromoData)
        {
            if (row.unlockType != args.unlockType || listRemovePromo.Contains(name)) continue;
            // Whoever loses gets help wherever they are.
            if (row.unlockType != PromoUnlockType.BattleLost && !CheckPromoUnlock(row)) continue;
            // New gear can restart a promotion that has a record. The other kinds start only
            // without one, so a bought or expired offer stays away unless ResetDaily removes its
            // record.
            if (row.unlockType == PromoUnlockType.NewGear) CheckNewGear(name, row, args);
            else if (!userPromo.dictPromo.ContainsKey(name)) Start(name, row, "");
        }
        EventManager.TriggerEvent(EventNamePromo.EVENT_PROMO_REFRESH_ENTRANCE);
        ActionArgs.Raise(ActionType.UpdatePromo);
    }

    private static bool CheckPromoUnlock(PromoData row)
    {
        var progress = GameData.userData.userProgress.normalProgress;
        // Compares chapters first, then levels, and the player must be past the row: at chapter 2,
        // level 3, a row for (2, 2) passes and one for (2, 3) doesn't.
        return (row.chapterID, row.levelID).CompareTo((progress.chapter, progress.level)) < 0;
    }

    /// <summary>One offer for each gear; a second one of the same rarity only prolongs it.</summary>
    private void CheckNewGear(string name, PromoData row, UIPromoArgs args)
    {
        if (row.rarity != args.rarity) return;
        if (IsRunning(name))
        {
            // Counts from now, not from the old end: 24 hours with 5 left become 24, not 29.
            userPromo.dictPromo[name].endTime = (int)(Now + ((long)row.duration * Hour));
            return;
        }
        // Skips a gear that last set off this same promotion, or whose other offer is still
        // running.
        if (userPromo.dictPromoCustom.TryGetValue(args.ItemName, out string? known) && (known == name || IsRunning(known))) return;
        userPromo.dictPromoCustom[args.ItemName] = name;
        Start(name, row, args.ItemName);
    }

    private bool IsRunning(string name) => userPromo.dictPromo.GetValueOrDefault(name) is { buyCount: 0 } promo && Now < promo.endTime;

    private void Start(string name, PromoData row, string rewardItemName)
    {
        if (!dictPromo[row.promoType].Contains(name)) dictPromo[row.promoType].Add(name);
        // A daily promotion ignores its duration. Otherwise hours become seconds, so 2 ends 7200
        // seconds from now, and -1 stays -1.
        long end = row.timeResetType == PromoResetType.Daily ? Now + TimeManager.Instance.GetSecondUntilNextDay()
            : row.duration == -1 ? -1 : Now + ((long)row.duration * Hour);
        // Replaces an older record, so buyCount and buyIndex begin at 0 again.
        userPromo.dictPromo[name] = new() { endTime = (int)end, resetType = (int)row.timeResetType, rewardItemName = rewardItemName };
        if (row.isPopup) OnAddBatchPromo(row.promoType, name);
        if (row.prevRemovePromoName.Length > 0) listRemovePromo.Add(row.prevRemovePromoName);
    }
}
