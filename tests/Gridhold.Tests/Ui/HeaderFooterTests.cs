/*
 * Checks the counters at the top of the screen and the tabs at the bottom. The counters shown
 * depend on which pages have been opened and closed through HeaderControl, and their numbers
 * follow ItemSystem. Slides and counting are looked at halfway, after short calls of Run, and
 * again when they should be over.
 */
namespace Gridhold.Tests;

public sealed class HeaderFooterTests : UiTest
{
    private static string Text(string counter) => Find(counter).GetComponentInChildren<Label>()!.Text;

    /// <summary>
    /// The order is profile, coins, gems, energy, wallet; the expected arrays below rely on it.
    /// </summary>
    private static bool[] Hubs() => [IsShown("objHubProfile"), IsShown("objHubCoin"), IsShown("objHubGem"), IsShown("objHubEnergy"), IsShown("objHubWallet")];

    [Fact]
    public void Coins_count_up_to_what_the_player_has()
    {
        StartToHome();
        ItemSystem.Instance.GainItem(ConstantItem.COIN, 50);
        Run(0.25);
        // The player starts with 120 coins and now owns 170. After a quarter of a second the label
        // still shows the old number, and later one between the two.
        Assert.Equal("120", Text("objHubCoin"));
        Run(0.55);
        Assert.InRange(int.Parse(Text("objHubCoin")), 130, 160);

        // Spending in the middle of it takes over.
        ItemSystem.Instance.UseItem(ConstantItem.COIN, 170, null, null, "tip/tip_lack_item");
        Run(2);
        Assert.Equal("0", Text("objHubCoin"));
    }

    [Fact]
    public void A_page_brings_its_counters_and_gives_the_others_back()
    {
        StartToHome();
        Assert.Equal([true, true, true, false, true], Hubs());
        HeaderControl.OnShowUIHideHub("ui_sector", ["profile", "energy"]);
        Assert.Equal([true, false, false, true, false], Hubs());
        Assert.Equal("10/30", Text("objHubEnergy"));
        // Null stands for no counters at all, not for leaving them as they are.
        HeaderControl.OnShowUIHideHub("ui_dungeon", null);
        Assert.Equal([false, false, false, false, false], Hubs());

        // Something on the page has led to it once more.
        HeaderControl.OnShowUIHideHub("ui_dungeon", ["gem"]);
        // One close is enough although the page was announced twice, and closing a page that was
        // never opened changes nothing. Once the sector page is closed too, home has its own
        // counters back.
        HeaderControl.OnCloseUIHideHub("ui_dungeon");
        HeaderControl.OnCloseUIHideHub("ui_never_opened");
        HeaderControl.OnCloseUIHideHub("ui_sector");
        Assert.Equal([true, true, true, false, true], Hubs());
    }

    [Fact]
    public void Home_pages_slide_and_their_tab_rises()
    {
        StartToHome();
        SceneObject lobby = Find("ui_mode_home_lobby");
        Player.Tap(Find("tab_gear"));
        SceneObject gears = Find("ui_mode_home_gear");
        // A tenth of a second is in the middle of the slide, when both pages are away from their
        // places.
        Run(0.1);
        Assert.True(lobby.LocalPosition.X > 0 && gears.LocalPosition.X < 0, "The gears lie to the left of the lobby");
        Run(0.5);
        Assert.False(lobby.ActiveInHierarchy);
        Assert.Equal(0, gears.LocalPosition.X);
        Assert.Equal(36, Find("tab_gear").Find("icon")!.LocalPosition.Y, 1f);
        Assert.False(Find("tab_lobby").Find("text")!.Active);

        Player.Tap(Find("tab_lobby"));
        Run(0.08);
        Assert.True(lobby.LocalPosition.X > 0 && gears.LocalPosition.X < 0, "The way back goes the other way");
        // This tap comes while the way back is still running. The broken-off slide must not hide
        // the gears when the new one ends.
        Player.Tap(Find("tab_gear"));
        Run(0.5);
        Assert.True(gears.ActiveInHierarchy);
    }

    [Fact]
    public void A_locked_tab_has_no_red_dot()
    {
        StartToHome();
        foreach (string name in (string[])["tab_loot", "tab_talent"])
        {
            SceneObject tab = Find(name);
            // Makes sure that the tab really is locked for a new player, or the check for the
            // badge would prove nothing.
            Assert.True(tab.Find("lock")!.Active);
            Assert.DoesNotContain(Below(tab), static each => each.Name == "badge" && each.ActiveInHierarchy);
        }
    }

    [Fact]
    public void Energy_has_its_timer_only_below_the_maximum()
    {
        StartToHome();
        HeaderControl.OnShowUIHideHub("ui_sector", ["energy"]);
        Assert.True(IsShown("objHubEnergyTimer"));
        // 10 of 30 plus 20 is exactly the maximum, and the timer has to vanish at once, without a
        // Run in between.
        ItemSystem.Instance.GainItem(ConstantItem.ENERGY, 20);
        Assert.False(IsShown("objHubEnergyTimer"));
    }
}
