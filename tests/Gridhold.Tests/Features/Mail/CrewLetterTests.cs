/*
 * Follows the crew's letters from the local mail service to the player, first by taps through the
 * interface and then by asking the service directly. The game must be in release mode with the
 * local network running before it starts, so that its first request already finds the letters.
 * Later steps build on the earlier ones: the first letter is received and deleted before the
 * second is provoked, and the stored records are damaged last.
 */
using Gridhold.LocalServices;
using Newtonsoft.Json.Linq;

namespace Gridhold.Tests;

/// <summary>The letters of the crew, as a player gets them.</summary>
public sealed class CrewLetterTests : UiTest
{
    /// <summary>
    /// The config asset is shared between tests, so its mode is kept here and put back in Dispose.
    /// </summary>
    private readonly ProductMode modeBefore = Config.productMode;

    private static GameConfigAsset Config => Assets.Get<GameConfigAsset>("game_config")!;

    private static bool HasDot => PinSystem.Instance.pinGraph["pin_mail"].isPined;

    private static IEnumerable<int> Mails => MailSystem.Instance.listMailArgs.Select(static mail => mail.id);

    [Fact]
    public void Taps_lead_from_home_to_the_gift_and_the_dot_goes_out()
    {
        Config.productMode = ProductMode.Release;
        LocalNetwork.Start();
        StartToHome();
        Assert.True(HasDot);
        Player.Tap(Find("feature_entrance_terminal").GetComponentInChildren<Button>()!);
        Run(1);
        // Several buttons can be reached here, so the right one is known by the pin it carries.
        Player.Tap(Player.Reachable<Button>().Find(static button => button.GetComponent<PinButtonHandler>()?.pinNodeData == "pin_mail")!);
        Run(1);
        int gems = ItemSystem.Instance.GetItemNum(ConstantItem.GEM);
        Player.Tap(Player.Reachable<Button>().Find(static button => button.GetComponent<MailSlot>() is not null)!);
        Run(1);
        Assert.Contains("Ada", Find("textMailContent").GetComponent<Label>()!.Text);
        Assert.False(IsShown("objUnknown"));
        Player.Tap(Find("objBtnReceive"));
        Run(2);
        // Receiving pays 50 gems, puts out the dot and shows the reward page, which Escape then
        // closes.
        Assert.Equal((gems + 50, false, true), (ItemSystem.Instance.GetItemNum(ConstantItem.GEM), HasDot, IsShown("ui_reward")));
        Player.Press(KeyCode.Escape);
        Run(1);
        Player.Tap(Find("btnDelete"));
        Run(1);
        Assert.True(IsShown("objEmpty"));
        Player.Press(KeyCode.Escape);
        Run(1);
        Assert.Equal((false, true), (IsShown("ui_mail"), IsShown("ui_terminal")));

        // Each letter comes once, soon after its moment.
        GameData.userData.userStats.failCount = 1;
        // This action makes the game fetch its mail again. Only letter 2 arrives, so the deleted
        // letter 1 does not come back.
        ActionArgs.Raise(ActionType.LevelRewardClaimed);
        Run(0.5);
        Assert.Equal([2], Mails);
        Assert.True(HasDot);
        Assert.Equal(1, Count());
        // After 31 days the letter has run out and the service no longer lists it.
        Clock.Source = static () => StartTime.AddDays(31);
        Assert.Equal(0, Count());
        // Of damaged records nobody knows any more what has come.
        foreach (string mails in (string[])["null", """{"1":null}"""])
        {
            Files.Delete("services/mail.json");
            // With two dollar signs only double braces insert a value, so the file maps the user's
            // ID to null or to an object with a null entry. Both letters are then given again.
            Files.Write("services/mail.json", $$"""{"{{GameData.userData.userAccount.userID}}":{{mails}}}""");
            Assert.Equal(2, Count());
        }

        // A new Mailbox is built for each question, so the answer comes from the stored file and
        // not from what a running service remembers.
        int Count() => JArray.Parse(Await(new Mailbox(Files).Answer(new JObject { ["action"] = "Get", ["userID"] = GameData.userData.userAccount.userID }))).Count;
    }

    public override void Dispose()
    {
        Config.productMode = modeBefore;
        base.Dispose();
    }
}
