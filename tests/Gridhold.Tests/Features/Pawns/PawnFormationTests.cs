/*
 * Edits the team on the formation page and checks what reaches the save and the field. Taps on
 * places and pawns change only uiPawnEditArgs.playerTeam; RefreshPlayerFormation then writes it to
 * the saved formation and rebuilds the field, while CancelEdit returns to the saved one. Team,
 * Saved and Field read these three states so that they can be compared.
 */
namespace Gridhold.Tests;

/// <summary>The team is chosen place by place.</summary>
public sealed class PawnFormationTests : GameTest
{
    private readonly BattleHarness game;

    public PawnFormationTests()
    {
        game = new BattleHarness(Loop);
        game.Open();
        new PawnHarness(game, Loop).Prepare(["pawn_101_gatling", "pawn_102_missile"], ["pawn_101_gatling"], 1);
        // A tap on a filled place empties it, so each test begins with only place 1 filled in the
        // edited team, while the save still holds two pawns.
        Battle.OnClickFomationSlot(0);
    }

    private static PawnBattleSystem Battle => PawnBattleSystem.Instance;

    private static OrderedDictionary<int, string> Team => Battle.uiPawnEditArgs.playerTeam;

    private static Dictionary<int, string> Saved => GameData.userData.userPawn.formation;

    private static int Field => Battle.unitControl.PlayerPawns.Count;

    [Fact]
    public void Places_and_pawns_answer_to_taps()
    {
        // Place 0 is empty already and stays so; the pawn chosen next lands in it, and choosing
        // that pawn again takes it out.
        Battle.OnClickFomationSlot(0);
        Assert.Equal([1], Team.Keys);
        Choose("pawn_103_bomb");
        Assert.Equal("pawn_103_bomb", Team[0]);
        Choose("pawn_103_bomb");
        Assert.False(Team.ContainsKey(0));

        // A chosen place takes a pawn away from where it stood.
        Battle.OnClickFomationSlot(4);
        Battle.OnClickFomationSlot(3);
        Choose("pawn_102_missile");
        Assert.Equal([KeyValuePair.Create(3, "pawn_102_missile")], Team);
        Assert.Equal(UIPawnEditArgs.NO_SLOT, Battle.uiPawnEditArgs.selectIndex);

        // One pawn is in the team, so the first four fill it up to five and the mine finds no
        // place.
        foreach (string pawn in (string[])["pawn_101_gatling", "pawn_103_bomb", "pawn_104_frost", "pawn_201_drone", "pawn_203_mine"]) Choose(pawn);
        Assert.Equal(5, Team.Count);
        Assert.DoesNotContain("pawn_203_mine", Team.Values);
        Assert.Equal(Battle.uiPawnEditArgs.listPawn.Where(static pawn => pawn.isSelected).Select(static pawn => pawn.pawnName).Order(), Team.Values.Order());
    }

    [Fact]
    public void The_strongest_pawns_come_first()
    {
        GameData.userData.userGear.dictGear["104_frost"].level = 30;
        // The list is sorted on opening, so the new gear level counts only after this call.
        Battle.OnOpen();
        Assert.Equal("pawn_104_frost", Battle.uiPawnEditArgs.listPawn[0].pawnName);
        Assert.Equal(PawnUtil.GetBestTeam(), Battle.uiPawnEditArgs.listPawn.Take(5).Select(static pawn => pawn.pawnName));
    }

    [Fact]
    public void Only_a_confirmed_team_is_saved_and_comes_to_the_field()
    {
        Choose("pawn_103_bomb");
        Battle.CancelEdit(null);
        // Cancelling brings back the saved pair, which is why the bomb joins as a third pawn next.
        Assert.Equal((2, 2, 2), (Team.Count, Saved.Count, Field));

        Choose("pawn_103_bomb");
        // Confirming twice must replace the pawns on the field, not add to them: 3, not 6.
        for (int i = 0; i < 2; i++) Battle.RefreshPlayerFormation(PawnBattleData.enemyPosition, PawnBattleData.playerPosition, null);
        Assert.Equal((3, 3, 3), (Saved.Count, Field, PawnBattleData.playerPawnCount));
        Assert.Equal(Battle.unitControl.GetPlayerUnitHealth(), PawnBattleData.maxPlayerHealth, 0.5f);

        for (int slot = 0; slot < 3; slot++) Battle.OnClickFomationSlot(slot);
        // The taps have emptied all three places. An empty team is refused: the callback doesn't
        // run, and save and field keep their three pawns.
        Battle.RefreshPlayerFormation(PawnBattleData.enemyPosition, PawnBattleData.playerPosition, () => Assert.Fail("An empty team is none"));
        Assert.Equal((3, 3), (Saved.Count, Field));
    }

    [Fact]
    public void Other_formations_are_items_and_move_the_pawns()
    {
        Assert.Equal(["formation_0"], Battle.GetPawnFormation());
        GameData.userData.userItem.userItemDict[ConstantItem.GEM] = 10000;
        UIShopSlotArgs pack = ShopSystem.Instance.uiShopPackArgs.listLastingSlotArgs.Find(static slot => slot.shopData.shopName == "pack_formation_1")!;
        // The second purchase must fail, as a formation is sold once. A count of 0, as for
        // formation_2 below, doesn't make it owned either.
        for (int i = 0; i < 2; i++) ShopSystem.Instance.OnBuyItem(pack, null);
        Assert.Equal((false, 1), (pack.IsAvailable, ItemSystem.Instance.GetItemNum("item_formation_1")));
        GameData.userData.userItem.userItemDict["item_formation_2"] = 0;
        Assert.Equal(["formation_0", "formation_1"], Battle.GetPawnFormation());

        Vector2 before = PawnBattleData.playerPosition[0];
        Battle.OnOpen();
        game.Run(0.5);
        new Player(Loop).Tap(Player.Reachable<Button>().First(static button => button.Object.Name == "btnEdit"));
        game.Run(0.5);
        new Player(Loop).Tap(Player.Reachable<Button>().Last(static button => button.GetComponent<PawnFormationTypeSlot>() is not null));
        game.Run(0.1);
        new Player(Loop).Tap(Player.Reachable<Button>().First(static button => button.Object.Name == "btnConfirm"));
        Assert.NotEqual(before, PawnBattleData.playerPosition[0]);
        Assert.Equal("formation_1", GameData.userData.userPawn.pawnEditType);
    }

    [Fact]
    public void Who_is_gone_leaves_the_saved_team()
    {
        // One name is unknown to the game and the other belongs to a gear that isn't unlocked yet;
        // opening removes both from the save.
        Saved[2] = "pawn_of_old";
        Saved[3] = "pawn_109_silo";
        Battle.OnOpen();
        Assert.Equal([0, 1], Saved.Keys);
    }

    /// <summary>
    /// OnChangePawn wants an index into a list sorted by strength, so the place of a pawn is looked
    /// up anew each time.
    /// </summary>
    private static void Choose(string pawnName) => Battle.OnChangePawn(Battle.uiPawnEditArgs.listPawn.FindIndex(pawn => pawn.pawnName == pawnName));
}
