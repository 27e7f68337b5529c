/*
 * Follows a gear from the crew's first help to the claim, on the armory page and in the save. Open
 * starts the game at a chapter, with changes to the player if wanted, and shows the page; Help and
 * Confirm press its buttons and wait. In dictAdGear a number counts the helps so far and -1 marks
 * a claimed gear.
 */
namespace Gridhold.Tests;

/// <summary>Gears that the crew helps to build.</summary>
public sealed class ArmoryTests : UiTest
{
    private const string Blade = "107_blade";

    private static UserData User => GameData.userData;

    private static int Gems => ItemSystem.Instance.GetItemNum(ConstantItem.GEM);

    private static int Shards => ItemSystem.Instance.GetItemNum(ConstantItem.SHARD_GEAR_HEAD + Blade);

    /// <summary>
    /// Reads the file and not the memory, so it shows what would be left if the game ended now.
    /// </summary>
    private UserData Saved => SaveFormat.Read<UserData>(Files.Read("user/userdata.json")!)!;

    [Fact]
    public void The_crew_helps_until_the_gear_is_the_players()
    {
        Open(chapter: 1);
        // Two bubbles are still open, flashing or locked, as this gear takes two helps.
        Assert.Equal(("Light Blade", 2), (Text("textGearName"), Nodes("objFlash") + Nodes("objLock")));
        Help();
        Assert.Equal(1010, Gems);
        Confirm();
        Help();
        // The last help pays nothing, and is remembered all the same.
        Assert.Equal((1010, 2, 2), (Gems, Saved.userAdGear.dictAdGear[0], Nodes("objFinish")));
        Assert.False(IsShown("btnAds"));

        // The game may end as soon as the finger is up.
        Player.Tap(Find("btnClaim"));
        // No time passes between the tap and the flush, so the claim has to be complete within the
        // tap and can't wait for an animation.
        ReadWrite.Flush();
        Assert.Equal((1, 20, -1), (User.userGear.dictGear[Blade].level, Shards, Saved.userAdGear.dictAdGear[0]));
        Assert.True(Saved.userGear.IsGearUnlocked(Blade));
        Run(1);
        Player.Tap(Find("gearUnlockInfo").Find("btnClose")!);
        Run(0.3);
        Confirm();
        Assert.True(IsShown("objClaimed"));
        // Claims once more past the page; the shards must stay at 20.
        AdGearSystem.Instance.OnGetGear(0, null);
        Assert.Equal(20, Shards);
    }

    [Fact]
    public void Whoever_has_the_gear_still_gets_the_shards()
    {
        Open(chapter: 1, player =>
        {
            player.userGear.dictGear[Blade] = new() { level = 4 };
            // Both helps are done, so the gear can be claimed at once. Its level must stay at 4,
            // and no unlock window may appear.
            player.userAdGear.dictAdGear[0] = 2;
        });
        Player.Tap(Find("btnClaim"));
        Run(0.5);
        Assert.Equal((4, 20), (User.userGear.dictGear[Blade].level, Shards));
        Assert.False(IsShown("gearUnlockInfo"));
    }

    [Theory]
    [InlineData(1, 0, "Light Blade", "")]
    [InlineData(2, 2, "Laser", "After level 3-5")]
    [InlineData(7, 5, "Pulse", "")]
    public void The_page_opens_on_the_next_gear(int chapter, int claimed, string gear, string lockText)
    {
        Open(chapter, player =>
        {
            // Marks the first few gears as claimed; the keys have a gap at 2. With two claimed the
            // page opens on the third, and with all five it stays on the last and shows it as
            // claimed.
            foreach (int key in ((int[])[0, 1, 3, 4, 5]).Take(claimed)) player.userAdGear.dictAdGear[key] = -1;
        });
        Assert.Equal(gear, Text("textGearName"));
        Assert.Equal((lockText.Length > 0, claimed == 5), (IsShown("objLocked"), IsShown("objClaimed")));
        if (lockText.Length > 0) Assert.Equal(lockText, Text("textUnlock"));
        Assert.Equal((claimed > 0, claimed < 5), (IsShown("objLeft"), IsShown("objRight")));
    }

    private static string Text(string name) => Find(name).GetComponent<Label>()!.Text;

    /// <summary>
    /// Goes by the part's name and its own active flag, so each bubble counts for the state it
    /// shows.
    /// </summary>
    private static int Nodes(string state) => Below(Find("bubbleContainer")).Count(part => part.Name == state && part.Active);

    private void Open(int chapter, Action<UserData>? change = null)
    {
        StartToHome("en", player =>
        {
            (player.userProgress.normalProgress.chapter, player.userProgress.normalProgress.level) = (chapter, 5);
            // Runs after the progress is set, so a test can override that as well.
            change?.Invoke(player);
        });
        AdGearSystem.Instance.Open();
        Run(0.6);
    }

    private void Help()
    {
        Player.Tap(Find("btnAds"));
        Run(1.3);
    }

    private void Confirm()
    {
        Run(0.5);
        Player.Tap(Find("objBtnConfirm"));
        Run(0.6);
    }
}
