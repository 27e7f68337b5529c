/*
 * Carries a tavern summon from its price to its reward. OnSummon works out the cost and hands
 * Summon to the item system; Summon picks a slot, grants its shards, updates the counters and
 * raises an event for the page to animate. From then until OnDoneSummon, or until the page is
 * opened again, isSummoning makes OnSummon and OnGiveUp return at once, and a timer that runs out
 * only sets isNeedRefresh. OnDoneSummon then either changes the slots or sends the new price.
 */
namespace Gridhold;

/// <summary>Summoning: paid and granted at once, then shown.</summary>
public sealed partial class TavernSystem
{
    private const int TUTORIAL_SLOT = 1;

    /// <summary>The page shows a summon.</summary>
    private bool isSummoning;

    public void OnSummon()
    {
        if (isSummoning) return;
        (string item, int num) = TavernUtil.GetSummonCost(userTavern.recruitStage, userTavern.ratio);
        ItemSystem.Instance.UseItem(item, num, Summon, item == ConstantItem.TOKEN_TAVERN ? OnBuyToken : null, LackTip);
    }

    /// <summary>The player has seen what came.</summary>
    public void OnDoneSummon()
    {
        isSummoning = false;
        if (isNeedRefresh) OnRefreshItem();
        else SendBasic(EventNameTavern.EVENT_BASIC_TAVERN_RATIO_UI);
    }

    /// <summary>New slots for these; asks first if something precious would go.</summary>
    public void OnGiveUp()
    {
        if (isSummoning) return;
        if (!tavernSlotList.Exists(static slot => slot is { isReceived: false, rarity: Rarity.Legendary or Rarity.Mythic }))
        {
            OnRefreshItem();
            return;
        }
        PopupManager.Instance.OnPopup(new PopupTipArgs { target = "popup_tip", tipLocalKey = "page/tavern/page_tavern_giveup", onConfirm = OnRefreshItem });
    }

    /// <summary>Multiplies cost and shards, until the first summon of a rotation.</summary>
    public void ChangeRatio(int ratio)
    {
        if (ratio == userTavern.ratio || userTavern.recruitStage != 0) return;
        userTavern.ratio = ratio;
        SendBasic(EventNameTavern.EVENT_BASIC_TAVERN_RATIO_UI);
    }

    private void Summon()
    {
        isSummon = isSummoning = true;
        userTavern.luckyPoint = Math.Min(userTavern.luckyPoint + 1, TavernUtil.GetLucky(userTavern.luckyTier).Points);
        // Gathered before the result is marked as received, so it still holds the winner, which
        // the page looks up in this list to place its light.
        List<TavernSlot> open = tavernSlotList.FindAll(static slot => !slot.isReceived);
        TavernSlot result = isTut ? tavernSlotList[TUTORIAL_SLOT] : SelectRandomSlot(open);
        userTavern.recruitStage++;
        userTavern.totalSummonCount++;
        userTavern.fundSummonCount++;
        // The ratio multiplies only the slot's shards, and the bonus loses its fraction: 6 shards
        // at ratio 3 with a bonus of 2.7 give 18 + 2 = 20.
        int shards = (result.shardNum * userTavern.ratio) + (int)GlobalBonusData.tavernCountBonus;
        string shardName = ConstantItem.SHARD_GEAR_HEAD + result.itemName;
        ItemSystem.Instance.GainItem(shardName, shards);
        result.isReceived = true;
        // With only Rare and Common left the slots change after the presentation; with an Epic
        // left they stay. The |= keeps a request that is already set.
        isNeedRefresh |= !tavernSlotList.Exists(static slot => slot is { isReceived: false, rarity: Rarity.Epic or Rarity.Legendary or Rarity.Mythic });
        // This counts for the tasks and saves. The presentation takes its time, and nothing of this may end with it.
        ActionArgs.Raise(ActionType.SummonGearSuccess);
        EventManager.TriggerEvent(EventNameTavern.EVENT_BASIC_TAVERN_SUMMON_UI, new UITavernSummonArgs
        {
            isSkip = open.Count < 2,
            activeSlotList = open.ConvertAll(tavernSlotList.IndexOf),
            resultSlotID = tavernSlotList.IndexOf(result),
            rewardName = result.itemName,
            rewardNum = shards,
            isNew = result.isNew,
            ratio = userTavern.ratio,
        });
        if (result.rarity < Rarity.Legendary) return;
        EventManager.TriggerEvent(EventNamePromo.EVENT_PROMO_ACTION, new UIPromoArgs { unlockType = PromoUnlockType.NewGear, ItemName = shardName, rarity = result.rarity });
    }

    /// <summary>Gives each slot its chance, the rarest first; the last one left is it.</summary>
    private static TavernSlot SelectRandomSlot(List<TavernSlot> open)
    {
        // A sorted copy, since slots are removed below while the caller still needs its own list.
        // At least one slot must be open, as the last one left is returned without a draw.
        List<TavernSlot> left = [.. open.OrderByDescending(static slot => slot.rarity)];
        while (left.Count > 1)
        {
            TavernSlot slot = left[0];
            if (Rng.Rules.Value() <= GetProbabilityForRarity(slot.rarity))
            {
                if (slot.rarity == Rarity.Mythic && VipSystem.Instance.IsLuckyStatus()) VipSystem.Instance.ChangeLuckyStatus();
                return slot;
            }
            left.RemoveAt(0);
        }
        return left[0];
    }

    /// <summary>
    /// A chance counts only after the rarer slots have failed, so these need not add up to one.
    /// With Mythic, Rare and Common open and no lucky status, Mythic comes at 0.05, Rare at 0.95 *
    /// 0.25 = 0.2375, and Common takes the remaining 0.7125.
    /// </summary>
    private static float GetProbabilityForRarity(Rarity rarity) => rarity switch
    {
        Rarity.Legendary => 0.1f,
        Rarity.Mythic => VipSystem.Instance.IsLuckyStatus() ? 0.7f : 0.05f,
        _ => 0.25f,
    };
}
