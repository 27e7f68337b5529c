/*
 * Opens the pages, popups and messages that can be found, and looks for texts that don't fit,
 * numbers in the wrong notation and pages that stay open. The first two tests do this in a running
 * game in German, going through PageList and through the unlocked features. The other two go
 * through the languages and measure templates on a canvas of their own, first with the texts of
 * the preview, then with the names that a card may have to show. Cut texts are gathered and
 * asserted at the end, so one run reports them together.
 */
using System.Text.RegularExpressions;

namespace Gridhold.Tests;

/// <summary>
/// Opens and closes whatever there is. New pages and popups are found by themselves; a popup that needs more than an empty
/// record gets it in <see cref="PopupSamples"/>.
/// </summary>
public sealed partial class EveryPageTests : UiTest
{
    [Theory]
    [InlineData(1920)]
    [InlineData(2400)]
    public void Every_page_and_popup_opens_and_closes(int height)
    {
        Screen.Height = height;
        // German writes a comma before decimals, so a number that was formatted without regard to
        // the language gives itself away by its dot.
        StartToHome("de", static player => (player.userProgress.normalProgress.chapter, player.userProgress.normalProgress.level) = (7, 5));
        var cut = new List<string>();
        int count = 0;
        foreach ((string address, Component root) in PageList.Find())
        {
            // The root component decides who opens the page. Whatever is neither popup nor message
            // is opened by its address without the prefix, ui_handbook as handbook, so such an
            // address has to begin with "ui_".
            if (root is PopupBase popup) PopupManager.Instance.OnPopup(PopupSamples.For(popup, address));
            else if (root is MsgBase message) MessageManager.Instance.OnShowMessage(PopupSamples.For(message, address));
            else UIMain.Instance.OpenUI(address["ui_".Length..], UIPageType.Overlay).Forget();
            Run(0.7);
            // Measured while the page is still open, and noted with its address because the
            // assertion comes after the loop.
            cut.AddRange(CutTexts.In(UIMain.Instance.Object).Select(text => $"{address}: {text}"));
            // A page that its system didn't open still has its samples.
            if (root is PopupBase) Assert.Empty(EnglishNumbers());
            PopupManager.Instance.CloseAll();
            // The pages are copied to an array first, since closing one may change the tree that
            // is being searched.
            foreach (UIBase page in UIMain.Instance.groupOverlay.GetComponentsInChildren<UIBase>().ToArray()) page.CloseUI();
            Find("message").DestroyChildren();
            ActingSystem.Instance.StopActing();
            Run(0.3);
            // Each page has to leave an empty screen behind, or the next one would be measured
            // together with its remains.
            Assert.True(UIMain.Instance.CheckIsNoActiveUI(), $"{address} stays open");
            count++;
        }
        // If the search found nothing, the loop would pass without testing anything.
        Assert.True(count > 15);
        Assert.True(cut.Count == 0, string.Join('\n', cut.Distinct()));
    }

    [Fact]
    public void Every_feature_opens_and_leads_back()
    {
        StartToHome("de", static player => (player.userProgress.normalProgress.chapter, player.userProgress.normalProgress.level) = (7, 5));
        foreach (FeatureType feature in Enum.GetValues<FeatureType>().Where(FeatureHandler.HasAction).Where(GlobalFeatureData.CheckIsUnlock))
        {
            new FeatureHandler { feature = feature }.OnFeature();
            Run(1);
            Assert.Empty(EnglishNumbers());
            // Stops as soon as nothing is open, so no Escape is pressed on the bare home screen. A
            // feature that needs more than four fails below.
            for (int i = 0; i < 4 && !UIMain.Instance.CheckIsNoActiveUI(); i++)
            {
                Player.Press(KeyCode.Escape);
                Run(0.8);
            }
            Assert.True(UIMain.Instance.CheckIsNoActiveUI(), $"Escape doesn't lead back from {feature}");
        }
    }

    [Fact]
    public void No_text_is_cut_off_in_any_language()
    {
        var cut = new List<string>();
        foreach (string language in Localizer.Languages)
        {
            // The language changes without a new start of the game: the preference is set first,
            // then a new table of texts is loaded, and the previews below are made after that.
            Prefs.SetString("loc", language);
            GameData.allLocalization = new();
            GameData.allLocalization.Init();
            Assets.UnloadUnused();
            foreach (string address in Assets.Addresses<Template>().Where(static address => address.StartsWith("ui_") || address.StartsWith("popup_") || address.StartsWith("msg_") || address.StartsWith("feature_")))
            {
                // Each template gets its own canvas, destroyed after measuring, so that a cut text
                // is reported under the right address.
                var canvas = new SceneObject("canvas");
                canvas.AddComponent<Canvas>();
                Assets.Get<Template>(address)!.Preview(canvas);
                Tick();
                cut.AddRange(CutTexts.In(canvas).Select(text => $"{language} {address}: {text}"));
                canvas.Destroy();
            }
        }
        Assert.True(cut.Count == 0, string.Join('\n', cut));
    }

    /// <summary>Cards show one name at a time; a preview has only the first.</summary>
    [Fact]
    public void Every_name_fits_its_cards_in_any_language()
    {
        StartToHome();
        // These are functions rather than finished lists because the names have to be looked up
        // again after each change of language.
        static IEnumerable<string> Gears() => GameData.AllGear[GearType.Gear].Keys.Select(static gear => GearUtil.GetGearName(gear, false));
        static IEnumerable<string> Branches() => GameData.AllGear[GearType.GearBranch].Keys.Select(static branch => GearUtil.GetGearName(branch, true));
        // Units without a display name have nothing to show and are left out.
        static IEnumerable<string> Enemies() => GameData.AllUnit.Values.Where(static unit => unit.displayName.Length > 0).Select(static unit => LocalizationUtility.GetLocalization(unit.displayName));
        // A stall names its goods as a reward text. Parsing gives the item, and the item gives the
        // name to translate.
        static IEnumerable<string> Goods() => GameData.allMarket.dictMarketData.Values.Select(static stall => RewardArgs.Parse(stall.rewardItemName).reward)
            .Select(static item => LocalizationUtility.GetLocalization(GameData.allItem.dictItemData[item].displayName));
        (string Template, string Label, Func<IEnumerable<string>> Texts)[] cards =
        [
            ("gear_card", "textName", Gears),
            ("gear_slot", "textName", Gears),
            ("tavern_slot", "textName", Gears),
            ("tavern_research", "textName", Gears),
            ("level_gear", "textGearName", Gears),
            ("popup_gear_rate", "textName", Gears),
            ("battle_choose_gear", "textName", Gears),
            ("battle_skill_card", "textSkillTitle", Gears),
            ("battle_skill_card", "textSkillInfo", static () => GameData.AllSkill.Values.Select(GearUtil.GetGearSkillText)),
            ("gear_branch", "textName", Branches),
            ("popup_battle_gear_info", "textName", Branches),
            ("level_enemy", "textName", Enemies),
            ("popup_battle_preview", "textName", Enemies),
            ("ui_handbook", "itemTemplate/textName", Enemies),
            ("unit_card", "textName", Enemies),
            ("market_slot", "textName", Goods),
            ("popup_buy_item", "textName", Goods),
            ("popup_wallet", "textName", Goods),
            ("popup_activity_exchange", "textName", Goods),
            ("relic_slot", "textName", static () => GameData.allRelic.dictRelicData.Values.Select(static relic => LocalizationUtility.GetLocalization(relic.displayName))),
            ("relic_info", "textName", static () => GameData.allRelic.dictRelicData.Values.Select(static relic => LocalizationUtility.GetLocalization(relic.displayName))),
            ("activity_entrance", "textName", static () => Enumerable.Range(1, 3).Select(static number => LocalizationUtility.GetLocalization($"event/rave_{number}"))),
        ];
        var cut = new List<string>();
        foreach (string language in Localizer.Languages)
        {
            Prefs.SetString("loc", language);
            GameData.allLocalization = new();
            GameData.allLocalization.Init();
            foreach ((string template, string name, Func<IEnumerable<string>> texts) in cards)
            {
                var canvas = new SceneObject("canvas");
                canvas.AddComponent<Canvas>();
                Assets.Get<Template>(template)!.Preview(canvas);
                Tick();
                // The path has to end with a slash and the name, so "itemTemplate/textName" picks
                // the label below that parent, and a longer name that merely ends the same way
                // doesn't match. First throws if a template has lost its label.
                Label label = canvas.GetComponentsInChildren<Label>(true).First(label => label.Object.Path.EndsWith("/" + name, StringComparison.Ordinal));
                foreach (string text in texts())
                {
                    // One label takes all the texts in turn. No Tick lies between setting and
                    // measuring, so CutTexts has to see the new text at once.
                    label.Text = text;
                    cut.AddRange(CutTexts.In(label.Object).Select(text => $"{language}: {text}"));
                }
                canvas.Destroy();
            }
        }
        Assert.True(cut.Count == 0, string.Join('\n', cut));
    }

    /// <summary>
    /// Finds labels with a dot between two digits: "1.5" is reported, "1,5" is not. A dot that
    /// groups thousands, as in "1.000", would be reported too, so this only makes sense for pages
    /// that show neither in the chosen language.
    /// </summary>
    private static IEnumerable<string> EnglishNumbers() => UIMain.Instance.Object.GetComponentsInChildren<Label>()
        .Where(static label => DecimalPoint().IsMatch(label.Text)).Select(static label => $"{label.Text} at {label.Object.Path}");

    [GeneratedRegex(@"\d\.\d")]
    private static partial Regex DecimalPoint();
}
