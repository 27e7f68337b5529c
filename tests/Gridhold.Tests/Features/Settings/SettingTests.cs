namespace Gridhold.Tests;

public sealed class SettingTests : UiTest
{
    [Fact]
    public void Switches_are_kept_on_the_device()
    {
        StartToHome();
        SettingManager.Instance.Open();
        Run(0.5);
        Assert.True(IsShown("objSoundOn"));
        SettingManager.Instance.OnSound();
        Assert.Equal((-1, true, false), (Prefs.GetInt("sound"), IsShown("objSoundOff"), IsShown("objSoundOn")));
        SettingManager.Instance.OnSound();
        Assert.Equal(1, Prefs.GetInt("sound"));
    }

    [Fact]
    public void Another_language_takes_a_restart_and_keeps_the_progress()
    {
        StartToHome();
        ItemSystem.Instance.GainItem(ConstantItem.COIN, 7);
        SettingManager.Instance.Open();
        Run(0.5);
        Player.Tap(ButtonOf("ui_setting", "Language"));
        Run(0.5);
        Player.Tap(ButtonOf("ui_setting", "日本語"));
        Run(0.7);
        Player.Tap(ButtonOf("popup_confirm", "OK"));
        Run(5);
        Assert.Equal(GameStates.Home, Game.Instance.CurrentState);
        Assert.Equal("出撃", Find("objBtnPlay").GetComponentInChildren<Label>()!.Text);
        Assert.Equal(127, ItemSystem.Instance.GetItemNum(ConstantItem.COIN));
    }

    [Fact]
    public void A_deleted_player_does_not_come_back()
    {
        // The new player's first battle begins.
        StartToHome();
        GameData.OnSave();
        SettingManager.Instance.OnDeleteAccount();
        Run(0.5);
        Find("msg_confirm").GetComponent<MsgBase>()!.OnConfirm();
        Run(3);
        Assert.True(GameData.userData.userProgress.isFirstGame);
    }

    private static Button ButtonOf(string page, string text) =>
        Find(page).GetComponentsInChildren<Button>().First(button => button.Object.GetComponentInChildren<Label>()?.Text == text);
}
