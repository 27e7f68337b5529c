/*
 * Runs the crate page around one shared UILootArgs, which holds the counts, the choice and the
 * next milestone and goes out with each loot event. Opening crates spends them, adds points and
 * grants relics first; Show only presents the result afterwards. The points pay for milestones,
 * which give new crates. Init creates the shared object and Open fills its counts through Rebuild,
 * so both have to come before any click.
 */
namespace Gridhold;

/// <summary>The crates: what they hold, and the milestones that opening them reaches.</summary>
public sealed class LootSystem : Singleton<LootSystem>
{
    private const int OPEN_AT_ONCE = 10;
    private const double OPEN_SECONDS = 0.5;

    public UILootArgs uiLootArgs { get; private set; } = null!;

    /// <summary>The player came from the relics and wants to go back there.</summary>
    public bool isJump { get; private set; }

    private static UserLoot User => GameData.userData.userLoot;

    public async Task Init()
    {
        await UIMain.Instance.CreateModeSubPage("loot", "home");
        Object.AddComponent<LootPinHandler>().Init();
        // A saved index that has no milestone starts over at 0. The next line relies on index 0
        // having one.
        if (LootUtil.GetChestLockArgs(User.lockIndex) is null) User.lockIndex = 0;
        uiLootArgs = new() { chestLockArgs = LootUtil.GetChestLockArgs(User.lockIndex)! };
    }

    public void Open(bool isJump)
    {
        this.isJump = isJump;
        ModeHomeControl.OnOpen("loot");
        HeaderControl.OnShowMainHideHub(["gem"]);
        FooterControl.OnSelect("loot");
        Rebuild();
    }

    public void OnClickSlot(int index)
    {
        // The bounds test also serves the left and right buttons, which pass -1 or the count at
        // the ends. Choosing the same slot again sends no event.
        if (index == uiLootArgs.chooseIndex || index < 0 || index >= uiLootArgs.listCount.Count) return;
        uiLootArgs.chooseIndex = index;
        RefreshUI(true);
    }

    public void OnClickBtnLeft() => OnClickSlot(uiLootArgs.chooseIndex - 1);

    public void OnClickBtnRight() => OnClickSlot(uiLootArgs.chooseIndex + 1);

    /// <summary>Opens up to ten. They are paid, counted and their content granted before anything is shown.</summary>
    public void OnClickBtnClaim()
    {
        int count = uiLootArgs.canOpenCount;
        if (count < 1) return;
        // Tested before UseItem, so no crate is spent when there is no relic left to win.
        if (RelicSystem.Instance.IsComplete)
        {
            TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("page/loot/page_loot_complete"));
            return;
        }
        // The list stays null unless the callback runs, and then nothing is shown. It is read
        // right after this call, so the callback has to run before UseItem returns.
        List<RewardArgs>? rewards = null;
        ItemSystem.Instance.UseItem(LootUtil.GetBoxName(uiLootArgs.chooseIndex), count, () => rewards = DoReward(count), null, "tip/tip_lack_item");
        if (rewards is not null) Show(rewards).Forget();
    }

    /// <summary>Takes all milestones that the points reach.</summary>
    public void OnClickChestLock()
    {
        if (User.point < uiLootArgs.chestLockArgs.needPoint) return;
        int[] counters = new int[LootUtil.BoxKinds];
        // One tap can take several milestones: 25 points against needs of 10, 10 and 10 take two
        // and leave 5. Points and crate are booked before the next milestone replaces the current
        // one.
        while (User.point >= uiLootArgs.chestLockArgs.needPoint)
        {
            User.point -= uiLootArgs.chestLockArgs.needPoint;
            counters[uiLootArgs.chestLockArgs.chestIndex]++;
            (uiLootArgs.chestLockArgs, User.lockIndex) = LootUtil.GetNextChestLock(User.lockIndex);
        }
        List<RewardArgs> rewards = [];
        for (int kind = 0; kind < counters.Length; kind++)
        {
            if (counters[kind] == 0) continue;
            rewards.Add(new() { reward = LootUtil.GetBoxName(kind), num = counters[kind] });
            // The shown count is raised by hand instead of through Rebuild, which would also
            // change the chosen slot.
            uiLootArgs.listCount[kind] += counters[kind];
        }
        RewardSystem.Instance.OnReward(rewards, RewardViewType.Overlay, null);
        // The chosen kind may have grown, so the number that can be opened is worked out again.
        CheckCount();
        EventManager.TriggerEvent(EventNameLoot.EVENT_LOOT_CLAIM_REFRESH, uiLootArgs);
    }

    public void OnClose()
    {
        if (!isJump) return;
        // Cleared before the relics open, so the next close does not lead there again.
        isJump = false;
        RelicSystem.Instance.Open();
    }

    public void OnDebugGetLoot(int index)
    {
        RewardSystem.Instance.OnReward([new() { reward = $"item_loot_box_{index}", num = 100 }], RewardViewType.Overlay, null);
        Rebuild();
    }

    /// <summary>
    /// Reads the counts afresh from the items and chooses the first kind the player owns: [0, 0, 3]
    /// chooses 2. With no crates FindIndex gives -1, which Max turns into 0.
    /// </summary>
    private void Rebuild()
    {
        uiLootArgs.listCount = [.. Enumerable.Range(0, LootUtil.BoxKinds).Select(kind => ItemSystem.Instance.GetItemNum(LootUtil.GetBoxName(kind)))];
        uiLootArgs.chooseIndex = Math.Max(0, uiLootArgs.listCount.FindIndex(static count => count > 0));
        // No refresh event here, since the init event that follows carries the same arguments.
        RefreshUI(false);
        EventManager.TriggerEvent(EventNameLoot.EVENT_LOOT_INIT, uiLootArgs);
    }

    private void RefreshUI(bool needEvent)
    {
        uiLootArgs.chooseRarity = GameData.allItem.dictItemData[LootUtil.GetBoxName(uiLootArgs.chooseIndex)].rarity;
        CheckCount();
        if (needEvent) EventManager.TriggerEvent(EventNameLoot.EVENT_LOOT_REFRESH_UI, uiLootArgs);
    }

    /// <summary>
    /// Owning 14 gives 10, owning 3 gives 3. Has to run after each change to the counts or the
    /// choice.
    /// </summary>
    private void CheckCount() => uiLootArgs.canOpenCount = Math.Min(uiLootArgs.listCount[uiLootArgs.chooseIndex], OPEN_AT_ONCE);

    /// <summary>
    /// Runs as UseItem's callback, once for the whole batch, and keeps the page's own count in step
    /// with the items spent.
    /// </summary>
    private List<RewardArgs> DoReward(int count)
    {
        int kind = uiLootArgs.chooseIndex;
        uiLootArgs.listCount[kind] -= count;
        // The grant saves, so the points come first.
        User.point += LootUtil.GetChestPoint(kind) * count;
        // Rolls that give nothing are dropped, so the list can be shorter than count, or empty.
        List<RewardArgs> rewards = [.. Enumerable.Range(0, count).Select(_ => Roll(kind)).OfType<RewardArgs>()];
        // Grants without a view, as Show displays them later. The list that comes back replaces
        // the rolled one.
        rewards = RewardSystem.Instance.OnReward(rewards, RewardViewType.None, null);
        CheckCount();
        return rewards;
    }

    /// <summary>Nothing when the player has all there is of the rolled rarity.</summary>
    private static RewardArgs? Roll(int kind)
    {
        float roll = Rng.Rules.Value();
        float sum = 0f;
        // Walks the lines and adds up their probabilities until the sum reaches the roll. With
        // 0.6, 0.3 and 0.1, a roll of 0.7 passes 0.6 and stops at 0.9, the second line. Kinds
        // count from 0 but are looked up from 1.
        foreach (LootDataEditor line in LootUtil.GetChestProbabilityArgs(kind + 1) ?? [])
        {
            sum += line.probability;
            if (sum >= roll) return RelicSystem.Instance.OnRewardRelic(line.rarity, line.isShard);
        }
        // Also reached when there are no lines or their sum stays below the roll.
        return null;
    }

    private async Task Show(List<RewardArgs> rewards)
    {
        ActingSystem.Instance.OnActing();
        EventManager.TriggerEvent(EventNameLoot.EVENT_LOOT_OPEN, uiLootArgs);
        await Delay.Game(OPEN_SECONDS);
        // The system may be gone after the wait. The rewards are already granted, so only their
        // display is dropped.
        if (!Exists) return;
        ActingSystem.Instance.StopActing();
        EventManager.TriggerEvent(EventNameLoot.EVENT_LOOT_CLAIM_REFRESH, uiLootArgs);
        if (rewards.Count == 0) return;
        RewardSystem.Instance.OnRewardDisplay([.. rewards.Select(ToShow)], RewardViewType.Overlay, null);
    }

    private static RewardShowArgs ToShow(RewardArgs reward)
    {
        ItemData item = GameData.allItem.dictItemData[reward.reward];
        // Shards count as great when this one reward alone reaches the number that unlocks a relic
        // of its rarity: if 20 are needed, 20 are great and 19 are not. A whole relic is not
        // marked.
        return new() { name = item.iconName, num = reward.num, rarity = item.rarity, isShard = item.isShard, isGreat = item.isShard && reward.num >= MetaFormula.GetRelicUnlockNeedCount(item.rarity) };
    }
}
