/*
 * Proves that a queued story or a broken-off battle survives the program ending, and is not
 * repeated once it is over. The tests bring the game into some state, call Die and then look at
 * userSequenceTask, the game state and the popups. Die hands the stored data to a new
 * MemoryStorage and starts the program again, so the queue has to be rebuilt from what had been
 * written. Tests that prepare a saved battle therefore save and flush before they call it.
 */
namespace Gridhold.Tests;

/// <summary>A story that the player closed the game on comes again, from where it was.</summary>
public sealed class InterruptedStoryTests : UiTest
{
    [Fact]
    public void The_welcome_is_told_to_its_end_and_paid_once_whenever_the_game_dies()
    {
        var moments = new List<string>();
        for (int taps = 0; taps < 9; taps++)
        {
            // Die left another storage in place in the round before, so the test's own Files must
            // come back first.
            Storage.Current = Files;
            StartToHome(change: static player => player.userSequenceTask.OnAddSeqTask(new() { plotSeqID = "seq_opening" }));
            // Stops at the lesson, so the higher tap counts die there instead of tapping on
            // through it.
            for (int i = 0; i < taps && !IsLesson(); i++) TapOn();
            moments.Add(IsLesson() ? "lesson" : IsShown("ui_profile_id") ? "profile" : "talk");

            Die();
            for (int i = 0; i < 20 && !IsLesson(); i++) TapOn();
            Assert.True(IsLesson(), $"No lesson after {taps} taps");
            // A new player's 120 coins and one reward of 1000; a second payment would make 2120.
            Assert.Equal(1120, ItemSystem.Instance.GetItemNum(ConstantItem.COIN));

            // Whoever goes to the battle has learnt the way.
            for (int i = 0; i < 8 && Game.Instance.CurrentState == GameStates.Home; i++) TapOn();
            Assert.Equal(GameStates.Battle, Game.Instance.CurrentState);
            Assert.Empty(GameData.userData.userSequenceTask.listSeqTask);
        }
        // Distinct keeps the order of first sight, so this also proves that the deaths hit all
        // three stages.
        Assert.Equal(["profile", "talk", "lesson"], moments.Distinct());
    }

    [Fact]
    public void A_broken_off_battle_is_offered_until_it_is_over_and_then_never_again()
    {
        StartToHome();
        LevelControl.OnPlayLevel(LevelType.Normal, 1, 1, ChapterMode.Normal, null);
        Run(7);
        BattleGridControl.Instance.EndBattle();
        BattleData.SaveUserBattleData();
        ReadWrite.Flush();
        // Two deaths in a row show that loading neither uses up the entry nor adds a second one.
        for (int i = 0; i < 2; i++)
        {
            Die();
            Assert.Single(GameData.userData.userSequenceTask.listSeqTask);
            GameData.OnSave();
            ReadWrite.Flush();
        }
        Find("popup_battle_resume").GetComponent<PopupBattleResume>()!.OnResume();
        Run(4);
        Assert.Equal(GameStates.Battle, Game.Instance.CurrentState);
        LevelControl.OnQuitLevel(false);
        Run(3);
        Assert.Equal(GameStates.Home, Game.Instance.CurrentState);
        Assert.False(IsShown("popup_battle_resume"));
        // One more start shows that the battle is gone from the storage too, not just from the
        // screen.
        Die();
        Assert.False(IsShown("popup_battle_resume"));
    }

    [Fact]
    public void A_touch_that_leads_into_a_battle_ends_the_queue_of_home()
    {
        StartToHome(change: static player => player.userItem.userItemDict[ConstantItem.ENERGY] = 30);
        LevelControl.OnPlayLevel(LevelType.Normal, 1, 1, ChapterMode.Normal, null);
        Run(7);
        BattleGridControl.Instance.EndBattle();
        BattleData.SaveUserBattleData();
        GameData.userData.userSequenceTask.OnAddSeqTask(new() { plotSeqID = "seq_opening" });
        GameData.OnSave();
        ReadWrite.Flush();
        Die();
        // One entry is the broken-off battle, the other is seq_opening.
        Assert.Equal(2, GameData.userData.userSequenceTask.listSeqTask.Count);
        for (int i = 0; i < 25 && Game.Instance.CurrentState == GameStates.Home; i++) TapOn();
        // The battle's first lesson would close it.
        Run(1);
        Assert.Equal(GameStates.Battle, Game.Instance.CurrentState);
        Assert.False(IsShown("popup_battle_resume"));
        Assert.Empty(GameData.userData.userSequenceTask.listSeqTask);

        // A battle is already running, so this start must be turned down through the last
        // callback.
        bool isRefused = false;
        LevelControl.OnPlayLevel(LevelType.Normal, 1, 1, ChapterMode.Normal, null, () => isRefused = true);
        Assert.True(isRefused);
    }

    private static bool IsLesson() => TutSystem.Instance.currentTutName == "tut_home_play";

    private void TapOn()
    {
        Player.Tap(Player.Reachable<Button>()[^1]);
        Run(1.5);
    }

    /// <summary>The program ends at once; what isn't on the disk is lost. Then it is started again.</summary>
    private void Die()
    {
        Storage.Current = new MemoryStorage((MemoryStorage)Storage.Current);
        GameProgram.Start();
        Run(1);
        Assert.Equal(GameStates.Home, Game.Instance.CurrentState);
        Run(1.5);
    }
}
