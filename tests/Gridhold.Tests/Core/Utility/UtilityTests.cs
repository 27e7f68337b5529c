/*
 * Checks the small helpers that the rest of the game leans on: texts for times and numbers,
 * language choice, parsing, colours, geometry, shuffling, routines, observed values and a
 * dictionary that is stored as a list. The tests are independent of each other; those that need a
 * routine to run make a scene object to carry it and move time on with Run. Device.Language is
 * shared by the whole process, so Dispose puts it back.
 */
namespace Gridhold.Tests;

public sealed class UtilityTests : GameTest
{
    /// <summary>
    /// A field initialiser runs before the base constructor, so this is the value from before any
    /// set-up of the test.
    /// </summary>
    private readonly string languageBefore = Device.Language;

    public override void Dispose()
    {
        Device.Language = languageBefore;
        base.Dispose();
    }

    /// <summary>
    /// At most two units are shown, and a smaller one of zero is left out: 3600 gives "1h", not "1h
    /// 0m", and 93600 is 26 hours, so "1d 2h".
    /// </summary>
    [Theory]
    [InlineData(0, "0s")]
    [InlineData(59, "59s")]
    [InlineData(60, "1m")]
    [InlineData(61, "1m 1s")]
    [InlineData(3600, "1h")]
    [InlineData(3720, "1h 2m")]
    [InlineData(86400, "1d")]
    [InlineData(93600, "1d 2h")]
    public void Durations_show_their_largest_units(int seconds, string text)
    {
        // The expected unit letters are English, so the language is stored before the texts are
        // initialised.
        Prefs.SetString("loc", "en");
        GameData.allLocalization = new();
        GameData.allLocalization.Init();
        Assert.Equal(text, Utility.GetTimeFormat(seconds));
    }

    /// <summary>
    /// A shortened number has at least one decimal and at most two: 1000 gives "1.0k",
    /// 1,234,567,890 gives "1.23b". Below 1000 it is written whole.
    /// </summary>
    [Theory]
    [InlineData(999, "999")]
    [InlineData(1000, "1.0k")]
    [InlineData(1_000_000, "1.0m")]
    [InlineData(1_234_567_890, "1.23b")]
    public void Large_numbers_are_short(int number, string text) => Assert.Equal(text, Utility.GetNumFormat(number));

    [Fact]
    public void The_decimal_sign_is_that_of_the_language()
    {
        foreach (string language in Localizer.Languages)
        {
            Localizer.Language = language;
            bool hasComma = language is "de" or "es" or "fr" or "it" or "nl" or "pt" or "ru";
            Assert.Equal(hasComma ? "12,34k" : "12.34k", Utility.GetNumFormat(12_340));
        }
    }

    [Fact]
    public void What_is_not_enough_is_red()
    {
        // The two helpers take their arguments in opposite order. GetNumColor turns red when the
        // first number exceeds the second, FormatTextColor when the first falls short of it; in
        // GetNumColor equal numbers are green.
        Assert.Equal("<color=green>5</color>", Utility.GetNumColor(5, 5));
        Assert.Equal("<color=red>6</color>", Utility.GetNumColor(6, 5));
        Assert.Equal("<color=red>4</color>/5", Utility.FormatTextColor(4, 5));
    }

    /// <summary>
    /// Chinese without a region counts as traditional, and a language the game lacks, such as
    /// Swedish, falls back to English.
    /// </summary>
    [Theory]
    [InlineData("zh-CN", "zhs")]
    [InlineData("zh-SG", "zhs")]
    [InlineData("zh-TW", "zht")]
    [InlineData("zh", "zht")]
    [InlineData("pt-BR", "pt")]
    [InlineData("sv-SE", "en")]
    public void The_first_language_is_that_of_the_device_and_stays(string device, string code)
    {
        Device.Language = device;
        Assert.Equal(code, Utility.GetSystemLanguageCode());
        // The first answer has been stored, so a later change of the device language has no
        // effect.
        Device.Language = "fr-FR";
        Assert.Equal(code, Utility.GetSystemLanguageCode());
    }

    [Fact]
    public void A_language_that_the_game_doesnt_speak_isnt_kept()
    {
        Prefs.SetString("loc", "xx");
        Device.Language = "de-DE";
        Assert.Equal("de", Utility.GetSystemLanguageCode());
        Assert.Equal("de", Prefs.GetString("loc"));
    }

    /// <summary>
    /// Names are read without regard to case and numbers only if a member has that value.
    /// Enum.TryParse alone would accept "9", so the helper has to check for membership as well.
    /// </summary>
    [Theory]
    [InlineData("common", true)]
    [InlineData("2", true)]
    [InlineData("9", false)]
    [InlineData("", false)]
    public void Only_members_are_read_as_such(string text, bool isRead) => Assert.Equal(isRead, Utility.TryParseEnum<Rarity>(text, out _));

    [Theory]
    [InlineData("", "")]
    [InlineData("A", "a")]
    [InlineData("BossKill", "boss_kill")]
    public void Names_become_keys(string name, string key) => Assert.Equal(key, Utility.ConvertCamelToSnake(name));

    [Fact]
    public void Levels_are_named_by_kind_chapter_and_number() =>
        Assert.Equal("level_normal_001_05", UtilityParse.GetLevelName(1, 5, LevelType.Normal));

    [Fact]
    public void Colours_cover_all_counts_and_kinds()
    {
        var color = new SceneObject("[Color]").AddComponent<UtilityColor>();
        // Each rarity but None needs a colour of its own; None shares that of Common. Counts
        // outside the range, such as -3 or 1000, take the colour of the nearest end.
        Assert.Equal(7, Enum.GetValues<Rarity>().Where(rarity => rarity != Rarity.None).Select(color.GetRarityColor).Distinct().Count());
        Assert.Equal(color.GetRarityColor(Rarity.Common), color.GetRarityColor(Rarity.None));
        Assert.Equal(color.GetHealthBarColor(0), color.GetHealthBarColor(-3));
        Assert.Equal(color.GetHealthBarColor(999), color.GetHealthBarColor(1000));
        Assert.Equal(color.GetDamageColor(DamageType.Physical), color.GetDamageColor(DamageType.All));
        color.colorSheet = new() { rariyColors = new() { colorRarityRare = new Rgba(1f, 0.5f, 0f, 1f) } };
        // A share of 0.5 is 127.5 of 255 and is rounded up to 128, which is 80 in hexadecimal.
        Assert.Equal("<color=#FF8000>x</color>", color.GetStringRarityColor("x", Rarity.Rare));
    }

    [Fact]
    public void Random_points_keep_their_distance_from_any_centre()
    {
        var center = new Vector2(500, -300);
        for (int i = 0; i < 500; i++)
        {
            float distance = Vector2.Distance(center, GeometryUtil.RandomPointInCircle(center, 3, 6));
            // The bounds are 3 and 6 with a margin of 0.001 for float rounding, since the centre
            // lies far from zero.
            Assert.InRange(distance, 2.999f, 6.001f);
        }
        // The point is exactly 5 away (3-4-5), so the edge counts as inside.
        Assert.True(GeometryUtil.IsPointInCircle(new Vector2(3, 4), Vector2.Zero, 5));
    }

    [Fact]
    public void A_reshuffled_deck_does_not_begin_with_its_last_card()
    {
        // A plain shuffle would put 3 first about once in three times, so 200 rounds would hardly
        // miss it.
        for (int i = 0; i < 200; i++)
        {
            int[] deck = [1, 2, 3];
            ShuffleHelper.Reshuffle(deck);
            Assert.NotEqual(3, deck[0]);
            Assert.Equal([1, 2, 3], deck.Order());
        }
        // With equal cards the first can't differ from the last. Returning at all is the check
        // here, as retrying until they differ would never end.
        int[] same = [4, 4];
        ShuffleHelper.Reshuffle(same);
    }

    [Fact]
    public void A_loop_goes_from_zero_to_exactly_one()
    {
        var shares = new List<float>();
        var runner = new SceneObject("runner").AddComponent<SettingManager>();
        runner.StartRoutine(new WaitForLoop(0.5f, shares.Add));
        Run(1);
        Assert.Equal((0f, 1f), (shares[0], shares[^1]));
        // Half a second is 30 frames at 60 a second, and the share 0 comes before them, hence 31
        // calls. Running for a full second would show any call after the end.
        Assert.Equal(31, shares.Count);
        for (int i = 1; i < 30; i++) Assert.Equal(i / 30f, shares[i], 0.001f);
    }

    [Fact]
    public void A_new_routine_ends_the_one_before()
    {
        var ended = new List<int>();
        var one = new CoroutineExcuter(new SceneObject("runner").AddComponent<SettingManager>());
        one.Excute(TimerTick.Start(0.1f, () => ended.Add(1)));
        // The second routine starts before the first has waited its 0.1 seconds, so 1 must never
        // be added.
        one.Excute(TimerTick.Start(0.1f, () => ended.Add(2)));
        Run(0.5);
        Assert.Equal([2], ended);
    }

    [Fact]
    public void A_subject_tells_changes_only()
    {
        var heard = new List<string>();
        var subject = new Subject<float>(1f);
        // Subscribing doesn't report the present value, and setting 1 again is no change, so the
        // first entry heard is "a2". NotifyObservers repeats the value without a change. NaN is
        // not equal to itself under ==, so the comparison has to treat it as equal or the second
        // NaN would be heard after the "-".
        subject.Subscribe(value => heard.Add($"a{value}"));
        subject.Subscribe(value => heard.Add($"b{value}"));
        subject.Value = 1f;
        subject.Value = 2f;
        subject.NotifyObservers();
        subject.Value = float.NaN;
        heard.Add("-");
        subject.Value = float.NaN;
        Assert.Equal(["a2", "b2", "a2", "b2", "aNaN", "bNaN", "-"], heard);
    }

    [Fact]
    public void A_stored_list_of_pairs_becomes_a_dictionary()
    {
        var pairs = new GenericDictionary<string, int>();
        // On a repeated key the first pair wins: "a" stays 1, two entries remain and keyCollision
        // is set.
        pairs.list.AddRange([new("a", 1), new("b", 2), new("a", 3)]);
        pairs.OnAfterDeserialize();
        Assert.Equal((1, 2, true), (pairs["a"], pairs.Count, pairs.keyCollision));

        var clean = new GenericDictionary<string, int> { { "a", 1 }, { "b", 2 }, { "c", 3 } };
        // Removing "a" moves "c" from place 2 to place 1 in the list, and the following write must
        // reach it there.
        clean.Remove("a");
        clean["c"] = 4;
        Assert.Equal([new("b", 2), new("c", 4)], clean.list);
    }
}
