/*
 * Starts the game with a prepared codex and checks how it is matched to the existing units,
 * listed, and extended by battles. The codex maps a unit's name to a state: -1 is locked, 0 is
 * unlocked with its reward open, and 1 is unlocked with its reward taken. The first test reads the
 * codex and its list right after the start; the second plays a battle and works through the cards
 * of the new enemies.
 */
namespace Gridhold.Tests;

/// <summary>The codex of enemies, and how it grows in battles.</summary>
public sealed class BioTests : UiTest
{
    private const string BITER = "unit_zreep_melee_1";
    private const string SPITTER = "unit_zreep_ranged_1";

    private static Dictionary<string, int> Codex => GameData.userData.userBio.dictBioData;

    [Fact]
    public void The_codex_follows_the_units_that_there_are()
    {
        // Holds an unknown name, a hero and two enemies. The first two must go, and each enemy
        // that is missing must come in with -1.
        StartToHome(change: static player => player.userBio.dictBioData = new() { ["unit_gone"] = 1, ["unit_hero_2"] = 0, [SPITTER] = 1, [BITER] = 0 });
        Assert.Equal((1, 0, -1), (Codex[SPITTER], Codex[BITER], Codex["unit_iron_boss_1"]));
        Assert.Equal(GameData.AllUnit.Values.Count(static unit => unit.unitType is not (UnitType.Agent or UnitType.Hero)), Codex.Count);
        List<UIBioItemArgs> entries = BioSystem.Instance.uibioArgs.listBioItem;
        // The list follows the codex's own order, so the spitter, which was entered first, stays
        // ahead of the biter.
        Assert.Equal(Codex.Keys, entries.Select(static entry => entry.name));
        Assert.Equal((SPITTER, true, true), (entries[0].name, entries[0].isUnlock, entries[0].takeRewarded));
        Assert.Equal((BITER, true, false), (entries[1].name, entries[1].isUnlock, entries[1].takeRewarded));
        Assert.False(entries[2].isUnlock);
    }

    [Fact]
    public void New_enemies_are_shown_once_and_each_card_halts_the_fight()
    {
        StartToHome(change: static player => player.userBio.dictBioData = new() { [BITER] = 1 });
        GameData.userData.userProgress.isFirstGame = true;
        BioSystem.Instance.OnCheckNewUnit([SPITTER]);
        // During the first game the check leaves new enemies locked.
        Assert.Equal(-1, Codex[SPITTER]);
        GameData.userData.userProgress.isFirstGame = false;
        var harness = new BattleHarness(Loop);
        harness.Start(1, 4);
        BattleSystem.Instance.OnDebugWaveJump(5);
        harness.Place("301_power", 1, 2, 3);
        Run(2.5);
        Assert.True(BattleSystem.Instance.OnWaveFight());
        Run(1);
        // The wave raises the elite from -1 to 0 but must not set the biter back from 1.
        Assert.Equal((0, 1), (Codex["unit_zreep_elite_1"], Codex[BITER]));
        int count = Items().Count;
        Assert.Equal(Codex.Values.Count(static state => state == 0), count);
        for (; count > 0; count--)
        {
            Assert.False(BattleBehaviourManager.Instance.IsPaused);
            Player.Tap(Items()[0].Object);
            Run(0.5);
            Assert.True(BattleBehaviourManager.Instance.IsPaused);
            Assert.True(IsShown("popup_battle_bio_info"));
            Player.Press(KeyCode.Escape);
            Run(0.5);
            Assert.Equal(count - 1, Items().Count);
        }
        Assert.False(IsShown("popup_battle_bio"));
        // None of these is new: the elite is at 0 by now, a hero has no place in the codex, and
        // the biter is at 1.
        BioSystem.Instance.OnCheckNewUnit(["unit_zreep_elite_1", "unit_hero_2", BITER]);
        Assert.False(IsShown("popup_battle_bio"));
    }

    private static IReadOnlyList<BattleBioItem> Items() => UIMain.Instance.groupPopup.GetComponentsInChildren<BattleBioItem>();
}
