namespace Gridhold.PublisherSdk;

/// <summary>Answers every name that a condition may ask about the player, and changes the record by name.</summary>
public sealed partial class HVOPSUserPortrait : SdkService<HVOPSUserPortrait>
{
    /// <summary>`state_GROUP` asks where a group of offers stands.</summary>
    public const string StatePrefix = "state_";

    /// <summary>Stands for the empty text in a condition.</summary>
    public const string Empty = "empty";

    /// <summary>Answers a check that wants to tell an unknown name from a 0.</summary>
    private const int Unknown = -999;

    private const string Monetary = "u_rfm_monetary";

    /// <summary>A whole number: computed, the stock of a resource, a property set by the game, or a field. Unknown names are 0.</summary>
    /// <param name="isAutoCheckout">Unknown names are -999.</param>
    public int GetUserPortraitByInt(string name, bool isAutoCheckout = false)
    {
        HVDUserData user = HVDUserData.GetInstance();
        if (computed.TryGetValue(name, out Func<HVDUserData, int>? compute)) return compute(user);
        if (HVDEvent.Instance.GetResLastCount(name) is > 0 and var stock) return stock;
        if (user.m_DynamicUserPropertyDics.GetValueOrDefault(name) is > 0 and var property) return property;
        // These windows over the last levels are only counted when somebody asks.
        if (name.StartsWith("c_lv_times_start_pre", StringComparison.Ordinal)) user.InitAllLvTimesStartPre();
        if (name.StartsWith("c_lv_consume_pre", StringComparison.Ordinal)) user.InitAllLvConsumePre();
        return GetField(name) is int value ? value : isAutoCheckout ? Unknown : 0;
    }

    public float GetUserPortraitByFloat(string name, bool isAutoCheckout = false) => name == Monetary ? HVDUserData.GetInstance().GetCurrentMonetary() : GetField(name) switch
    {
        float value => value,
        double value => (float)value,
        _ => isAutoCheckout ? Unknown : 0,
    };

    public string? GetUserPortraitByStr(string name) => name == Empty ? ""
        : name.StartsWith(StatePrefix, StringComparison.Ordinal) ? HVOPSLoopType.Instance.GetState(name[StatePrefix.Length..]) : GetField(name) as string;

    /// <summary>Carries out an action such as `{hv_tag=whale},{u_skill_level~1}`.</summary>
    public void SetUserPortraitByFormat(string? action) => SetUserPortraitByFormat(HVUtil.ParseMath2Dic(action));

    public void SetUserPortraitByFormat(IEnumerable<HVOMathModel> atoms)
    {
        foreach (HVOMathModel atom in atoms) SetUserPortrait(atom.KEY, atom.VALUE, atom.SYMBOL);
    }

    /// <summary>Changes one field. "Contains" adds and "contains not" takes away; what is no such field stays as it is.</summary>
    public void SetUserPortrait(string key, string value, string symbol)
    {
        HVDUserData user = HVDUserData.GetInstance();
        if (HVDUserData.FindProfileField(key) is not { } field) return;
        if (key is HVDUserData.TAG_LIST or HVDUserData.ABTEST_LIST)
        {
            SetList(user, key, value, symbol);
            return;
        }
        object? changed = field.GetValue(user) switch
        {
            string old => symbol switch
            {
                MathSymbols.Contains => value + old,
                MathSymbols.RandomPick => HVUtil.GetRandomStr(value),
                _ => value,
            },
            int old => symbol switch
            {
                MathSymbols.Contains => old + HVUtil.ParseInt(value),
                MathSymbols.NotContains => old - HVUtil.ParseInt(value),
                _ => HVUtil.ParseInt(value),
            },
            long => HVUtil.ParseLong(value),
            float => HVUtil.ParseFloat(value),
            double => HVUtil.ParseDouble(value),
            _ => null,
        };
        if (changed is not null) field.SetValue(user, changed);
    }

    private static void SetList(HVDUserData user, string key, string value, string symbol)
    {
        switch (symbol)
        {
            case MathSymbols.Contains:
                user.AddListByUserAttribute(key, value);
                break;
            case MathSymbols.NotContains:
                user.RemoveListByUserAttribute(key, value);
                break;
            case MathSymbols.Equal:
                user.RemoveAllListByUserAttribute(key, value);
                break;
            case MathSymbols.RandomAdd:
                user.AddRandomListByUserAttribute(key, value);
                break;
        }
    }

    private static object? GetField(string name) => HVDUserData.FindProfileField(name)?.GetValue(HVDUserData.GetInstance());
}
