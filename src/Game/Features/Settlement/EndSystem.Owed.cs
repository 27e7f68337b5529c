namespace Gridhold;

/// <summary>Rewards that the player had earned but not yet claimed when the game ended.</summary>
public sealed partial class EndSystem
{
    /// <summary>
    /// Pays what a battle of the last visit still owes. False if there is nothing; otherwise the callback runs when the
    /// player has seen it.
    /// </summary>
    public bool OnPayOwed(Action callback)
    {
        if (BattleData.userBattleData is not { isReady: true, gridArgsData: null } run) return false;
        List<RewardArgs> rewards = [.. (run.itemRewardDict ?? []).Select(item => new RewardArgs { reward = item.Key, num = item.Value })];
        bool isPriceBack = rewards is [{ reward: ConstantItem.TOKEN_PVP or ConstantItem.KEY_DUNGEON_1 or ConstantItem.KEY_DUNGEON_2 }];
        if (rewards.Count > 0) RewardSystem.Instance.OnReward(rewards, RewardViewType.Overlay, callback, withTokens: !isPriceBack);
        Count(run, isWon: run.baseHealthPercent > 0f);
        run.Clear();
        return rewards.Count > 0;
    }

    /// <summary>
    /// A fight that was paid for begins. If the game ends in the middle, nothing comes of it, and the price is given back at
    /// the next start.
    /// </summary>
    public void OnEntryPaid(string itemName) => KeepForLater([new RewardArgs { reward = itemName, num = 1 }]);

    /// <summary>Pays what a run has collected that the player doesn't take up again. False if it is nothing.</summary>
    public bool OnPayGivenUp(Action callback)
    {
        BattleData.itemRewardDict = BattleData.userBattleData?.itemRewardDict ?? [];
        List<RewardArgs> rewards = Collected;
        if (rewards.Count > 0) RewardSystem.Instance.OnReward(rewards, RewardViewType.Overlay, callback);
        if (BattleData.userBattleData is { } run) Count(run, isWon: false);
        BattleData.ClearUserBattleData();
        return rewards.Count > 0;
    }

    /// <summary>The battle ends only now: whoever counts what the player does in battles hears of it.</summary>
    private static void Count(UserBattleData run, bool isWon)
    {
        BattleData.TakeCounts(run);
        BattleData.isPassLevel = isWon;
        ActionArgs.Raise(ActionType.LevelEnd);
    }

    /// <summary>
    /// Replaces the saved run by one without a board: there is nothing left to fight in it, only its rewards. It reaches
    /// the disk together with the progress that the battle has brought.
    /// </summary>
    private static void KeepForLater(List<RewardArgs> rewards)
    {
        BattleData.userBattleData = new UserBattleData
        {
            isReady = true,
            levelType = BattleData.levelType,
            chapterID = BattleData.chapterID,
            levelID = BattleData.levelID,
            chapterMode = BattleData.chapterMode,
            currentWave = BattleData.currentWave,
            itemRewardDict = rewards.ToDictionary(reward => reward.reward, reward => reward.num),
        };
        if (Game.Instance.CurrentState == GameStates.Battle)
        {
            BattleData.KeepCounts(BattleData.userBattleData);
            // Of the ship only this matters now: whether it has won.
            BattleData.userBattleData.baseHealthPercent = BattleData.isPassLevel ? 1f : 0f;
        }
        GameSaver.Instance.OnSave();
        ReadWrite.WriteWithUserdata(BattleData.userBattleData);
    }
}
