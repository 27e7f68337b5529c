/*
 * Checks the small language in which live operations ask about the player and change the record. A
 * condition is a row of bracketed comparisons whose names are looked up in the values of an event,
 * in the player's record or among computed values. Actions use the same bracketed form to write to
 * the record by field name. The tests set a few fields, then pass the text to the SDK and compare
 * the outcome.
 */
using Gridhold.PublisherSdk;

namespace Gridhold.Tests.PublisherSdk;

public sealed class ConditionTests : LiveOpsTest
{
    /// <summary>
    /// Brackets divided by commas must all hold, and a bar divides alternatives within one bracket.
    /// With level 23, "=1|23|5" holds and "!=1|23|5" does not, since one of the listed values
    /// matches. An empty condition holds. The tilde looks for a part of a text, so "DE" contains
    /// "E", but it does not find the digit 2 in the number 23.
    /// </summary>
    [Theory]
    [InlineData("", true)]
    [InlineData("{u_lv_max>=5}", true)]
    [InlineData("{u_lv_max>23},{u_skill_level=0}", false)]
    [InlineData("{u_lv_max=1|23|5}", true)]
    [InlineData("{u_lv_max!=1|23|5}", false)]
    [InlineData("{u_lv_max!=1|5}", true)]
    [InlineData("{u_lv_max%3|7}", true)]
    [InlineData("{u_lv_max%4}", false)]
    [InlineData("{u_lv_max= 23}", true)]
    [InlineData("{hv_country=DE|FR}", true)]
    [InlineData("{hv_country~E}", true)]
    [InlineData("{hv_country!~E}", false)]
    [InlineData("{u_lv_max~2}", false)]
    [InlineData("{nobody_knows=0}", true)]
    [InlineData("{nobody_knows!=0}", false)]
    [InlineData("{empty=0}", false)]
    [InlineData("{u_ltv>1.4},{u_ltv<1.6}", true)]
    [InlineData("{hv_tag=offer#buy}", true)]
    [InlineData("{hv_tag=other#buy}", false)]
    [InlineData("{u_abtest=color#red|color#blue}", false)]
    [InlineData("{u_abtest=color#blue}", true)]
    [InlineData("{calc_rate_d7=75}", true)]
    [InlineData("{hv_current_day_hour=12},{hv_current_week=1}", true)]
    [InlineData("{state_none=}", false)]
    [InlineData("{u_lv_max>=online_int_20_needed_level}", true)]
    [InlineData("{u_skill_level=online_int_20_other_key}", false)]
    [InlineData("{damage>5}", false)]
    public void Conditions_ask_the_record_and_what_is_computed(string condition, bool holds)
    {
        KnowTime();
        User.u_lv_max = 23;
        User.hv_country = "DE";
        User.u_ltv = 1.5;
        (User.u_lv_times_complete_d7, User.u_lv_times_start_d7) = (3, 4);
        User.AddABTest("color", "blue");
        HVOPersona.Instance.SetOPSTAG("offer", HVOPersona.Bought);

        Assert.Equal(holds, HVOPSCondition.Instance.AnalyzingCondition(condition));
    }

    [Fact]
    public void The_values_of_an_event_go_before_those_of_the_player()
    {
        User.u_lv_max = 23;
        var values = new Dictionary<string, object> { ["u_lv_max"] = 4, ["damage"] = 2.5f, ["kind"] = "boss" };

        // The event says level 4 and the record says 23, so the first bracket holds just because
        // the event is asked first.
        Assert.True(HVOPSCondition.Instance.AnalyzingCondition("{u_lv_max=4},{damage>2},{kind=boss}", values));
        Assert.Equal("2.5", HVOPSCondition.Instance.GetConditionValue("damage", values));
        Assert.Equal("23", HVOPSCondition.Instance.GetConditionValue("u_lv_max", null));
        // A name that is known nowhere gives an empty text, not null.
        Assert.Equal("", HVOPSCondition.Instance.GetConditionValue("nobody_knows", null));

        // What the event leaves empty is asked of the player.
        (User.hv_country, values["hv_country"], values["kind"], values["damage"]) = ("DE", "", "", 0);
        // Zero counts as a value and stays "0", whereas an empty text sends the question on to the
        // player.
        Assert.Equal(["DE", "", "0"], new[] { "hv_country", "kind", "damage" }.Select(name => HVOPSCondition.Instance.GetConditionValue(name, values)));
    }

    [Fact]
    public void A_roll_of_30_holds_in_30_of_100()
    {
        int held = Enumerable.Range(0, 5000).Count(static _ => HVOPSCondition.Instance.AnalyzingCondition("{calc_roll=30}"));
        // 1500 hits are expected with a standard deviation of about 32, so a margin of 150 makes a
        // chance failure very unlikely.
        Assert.InRange(held, 1350, 1650);
    }

    [Fact]
    public void Actions_change_the_record_by_name()
    {
        (User.u_skill_level, User.hv_tag) = (5, "ab");

        HVOPSUserPortrait.Instance.SetUserPortraitByFormat("{u_skill_level~3},{hv_tag~x},{u_tag_list~vip},{u_ltv=2.5},{nobody_knows=1}");
        // On a number the tilde adds, 5 + 3 = 8. On a text it puts the new part in front, and on a
        // list it adds an entry. The unknown name is passed over without stopping the rest.
        Assert.Equal((8, "xab", "vip", 2.5), (User.u_skill_level, User.hv_tag, User.u_tag_list, User.u_ltv));

        HVOPSUserPortrait.Instance.SetUserPortraitByFormat("{u_skill_level!~2},{hv_tag=new},{u_tag_list!~vip}");
        // With an exclamation mark the tilde takes away: 8 - 2 = 6, and "vip" leaves the list.
        Assert.Equal((6, "new", ""), (User.u_skill_level, User.hv_tag, User.u_tag_list));
    }
}
