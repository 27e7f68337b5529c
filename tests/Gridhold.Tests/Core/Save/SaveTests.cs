/*
 * Checks how the player's record and a running battle become JSON files and come back, and what is
 * left when a write breaks off, a file is unreadable or the player is deleted. SaveFormat makes
 * the text, ReadWrite decides when it is written and which file is read, and Files and Storage
 * hold the bytes. WriteUserdata only queues a record, so tests call Flush or let time pass before
 * they look. The two tests with power cuts put a MemoryStorage in place of Storage.Current. Played
 * and the Run without arguments build filled records, while Run with a number moves the game on.
 */
using System.Text;

namespace Gridhold.Tests;

/// <summary>The player's file: its exact form, and what becomes of it when something goes wrong.</summary>
public sealed class SaveTests : GameTest
{
    private const string Path = "user/userdata.json";
    private const string BattlePath = "user/battledata.json";

    [Fact]
    public void A_saved_record_comes_back_byte_for_byte()
    {
        UserData played = Played();
        string first = SaveFormat.Write(played);
        var again = SaveFormat.Read<UserData>(first)!;
        Assert.Equal(first, SaveFormat.Write(again));
        var fresh = new UserData();
        fresh.Init();
        // Merging with a new record fills gaps only, so a complete record must come out unchanged.
        Assert.Equal(first, SaveFormat.Write(GameData.MergeUserData(again, fresh)));
    }

    [Fact]
    public void The_file_is_indented_text_with_a_mark_and_numbers_for_members()
    {
        ReadWrite.WriteUserdata(Played());
        ReadWrite.Flush();
        byte[] bytes = Files.ReadBytes(Path)!;
        // The file starts with the UTF-8 byte order mark, which counts in its length but is not
        // part of the text that Files.Read returns.
        Assert.Equal(Encoding.UTF8.GetPreamble(), bytes[..3]);
        string text = Files.Read(Path)!;
        Assert.StartsWith("{\n  \"userProgress\": {\n    \"isRegister\": false,\n    \"isFirstGame\": true,\n", text);
        // Enum members are stored as numbers, here DEU as 3, so changing the values of RegionType
        // would change the meaning of saved files.
        Assert.Contains("\"region\": 3\n", text);
        Assert.Contains("\"userName\": \"Jörg 宇宙\"", text);
        Assert.DoesNotContain("\r", text);
        // No type names go into the file, so it doesn't depend on what the classes are called.
        Assert.DoesNotContain("$type", text);
    }

    [Fact]
    public void Numbers_are_the_same_in_every_country()
    {
        UserBattleData run = Run();
        string text = SaveFormat.Write(run);
        Assert.Contains("\"baseHealthPercent\": 0.75,", text);
        // With a decimal comma, text made by the culture's rules would hold 0,75, which is broken
        // JSON. Both directions run inside, so reading is covered too.
        ForeignCulture.Run(",", ".", () =>
        {
            Assert.Equal(text, SaveFormat.Write(run));
            Assert.Equal(0.75f, SaveFormat.Read<UserBattleData>(text)!.baseHealthPercent);
        });
    }

    [Fact]
    public void A_run_comes_back_with_its_board_and_the_order_of_its_upgrades()
    {
        UserBattleData run = Run();
        // One cell of the board is filled and the other five are null, so both kinds have to
        // survive.
        run.gridArgsData![0, 0] = new(0, 0);
        run.Save();
        ReadWrite.Flush();
        Assert.Contains("\"isExtendable\": true", Files.Read(BattlePath));
        UserBattleData read = UserBattleData.Load();
        // Run didn't set isReady; Save marks the battle as one that can be continued.
        Assert.True(read.isReady);
        Assert.Equal((2, 3), (read.gridArgsData!.GetLength(0), read.gridArgsData.GetLength(1)));
        // Run puts in level 1 and then 2, and the loaded collection must give the later one first.
        // Filling it in the order of the file would turn it round.
        Assert.Equal([2, 1], read.heroUpgradeDatas!.Select(upgrade => upgrade.upgradeLevel));
        read.Clear();
        ReadWrite.Flush();
        read = UserBattleData.Load();
        // Clear takes back the mark but leaves the other values, so wave 7 is still there.
        Assert.Equal((false, 7), (read.isReady, read.currentWave));
    }

    [Fact]
    public void Gaps_of_an_older_record_are_filled_but_numbers_are_not()
    {
        var fresh = new UserData();
        fresh.Init();
        UserData merged = GameData.MergeUserData(
            SaveFormat.Read<UserData>("""{"userStats":{"winCount":4},"userGear":{"dictGear":{}},"userLongGone":{"x":1}}""")!, fresh);
        // A missing number reads as 0, which can't be told from a saved zero, so it isn't taken
        // from the new record.
        Assert.Equal((4, 0), (merged.userStats.winCount, merged.userStats.luck));
        // An empty dictionary in the file is a value and stays empty, while the equipment list,
        // which is missing there, gets the six entries of the new record.
        Assert.Empty(merged.userGear.dictGear);
        Assert.Equal(6, merged.userGear.listEquipGear.Count);
        Assert.Empty(merged.userGear.dictVolatileData);
        Assert.Equal(1, merged.userWormhole.wormholeLevel);
    }

    [Fact]
    public void Saves_of_one_moment_are_written_once_with_the_last_content_even_while_time_stands_still()
    {
        // Stops the game's time, so the delayed write must come by a clock that runs on
        // regardless.
        GameTime.Scale = 0;
        int writes = 0;
        Log.Written += Count;
        UserData record = Played();
        for (int wins = 1; wins <= 3; wins++)
        {
            record.userStats.winCount = wins;
            ReadWrite.WriteUserdata(record);
        }
        // Changed after the last call and never handed over: the file must hold 3, since a call
        // fixes the content of its moment.
        record.userStats.winCount = 99;
        Assert.Null(Files.Read(Path));
        Run(0.2);
        // Taken off before the checks, because Log.Written is static and a failed check would
        // leave the counter attached for later tests.
        Log.Written -= Count;
        Assert.Equal(3, ReadWrite.ReadUserData()!.userStats.winCount);
        Assert.Equal(1, writes);

        void Count(LogLevel level, string text) => writes += text.Contains("write userdata IO") ? 1 : 0;
    }

    [Fact]
    public void A_write_cut_at_any_byte_loses_no_more_than_itself()
    {
        (string old, string next) = (SaveFormat.Write(Played(1)), SaveFormat.Write(Played(2)));
        // The 3 are the bytes of the byte order mark, which the text doesn't contain.
        int length = Encoding.UTF8.GetByteCount(next) + 3;
        // All around the ends, and samples between: every place inside the new file is like the others.
        IEnumerable<int> cuts = Enumerable.Range(0, length + 4).Where(cut => cut < 50 || cut > length - 50 || cut % 97 == 0);
        foreach (int cut in cuts)
        {
            var disk = new MemoryStorage();
            Storage.Current = disk;
            disk.Write(Path, old, byteOrderMark: true);
            // Set only after the old file is complete, so the cut falls into the second write.
            disk.PowerLeft = cut;
            bool isWritten = true;
            try
            {
                disk.Write(Path, next, byteOrderMark: true);
            }
            catch (IOException)
            {
                isWritten = false;
            }
            // Plays the restart: a new storage takes over what had reached the disk and has power
            // again.
            Storage.Current = new MemoryStorage(disk);
            int wins = ReadWrite.ReadUserData()!.userStats.winCount;
            // There are just two outcomes: a write that returned must be read back with 2 wins,
            // and one that threw must leave the old record with 1.
            Assert.True(wins == (isWritten ? 2 : 1), $"Cut after {cut} bytes: {wins}");
        }
    }

    [Fact]
    public void A_battle_is_paid_once_whenever_the_power_goes_out()
    {
        // Depending on the cut this error comes or doesn't, so it is allowed but not demanded.
        Tolerate("the player's progress couldn't be saved");
        HashSet<(int Level, int Coins, int Owed)> seen = [];
        // The first 40 cuts go byte by byte and later ones in steps of 131, which keeps the test
        // quick and still reaches all stages of the sequence.
        for (int cut = 0; cut < 60_000; cut += cut < 40 ? 1 : 131)
        {
            var disk = new MemoryStorage();
            Storage.Current = disk;
            UserData player = Played();
            player.userItem.userItemDict["item_coin"] = 0;
            // The state before the victory, level 1 without coins or debt, is flushed while there
            // is still full power.
            Save(player);
            new UserBattleData { gridArgsData = new BattleGridArgs[2, 3] }.Save();
            ReadWrite.Flush();

            disk.PowerLeft = cut;
            player.userProgress.normalProgress.level = 2;
            Save(player);
            UserBattleData owed = new() { isReady = true, itemRewardDict = new() { ["item_coin"] = 100 } };
            // The level won and the reward owed must reach the disk together; with the level alone
            // the reward would be lost.
            ReadWrite.WriteWithUserdata(owed);
            // Paying and striking out the debt belong together in the same way: coins saved beside
            // a debt that is still open would be paid again after the restart.
            player.userItem.userItemDict["item_coin"] = 100;
            Save(player);
            owed.Clear();

            Storage.Current = new MemoryStorage(disk);
            UserData read = ReadWrite.ReadUserData()!;
            UserBattleData run = UserBattleData.Load();
            // A debt counts only in a run that is ready and has rewards. Level 2 with 0 coins and
            // no debt would be a lost reward, and 100 coins beside 100 owed a double one; either
            // would show up as a further entry in the set.
            seen.Add((read.userProgress.normalProgress.level, read.userItem.userItemDict["item_coin"], run is { isReady: true, itemRewardDict: { } left } ? left["item_coin"] : 0));
        }
        // Still to be won; won and owed; won and paid.
        Assert.Equal([(1, 0, 0), (2, 0, 100), (2, 100, 0)], seen.Order());

        static void Save(UserData player) => ReadWrite.WriteUserdata(player);
    }

    /// <summary>
    /// Not all of these are broken JSON: null and [] can be parsed but hold no record, and two
    /// others have a wrong value in just one part.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("[]")]
    [InlineData("{")]
    [InlineData("{\"userItem\":[1,2]}")]
    [InlineData("{\"userStats\":{\"luck\":\"many\"}}")]
    [InlineData("\0\0\0\0")]
    public void An_unreadable_file_is_kept_aside_and_the_one_before_it_read(string garbage)
    {
        Files.Write(Path, SaveFormat.Write(Played(5)));
        // The second write leaves the first file behind as its predecessor, and reading falls back
        // on that one.
        Files.Write(Path, garbage);
        Assert.Equal(5, ReadWrite.ReadUserData()!.userStats.winCount);
        Assert.Contains(Files.List("user"), path => path.Contains("userdata.json.corrupt-"));
    }

    [Fact]
    public void Without_any_readable_file_the_player_is_new()
    {
        // A file with nothing but the mark and no predecessor gives null, the sign of a new
        // player. The battle, in contrast, gives an object that isn't ready, so its callers
        // needn't check for null.
        Files.Write(Path, new byte[] { 0xEF, 0xBB, 0xBF });
        Assert.Null(ReadWrite.ReadUserData());
        Files.Write(BattlePath, "{{{");
        Assert.False(UserBattleData.Load().isReady);
    }

    [Fact]
    public void A_deleted_player_is_not_written_again()
    {
        ReadWrite.WriteUserdata(Played());
        // The write before is still waiting; deleting must drop it, or the file would return with
        // the delay or the Flush below.
        ReadWrite.DeleteUserData();
        Run(0.5);
        ReadWrite.Flush();
        Assert.Empty(Files.List("user"));
    }

    [Theory]
    [InlineData(ActionType.LevelEnd, false)]
    [InlineData(ActionType.LevelRewardClaimed, true)]
    [InlineData(ActionType.ShopBuy, true)]
    public void Only_what_nobody_wants_to_repeat_is_saved_at_once(ActionType action, bool saves)
    {
        // The bus has to stand before the saver, which hears of actions through it, and the record
        // must be in GameData before the event comes.
        new SceneObject("[Event]").AddComponent<EventManager>();
        GameData.userData = Played();
        new SceneObject("time").AddComponent<TimeManager>().Init();
        new SceneObject("saver").AddComponent<GameSaver>().Init();
        EventManager.TriggerEvent(EventNameAction.EVENT_ON_ACTION, new ActionArgs { action = action });
        Run(0.2);
        Assert.Equal(saves, Files.Exists(Path));
        // The time is stamped on saving; 2 seconds of difference allow for the clock moving on
        // between the write and the check.
        if (saves) Assert.Equal(Clock.UnixSeconds, ReadWrite.ReadUserData()!.userAccount.saveTime, 2d);
    }

    /// <summary>
    /// Fills what is easily damaged in a file: letters beyond ASCII, an enum, a gap in an array and
    /// nested dictionaries with number keys. The number of wins tells one version from another.
    /// </summary>
    private static UserData Played(int wins = 3)
    {
        var record = new UserData();
        record.Init();
        record.userProfile = new() { userName = "Jörg 宇宙", region = RegionType.DEU };
        record.userItem.userItemDict["item_coin"] = 1234;
        record.userPawn.formation[2] = "pawn";
        record.userStats.winCount = wins;
        record.userActivity.dictActivity[1] = new() { activityName = "ravecraft", dictTask = new() { [3] = new() { doneNum = 2 } } };
        return record;
    }

    private static UserBattleData Run() => new()
    {
        currentWave = 7,
        baseHealthPercent = 0.75f,
        gridArgsData = new BattleGridArgs[2, 3],
        heroUpgradeDatas = new([new HeroUpgradeData { upgradeLevel = 1 }, new HeroUpgradeData { upgradeLevel = 2 }]),
    };
}
