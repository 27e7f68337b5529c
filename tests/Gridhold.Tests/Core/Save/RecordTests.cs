/*
 * Checks the rules of single parts of UserData, such as luck, progress, gear, shop slots and
 * items. The constructor calls Init on a new record for each test, so a test starts from what a
 * new player has. It then calls the methods of one part in the order the game might and compares
 * the fields. Where a rule needs tables, the test puts small ones into GameData first.
 */
namespace Gridhold.Tests;

/// <summary>The rules that live in the parts of the player's record.</summary>
public sealed class RecordTests : GameTest
{
    private readonly UserData record = new();

    public RecordTests() => record.Init();

    /// <summary>
    /// Luck stays between -1 and 3. A win takes 3 down to 1 and the next one to 0; a loss lifts -1
    /// straight to 1 and another to 2. Six wins can't push -1 lower, and five losses stop at 3.
    /// </summary>
    [Theory]
    [InlineData("W", 3, 1)]
    [InlineData("WW", 3, 0)]
    [InlineData("WWWW", 1, -1)]
    [InlineData("WWWWWW", -1, -1)]
    [InlineData("L", -1, 1)]
    [InlineData("LL", -1, 2)]
    [InlineData("LLLLL", -1, 3)]
    [InlineData("LWL", 1, 1)]
    public void Luck_works_against_long_streaks(string battles, int luck, int after)
    {
        record.userStats.luck = luck;
        foreach (char battle in battles)
        {
            if (battle == 'W') record.userStats.OnLevelWin();
            else record.userStats.OnLevelFail();
        }
        Assert.Equal(after, record.userStats.luck);
    }

    [Fact]
    public void A_chapter_opens_only_after_its_predecessor_is_done()
    {
        UserProgress progress = record.userProgress;
        progress.UnlockLevel();
        progress.UnlockWave(6);
        // A lower wave after a higher one must not spoil the best, which stays 6.
        progress.UnlockWave(4);
        // Has no effect yet, because PreUnlockChapter hasn't been called.
        progress.UnlockChapter();
        Assert.Equal((1, 2, 6), (progress.normalProgress.chapter, progress.normalProgress.level, progress.normalProgress.bestWave));
        progress.PreUnlockChapter();
        progress.UnlockChapter();
        // The permission is used up by the call before, so this one doesn't open chapter 3. The
        // new chapter starts with level 1 and best wave 0.
        progress.UnlockChapter();
        Assert.Equal((2, 1, 0), (progress.normalProgress.chapter, progress.normalProgress.level, progress.normalProgress.bestWave));
    }

    [Fact]
    public void Harder_modes_go_on_into_the_next_chapter_but_not_past_the_last()
    {
        GameData.allChapter = new() { dictChapterData = new() { [1] = new() { totalLevel = 2 }, [2] = new() { totalLevel = 3 } } };
        UserProgress progress = record.userProgress;
        progress.UnlockLevel(ChapterMode.Normal);
        // Chapter 1 has two levels: the first call leads to its level 2, the second over to level
        // 1 of chapter 2.
        for (int i = 0; i < 2; i++) progress.UnlockLevel(ChapterMode.Hard);
        Assert.Equal((2, 1), (progress.hardProgress.chapter, progress.hardProgress.level));
        for (int i = 0; i < 2; i++) progress.UnlockLevel(ChapterMode.Hard);
        Assert.Equal((2, 3), (progress.hardProgress.chapter, progress.hardProgress.level));
        // The call with ChapterMode.Normal has left the normal progress at its start, whereas the
        // call without a mode in the test above moves it to level 2.
        Assert.Equal((1, 1), (progress.normalProgress.chapter, progress.normalProgress.level));
    }

    [Fact]
    public void New_players_own_six_gears_and_keep_what_they_made_of_them()
    {
        UserGear gear = record.userGear;
        Assert.Equal(gear.listEquipGear.Order(), gear.dictGear.Keys.Order());
        Assert.All(gear.dictGear.Values, owned => Assert.Equal((1, 0), (owned.level, owned.star)));
        // A level that differs from the initial 1 shows whether unlocking the same gear again
        // overwrites it.
        gear.dictGear["104_frost"].level = 9;
        gear.OnUnlockGear("104_frost");
        Assert.Equal(9, gear.dictGear["104_frost"].level);
    }

    [Fact]
    public void Only_the_last_ten_arena_battles_are_kept()
    {
        for (int i = 0; i < 11; i++) record.userArena.AddArenaLog(new() { scoreChange = i });
        // Of the changes 0 to 10 the oldest, 0, has dropped out, and the rest keep their order.
        Assert.Equal(Enumerable.Range(1, 10), record.userArena.arenaLogList.Select(log => log.scoreChange));
    }

    [Fact]
    public void Shop_slots_return_with_their_own_period()
    {
        foreach (TimeResetType type in Enum.GetValues<TimeResetType>()) record.userShop.dictShopSlot[$"{type}"] = new() { resetType = (int)type };
        record.userShop.OnResetDaily();
        Assert.Equal(["None", "Weekly", "Monthly"], record.userShop.dictShopSlot.Keys);
        // Monthly comes before weekly here: a reset takes only the slots of its own period,
        // whichever comes first. A slot of type None outlasts all three.
        record.userShop.OnResetMonthly();
        record.userShop.OnResetWeekly();
        Assert.Equal(["None"], record.userShop.dictShopSlot.Keys);
    }

    [Fact]
    public void Items_expire_with_their_period_and_unknown_ones_at_once()
    {
        GameData.allItem = new()
        {
            dictItemData = new() { ["token"] = new() { timeResetType = TimeResetType.Weekly }, ["coin"] = new() },
        };
        record.userItem.userItemDict = new() { ["token"] = 4, ["coin"] = 5, ["gone"] = 6 };
        record.OnCheckExpiredData();
        record.userItem.OnResetWeekly();
        // The token went with the weekly reset, and "gone" because the item table doesn't know it;
        // coin has no period and stays.
        Assert.Equal(["coin"], record.userItem.userItemDict.Keys);
    }

    [Fact]
    public void The_first_login_registers()
    {
        record.userAccount.SetUserLoginTime(100);
        // A later login moves only loginTime; registerTime keeps the first value.
        record.userAccount.SetUserLoginTime(200);
        Assert.Equal((100, 200), (record.userAccount.registerTime, record.userAccount.loginTime));
    }
}
