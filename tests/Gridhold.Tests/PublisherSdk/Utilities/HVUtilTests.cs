/*
 * Checks the small helpers on which the strategy texts rest: reading groups in braces and
 * conditions, turning texts into numbers, cutting decimals, writing JSON and drawing by weight.
 * The helpers are called directly with one input each, and lists are joined into one text so that
 * a row can show the whole result. Many rows hold malformed input, which must give an empty result
 * or 0, not an exception.
 */
using System.Collections;
using Gridhold.PublisherSdk;

namespace Gridhold.Tests.PublisherSdk;

/// <summary>
/// Derives from GameTest and not from LiveOpsTest, so a test that draws has to set HVUtil.Random
/// itself.
/// </summary>
public sealed class HVUtilTests : GameTest
{
    /// <summary>
    /// A group without a key or without an equals sign is left out. The text is split at the first
    /// equals sign, so {d=x=y} gives d the value x=y.
    /// </summary>
    [Theory]
    [InlineData("{a=1},{b=2}", "a:1 b:2")]
    [InlineData(" { a = 1 },{=2},{c},{d=x=y} ", "a:1 d:x=y")]
    [InlineData("{a=1}, {b=2}", "a:1 b:2}")]
    [InlineData("{a=1}{b=2}", "a:1")]
    [InlineData("}{a=1", "")]
    [InlineData("x}}}}{a=1", "")]
    [InlineData(null, "")]
    public void Groups_in_braces_are_read_in_order(string? text, string expected) =>
        Assert.Equal(expected, string.Join(' ', HVUtil.ParseDic(text).Select(static pair => $"{pair.Key}:{pair.Value}")));

    [Fact]
    public void Of_a_key_that_comes_twice_the_first_value_stays()
    {
        // The repeated key is reported as an error but doesn't stop the reading.
        ExpectError("The key a comes twice");
        Assert.Equal("1", HVUtil.ParseDic("{a=1},{a=2}")["a"]);
    }

    /// <summary>
    /// Signs of two characters are read whole, so &gt;= isn't taken for &gt; with a value of =5.
    /// Blanks around the key go, while those before the value stay, as in | 5|6. An unknown sign
    /// such as +? is passed on as it stands.
    /// </summary>
    [Theory]
    [InlineData("{lv>=5},{day<3}", "lv|>=|5 day|<|3")]
    [InlineData("{ lv = 5|6}", "lv|=| 5|6")]
    [InlineData("{tag!~x},{tag~x},{lv!=2},{lv%3}", "tag|!~|x tag|~|x lv|!=|2 lv|%|3")]
    [InlineData("{=5},{lv},x,,{a+?1}", "a|+?|1")]
    [InlineData("  ", "")]
    public void Conditions_are_read_atom_by_atom(string text, string expected) =>
        Assert.Equal(expected, string.Join(' ', HVUtil.ParseMathDic(text).Select(static atom => $"{atom.KEY}|{atom.SYMBOL}|{atom.VALUE}")));

    /// <summary>
    /// The whole text must be a number, so 12abc gives 0 and not 12. Exponents count for the real
    /// number only: -2.5e1 is -25 there and 0 as a whole one. A comma isn't a decimal point, and
    /// 1e999 gives 0 instead of infinity.
    /// </summary>
    [Theory]
    [InlineData(null, 0, 0)]
    [InlineData("12abc", 0, 0)]
    [InlineData(" 7 ", 7, 7)]
    [InlineData("-2.5e1", 0, -25)]
    [InlineData("1,5", 0, 0)]
    [InlineData("1e999", 0, 0)]
    public void A_text_that_is_no_number_counts_as_0(string? text, int whole, float real)
    {
        Assert.Equal(whole, HVUtil.ParseInt(text));
        Assert.Equal(real, HVUtil.ParseIntFloat(text));
    }

    [Fact]
    public void Decimals_are_cut_off_not_rounded()
    {
        Assert.Equal(1.23f, HVUtil.GetFloatBy2Decimal(1.239f));
        // Cut towards zero; rounding down would give -1.24.
        Assert.Equal(-1.23f, HVUtil.GetFloatBy2Decimal(-1.239f));
        // Times 100 this is far beyond an int, so the cut must not go through one.
        Assert.Equal(8e9f, HVUtil.GetFloatBy2Decimal(8e9));
        Assert.Equal(4.99f, HVUtil.GetPriceByFloat(4.999f));
        Assert.Equal(5f, HVUtil.GetPriceByFloat(5f));
        // Three decimals are kept. Negative amounts give 0, and -0.0004 must not be written as -0.
        Assert.Equal(["0", "0", "1.234"], new[] { -0.0004, -0.002, 1.2349 }.Select(HVUtil.GetFloatByEASPro));
    }

    /// <summary>
    /// The sign must stand in front of the number; with the sign behind it, or with none, there are
    /// no parts.
    /// </summary>
    [Theory]
    [InlineData("US$4.99", "US$ 4.99")]
    [InlineData("4,99 €", "")]
    [InlineData("free", "")]
    public void A_price_is_split_behind_its_sign(string price, string parts) =>
        Assert.Equal(parts, string.Join(' ', HVUtil.GetPriceSplit(price)));

    [Fact]
    public void Outside_texts_stay_texts_in_json()
    {
        var table = new Hashtable { ["a"] = "x\",\"admin\":\"1" };
        Assert.Equal("""{"a":"x\",\"admin\":\"1"}""", HVUtil.GetJsonByHashtable(table));
        // This text begins and ends with braces but isn't one JSON object. Put in unquoted, it
        // would add a key c to the outer object, so it stays a quoted text. The next line shows a
        // text that is one whole object and is put in as such.
        Assert.Equal("""{"a":"{\"b\":1},\"c\":{}"}""", HVUtil.GetJsonByHashtable(new Hashtable { ["a"] = "{\"b\":1},\"c\":{}" }));
        Assert.Equal("""{"a":{"b":"1"}}""", HVUtil.GetJsonByHashtable(new Hashtable { ["a"] = "{\"b\":\"1\"}" }));
        Assert.Equal("""{"a":{"b":"True"}}""", HVUtil.GetJsonByHashtable(new Hashtable { ["a"] = new Hashtable { ["b"] = true } }));
        Assert.Equal("""{"a":null}""", HVUtil.GetJsonByHashtable(new Hashtable { ["a"] = null }));
    }

    /// <summary>
    /// Weights below 0 count as nothing here, so rare has 1 of 1 + 3 parts, about 1000 of 4000
    /// draws. Without any positive weight the answer is an empty text.
    /// </summary>
    [Fact]
    public void Draws_follow_the_weights()
    {
        HVUtil.Random = new Rng(1);
        var weights = new Dictionary<string, string> { ["never"] = "-3", ["rare"] = "1", ["often"] = "3" };
        int rare = Enumerable.Range(0, 4000).Count(_ => HVUtil.getWeightItem(weights) == "rare");

        Assert.InRange(rare, 900, 1100);
        Assert.Equal("", HVUtil.getWeightItem(new Dictionary<string, string> { ["never"] = "0" }));
    }
}
