/*
 * Checks the prices, limits, unlocking and order of pawns that have a level and stars of their
 * own. PawnUtil holds the rules, which are tested directly; PawnSystem applies them to the slots
 * in uiPawnArgs.listPawnSlot and pays from the player's items. Add fills that list by hand, and it
 * has to do so before a slot is clicked by index.
 */
namespace Gridhold.Tests;

/// <summary>The roster, in which pawns would grow by themselves.</summary>
public sealed class PawnRosterTests : GameTest
{
    private const string Shard = "item_shard_pawn_pawn_102_missile";

    private readonly BattleHarness game;

    public PawnRosterTests()
    {
        game = new BattleHarness(Loop);
        game.Open();
    }

    private static PawnSystem Pawns => PawnSystem.Instance;

    private static Dictionary<string, int> Items => GameData.userData.userItem.userItemDict;

    [Fact]
    public void Costs_follow_level_star_and_rarity()
    {
        int[] levels = [0, 1, 2, 5, 10, 11, 20, 21, 50, 119];
        Assert.Equal([0, 1, 3, 15, 100, 120, 300, 330, 1500, 7680], levels.Select(static level => PawnUtil.GetLevelCost(level, Rarity.Rare)));
        // At level 10 an Arcane pawn costs 500, five times the 100 of a Rare one, while Uncommon
        // and None have no price and give 0.
        Assert.Equal((500, 0, 0), (PawnUtil.GetLevelCost(10, Rarity.Arcane), PawnUtil.GetLevelCost(10, Rarity.Uncommon), PawnUtil.GetLevelCost(10, Rarity.None)));
        int[] stars = [0, 1, 2, 5, 6, 11, 17, 23, 29, 30];
        // Star 30 is the end, so its cost of 0 means that nothing follows, not that the step is
        // free.
        Assert.Equal([1, 1, 2, 2, 5, 15, 40, 100, 100, 0], stars.Select(PawnUtil.GetStarUpCost));
    }

    [Theory]
    [InlineData(1, 19, true)]
    [InlineData(1, 20, false)]
    [InlineData(7, 119, true)]
    [InlineData(7, 120, false)]
    public void Every_chapter_allows_twenty_levels_more(int chapter, int level, bool expected)
    {
        GameData.userData.userProgress.normalProgress.chapter = chapter;
        // The limit is 20 levels per chapter but no more than 120: chapter 1 stops at 20, and
        // chapter 7 at 120 instead of 140.
        Assert.Equal(expected, PawnUtil.CheckCanUpgrade(level));
    }

    [Fact]
    public void Names_of_shards_lead_to_pictures()
    {
        Assert.Equal(("pet_x", ""), (PawnUtil.GetPawnIconNameFromShard("item_shard_pet_x"), PawnUtil.GetPawnIconNameFromShard("item_shard_")));
        // At level 7 the text tells of the next bonus, which comes at level 10.
        Assert.Equal("Lv.10Damage+4%", PawnUtil.GetPawnUpgradeEffect(7, Rarity.Epic));
    }

    [Fact]
    public void Every_unlocked_gear_brings_its_pawn()
    {
        Assert.Equal(6, Pawns.OnGetUnlockPawn().Count);
        // The dictionary hands out the player's own gear record, so a change to the gear shows in
        // its pawn.
        Assert.Same(GameData.userData.userGear.dictGear["203_mine"], Pawns.OnGetUnlockPawn()["pawn_203_mine"]);
        Assert.False(PawnSystem.IsAvailable("pawn_109_silo"));
        GameData.userData.userGear.OnUnlockGear("109_silo");
        Assert.True(PawnSystem.IsAvailable("pawn_109_silo"));
    }

    [Fact]
    public void A_pawn_is_unlocked_with_shards_and_grows_with_tokens()
    {
        Items[Shard] = 12;
        Items[ConstantItem.TOKEN_PET] = 9;
        UIPawnSlotArgs pawn = Add("pawn_102_missile", shards: 12);
        // Clicking a locked pawn with enough shards unlocks it: 12 less the 10 needed leaves 2, at
        // level 1.
        Pawns.OnClickSlot(0);
        Assert.Equal((1, 2, true), (pawn.levelArgs.level, Items[Shard], pawn.levelArgs.canUpgrade));

        for (int i = 0; i < 3; i++) Pawns.OnUpgrade(null);
        Assert.Equal((4, 0), (pawn.levelArgs.level, Items[ConstantItem.TOKEN_PET]));
        // Without tokens the upgrade must leave the callback alone, since it reports a success.
        Pawns.OnUpgrade(() => Assert.Fail("There are no tokens left"));
        Items[ConstantItem.TOKEN_PET] = 10;
        Pawns.OnUpgrade(null);
        // Reaching level 5 brings this pawn's first bonus, 3% health for all, and no attack.
        Assert.Equal((5, 0.03f, 0f), (pawn.levelArgs.level, Pawns.allHealthBonus, Pawns.allAttackBonus));

        Pawns.OnStarUp(null);
        // The first star costs one shard, and the count shown in the slot has to follow the item.
        Assert.Equal((1, 1, 1), (pawn.starArgs.star, Items[Shard], pawn.starArgs.currentCount));
    }

    [Fact]
    public void The_page_shows_the_best_first_and_the_popup_goes_round()
    {
        Add("pawn_102_missile", shards: 3);
        Add("pawn_103_bomb", level: 9);
        Add("pawn_105_laser", level: 2);
        Add("pawn_104_frost", shards: 7);
        Pawns.Open();
        game.Run(0.5);
        // Level alone doesn't decide: the laser at 2 stands before the bomb at 9. Locked pawns, at
        // level 0, come last, here 7 shards before 3.
        Assert.Equal(["pawn_105_laser", "pawn_103_bomb", "pawn_104_frost", "pawn_102_missile"], Pawns.uiPawnArgs.listPawnSlot.Select(static pawn => pawn.pawnData.pawnName));
        Assert.Equal(4, Scene.Current.FindAll<PawnSlot>().Count(static slot => slot.Object.ActiveInHierarchy));
        Pawns.OnClickSlot(0);
        game.Run(0.3);
        Pawns.OnChangeInfo(isLeft: true);
        // Left of the first slot is the last one, and going right returns to the first.
        Assert.Equal("pawn_102_missile", Pawns.currentSlotArgs.pawnData.pawnName);
        Pawns.OnChangeInfo(isLeft: false);
        Assert.Equal("pawn_105_laser", Pawns.currentSlotArgs.pawnData.pawnName);
        Assert.True(Pawns.currentSlotArgs.health > Pawns.currentSlotArgs.attack);
    }

    private static UIPawnSlotArgs Add(string pawnName, int level = 0, int shards = 0)
    {
        var pawn = new UIPawnSlotArgs
        {
            pawnData = GameData.allPawn.dictPawnData[pawnName],
            levelArgs = new UIPawnLevelArgs { level = level },
            starArgs = new UIPawnStarArgs { needCount = 10, currentCount = shards },
        };
        Pawns.uiPawnArgs.listPawnSlot.Add(pawn);
        return pawn;
    }
}
