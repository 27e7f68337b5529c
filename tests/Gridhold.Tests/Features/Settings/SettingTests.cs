/*
 * Uses the settings page of a running game: the sound switch, the support and legal links, the
 * change of language and the deletion of the player, and also restarts the game while effects
 * still play. The page is opened through SettingManager, and entries without a known object name
 * are found by their label with ButtonOf. Some tests change static state such as the config and
 * the browser hook, which outlives the game and has to be put back.
 */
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
        // Off is stored as -1 and on as 1, so code reading this value must not take every nonzero
        // number for on.
        Assert.Equal((-1, true, false), (Prefs.GetInt("sound"), IsShown("objSoundOff"), IsShown("objSoundOn")));
        SettingManager.Instance.OnSound();
        Assert.Equal(1, Prefs.GetInt("sound"));
    }

    [Fact]
    public void Help_privacy_and_terms_are_there_when_they_lead_somewhere()
    {
        StartToHome();
        SettingManager.Instance.Open();
        Run(0.5);
        Assert.False(IsShown("btnSupport"));
        Assert.Equal((false, false), PrivacyPage());

        GameConfigAsset config = GameConfig.main;
        Action<string> browser = Device.Browser;
        var opened = new List<string>();
        try
        {
            // Links land in this list instead of a browser, in the order of the taps: support,
            // privacy, terms.
            Device.Browser = opened.Add;
            (config.supportEmail, config.privacyPolicyUrl, config.termsOfServiceUrl) = ("help@example.org", "https://example.org/privacy", "https://example.org/terms");
            // The page is already open, so it has to be told that the config has changed.
            SettingManager.Instance.Refresh();
            Player.Tap(Find("btnSupport").GetComponent<Button>()!);
            Assert.Equal((true, true), PrivacyPage());
            foreach (string button in (string[])["btnPrivacy", "btnTerms"]) Player.Tap(Find(button).GetComponent<Button>()!);
        }
        finally
        {
            (config.supportEmail, config.privacyPolicyUrl, config.termsOfServiceUrl) = ("", "", "");
            // This runs even when an assertion fails, so later tests don't meet the recording
            // hook.
            Device.Browser = browser;
        }
        Assert.Equal(3, opened.Count);
        // The @ of the address arrives escaped as %40.
        Assert.StartsWith("mailto:help%40example.org", opened[0]);
        Assert.Equal(["https://example.org/privacy", "https://example.org/terms"], opened[1..]);

        (bool, bool) PrivacyPage()
        {
            Player.Tap(ButtonOf("ui_setting", "Privacy"));
            Run(0.5);
            return (IsShown("btnPrivacy"), IsShown("btnTerms"));
        }
    }

    [Fact]
    public void Effects_that_still_play_end_with_the_old_game()
    {
        StartToHome();
        VFXControl.Instance.OnVFXFlayerBatch([new() { reward = ConstantItem.COIN, num = 15 }]);
        Run(1.2);
        VFXControl.Instance.OnUIVFX("vfx_ui_impact_generic_01", new Vector2(500f, 900f));
        // Both are about to end.
        Run(0.8);
        Game.Instance.Restart();
        // Long enough for the old effects to reach their ends, which must not disturb the new game
        // on its way home.
        Run(6);
        Assert.Equal(GameStates.Home, Game.Instance.CurrentState);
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
        // The 7 coins gained above come on top of the 120 the player started with.
        Assert.Equal(127, ItemSystem.Instance.GetItemNum(ConstantItem.COIN));
    }

    [Fact]
    public void A_deleted_player_does_not_come_back()
    {
        // The new player's first battle begins.
        StartToHome();
        // Saving first makes sure there is a stored player that could come back.
        GameData.OnSave();
        SettingManager.Instance.OnDeleteAccount();
        Run(0.5);
        Find("msg_confirm").GetComponent<MsgBase>()!.OnConfirm();
        Run(3);
        Assert.True(GameData.userData.userProgress.isFirstGame);
    }

    /// <summary>
    /// Compares the whole text of a button's first label. Buttons without a label are passed over,
    /// and a text that isn't there throws.
    /// </summary>
    private static Button ButtonOf(string page, string text) =>
        Find(page).GetComponentsInChildren<Button>().First(button => button.Object.GetComponentInChildren<Label>()?.Text == text);
}
