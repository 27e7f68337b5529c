/*
 * Runs the pawn roster: sorting, unlocking, levels, stars and the info popup. Each action works on
 * currentSlotArgs, which a click, OnOpenInfo or OnChangeInfo sets. Costs go through
 * ItemSystem.UseItem, and the pawn changes only in the callback handed to it. Changes set
 * needSort, and Refresh then sorts before it sends the roster to the views.
 */
namespace Gridhold;

/// <summary>
/// The roster, in which pawns grow by themselves, with tokens and shards. Nobody stands in it yet, and nothing leads to its
/// page.
/// </summary>
public sealed partial class PawnSystem
{
    private const string SHARD_PAWN = "item_shard_pawn_";
    private const string LACK = "tip/tip_lack_item";

    private readonly Dictionary<string, float> dictHealthBonus = [];
    private readonly Dictionary<string, float> dictAttackBonus = [];
    private int infoIndex;
    private bool needSort;

    public UIPawnArgs uiPawnArgs { get; private set; } = new();

    public UIPawnSlotArgs currentSlotArgs { get; private set; } = new();

    public float allHealthBonus { get; private set; }

    public float allAttackBonus { get; private set; }

    private List<UIPawnSlotArgs> Roster => uiPawnArgs.listPawnSlot;

    public async void Open()
    {
        await UIMain.Instance.OpenUI("pawn", UIPageType.Normal);
        needSort = true;
        // Waits for the page to open; sent earlier, the event would go out before the page is up.
        Refresh();
    }

    public void Refresh()
    {
        // Sorts the list in place, so indexes handed out before no longer fit; the event that
        // follows lets the views take new ones.
        if (needSort) Sort();
        EventManager.TriggerEvent(EventNamePawn.EVENT_PAWN_REFRESH_UI, uiPawnArgs);
    }

    /// <summary>Those who are there first, the best of them in front; then those whose shards are nearest to enough.</summary>
    public void Sort() => Roster.Sort(static (a, b) =>
    {
        bool isWaiting = a.levelArgs.level == 0;
        if (isWaiting != (b.levelArgs.level == 0)) return isWaiting ? 1 : -1;
        // Waiting pawns are compared by the shards they have, not by how many are still missing.
        if (isWaiting) return b.starArgs.currentCount.CompareTo(a.starArgs.currentCount);
        // With b before a the order is descending: rarity decides first, then level, then stars.
        return (b.pawnData.rarity, b.levelArgs.level, b.starArgs.star).CompareTo((a.pawnData.rarity, a.levelArgs.level, a.starArgs.star));
    });

    /// <summary>Unlocks a pawn that has its shards, and otherwise tells about it.</summary>
    public void OnClickSlot(int index)
    {
        currentSlotArgs = Roster[index];
        UIPawnStarArgs shards = currentSlotArgs.starArgs;
        // Pawns already unlocked and those short of shards both get the info popup; only a waiting
        // pawn with enough shards goes on to pay.
        if (currentSlotArgs.levelArgs.level > 0 || shards.currentCount < shards.needCount)
        {
            ShowInfo(index);
            return;
        }
        ItemSystem.Instance.UseItem(Shard, shards.needCount, Unlock, null, LACK);
    }

    /// <summary>The next one, or the one before; behind the last stands the first.</summary>
    public void OnChangeInfo(bool isLeft)
    {
        // One step back is Count - 1 steps forward, which keeps the remainder from turning
        // negative: of 4 pawns, from index 0, (0 + 3) % 4 is 3. An empty roster would divide by
        // zero.
        infoIndex = (infoIndex + (isLeft ? Roster.Count - 1 : 1)) % Roster.Count;
        currentSlotArgs = Roster[infoIndex];
        CalculateSlotBonus(currentSlotArgs);
        EventManager.TriggerEvent(EventNamePawn.EVENT_PAWN_REFRESH_INFO_UI, currentSlotArgs);
    }

    public void OnUpgrade(Action? callback)
    {
        // Held in a local, so the callback raises the pawn that was paid for even if another one
        // is current by then.
        UIPawnSlotArgs pawn = currentSlotArgs;
        UIPawnLevelArgs level = pawn.levelArgs;
        if (level.level >= EventNamePawn.MAX_LEVEL) return;
        ItemSystem.Instance.UseItem(ConstantItem.TOKEN_PET, PawnUtil.GetLevelCost(level.level, pawn.pawnData.rarity), () =>
        {
            needSort = true;
            level.level++;
            level.canUpgrade = PawnUtil.CheckCanUpgrade(level.level);
            // Now the price of the level after this one, for the views to show and compare.
            level.needCount = PawnUtil.GetLevelCost(level.level, pawn.pawnData.rarity);
            // Bonuses change only at multiples of 5, so the sums can stay as they are at other
            // levels.
            if (level.level % 5 == 0)
            {
                CalculateBonus(pawn);
                CalculateAllBonus();
            }
            // Needed at each level and after the sums, since the stats use both. Other pawns take
            // up a new bonus when their info is next shown.
            CalculateSlotBonus(pawn);
            callback?.Invoke();
        }, null, LACK);
    }

    public void OnStarUp(Action? callback)
    {
        UIPawnStarArgs star = currentSlotArgs.starArgs;
        if (star.star >= EventNamePawn.MAX_STAR || star.currentCount < star.needCount) return;
        ItemSystem.Instance.UseItem(Shard, star.needCount, () =>
        {
            needSort = true;
            star.star++;
            // Comes after the star has gone up, as the next cost depends on it, and the store now
            // holds fewer shards.
            CountShards();
            CalculateSlotBonus(currentSlotArgs);
            callback?.Invoke();
        }, null, LACK);
    }

    public void OnOpenInfo(string pawnName)
    {
        int index = Roster.FindIndex(pawn => pawn.pawnData.pawnName == pawnName);
        // A name that isn't in the roster opens nothing and leaves the current pawn as it was.
        if (index < 0) return;
        currentSlotArgs = Roster[index];
        ShowInfo(index);
    }

    /// <summary>
    /// Follows currentSlotArgs, so that has to be set before shards are counted or spent.
    /// </summary>
    private string Shard => SHARD_PAWN + currentSlotArgs.pawnData.pawnName;

    private void Unlock()
    {
        PawnData pawn = currentSlotArgs.pawnData;
        // Leaving level 0 is what unlocks a pawn; nothing else marks it as owned.
        currentSlotArgs.levelArgs.level = 1;
        currentSlotArgs.levelArgs.canUpgrade = true;
        currentSlotArgs.levelArgs.needCount = PawnUtil.GetLevelCost(1, pawn.rarity);
        CountShards();
        needSort = true;
        // May move the pawn to another index, but currentSlotArgs refers to the entry itself and
        // stays right.
        Refresh();
        RewardSystem.Instance.OnRewardDisplay([new RewardShowArgs { name = "icon_" + pawn.pawnName, rarity = pawn.rarity }], RewardViewType.Overlay, null);
    }

    private void CountShards()
    {
        currentSlotArgs.starArgs.needCount = PawnUtil.GetStarUpCost(currentSlotArgs.starArgs.star);
        currentSlotArgs.starArgs.currentCount = ItemSystem.Instance.GetItemNum(Shard);
    }

    /// <summary>
    /// Expects currentSlotArgs to be the entry at index already; the index is kept only for paging
    /// on from there.
    /// </summary>
    private void ShowInfo(int index)
    {
        infoIndex = index;
        // Other pawns may have raised the shared bonuses since the last time, so the stats are
        // worked out anew before they are shown.
        CalculateSlotBonus(currentSlotArgs);
        PopupManager.Instance.OnPopup(new PopupPawnInfoArgs { target = "popup_pawn_info", pawnArgs = currentSlotArgs });
    }
}
