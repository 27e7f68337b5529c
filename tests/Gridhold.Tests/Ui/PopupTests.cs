namespace Gridhold.Tests;

public sealed class PopupTests : UiTest
{
    private readonly List<ActionType> actions = [];
    private int closed;

    private static SceneObject[] Popups(string name) => [.. UIMain.Instance.groupPopup.Children.Where(popup => popup.Name == name)];

    private void Listen()
    {
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, args => actions.Add(args.action));
        EventManager.StartListening<EventArgs>(GPTriggerEventName.EVENT_UI_CLOSED, _ => closed++);
    }

    [Fact]
    public void A_closed_popup_is_gone_at_once_and_destroyed_later()
    {
        StartToHome();
        Listen();
        int confirmed = 0;
        PopupManager.Instance.OnPopup(new PopupConfirmArgs { target = "popup_confirm", locKey = "msg/msg_delete_account", onConfirm = () => confirmed++ });
        Run(0.5);
        Assert.False(UIMain.Instance.CheckIsNoActiveUI());
        SceneObject popup = Popups("popup_confirm").Single();
        popup.GetComponent<PopupConfirm>()!.OnConfirm();
        Assert.True(UIMain.Instance.CheckIsNoActiveUI());
        PopupManager.Instance.CloseAll();
        PopupManager.Instance.CloseByName("popup_confirm");
        Assert.Equal((1, 1), (confirmed, closed));
        Assert.Equal([ActionType.OnBackToLobby], actions);
        Assert.False(popup.IsDestroyed);
        Run(1.1);
        Assert.True(popup.IsDestroyed);
        Assert.Empty(UIMain.Instance.groupLeaving.Children);
    }

    [Fact]
    public void Of_two_popups_with_one_name_the_open_one_is_closed()
    {
        StartToHome();
        for (int i = 0; i < 2; i++) PopupManager.Instance.OnPopup(new PopupArgs { target = "popup_rate" });
        SceneObject[] both = Popups("popup_rate");
        PopupManager.Instance.CloseByName("popup_rate");
        PopupManager.Instance.CloseByName("popup_rate");
        Assert.All(both, static popup => Assert.False(popup.Active));
    }

    [Fact]
    public void A_batch_shows_one_popup_at_a_time_and_closes_with_it()
    {
        StartToHome();
        Listen();
        PopupManager.Instance.OnPopup(new BatchPopupArgs
        {
            target = "popup_batch",
            listPopupArgs = [new() { target = "popup_rate" }, new() { target = "popup_add_energy" }],
        });
        Run(0.3);
        var batch = Find("popup_batch").GetComponent<BatchPopup>()!;
        for (int i = 0; i < 2; i++) batch.OnNextPopup();
        Run(0.3);
        Assert.False(IsShown("popup_rate"));
        Find("popup_add_energy").GetComponent<PopupBase>()!.OnClose();
        Assert.True(UIMain.Instance.CheckIsNoActiveUI());
        Assert.Equal(2, closed);
    }

    [Fact]
    public void A_missing_popup_keeps_nobody_waiting()
    {
        StartToHome();
        ExpectError("no template found for popup_nowhere");
        bool isDone = false;
        PopupManager.Instance.OnPopup(new PopupArgs { target = "popup_nowhere", callback = () => isDone = true });
        Assert.True(isDone);
    }

    [Fact]
    public void Pages_are_kept_and_the_oldest_parked_one_goes()
    {
        StartToHome();
        int closes = 0;
        Await(UIMain.Instance.OpenUI("setting", UIPageType.Normal));
        SceneObject page = Find("ui_setting");
        page.GetComponent<UIBase>()!.callbackClose = () => closes++;
        page.GetComponent<UIBase>()!.CloseUI();
        page.GetComponent<UIBase>()!.CloseUI();
        Assert.Equal(1, closes);
        Run(0.3);
        Assert.Equal(UIMain.Instance.groupInactive, page.Parent);
        Await(UIMain.Instance.OpenUI("setting", UIPageType.Overlay));
        Assert.Equal((UIMain.Instance.groupOverlay, 1f), (page.Parent, page.GetComponent<UIBase>() is null ? 0f : 1f));

        UICache cache = UIMain.Instance.uiCache;
        cache.Init(2);
        SceneObject[] pages = [new("a", UIMain.Instance.groupActive), new("b", UIMain.Instance.groupInactive), new("c", UIMain.Instance.groupActive)];
        foreach (SceneObject each in pages) cache.Add(each.Name, each);
        Assert.Equal([false, true, false], pages.Select(static each => each.IsDestroyed));
        Assert.Equal(["c", "a"], cache.UsageOrder);
    }

    [Fact]
    public void One_end_of_loading_closes_all_loading_boxes()
    {
        StartToHome();
        MessageManager.Instance.OnLoading();
        MessageManager.Instance.OnLoading();
        Tick();
        Assert.Equal(2, Find("message").Children.Count);
        MessageManager.Instance.CloseLoading();
        Assert.Empty(Find("message").Children);

        MessageManager.Instance.OnUpdate("msg/msg_update/msg_update_version_froced", "1.0.0", "1.2.0");
        Assert.Contains("1.2.0", Find("textContent").GetComponent<Label>()!.Text);
    }

    [Fact]
    public void Tips_take_each_others_place_and_banners_wait()
    {
        StartToHome();
        TipManager.Instance.OnTip("first");
        Run(0.3);
        TipManager.Instance.OnTip("second");
        Tick();
        Assert.Equal("second", Assert.Single(Find("containerTip").GetComponentsInChildren<Label>()).Text);
        Run(2);
        Assert.Empty(Find("containerTip").GetComponentsInChildren<Label>());

        Scene.Current.FindAll<UITip>().Single().maxTip = 2;
        foreach (string text in (string[])["third", "fourth", "fifth"]) TipManager.Instance.OnTip(text);
        Assert.Equal(["fifth", "fourth"], Find("containerTip").GetComponentsInChildren<Label>().Select(static label => label.Text).Order());
        Run(2);

        BannerMsgManager.Instance.ShowBannerMsg(BannerMsgType.Fade, "wave", 1f);
        BannerMsgManager.Instance.ShowBannerMsg(BannerMsgType.Warning, "boss", 1f);
        Run(1);
        Assert.Equal("wave", Assert.Single(Find("ui_banner_base").GetComponentsInChildren<Label>()).Text);
        Run(1);
        Assert.Equal("boss", Assert.Single(Find("ui_banner_base").GetComponentsInChildren<Label>()).Text);
        Run(1);
        Assert.Empty(Find("ui_banner_base").GetComponentsInChildren<Label>());
    }
}
