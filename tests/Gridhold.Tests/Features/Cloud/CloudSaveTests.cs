/*
 * Tests the cloud save against a folder held in memory, through the settings view that a player
 * would use. Start begins a game with a known number of coins, OpenView opens the account page,
 * and Tap presses a button and waits for all requests to end. The coins tell whose progress is in
 * play: 7777, 5, 6 or 99. The folder outlives each new start, so a later player meets the copy of
 * an earlier one.
 */
using Gridhold.LocalServices;

namespace Gridhold.Tests;

/// <summary>The copy of the progress in the player's folder.</summary>
public sealed class CloudSaveTests : UiTest
{
    private const string Place = "/home/anna/Documents/Gridhold";

    private readonly MemoryStorage folder = new();
    private readonly List<string?> tips = [];

    /// <summary>
    /// The number of requests sent but not yet answered. Tap waits for it to reach zero.
    /// </summary>
    private int underWay;

    public CloudSaveTests()
    {
        // The local service has to be in place before its sender is wrapped, or the counter would
        // sit around another sender.
        LocalNetwork.Start(new CloudFolder(folder, Place));
        Func<HttpCall, Task<HttpReply>> service = Http.Sender;
        Http.Sender = async call =>
        {
            underWay++;
            HttpReply reply = await service(call);
            underWay--;
            return reply;
        };
    }

    private static UserData User => GameData.userData;

    [Fact]
    public void A_copy_outlives_the_deleted_progress_and_is_offered_to_a_new_player()
    {
        Start(coins: 7777);
        // Nothing is written to the folder before the player links it.
        Assert.Empty(folder.List(""));
        OpenView();
        Assert.Equal((Place, true, false), (Text("textFolder"), IsShown("objBtnFolderLink"), IsShown("btnUpload")));
        Tap("objBtnFolderLink");
        Assert.Equal((false, true), (IsShown("objBtnFolderLink"), IsShown("objBtnFolderUnlink")));
        Assert.Equal(["Account linked", "Copy saved"], tips);
        string udid = User.userAccount.udid!;

        SettingManager.Instance.OnDeleteAccount();
        Run(0.5);
        Find("msg_confirm").GetComponent<MsgBase>()!.OnConfirm();
        Run(3);
        // Deleting the account makes a new player, but the copy in the folder stays for the next
        // link.
        Assert.True(User.userProgress.isFirstGame);
        Start(coins: 5);
        Assert.NotEqual(udid, User.userAccount.udid);

        OpenView();
        Tap("objBtnFolderLink");
        Assert.Equal("Progression: Chapter 3", Text("textCloudChapter"));
        // Who can't decide keeps both.
        Tap("popup_account", "btnClose");
        Assert.Equal((5, false), (Coins, IsShown("popup_account")));
        Tap("objBtnFolderLink");
        Tap("popup_account", "UseCloudData");
        WaitForHome();
        // Taking the copy brings back the old account along with the coins.
        Assert.Equal((7777, udid), (Coins, User.userAccount.udid));
        // The progress that was replaced is set aside in the player's own files under a name with
        // ".kept-".
        Assert.Contains(Files.List("user"), static path => path.Contains(".kept-"));
        OpenView();
        Assert.True(IsShown("btnUpload"));
    }

    [Fact]
    public void Who_keeps_the_own_progress_gets_the_folder_and_the_other_copy_stays()
    {
        Start(coins: 7777);
        OpenView();
        Tap("objBtnFolderLink");
        string before = Assert.Single(folder.List(""), static path => path.StartsWith("progress-") && path.EndsWith(".json"));
        Start(coins: 5);
        OpenView();
        Tap("objBtnFolderLink");
        Tap("popup_account", "UseLocalData");
        Assert.Equal(5, Coins);
        // Choosing the own progress leaves the file of the other player as it was.
        Assert.Contains("7777", folder.Read(before));
        OpenView();
        Assert.True(IsShown("btnUpload"));
        Tap("objBtnFolderUnlink");
        Assert.True(IsShown("objBtnFolderLink"));

        // A copy in a folder that leads to nobody isn't lost either.
        Start(coins: 6);
        OpenView();
        Tap("objBtnFolderLink");
        Tap("popup_account", "UseCloudData");
        WaitForHome();
        // The folder offers the progress that was linked last, with 5 coins, and not the older one
        // with 7777.
        Assert.Equal(5, Coins);
        OpenView();
        Assert.True(IsShown("btnUpload"));
    }

    [Theory]
    [InlineData("UseLocalData", 5)]
    [InlineData("UseCloudData", 99)]
    public void A_newer_copy_is_never_replaced_unasked(string choice, int coins)
    {
        Start(coins: 5);
        OpenView();
        Tap("objBtnFolderLink");
        // The same player has gone on elsewhere, where the clock is ahead.
        UserData elsewhere = SaveFormat.Read<UserData>(SaveFormat.Write(User))!;
        // Makes the copy newer than anything the running game can have saved, so the upload has to
        // ask first.
        elsewhere.userAccount.saveTime += 5000;
        elsewhere.userItem.userItemDict[ConstantItem.COIN] = 99;
        string path = folder.List("").Single(static path => path.StartsWith("progress-") && path.EndsWith(".json"));
        folder.Write(path, SaveFormat.WriteCompact(elsewhere));

        Tap("btnUpload");
        // Until the player chooses, the copy keeps its 99 coins.
        Assert.Equal(99, Copy().userItem.userItemDict[ConstantItem.COIN]);
        Tap("popup_account", choice);
        WaitForHome();
        Assert.Equal((coins, coins), (Coins, Copy().userItem.userItemDict[ConstantItem.COIN]));
        // The side that lost is kept as a file: 104 - 5 is 99, and 104 - 99 is 5.
        Assert.Contains(Files.List("user"), path => path.Contains(".kept-") && Files.Read(path)!.Contains($"\"{ConstantItem.COIN}\": {104 - coins}"));

        // It has been asked once.
        OpenView();
        // After the choice, the copy's time is no longer ahead of the clock; otherwise the next
        // upload would ask again.
        Assert.True(Copy().userAccount.saveTime <= Clock.UnixSeconds);
        User.userItem.userItemDict[ConstantItem.COIN] = 123;
        Tap("btnUpload");
        Assert.Equal((123, false), (Copy().userItem.userItemDict[ConstantItem.COIN], IsShown("popup_account")));

        UserData Copy() => SaveFormat.Read<UserData>(folder.Read(path)!)!;
    }

    [Fact]
    public void Strange_files_in_the_folder_do_no_harm()
    {
        // The folder belongs to the player, so it may hold anything: an owner that points outside
        // it, broken JSON, a time far in the future, or a foreign file with a similar name.
        // Linking must still work and leave the foreign file alone.
        folder.Write("owner.json", """{"udid":"../secret"}""");
        folder.Write($"progress-{Guid.NewGuid():N}.json", "{ broken");
        folder.Write($"progress-{Guid.NewGuid():N}.json", """{"userAccount":{"saveTime":9000000000000000000}}""");
        folder.Write("progress-of-mine.json", "{}");
        Start(coins: 5);
        OpenView();
        Tap("objBtnFolderLink");
        Assert.True(IsShown("objBtnFolderUnlink"));
        Assert.Equal("{}", folder.Read("progress-of-mine.json"));
    }

    [Fact]
    public void The_view_names_the_copy_that_is_in_the_folder()
    {
        Start(coins: 5);
        OpenView();
        Tap("objBtnFolderLink");
        string saved = Text("textSaved");
        // Lets a minute pass, so that a new copy would show another time than the first.
        Run(60);
        // With this little left the upload fails, and the view must go on naming the copy that is
        // really there.
        folder.PowerLeft = 100;
        Tolerate("CloudFunctionHandler");
        Tap("btnUpload");
        Assert.StartsWith("The cloud save can’t be reached", tips[^1]);
        OpenView();
        Assert.Equal(saved, Text("textSaved"));

        folder.PowerLeft = int.MaxValue;
        Tap("btnUpload");
        OpenView();
        Assert.NotEqual(saved, Text("textSaved"));
    }

    [Fact]
    public void A_folder_that_cannot_be_written_is_told()
    {
        Start(coins: 5);
        OpenView();
        // Not even the first write succeeds, so the view must still offer the link.
        folder.PowerLeft = 0;
        Tolerate("CloudFunctionHandler");
        Tap("objBtnFolderLink");
        Assert.Equal(["The account couldn’t be linked"], tips);
        Assert.True(IsShown("objBtnFolderLink"));
    }

    private static int Coins => ItemSystem.Instance.GetItemNum(ConstantItem.COIN);

    private static string Text(string label) => Find(label).GetComponent<Label>()!.Text;

    private void Start(int coins)
    {
        StartToHome(change: player =>
        {
            player.userItem.userItemDict[ConstantItem.COIN] = coins;
            // The richer player is also further on, which is where the "Chapter 3" in the account
            // popup comes from.
            if (coins > 1000) player.userProgress.normalProgress.chapter = 3;
        });
        tips.Clear();
        EventManager.StartListening<UITipArgs>(EventNameTip.EVENT_TIP_ON_UI, tip => tips.Add(tip.textTip));
    }

    private void OpenView()
    {
        SettingManager.Instance.Open();
        Run(0.5);
        Player.Tap(Find("ui_setting").GetComponentsInChildren<Button>().First(static button => button.Object.GetComponentInChildren<Label>()?.Text == "Cloud save"));
        Run(0.5);
    }

    private void Tap(string button) => Tap(Find(button));

    /// <summary>
    /// Looks only below the given popup, so a button of the same name elsewhere isn't pressed.
    /// </summary>
    private void Tap(string popup, string button) => Tap(Below(Find(popup)).First(each => each.Name == button));

    /// <summary>Taps, and waits until all that follows from it is on the disk.</summary>
    private void Tap(SceneObject button)
    {
        Player.Tap(button.GetComponent<Button>()!);
        // One answer can set off the next request, so a single moment without requests isn't
        // enough. Each round that begins with a request under way starts the count again, and the
        // loop ends only after a row of quiet rounds.
        for (int calm = 0; calm < 10; calm++)
        {
            if (underWay > 0) calm = 0;
            Await(Delay.Until(() => underWay == 0));
            Tick(3);
        }
    }

    private void WaitForHome()
    {
        // Gives the restart time to begin; otherwise the home screen of the old game could end the
        // wait at once.
        Run(2);
        for (int i = 0; i < 600 && !(Game.Exists && Game.Instance.CurrentState == GameStates.Home); i++) Tick();
        Run(1.5);
    }
}
