/*
 * Breaks the game off at awkward moments and checks what the next start would find. A test brings
 * a changed player to the home screen, does something, and then either reads the stored record
 * through Saved or starts the program again with Restart. User gives the live data and Saved reads
 * the record anew each time, so the two can differ until the game saves. Most tests don't save by
 * hand, as the point is what the game has stored by itself.
 */
namespace Gridhold.Tests;

/// <summary>Whenever the game ends, closed or killed, the next start finds what the player had earned.</summary>
public sealed class ClosingTests : UiTest
{
    /// <summary>
    /// Asked for anew each time, because a start replaces the object.
    /// </summary>
    private static UserData User => GameData.userData;

    /// <summary>What a start would read now.</summary>
    private static UserData Saved => ReadWrite.ReadUserData()!;

    private static ProgressData Progress => User.userProgress.normalProgress;

    [Fact]
    public void A_short_look_after_a_break_keeps_the_time_away()
    {
        StartToHome(change: static player =>
        {
            // Two hours away bring the energy from 3 to 27, that is one for every 300 seconds. The
            // second start must neither add them again nor replace the time away with the few
            // seconds between the starts.
            player.userAccount.saveTime = player.userAccount.loginTime = Clock.UnixSeconds - 7200;
            player.userItem.userItemDict[ConstantItem.ENERGY] = 3;
        });
        Assert.Equal(27, EnergySystem.Instance.GetCurrentEnergy());
        Restart();
        Assert.Equal(27, EnergySystem.Instance.GetCurrentEnergy());
        Assert.InRange(User.userAFK.userAFKArgs.afkTime, 7200, 7230);
    }

    [Fact]
    public void The_next_world_tells_its_story_though_the_flight_was_broken_off()
    {
        StartToHome(change: static player => (player.userProgress.normalProgress.level, player.userProgress.normalProgress.isReadyToUnlockSector) = (5, true));
        SectorSystem.Instance.Open();
        Run(1);
        SectorSystem.Instance.OnWarp();
        // Long enough to begin the flight but not to see it through; chapter 2 and both tasks must
        // be stored by then.
        Run(0.3);
        UserData saved = Saved;
        Assert.Equal((2, 1), (saved.userProgress.normalProgress.chapter, saved.userProgress.normalProgress.level));
        // The tasks first, as when the flight is seen to its end.
        Assert.Equal([SequenceTaskType.Feature, SequenceTaskType.Plot], saved.userSequenceTask.listSeqTask.ConvertAll(static task => task.seqTaskType));
    }

    [Fact]
    public void A_victory_announces_what_it_opened_though_nobody_claimed_it()
    {
        StartToHome(change: static player => player.userProgress.normalProgress.chapter = 2);
        LevelControl.OnPlayLevel(LevelType.Normal, 2, 1, ChapterMode.Normal, null);
        // Waits for the battle to be ready for at most 1200 Ticks, then the victory is declared
        // without a fight.
        for (int i = 0; i < 1200 && BattleSystem.Instance.Phase != BattlePhase.Prepare; i++) Tick();
        EndSystem.Instance.OnOpen(new EndArgs { isWin = true });
        Run(0.3);
        Assert.Contains(Saved.userSequenceTask.listSeqTask, static task => task.unlockFeatureType == FeatureType.Check_In);
    }

    [Fact]
    public void A_first_look_at_the_arena_ends_no_season()
    {
        StartToHome(change: static player => player.userProgress.normalProgress.chapter = 4);
        User.userArena.seasonID = 2;
        // The second visit follows a restart, so it also checks what the first one has stored.
        // Season, gems and the missing popup together show that no season was closed or paid out.
        for (int visit = 0; visit < 2; visit++)
        {
            ArenaSystem.Instance.Open();
            Run(1);
            Assert.Equal((2, 1000, false), (User.userArena.seasonID, User.userItem.userItemDict[ConstantItem.GEM], IsShown("popup_arena_season")));
            Restart();
        }
    }

    [Fact]
    public void A_summon_counts_for_the_day_though_its_show_was_broken_off()
    {
        StartToHome(change: static player => player.userItem.userItemDict[ConstantItem.TOKEN_TAVERN] = 1);
        TavernSystem.Instance.OnSummon();
        Run(0.3);
        Assert.Equal(1, Saved.userTask.dictUserTask!["task_summon"].doneNum);
        // The summon was counted when it began, so the end of its show must not count it a second
        // time.
        TavernSystem.Instance.OnDoneSummon();
        Assert.Equal(1, User.userTask.dictUserTask!["task_summon"].doneNum);
    }

    [Fact]
    public void Closing_and_hiding_keep_what_no_deed_has_saved()
    {
        StartToHome();
        // Changed directly, without OnSave, so only the closing can have stored it. The 8 below
        // does the same for hiding, and differs from 7 so that the earlier save can't pass for it.
        User.userStats.mergeCount = 7;
        Game.Save();
        Assert.Equal(7, Saved.userStats.mergeCount);
        User.userStats.mergeCount = 8;
        HeadlessHost.Hide(600);
        Assert.Equal(8, Saved.userStats.mergeCount);
    }

    [Fact]
    public void A_player_who_was_deleted_does_not_come_back_by_closing()
    {
        StartToHome();
        Game.Instance.Restart(forgetsPlayer: true);
        // Saves once before the restart has had a Tick and once after, since either could write
        // the old player back.
        Game.Save();
        Assert.Empty(Files.List("user"));
        Tick();
        Game.Save();
        Assert.Empty(Files.List("user"));
    }

    /// <summary>The program dies, and is started again.</summary>
    private void Restart()
    {
        // Gives the game a moment for its own saving. The new start then comes without Game.Save,
        // as after a crash, and the wait for the home screen ends after 600 Ticks at the latest.
        Run(0.2);
        GameProgram.Start();
        for (int i = 0; i < 600 && !(Game.Exists && Game.Instance.CurrentState == GameStates.Home); i++) Tick();
        Run(1);
    }
}
