/*
 * Plays dungeon fights on the battle harness and checks what they do to three numbers: keys,
 * dungeon level and energy. Every test starts with an opened game and two keys. Fight enters
 * through DungeonSystem and then stages the battle again with a fixed team, so gear level and
 * dungeon level decide the outcome. Restart saves and boots the game again, which shows what a
 * save made in or after a fight leads to.
 */
namespace Gridhold.Tests;

/// <summary>Keys, fights and rewards of the dungeons.</summary>
public sealed class DungeonTests : GameTest
{
    private static readonly string[] team = ["pawn_102_missile", "pawn_104_frost", "pawn_103_bomb", "pawn_101_gatling"];

    private readonly BattleHarness harness;
    private readonly PawnHarness pawns;

    public DungeonTests()
    {
        harness = new BattleHarness(Loop);
        harness.Open();
        pawns = new PawnHarness(harness, Loop);
        Keys = 2;
    }

    private static DungeonData Foundry => GameData.allDungeon.dictDungeonData["dungeon_01"];

    private static int Energy => ItemSystem.Instance.GetItemNum(ConstantItem.ENERGY);

    /// <summary>
    /// Reads go through ItemSystem as in the game, while the setter writes the saved dictionary
    /// directly and so skips whatever gaining an item would trigger.
    /// </summary>
    private static int Keys
    {
        get => ItemSystem.Instance.GetItemNum(ConstantItem.KEY_DUNGEON_1);
        set => GameData.userData.userItem.userItemDict[ConstantItem.KEY_DUNGEON_1] = value;
    }

    private static int Level
    {
        get => DungeonSystem.Instance.GetLevel("dungeon_01");
        set => GameData.userData.userDungeon.dictDungeonLevel["dungeon_01"] = value;
    }

    [Theory]
    [InlineData("dungeon_01", 1, 10, 9)]
    [InlineData("dungeon_01", 3, 11, 10)]
    [InlineData("dungeon_01", 10, 14, 14)]
    [InlineData("dungeon_02", 4, 1, 4)]
    [InlineData("dungeon_02", 5, 2, 5)]
    public void Rewards_grow_with_the_level(string dungeon, int level, int first, int gems) =>
        Assert.Equal([first, gems], DungeonSystem.Instance.GetDungeonReward(dungeon, level).Select(static reward => reward.num));

    /// <summary>
    /// From two keys at level 1, one key is spent, the level becomes 2 and energy grows by 10, the
    /// first reward of level 1.
    /// </summary>
    [Fact]
    public void A_victory_costs_a_key_pays_once_and_makes_the_boss_stronger()
    {
        SetGears(20);
        int before = Energy;
        Fight(Level);
        pawns.Leave();
        Assert.Equal((1, 2, before + 10), (Keys, Level, Energy));
        harness.Until(() => Scene.Current.FindAll<UIDungeon>().Any(static page => page.Object.ActiveInHierarchy), "The dungeons don't come back");
    }

    /// <summary>
    /// The fight is staged at level 60 while the player's own level stays 1, so weak gears lose and
    /// neither number may move.
    /// </summary>
    [Fact]
    public void A_defeat_gives_the_key_back()
    {
        SetGears(1);
        Fight(60);
        pawns.Leave();
        Assert.Equal((2, 1), (Keys, Level));
    }

    [Fact]
    public void Ending_the_game_in_a_fight_costs_nothing_and_after_it_pays_once()
    {
        pawns.Prepare(team, new PawnBattleArgs { dungeonArgs = Foundry, dungeonLevel = 1 });
        pawns.Start();
        harness.Run(1);
        // The key is already gone while the fight runs, so the restart has to bring it back to
        // two.
        Assert.Equal(1, Keys);
        Restart();
        Assert.Equal((2, 1), (Keys, Level));

        SetGears(20);
        int before = Energy;
        Fight(Level);
        // The battle is over but not left, so the reward has to survive the restart; the second
        // restart then shows that it isn't paid again.
        harness.Run(1);
        Restart();
        Assert.Equal((1, 2, before + 10), (Keys, Level, Energy));
        Restart();
        Assert.Equal((1, 2, before + 10), (Keys, Level, Energy));
    }

    [Fact]
    public void Sweeping_brings_the_last_reward_again_while_there_are_keys()
    {
        // At level 1 nothing has been beaten yet, so the sweep is refused and both keys stay.
        DungeonSystem.Instance.OnSweepDungeon(Foundry, null);
        Assert.Equal(2, Keys);
        Level = 3;
        int before = Energy;
        int swept = 0;
        for (int i = 0; i < 3; i++) DungeonSystem.Instance.OnSweepDungeon(Foundry, () => swept++);
        // Three sweeps meet two keys, so the third does nothing. Each pays 10 energy, although
        // level 3 itself would pay 11, because a sweep repeats a level already won.
        Assert.Equal((2, 0, 3, before + 20), (swept, Keys, Level, Energy));
        // Without a key the callback isn't run and the game stays at home.
        DungeonSystem.Instance.OnPlayDungeon(Foundry, () => swept++);
        harness.Run(2);
        Assert.Equal((2, GameStates.Home), (swept, Game.Instance.CurrentState));
    }

    private static void SetGears(int level)
    {
        foreach (UserGearArgs gear in GameData.userData.userGear.dictGear.Values) gear.level = level;
    }

    private void Fight(int level)
    {
        DungeonSystem.Instance.OnPlayDungeon(Foundry, null);
        harness.Until(static () => Game.Instance.CurrentState == GameStates.PawnBattle, "There is no fight");
        // This battle is only entered to go through DungeonSystem, then quit and staged again with
        // the fixed team. Whatever the first entry took must be returned by the quit, since a
        // victory ends with just one key spent.
        PawnBattleSystem.Instance.BattleQuit();
        harness.Run(1);
        pawns.Prepare(team, new PawnBattleArgs { dungeonArgs = Foundry, dungeonLevel = level });
        pawns.Start();
        pawns.Fight();
    }

    /// <summary>The machine ends the game, saved as it is, and starts it again.</summary>
    private void Restart()
    {
        // The save has to be written out before the start, which reads it back.
        GameData.OnSave();
        ReadWrite.Flush();
        GameProgram.Start();
        harness.Until(static () => Game.Exists && Game.Instance.CurrentState == GameStates.Home, "The game doesn't start again");
        harness.Run(2);
    }
}
