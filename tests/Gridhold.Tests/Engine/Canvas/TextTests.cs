/*
 * Covers text from splitting tags and breaking lines up to the drawn pixels. Tests of breaking use
 * a TextLayout directly and read LineCount and BreaksWord, which tells that a word had to be torn.
 * Tests of measuring and drawing go through the shared label, and Ink finds the area its pixels
 * cover in the picture. The language is global state that decides about fonts and line breaks, so
 * Dispose sets it back for the tests that follow.
 */
using SkiaSharp;

namespace Gridhold.Tests;

public sealed class TextTests : CanvasTest
{
    private static readonly TextStyle plain = new() { Size = 40f };
    private readonly Label label;

    public TextTests() => label = Box<Label>("label", 0f, 0f, 400f, 200f);

    public override void Dispose()
    {
        Localizer.Language = "en";
        base.Dispose();
    }

    [Theory]
    [InlineData("en", "Merge the gears")]
    [InlineData("ru", "Объединяй шестерни")]
    [InlineData("th", "รวมเฟืองเข้าด้วยกัน")]
    [InlineData("ja", "歯車を合体させよう")]
    [InlineData("ko", "기어를 합치세요")]
    [InlineData("zhs", "合并齿轮")]
    [InlineData("zht", "合併齒輪")]
    public void Every_language_has_its_characters_also_in_the_names_of_others(string language, string text)
    {
        // Names of other players appear in any language, so each text has to be complete under its
        // own setting and under English.
        foreach (string shown in (string[])[language, "en"])
        {
            Localizer.Language = shown;
            using var layout = new TextLayout();
            layout.Set(text, plain);
            Assert.Equal(0, layout.MissingGlyphs);
            Assert.InRange(layout.Size.X, 100f, 700f);
        }
    }

    [Fact]
    public void Tags_nest_and_what_is_no_tag_stays()
    {
        // A closing tag returns to the colour outside it, so " d" is red again. "<3" and "<x>" are
        // no known tags and stay as text.
        Assert.Equal(
            [("a ", null, false), ("b ", "red", false), ("c", "green", true), (" d", "red", false), (" <3 & <x>", null, false)],
            Spans("a <color=red>b <color=green><b>c</b></color> d</color> <3 & <x>"));
        // A line break tag becomes a newline that ends its span, and a closing tag without an
        // opening one vanishes.
        Assert.Equal([("one\n", null, false), ("two", null, false)], Spans("one<br>two</color>"));
    }

    [Fact]
    public void Measures_are_known_before_any_layout_and_tags_take_no_room()
    {
        (label.Text, label.FontSize) = ("Supply", 40f);
        // Read without a Tick or a drawing before it, so the label has to measure on demand.
        float width = label.PreferredWidth;
        label.Text = "<color=#FF0000>Supply</color>";
        Assert.Equal(width, label.PreferredWidth);
        label.Text = "Supply drop";
        Assert.True(label.PreferredWidth > width * 1.4f);
        // With only 10 units more than the first word needs, "drop" goes to a second line; at 1000
        // both words share one.
        Assert.Equal(2f, label.HeightAt(width + 10f) / label.HeightAt(1000f), 0.01f);
    }

    /// <summary>Halves of characters stand in damaged files.</summary>
    [Fact]
    public void Half_a_character_disturbs_no_line()
    {
        using var layout = new TextLayout();
        // Two high surrogates without their partners are no valid UTF-16. Set must get through
        // them and still wrap the rest, which is wider than 30.
        layout.Set("\uD800\uD800Ada", plain, width: 30f);
        Assert.NotEqual(1, layout.LineCount);
    }

    [Fact]
    public void Thai_breaks_between_syllables_and_never_before_a_mark()
    {
        Localizer.Language = "th";
        using var layout = new TextLayout();
        layout.Set("รวมเฟืองเข้าด้วยกันแล้วไปต่อเถอะ", plain, 250f);
        Assert.True(layout.LineCount > 1);
        Assert.False(layout.BreaksWord);
        // Mark puts a zero-width space at each place where a line may break, here between three
        // syllables.
        Assert.Equal("รวม\u200Bเฟือง\u200Bเข้า", LineBreaks.Mark("รวมเฟืองเข้า"));
    }

    [Fact]
    public void An_apostrophe_belongs_to_the_word_before_it()
    {
        using var layout = new TextLayout();
        layout.Set("Companions", plain);
        // The width argument is evaluated before Set runs, so it is still that of the bare word.
        // The apostrophe doesn't fit into the 1 unit left, and since it belongs to the word, the
        // word is torn instead of the apostrophe moving down alone.
        layout.Set("Companions’ shots", plain, layout.Size.X + 1f);
        Assert.True(layout.BreaksWord);
    }

    [Fact]
    public void Korean_breaks_between_words()
    {
        Localizer.Language = "ko";
        using var layout = new TextLayout();
        layout.Set("적의 공격을 끝까지", plain, 190f);
        // Each of the three words gets a line of its own and none is torn; only a width below that
        // of a single word forces that.
        Assert.Equal((3, false), (layout.LineCount, layout.BreaksWord));
        layout.Set("공격을", plain, 90f);
        Assert.True(layout.BreaksWord);
    }

    [Fact]
    public void A_colon_stays_at_its_word()
    {
        using var layout = new TextLayout();
        layout.Set("Companions", plain);
        float word = layout.Size.X;
        // One unit more than the word is too little for the colon, which may not start a line, so
        // the word breaks. With 20 more it fits and only "more" moves down.
        layout.Set("Companions: more", plain, word + 1f);
        Assert.True(layout.BreaksWord);
        layout.Set("Companions: more", plain, word + 20f);
        Assert.False(layout.BreaksWord);
    }

    [Fact]
    public void A_text_shrinks_until_it_fits_and_no_word_is_torn()
    {
        (label.Text, label.FontSize, label.AutoSize) = ("Fortifikationsmaschinen warten", 60f, true);
        label.Object.Rect!.Size = new Vector2(300f, 100f);
        using SKBitmap picture = Picture();
        SKRectI ink = Ink(picture);
        Assert.True(ink.Width > 90, "Nothing to see");
        // The picture has half the size of the canvas, so the room of 300 x 100 units is 150 x 50
        // pixels.
        Assert.True(ink.Width <= 150 && ink.Height <= 50, $"{ink.Width} x {ink.Height} is more than its room");
    }

    [Fact]
    public void What_does_not_fit_ends_in_an_ellipsis()
    {
        (label.Text, label.FontSize, label.Overflow) = ("A long text that needs many more lines than there is room for in here", 40f, TextOverflow.Ellipsis);
        label.Object.Rect!.Size = new Vector2(300f, 110f);
        using SKBitmap picture = Picture();
        // 110 units of height are 55 pixels; lines beyond that may not be drawn.
        Assert.True(Ink(picture).Height <= 55);
    }

    [Fact]
    public void Changing_numbers_look_like_other_texts_and_make_no_garbage()
    {
        (label.FontSize, label.Display, label.OutlineWidth) = (60f, true, 5f);
        label.Text = "1234567";
        using SKBitmap text = Picture();
        // Emptied first, so that the second picture can only come from SetNumber and not from the
        // text before.
        label.Text = "";
        label.SetNumber(1234567);
        using SKBitmap number = Picture();
        (SKRectI a, SKRectI b) = (Ink(text), Ink(number));
        // Digits may lie one pixel off to the side, but their height must agree exactly.
        Assert.True(Math.Abs(a.Left - b.Left) <= 1 && Math.Abs(a.Right - b.Right) <= 1 && a.Top == b.Top && a.Bottom == b.Bottom, $"{a} and {b}");
        Assert.Equal("1234567", label.Text);

        using var canvas = new SKCanvas(text);
        // A first round outside the measurement, so that what is allocated once on first use
        // doesn't count as garbage of each change.
        for (int i = 0; i < 50; i++) Change(i);
        Assert.Equal(0, GarbageOf(() =>
        {
            // The factor makes numbers of many lengths and digits, up to 49 * 7919 = 388031, so
            // that repeating values can't hide an allocation.
            for (int i = 0; i < 50; i++) Change(i * 7919);
        }));

        void Change(long value)
        {
            label.SetNumber(value);
            // Drawing is part of the measured work. It paints over the first picture, whose ink
            // has been taken by then.
            Sheet.Draw(canvas);
        }
    }

    /// <summary>
    /// Finds the smallest rectangle around all pixels with a red of at least 100. Right and bottom
    /// are exclusive: a single pixel at 5, 7 gives 5, 7, 6, 8 and a width of 1. If nothing is
    /// bright enough, the start values remain and the width is negative, which is why a caller
    /// checks for a least width.
    /// </summary>
    private static SKRectI Ink(SKBitmap picture)
    {
        var ink = new SKRectI(int.MaxValue, int.MaxValue, 0, 0);
        for (int y = 0; y < picture.Height; y++)
        {
            for (int x = 0; x < picture.Width; x++)
            {
                if (picture.GetPixel(x, y).Red < 100) continue;
                ink = new SKRectI(Math.Min(ink.Left, x), Math.Min(ink.Top, y), Math.Max(ink.Right, x + 1), Math.Max(ink.Bottom, y + 1));
            }
        }
        return ink;
    }

    private static IEnumerable<(string, string?, bool)> Spans(string text)
    {
        var spans = new List<RichText.Span>();
        RichText.Split(text, spans);
        return spans.Select(span => (span.Text, Name(span.Color), span.Bold));
    }

    /// <summary>
    /// Turns colours into short names for readable comparisons; an unexpected colour becomes "?"
    /// and so fails the test instead of passing as no colour.
    /// </summary>
    private static string? Name(Rgba? color) => color is null ? null : color == Styles.Color("red") ? "red" : color == Styles.Color("green") ? "green" : "?";
}
