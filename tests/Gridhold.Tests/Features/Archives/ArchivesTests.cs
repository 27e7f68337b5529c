/*
 * Plays the archives through their system, their pages and their layout. Progress is written
 * straight into the user data, and the LevelRewardClaimed action then makes ArchivesSystem work
 * out anew which texts are open and whether the pin, the dot for something unread, is set. Other
 * tests tap through the reader as a player would, start the game again to see that what was read
 * stays read, and put every text into the real templates in each language to find those that get
 * cut.
 */
namespace Gridhold.Tests;

/// <summary>The texts of the archives: what opens them, and what reading does.</summary>
public sealed class ArchivesTests : UiTest
{
    private static bool HasDot => PinSystem.Instance.pinGraph[ArchivesSystem.ARCHIVES_PIN_ID].isPined;

    /// <summary>
    /// Holds the texts of the race last chosen with ChangeIndex, so a test has to choose one before
    /// it relies on the content.
    /// </summary>
    private static List<ArchivesItemArgs> Texts => ArchivesSystem.Instance.uiArchivesArgs.listArchivesArgs;

    [Fact]
    public void A_level_won_opens_its_text_and_says_so_once()
    {
        var tips = new List<string>();
        StartToHome();
        ArchivesSystem.Instance.ChangeIndex((int)UnitRace.Zreep);
        Assert.Equal([true, false, false, false], Texts.Select(static text => text.isUnlock));
        Assert.False(HasDot);
        EventManager.StartListening<UITipArgs>(EventNameTip.EVENT_TIP_ON_UI, tip => tips.Add(tip.textTip ?? ""));
        GameData.userData.userProgress.normalProgress.level = 2;
        // Another action must not open anything, although the level already suffices.
        ActionArgs.Raise(ActionType.ItemReward);
        Assert.False(Texts[1].isUnlock);
        ActionArgs.Raise(ActionType.LevelRewardClaimed);
        // Raised a second time without new progress, to show that the message isn't repeated.
        ActionArgs.Raise(ActionType.LevelRewardClaimed);
        Assert.Single(tips, static tip => tip == "Archives unlocked");
        Assert.Equal([true, true, false, false], Texts.Select(static text => text.isUnlock));
        Assert.True(HasDot);
    }

    [Fact]
    public void The_reader_turns_pages_and_what_was_read_has_no_dot_ever_after()
    {
        // Level 3 opens the first three texts, so the fourth item is still locked.
        StartToHome(change: static player => player.userProgress.normalProgress.level = 3);
        Assert.True(HasDot);
        ArchivesSystem.Instance.Open();
        Run(1);
        // Tapping the locked fourth item must not open the reader.
        Player.Tap(Find("ui_archives").GetComponentsInChildren<ArchivesItem>()[3].Object);
        Run(0.5);
        Assert.False(IsShown("archivesInfo"));
        Player.Tap(Find("ui_archives").GetComponentsInChildren<ArchivesItem>()[0].Object);
        Run(0.5);
        // On the first page there is nothing to the left.
        Assert.Equal((false, true), Arrows());
        // Three taps to the right lead from page 0 over 1 and 2 to the locked fourth page, which
        // therefore shows no content and has no right arrow.
        for (int page = 0; page < 3; page++)
        {
            Assert.Equal(LocalizationUtility.GetLocalization(Texts[page].archivesArgs.archiveContent), Find("textContent").GetComponent<Label>()!.Text);
            Player.Tap(Below(Find("archivesInfo")).First(static part => part.Name == "objRight"));
            Run(0.7);
        }
        Assert.Equal((true, false), Arrows());
        Assert.DoesNotContain(Below(Find("archivesInfo")), static part => part is { Name: "textContent", ActiveInHierarchy: true });
        Assert.False(HasDot);
        GameProgram.Start();
        // Waits for the home screen, but for 600 ticks at most, so that a failed start ends in a
        // failed assertion and not in an endless loop.
        for (int i = 0; i < 600 && !(Game.Exists && Game.Instance.CurrentState == GameStates.Home); i++) Tick();
        Assert.False(HasDot);
        // The dot isn't gone for good: newly opened texts bring it back.
        GameData.userData.userProgress.normalProgress.level = 5;
        ActionArgs.Raise(ActionType.LevelRewardClaimed);
        Assert.True(HasDot);
    }

    [Fact]
    public void Whoever_has_won_everything_can_read_everything()
    {
        StartToHome(change: static player => (player.userProgress.normalProgress.chapter, player.userProgress.normalProgress.level) = (7, 5));
        for (int race = 1; race <= 7; race++)
        {
            ArchivesSystem.Instance.ChangeIndex(race);
            // The count guards the check below, which would pass on an empty list. Strong has
            // fewer texts than the other races.
            Assert.True(Texts.Count >= (race == (int)UnitRace.Strong ? 2 : 4));
            Assert.All(Texts, static text => Assert.True(text.isUnlock, text.archivesArgs.archivesName));
        }
    }

    [Fact]
    public void Every_text_fits_on_its_page_in_all_languages()
    {
        StartToHome();
        var cut = new List<string>();
        foreach (string language in Localizer.Languages)
        {
            // The language is chosen before the localization is built anew, and the canvas is made
            // afresh for each language, so nothing laid out for the previous one is measured.
            Prefs.SetString("loc", language);
            GameData.allLocalization = new();
            GameData.allLocalization.Init();
            Assets.UnloadUnused();
            var canvas = new SceneObject("canvas");
            canvas.AddComponent<Canvas>();
            SceneObject archives = Assets.Get<Template>("ui_archives")!.Preview(canvas);
            SceneObject card = Assets.Get<Template>("popup_battle_bio_info")!.Preview(canvas);
            // The reader is switched on by hand, since no tap opens it here, and gets a tick
            // before its labels are measured.
            Below(archives).First(static part => part.Name == "archivesInfo").Active = true;
            Tick();
            Fill(archives, "textTitle", GameData.AllArchives.Values.Select(static row => row.archiveTitle));
            Fill(archives, "textContent", GameData.AllArchives.Values.Select(static row => row.archiveContent));
            Fill(card, "textSkill", GameData.AllUnit.Values.Where(static unit => unit.unitRace != UnitRace.None).Select(static unit => unit.unitInfo));
            canvas.Destroy();

            void Fill(SceneObject page, string name, IEnumerable<string> keys)
            {
                // Several parts can share a name, and the last one is the label meant here.
                Label label = Below(page).Last(part => part.Name == name).GetComponent<Label>()!;
                foreach (string key in keys)
                {
                    label.Text = LocalizationUtility.GetLocalization(key);
                    // Cut texts are collected with language and key, so one run reports them all
                    // instead of stopping at the first.
                    cut.AddRange(CutTexts.In(label.Object).Select(text => $"{language} {key}: {text}"));
                }
            }
        }
        Assert.True(cut.Count == 0, string.Join('\n', cut));
    }

    private static (bool Left, bool Right) Arrows()
    {
        // Hidden arrows stay in the hierarchy, so only active parts count.
        SceneObject[] shown = [.. Below(Find("archivesInfo")).Where(static part => part.ActiveInHierarchy)];
        return (shown.Any(static part => part.Name == "objLeft"), shown.Any(static part => part.Name == "objRight"));
    }
}
