/*
 * Tests the towers: the enemies and rewards of a floor, and the step from one tower to the next.
 * TowerFloor.Build is called with made-up limits, while the rest goes through TowerSystem. There,
 * towerPassNum says how many towers are finished, SetTower or Init picks the current one from it,
 * OnNextFloor climbs, and OnClaim takes the reward at the top.
 */
namespace Gridhold.Tests;

/// <summary>The way up the towers, and the end of the last one.</summary>
public sealed class TowerTests : GameTest
{
    public TowerTests() => new BattleHarness(Loop).Open();

    private static TowerSystem Tower => TowerSystem.Instance;

    private static UserTower User => GameData.userData.userTower;

    [Theory]
    [InlineData(1, 1, 1)]
    [InlineData(15, 3, 20)]
    [InlineData(30, 5, 40)]
    public void A_higher_floor_has_more_and_stronger_enemies(int floor, int count, int level)
    {
        // The level grows with the height: floor 15 of 30 gives half of 40, and floor 1 gives 40 /
        // 30, cut to 1. The count goes from 1 to 5 in the same way, with 3 in the middle.
        var tower = new TowerArgs { towerHeight = 30, enemyMinSlot = 1, enemyMaxSlot = 5, enemyMaxLevel = 40 };
        TowerBattleArgs battle = TowerFloor.Build(tower, floor, 123456);
        Assert.Equal(count, battle.enemyPawnDict.Count);
        Assert.All(battle.enemyPawnDict.Values, pawn => Assert.Equal((level, 1), (pawn.level, pawn.star)));
        // The same seed gives the same enemies in the same order, so the three of floor 15 are the
        // first three of floor 30.
        Assert.Equal(battle.enemyPawnDict.Values.Select(Name), TowerFloor.Build(tower, 30, 123456).enemyPawnDict.Values.Take(count).Select(Name));

        static string Name(PawnInBattleArgs pawn) => pawn.pawnName;
    }

    [Theory]
    [InlineData(7, "item_token_pet", 670, null, Rarity.Rare)]
    [InlineData(10, "item_gem", 20, "item_key_recruit_2", Rarity.Epic)]
    [InlineData(15, "item_gem", 10, "item_key_recruit_1", Rarity.Epic)]
    public void Every_fifth_floor_pays_better(int floor, string first, int num, string? second, Rarity rarity)
    {
        User.towerPassNum = 1;
        // Has to follow the change of towerPassNum, which by itself doesn't move the current
        // tower.
        Tower.SetTower();
        List<RewardArgs> rewards = Tower.GetTowerReward(floor);
        Assert.Equal((first, num), (rewards[0].reward, rewards[0].num));
        if (second is not null) Assert.Equal((second, 1), (rewards[1].reward, rewards[1].num));
        // The gear shards come last in the list, whether or not a key stands before them.
        Assert.StartsWith(ConstantItem.SHARD_GEAR_HEAD, rewards[^1].reward);
        Assert.Equal(rarity, GameData.allItem.dictItemData[rewards[^1].reward].rarity);
    }

    [Fact]
    public void The_reward_at_the_top_is_paid_once_and_opens_the_next_tower()
    {
        int height = Tower.currentTower.towerHeight;
        for (int floor = 1; floor < height; floor++) Tower.OnNextFloor();
        // One floor is still missing, so this claim must pay nothing.
        Tower.OnClaim();
        Assert.Equal(0, Keys);
        Tower.OnNextFloor();
        Tower.OnClaim();
        Tower.OnClaim();
        // The second claim added no keys, and the finished tower counts only as completed height,
        // no longer as progress.
        Assert.Equal((5, "tower_002", 0, height), (Keys, Tower.currentTower.towerName, Tower.Progress, Tower.completeTowerHeight));
        // Init must come to the same result from the saved data alone.
        Tower.Init();
        Assert.Equal(("tower_002", height), (Tower.currentTower.towerName, Tower.completeTowerHeight));
    }

    [Fact]
    public void Behind_the_last_tower_nothing_is_left_to_fight_or_claim_until_another_is_built()
    {
        int count = GameData.allTower.Count;
        TowerArgs last = GameData.allTower.Values.Last();
        User.towerPassNum = count - 1;
        Tower.SetTower();
        for (int floor = 1; floor <= last.towerHeight; floor++) Tower.OnNextFloor();
        Tower.OnClaim();
        Tower.OnClaim();
        // With no tower to follow, the last one stays current at full height, though it counts as
        // passed and its reward is gone.
        Assert.Equal((5, count, last, last.towerHeight, false), (Keys, User.towerPassNum, Tower.currentTower, Tower.Progress, Tower.IsClaimable));
        Tower.Open();
        Run(0.5);
        SceneObject chest = Scene.Current.FindAll<TowerRewardSlotView>().Single(static chest => chest.Object.ActiveInHierarchy).Object;
        Assert.Equal((false, true), (chest.Find("objFull")!.Active, chest.Find("objEmpty")!.Active));
        Tower.CloseUI();
        Assert.Equal(GameData.allTower.Values.Sum(tower => tower.towerHeight), Tower.GetTotalCompleteTowerHeight());
        // Announced before the call, as the refused fight logs this error.
        ExpectError("塔层数超过最大层数");
        Tower.OnFight();

        // The number is padded to three digits, as in tower_002.
        string next = $"tower_{count + 1:D3}";
        GameData.allTower[next] = new TowerArgs { towerName = next, towerHeight = 10, enemyMaxLevel = 90 };
        // The new tower takes the place of the finished one as soon as the data is read again.
        Tower.Init();
        Assert.Equal((next, 0), (Tower.currentTower.towerName, Tower.Progress));
    }

    private static int Keys => ItemSystem.Instance.GetItemNum(ConstantItem.KEY_RECRUIT_1);
}
