/*
 * Walks through the relic page by taps and the Escape key: from the dot on the home screen to the
 * card, its unlocking, its second star and the way to more shards. Every step builds on the one
 * before, and the waits let the page settle before the next tap.
 */
namespace Gridhold.Tests;

/// <summary>The page of the relics, by hand.</summary>
public sealed class RelicPageTests : UiTest
{
    [Fact]
    public void From_the_red_dot_to_a_star_and_on_to_more_shards()
    {
        StartToHome(change: static player =>
        {
            (player.userProgress.normalProgress.chapter, player.userProgress.normalProgress.level) = (1, 5);
            // Unlocking this relic takes 20 shards and the second star 40, so 5 of the 65 are
            // left, too few for a third star.
            player.userItem.userItemDict["item_shard_relic_coil"] = 65;
        });
        Assert.True(PinSystem.Instance.pinGraph["pin_loot"].isPined);
        Player.Tap(Find("tab_loot"));
        Run(0.5);
        Player.Tap(Scene.Current.FindAll<PinButtonHandler>().Last(static pin => pin.pinNodeData == "pin_relic"));
        Run(0.7);
        // The card lies far down and is brought into view; a touch unlocks it at once.
        Player.Tap(Card());
        Run(1);
        Assert.False(IsShown("objAction"));
        Player.Tap(Find("objBtnConfirm"));
        Run(0.5);
        // The card stays marked as new until it is touched again.
        Assert.True(Card().slotArgs.isNew);
        Player.Tap(Card());
        Run(0.5);
        Player.Tap(Find("objAction"));
        Run(0.5);
        Assert.Equal((2, 5), (GameData.userData.userRelic.dictRelic["relic_coil"], GameData.userData.userItem.userItemDict["item_shard_relic_coil"]));
        Assert.False(IsShown("objAction"));

        Player.Tap(Find("objFind"));
        Run(0.7);
        Assert.True(UIMain.Instance.CheckIsNoActiveUI());
        Assert.False(PinSystem.Instance.pinGraph["pin_loot"].isPined);
        // Escape leads back the way the player came: first to the relic page that the search had
        // left, then to the loot page.
        Player.Press(KeyCode.Escape);
        Run(0.7);
        Assert.True(IsShown("ui_relic"));
        Player.Press(KeyCode.Escape);
        Run(0.7);
        Assert.True(IsShown("ui_mode_home_loot"));
    }

    /// <summary>
    /// Looked up afresh for every use, among visible cards only; Single fails if there is none or
    /// more than one.
    /// </summary>
    private static RelicSlot Card() => Scene.Current.FindAll<RelicSlot>().Single(static slot => slot.Object.ActiveInHierarchy && slot.slotArgs.relicData.relicName == "relic_coil");
}
