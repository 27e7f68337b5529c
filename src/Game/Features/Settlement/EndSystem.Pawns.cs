/*
 * Settles a pawn battle in two steps, sharing Begin, Finish and KeepForLater with chapter battles.
 * OnPawnOpen books the outcome, saves the rewards for a later start and shows the end page;
 * OnPawnClaim pays them and leaves. In between, the rewards are held in PawnBattleData.
 */
namespace Gridhold;

/// <summary>Battles of pawns in the dungeon, the tower and on the explore map.</summary>
public sealed partial class EndSystem
{
    public void OnPawnOpen(EndArgs args)
    {
        if (!Begin(GameStates.PawnBattle)) return;
        if (args.isWin) BookPawnWin();
        else if (PawnBattleData.battleType == PawnBattleType.Dungeon)
        {
            // The key is given back.
            RewardArgs key = new() { reward = PawnBattleData.dungeonArgs.costItemName, num = 1 };
            // Paid at once and not listed on the end page. KeepForLater below replaces the run
            // that OnEntryPaid saved, so the next start doesn't return the key a second time.
            RewardSystem.Instance.OnReward([key], RewardViewType.None, null, withTokens: false);
        }
        List<RewardArgs> rewards = PawnBattleData.GetItemRewardList(1);
        // Has to follow the booking, which fills the list and moves the progress that is saved
        // with it.
        KeepForLater(rewards);
        Show(new UIEndArgs { isWin = args.isWin, listRewardArgs = rewards }).Forget();
    }

    public void OnPawnClaim(int multiplier, bool returns = true)
    {
        // False when nothing is waiting for a claim, so a second call pays nothing.
        if (!Finish()) return;
        RewardSystem.Instance.OnReward(PawnBattleData.GetItemRewardList(multiplier), RewardViewType.None, null);
        // Drops the saved rewards now that they are paid, or OnPayOwed would find them at the next
        // start.
        BattleData.ClearUserBattleData();
        LevelControl.OnQuitPawnBattle(returns);
        ActionArgs.Raise(ActionType.LevelRewardClaimed);
    }

    private static void BookPawnWin()
    {
        switch (PawnBattleData.battleType)
        {
            case PawnBattleType.Explore:
                ExploreSystem.Instance.OnPassExplore();
                Add(ExploreSystem.Instance.GetCurrentEventReward());
                break;
            case PawnBattleType.Tower:
                TowerSystem.Instance.OnNextFloor();
                Add(TowerSystem.Instance.GetTowerReward(PawnBattleData.towerArgs.floor));
                break;
            case PawnBattleType.Dungeon:
                string dungeon = PawnBattleData.dungeonArgs.dungeonName;
                // The reward is looked up before OnPassDungeon, so it belongs to the dungeon level
                // as it stood before this win was booked.
                Add(DungeonSystem.Instance.GetDungeonReward(dungeon, User.userDungeon.dictDungeonLevel[dungeon]));
                DungeonSystem.Instance.OnPassDungeon();
                break;
        }

        // Only collects into PawnBattleData; the player gets the items in OnPawnClaim.
        static void Add(List<RewardArgs> rewards)
        {
            foreach (RewardArgs reward in rewards) PawnBattleData.AddItemReward(reward.reward, reward.num);
        }
    }
}
