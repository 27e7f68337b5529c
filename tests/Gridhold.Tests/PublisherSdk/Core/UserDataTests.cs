/*
 * Checks that the player's record survives being saved and read again, and that texts which are
 * damaged, incomplete or of the wrong type do no harm. The main test fills the public fields by
 * reflection, saves, starts a new main loop and compares the record as JSON before and after.
 * `Sample` and `Samples` call each other to build values for nested types. The other tests feed
 * texts directly through `SetData` or `AmendUserData`.
 */
using System.Collections;
using System.Reflection;
using Gridhold.PublisherSdk;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Gridhold.Tests.PublisherSdk;

public sealed class UserDataTests : GameTest
{
    private const string KEY = HVDUserData.STR_SAVE_KEY;

    private static HVDUserData Data => HVDUserData.GetInstance();

    [Fact]
    public void Every_field_comes_back_in_the_next_run()
    {
        int number = 1;
        // Reflection brings a newly added public field into the test by itself. `Sample` has to be
        // able to build its type.
        foreach (FieldInfo field in typeof(HVDUserData).GetFields(BindingFlags.Public | BindingFlags.Instance))
        {
            field.SetValue(Data, Sample(field.FieldType, ref number));
        }
        // This dictionary is emptied before the save, so its contents are not part of the
        // comparison.
        Data.userPropertyDic.Clear();
        Data.Save();
        string before = JsonConvert.SerializeObject(Data);
        string stored = Prefs.GetString(KEY);

        _ = new MainLoop(seed: 2);

        Assert.Equal(before, JsonConvert.SerializeObject(Data));
        // Dictionaries are stored as a list of objects with a key and a value, not as a JSON
        // object. Players' saved texts depend on that form.
        Assert.True(JToken.Parse(stored)["m_EventUploadOnce"] is JArray { Count: 1 } pairs && pairs[0]["key"] is not null);
    }

    [Fact]
    public void A_new_player_starts_with_the_defaults_and_an_old_text_keeps_those_it_lacks()
    {
        Assert.Equal((1, 100, 100, 10000, 1, 1, -1000), (Data.m_Int_DayN, Data.USER_I_RECENCY, Data.u_rfm_recency,
            Data.c_iap_gap_lv, Data.hv_ad_is_load, Data.m_OnlineParametersVersion, Data.m_QueryCloudStorageStatus));

        HVDUserData.SetData("""{"unknown":1,"u_day":3,"u_tag":null,"m_List_Params":[{"key":"a","value":"1"},{"key":"a","value":"2"},{"key":""}]}""");

        // A field that the text lacks keeps its default, as 10000 does, and a null text becomes an
        // empty one. In the list of pairs the first "a" wins and the entry with an empty key is
        // dropped.
        Assert.Equal((3, 10000, ""), (Data.u_day, Data.c_iap_gap_lv, Data.u_tag));
        Assert.Equal("1", Assert.Single(Data.m_Dic_Params).Value);
    }

    [Fact]
    public void An_unreadable_text_changes_nothing_and_is_kept_aside()
    {
        Prefs.SetString(KEY, "{broken");
        Assert.Equal(1, Data.m_Int_DayN);
        Data.u_day = 5;

        // An array is valid JSON but no record, so it must leave the value 5 untouched.
        HVDUserData.SetData("[]");
        Data.Save();

        Assert.Equal(5, Data.u_day);
        // The save has written over the main key, so the unreadable text must still be found under
        // its own key.
        Assert.Equal("{broken", Prefs.GetString(KEY + "_unreadable"));
    }

    [Theory]
    [InlineData("u_day", "7", "7")]
    [InlineData("u_day", "3.5", null)]
    [InlineData("u_ltv", "1.5", "1.5")]
    [InlineData("u_ltv", "1e999", null)]
    [InlineData("u_tag", null, "")]
    [InlineData("m_List_TAG", "a", null)]
    [InlineData("nothing", "1", null)]
    public void A_field_is_set_by_its_name_if_the_text_fits(string name, string? value, string? result) =>
        Assert.Equal(result, Data.AmendUserData(name, value));

    private static object Sample(Type type, ref int number)
    {
        // The number grows with each value, so two numeric or text fields that got mixed up would
        // show in the comparison.
        number++;
        if (type == typeof(string)) return $"text \"{number}\"";
        if (type == typeof(bool)) return true;
        if (type.IsPrimitive) return Convert.ChangeType(number + (type == typeof(float) || type == typeof(double) ? 0.1 : 0), type);
        if (type.IsGenericType)
        {
            object[] items = [.. Samples(type.GetGenericArguments(), ref number)];
            var made = (IEnumerable)Activator.CreateInstance(type)!;
            // `Add` is looked up by the generic arguments, which serves lists with one value and
            // dictionaries with a key and a value alike.
            type.GetMethod("Add", type.GetGenericArguments())!.Invoke(made, items);
            return made;
        }
        ConstructorInfo constructor = type.GetConstructors()[0];
        object record = constructor.Invoke([.. Samples([.. constructor.GetParameters().Select(static p => p.ParameterType)], ref number)]);
        // Fields are set after the constructor has run, so those that it does not fill also get a
        // value other than their default.
        foreach (FieldInfo field in type.GetFields()) field.SetValue(record, Sample(field.FieldType, ref number));
        return record;
    }

    private static List<object> Samples(Type[] types, ref int number)
    {
        List<object> samples = [];
        foreach (Type type in types) samples.Add(Sample(type, ref number));
        return samples;
    }
}
