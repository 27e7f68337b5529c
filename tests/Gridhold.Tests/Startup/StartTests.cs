/*
 * Takes the whole game from GameProgram.Start to its first screen, with good, old, missing and
 * broken data. Most tests write a record made by Returning, start, and wait with Until, which
 * drives the game by Ticks but also allows for loading on other threads. Files, Content.Root,
 * Clock.Source and GameTime.Scale are changed to provoke the awkward cases, and Box finds the
 * message that the player would see.
 */
using System.Diagnostics;

namespace Gridhold.Tests;

/// <summary>The whole game, from nothing to its first screen.</summary>
public sealed class StartTests : GameTest
{
    private const string Record = "user/userdata.json";

    [Fact]
    public void Returning_player_reaches_home()
    {
        Files.Write(Record, SaveFormat.Write(Returning()));
        StartToHome();
        Run(1);
        Assert.False(UILanding.Exists);
        // A sound record must not have been set aside as a copy.
        Assert.DoesNotContain(Files.List("user"), static path => path.Contains(".kept-"));
    }

    [Theory]
    [InlineData("0001-01-01")]
    [InlineData("9999-12-31")]
    public void No_clock_is_too_wrong_for_a_start(string date)
    {
        var time = DateTime.Parse(date, System.Globalization.CultureInfo.InvariantCulture);
        // The first and the last day that DateTime knows: a step back from one or far ahead from
        // the other would throw. Shop and arena are opened because they reckon with dates as well.
        Clock.Source = () => time.AddSeconds(GameTime.RealNow);
        UserData player = Returning();
        player.userProgress.normalProgress.chapter = 4;
        Files.Write(Record, SaveFormat.Write(player));
        StartToHome();
        ShopSystem.Instance.Open();
        ArenaSystem.Instance.Open();
        Run(2);
    }

    [Fact]
    public void New_player_lands_in_the_opening_battle()
    {
        // No record has been written, so the game takes the player for a new one.
        GameProgram.Start();
        for (int i = 0; i < 900 && !(Game.Exists && Game.Instance.CurrentState == GameStates.Battle); i++) Tick();
        Assert.Equal(GameStates.Battle, Game.Instance.CurrentState);
        Run(3);
    }

    [Fact]
    public void A_record_of_an_older_game_still_opens()
    {
        UserData player = Returning();
        // Names that no table knows any more, a part that is missing and a login in 1970 all have
        // to be got over on the way home.
        player.userItem.userItemDict["item_long_gone"] = 3;
        player.userGear.listEquipGear[0] = "gear_long_gone";
        player.userGear.dictGear["gear_long_gone"] = new() { level = 4 };
        player.userPromo = null!;
        player.userAccount.loginTime = 1;
        Files.Write(Record, SaveFormat.Write(player));
        StartToHome();
        Run(3);
    }

    [Fact]
    public void A_restart_begins_from_the_file_at_normal_speed()
    {
        Files.Write(Record, SaveFormat.Write(Returning()));
        StartToHome();
        UserData before = GameData.userData;
        before.userStats.mergeCount = 5;
        GameData.OnSave();
        // Never saved, so the 5 that returns proves that the player was read from the file and not
        // carried over.
        before.userStats.mergeCount = 6;
        int heard = 0;
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, _ => heard++);
        GameTime.Scale = 2;

        Game.Instance.Restart();
        Run(0.6);
        // The speed is back to normal before the new game has reached its home screen.
        Assert.Equal(1, GameTime.Scale);
        WaitForHome();
        EventManager.TriggerEvent(EventNameAction.EVENT_ON_ACTION, new ActionArgs());
        Assert.Equal(0, heard);
        Assert.Equal(5, GameData.userData.userStats.mergeCount);
        Run(1);
    }

    [Fact]
    public void A_start_that_fails_says_so_and_can_be_tried_again()
    {
        ExpectError("the start can't go on");
        Files.Write(Record, SaveFormat.Write(Returning()));
        GameProgram.Start();
        // The tables are there, and then something breaks.
        Until(() => GameData.userData is not null);
        // Breaks the loaded player but not the file, so the second attempt reads a good one and
        // succeeds.
        GameData.userData.userTavern = null!;
        Until(() => Box is not null);
        Assert.True(UILanding.Exists);
        Box!.OnConfirm();
        WaitForHome();
        Run(1);
        Assert.False(UILanding.Exists);
    }

    [Fact]
    public void What_was_read_ahead_serves_one_start_and_a_fault_in_it_no_second()
    {
        Files.Write(Record, SaveFormat.Write(Returning()));
        GameProgram.Prepare();
        StartToHome();

        ExpectError("the start can't go on");
        string content = Content.Root;
        Content.Root = Path.Combine(content, "maps");
        // Reading fails in the wrong folder, and the failed result is kept for the next start.
        Assert.ThrowsAny<Exception>(() => Await(GameData.LoadAhead()));
        // Put back before the start, so that only the remembered fault can stop it. The retry
        // reads anew and gets through.
        Content.Root = content;
        GameProgram.Start();
        Until(static () => Box is not null);
        Box!.OnConfirm();
        WaitForHome();
    }

    [Fact]
    public void The_player_hears_once_that_nothing_is_being_saved()
    {
        ExpectError("the player's progress couldn't be saved");
        Files.Write(Record, SaveFormat.Write(Returning()));
        StartToHome();
        Run(1);
        // From here on nothing can be written.
        Files.PowerLeft = 0;
        for (int i = 0; i < 3; i++) Save();
        // Three failed saves have shown one box. Once it is confirmed, a fourth failure must not
        // bring another.
        Box!.OnConfirm();
        GameData.userData.userStats.winCount = 77;
        Save();
        Assert.Null(Box);

        // There is room again when the player closes the game.
        Files.PowerLeft = int.MaxValue;
        // Writes the 77 whose saving failed before, without another OnSave.
        ReadWrite.Flush();
        // A new storage over the same files, so that the value is read from what was really
        // written.
        Storage.Current = new MemoryStorage(Files);
        Assert.Equal(77, ReadWrite.ReadUserData()!.userStats.winCount);

        void Save()
        {
            GameData.OnSave();
            ReadWrite.Flush();
            Run(0.5);
        }
    }

    /// <summary>
    /// Of 1800 seconds, 1000 away leave 800. After 3000 the offer has run out: there is a new list
    /// and the timer starts again at 1800.
    /// </summary>
    [Theory]
    [InlineData(1000, 800)]
    [InlineData(3000, 1800)]
    public void What_the_tavern_offers_ages_while_the_game_is_in_the_background(double seconds, int left)
    {
        Files.Write(Record, SaveFormat.Write(Returning()));
        StartToHome();
        Run(1);
        UserTavern tavern = GameData.userData.userTavern;
        tavern.tavernTimer = 1800;
        List<TavernSlot>? before = tavern.userTavernSlotList;
        HeadlessHost.Hide(seconds);
        Run(1.1);
        // The 3 seconds of leeway cover the time that the game itself runs after its return.
        Assert.InRange(tavern.tavernTimer, left - 3, left);
        Assert.Equal(seconds > 1800, tavern.userTavernSlotList != before);
    }

    private static MsgBase? Box => Scene.Current.FindAll<MsgConfirm>().FirstOrDefault();

    private void Until(Func<bool> condition)
    {
        // What is read ahead needs time of the machine, which may be busy, and not of the game.
        var patience = Stopwatch.StartNew();
        // Gives up only when both 600 Ticks and 20 real seconds are over.
        for (int i = 0; !condition() && (i < 600 || patience.Elapsed.TotalSeconds < 20); i++)
        {
            Tick();
            // The task never ends, so this simply waits a millisecond and lets the loading threads
            // work.
            if (i >= 600) Task.WaitAny([new TaskCompletionSource().Task], 1);
        }
        Assert.True(condition());
    }

    /// <summary>
    /// Not being in the first game is what sends this player home instead of into the opening
    /// battle.
    /// </summary>
    private static UserData Returning()
    {
        var player = new UserData();
        player.Init();
        player.userProgress.isFirstGame = false;
        return player;
    }

    private void StartToHome()
    {
        GameProgram.Start();
        WaitForHome();
    }

    private void WaitForHome()
    {
        // Exists is asked first, because during a restart there may be no game to ask for its
        // state.
        Until(static () => Game.Exists && Game.Instance.CurrentState == GameStates.Home);
    }
}
