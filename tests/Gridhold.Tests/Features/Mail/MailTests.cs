/*
 * Tests how the game copes with a mail service that sends damaged lists, answers late, loses
 * answers or forgets. Each test scripts the service through Answer, starts the game and then
 * compares gems, mail status and the red dot. Across the tests a mail moves from status 0, unread,
 * to 1, read with its reward open, and to 2, settled. The common rule is that a reward is paid
 * exactly once, and only after the service has confirmed it.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Gridhold.Tests;

public sealed class MailTests : MailTest
{
    [Fact]
    public void What_cannot_be_read_costs_no_other_mail_its_reward()
    {
        // Mail 1 mixes good and broken reward parts, and a second mail reuses its ID. Entries that
        // are no mail at all stand between them, and mail 5 has already run out.
        object[] mails =
        [
            new { id = 1, title = "Good", content = "<size=9999>\ud800\u0007 text", reward = "item_gem^ 1,0x5 &item_gem^5&item_nothing^7&item_coin&item_coin^99999999999999999999&item_coin^2147483647&^&item_coin^-30", status = 1, time = In(90) },
            new { id = 2, title = (string?)null, content = (string?)null, status = 0, time = In(90) },
            new { id = 3, title = new string('x', 1_000_000), content = new string('x', 1_000_000), reward = "item_nothing^7", status = 0, time = long.MaxValue },
            new { id = "four" },
            7,
            new { id = 1, title = "The same again", reward = "item_gem^1000", status = 0, time = In(90) },
            new { id = 5, title = "Late", reward = "item_gem^1", status = 1, time = In(-1) },
            new { id = 6, title = "Good", reward = "item_energy^3", status = 1, time = In(90) },
        ];
        // This service agrees to everything: it returns the list, echoes the requested status and
        // confirms all the IDs it is asked to pay.
        Answer = (action, request) => Reply(
            action == "Get" ? JsonConvert.SerializeObject(mails) : action == "Change" ? (string)request["status"]! : request["mailIDs"]!.ToString());
        StartToHome();
        Mail.Open();
        Run(1);
        // Unreadable entries and the repeated ID are dropped. Unread mails come first, and within
        // one status those that end sooner.
        Assert.Equal([2, 3, 5, 1, 6], Mail.listMailArgs.Select(static mail => mail.id));
        // Walks over a copy, since opening a mail changes its status and may change the list.
        foreach (MailArgs mail in Mail.listMailArgs.ToArray())
        {
            Mail.OpenDetail(mail);
            Run(0.2);
        }
        (int gems, int coins, int energy) = (Count(ConstantItem.GEM), Count(ConstantItem.COIN), Count(ConstantItem.ENERGY));
        Await(Mail.OnReceive(MailSystem.ALL));
        Run(3);
        // Only the digits of an amount count: " 1,0x5 " is read as 105, which with 5 makes 110
        // gems, and "-30" gives 30 coins. Unknown items, missing amounts and the two huge ones
        // give nothing. Neither the late mail's gem nor the 1000 of the repeated ID is paid.
        Assert.Equal((gems + 110, coins + 30, energy + 3), (Count(ConstantItem.GEM), Count(ConstantItem.COIN), Count(ConstantItem.ENERGY)));
        Assert.True(IsShown("ui_reward"));
    }

    [Fact]
    public void A_reward_comes_once_whenever_the_game_ends_and_whatever_the_service_forgets()
    {
        Tolerate("CloudFunctionHandler");
        int status = 1;
        bool isHeard = false;
        Answer = (action, _) =>
        {
            // Status is read anew at each call. Once the service has marked the mail as received,
            // it stays silent until isHeard is set.
            if (action == "Get") return isHeard || status == 1 ? Reply(JsonConvert.SerializeObject(new[] { new { id = 8, title = "", reward = "item_gem^70", status, time = In(9999) } })) : NoAnswer();
            status = 2;
            // The ID is confirmed twice in one answer, which must still pay only once.
            return isHeard ? Reply("[8,8]") : NoAnswer();
        };
        StartToHome();
        // The later starts need a saved player to return to.
        GameData.OnSave();
        Run(0.5);
        int gems = Count(ConstantItem.GEM);

        // The service has heard of it, but its answers are lost, and the game ends.
        Await(Mail.OnReceive(8));
        Run(0.5);
        // Without a confirmation nothing is paid, and the dot stays lit so that the player can try
        // again.
        Assert.Equal((gems, true), (Count(ConstantItem.GEM), HasDot));

        isHeard = true;
        // Each pass ends the game a different number of frames after the reward was paid on
        // restart, to catch a moment when the payment is not yet on disk.
        foreach (int frames in (int[])[0, 1, 2, 30])
        {
            var disk = new MemoryStorage(Files);
            Storage.Current = disk;
            StartAgain();
            // On restart the service lists the mail as received, and the game pays the 70 gems
            // that it still owes without being asked.
            Assert.Equal((gems + 70, 2, false), (Count(ConstantItem.GEM), Get(8).status, HasDot));
            Tick(frames);
            Storage.Current = new MemoryStorage(disk);
            // Even if the service has forgotten everything.
            status = 1;
            StartAgain();
            // The service offers the mail as unpaid again, so only the player's own saved records
            // can prevent a second payment.
            Await(Mail.OnReceive(8));
            Run(0.5);
            Assert.Equal((gems + 70, 2), (Count(ConstantItem.GEM), Get(8).status));
            status = 2;
        }
    }

    [Fact]
    public void A_reward_whose_answer_is_slow_comes_once_and_never_over_a_battle()
    {
        var late = new Dictionary<string, TaskCompletionSource<HttpReply>>();
        // Each request gets an open task that the test completes when it likes. A newer request of
        // the same action replaces the older one in the dictionary.
        Answer = (action, _) => (late[action] = new()).Task;
        string open = JsonConvert.SerializeObject(new[] { new { id = 1, title = "a", reward = "item_gem^5", status = 1, time = In(9999) } });
        StartToHome();
        late["Get"].SetResult(Await(Reply(open)));
        Run(0.1);
        int gems = Count(ConstantItem.GEM);
        Mail.OnReceive(1).Forget();
        // Asks for the same mail while the first request is still waiting. Only one Receive may go
        // out.
        Mail.OnReceive(MailSystem.ALL).Forget();
        // A list from before the service heard of it arrives in between.
        ActionArgs.Raise(ActionType.LevelRewardClaimed);
        late["Get"].SetResult(Await(Reply(open)));
        Run(0.1);
        // Pause belongs to a battle, so the reward is booked there but its page must not open.
        Game.Instance.OnChangeState(GameStates.Pause);
        late["Receive"].SetResult(Await(Reply("[1]")));
        Run(1);
        Assert.Equal((gems + 5, 2, false), (Count(ConstantItem.GEM), Get(1).status, IsShown("ui_reward")));
        Assert.Equal(1, Requests.Count(static request => (string)request["action"]! == "Receive"));
    }

    /// <summary>
    /// The cases run from no reply, over error codes, to a success code whose content is null, no
    /// JSON, or a list with entries of the wrong type and a number too large for an ID.
    /// </summary>
    [Theory]
    [InlineData("none")]
    [InlineData("""{"logicCode":500,"message":"no"}""")]
    [InlineData("""{"logicCode":409,"message":"no"}""")]
    [InlineData("""{"logicCode":200,"content":"null"}""")]
    [InlineData("""{"logicCode":200,"content":"<html>"}""")]
    [InlineData("""{"logicCode":200,"content":"[[],{},\"x\",99999999999999999999]"}""")]
    public void Without_a_proper_answer_everything_stays_and_the_player_may_try_again(string answer)
    {
        Tolerate("CloudFunctionHandler");
        bool isOut = true;
        Answer = (action, request) =>
            isOut ? (answer == "none" ? NoAnswer() : Raw(answer))
            : action == "Get" ? Reply(JsonConvert.SerializeObject(new[] { new { id = 1, title = "a", reward = "item_gem^5", status = 0, time = In(9999) } }))
            : action == "Change" ? Reply((string)request["status"]!) : Reply("[1]");
        StartToHome();
        Assert.Empty(Mail.listMailArgs);
        isOut = false;
        Mail.Open();
        Run(1);
        var tips = new List<string?>();
        EventManager.StartListening<UITipArgs>(EventNameTip.EVENT_TIP_ON_UI, tip => tips.Add(tip.textTip));
        int gems = Count(ConstantItem.GEM);
        isOut = true;
        Mail.OpenDetail(Get(1));
        Find("objBtnReceive").GetComponent<Button>()!.OnClick.Invoke();
        Run(0.5);
        Await(Mail.OnDelete());
        // The failed calls leave gems, status, dot and button as they were, so the same button can
        // be used again below.
        Assert.Equal((gems, 0, true, true), (Count(ConstantItem.GEM), Get(1).status, HasDot, IsShown("objBtnReceive")));
        Assert.Contains(LocalizationUtility.GetLocalization("page/mail/no_answer"), tips);

        isOut = false;
        Find("objBtnReceive").GetComponent<Button>()!.OnClick.Invoke();
        Run(0.5);
        Assert.Equal((gems + 5, 2, false, false), (Count(ConstantItem.GEM), Get(1).status, HasDot, IsShown("mailDetail")));
        Await(Mail.OnDelete());
        Assert.Empty(Mail.listMailArgs);
    }

    [Fact]
    public void The_service_hears_what_is_read_and_a_command_does_nothing_to_players()
    {
        object[] mails =
        [
            new { id = 1, title = "Functional Mail", content = "Open Debugger", status = 0, time = In(99) },
            new { id = 2, title = "a", reward = "item_gem^5", status = 0, time = In(98) },
            new { id = 3, title = "b", reward = "", status = 0, time = In(97) },
            new { id = 4, title = "c", reward = "item_gem^5", status = 3, time = In(96) },
        ];
        Answer = (action, request) => Reply(action == "Get" ? JsonConvert.SerializeObject(mails) : action == "Change" ? (string)request["status"]! : "[]");
        StartToHome();
        Mail.Open();
        Run(1);
        foreach (int id in (int[])[1, 2, 3, 4]) Mail.OpenDetail(Get(id));
        // Opening reports status 1 for a mail with a reward and 2 for one without, as nothing is
        // left to collect there. The command mail and the one already at status 3 are not
        // reported.
        Assert.Equal(["2-1", "3-2"], Requests.Where(static request => (string)request["action"]! == "Change").Select(static request => $"{request["mailID"]}-{request["status"]}"));
        Assert.Equal([0, 1, 2, 3], Mail.listMailArgs.Select(static mail => mail.status));
        Mail.OpenDetail(Get(1));
        Run(0.2);
        Assert.Equal((true, false), (IsShown("mailFunctionDetail"), IsShown("objOpenDebug")));
        Await(Mail.OnReceive(MailSystem.ALL));
        JObject receive = Requests.Find(static request => (string)request["action"]! == "Receive")!;
        // Receiving all asks only for mail 2, the one with a reward still open.
        Assert.Equal([2], receive["mailIDs"]!.Select(static id => (int)id));
    }
}
