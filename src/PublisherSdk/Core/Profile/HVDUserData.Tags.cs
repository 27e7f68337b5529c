/*
 * Remembers values under names and, for tests, attributes, resources and the two lists, keeps a
 * text copy in a u_ field for reporting. The collection is the source and the text is rebuilt from
 * it, so a change made to the collection directly leaves the text behind until one of these
 * methods refreshes it. The simple setters for parameters, events and dynamic properties have no
 * such copy and just overwrite what was there.
 */
using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>Tags, tests, attributes and whatever else is remembered under a name.</summary>
public sealed partial class HVDUserData
{
    /// <summary>The names of the two attributes that are lists.</summary>
    public const string TAG_LIST = nameof(u_tag_list), ABTEST_LIST = nameof(u_abtest_list);

    /// <summary>
    /// Writes to USER_S_TAG, which is separate from the list behind u_tag_list.
    /// </summary>
    public void AddUserTag(EnumUserTag tag)
    {
        string name = tag.ToString();
        // Compares whole entries, so a tag whose name is part of a longer one is still added.
        if (USER_S_TAG.Length == 0) USER_S_TAG = name;
        else if (!USER_S_TAG.Split(SdkTexts.ListSeparator).Contains(name)) USER_S_TAG += SdkTexts.ListSeparator + name;
    }

    /// <summary>
    /// Joins the three numbers as text, so 1, 2 and 3 give 123. With 12, 0 and 3 it is 1203, so the
    /// parts can only be told apart while each has one digit.
    /// </summary>
    public int GetDSA() => USER_I_DSA = HVUtil.ParseInt(string.Create(CultureInfo.InvariantCulture, $"{USER_I_DSA_D}{USER_I_DSA_S}{USER_I_DSA_A}"));

    /// <summary>Where a group of offers stands in its cycle, or none.</summary>
    public HVOPSLoopModel? GetEffectiveTime(string groupId, string? id = null) => m_List_EffectiveTime.Find(
        loop => loop.group.Length > 0 && loop.group == groupId && (string.IsNullOrEmpty(id) || loop.id == id));

    public void RemoveEffectiveTime(string groupId)
    {
        // Removes only the first loop of the group; others with the same group stay.
        if (m_List_EffectiveTime.Find(loop => loop.group == groupId) is { } loop) m_List_EffectiveTime.Remove(loop);
    }

    /// <summary>Forgets the groups of tests that are over.</summary>
    public void InitABTest()
    {
        // The strategy's tests must be known by now, because an empty list here removes every
        // group the player is in.
        HashSet<string> running = [.. HVOPStrategy.Instance.GetTestList().Select(static test => test.ID)];
        // The ids are copied to an array first, so the dictionary isn't changed while it is being
        // searched.
        foreach (string id in m_ABTestTagList.Keys.Where(id => !running.Contains(id)).ToArray()) m_ABTestTagList.Remove(id);
        u_abtest = HVUtil.GetJsonByHashtable(m_ABTestTagList);
    }

    /// <summary>Puts the player into a group of a test.</summary>
    public void AddABTest(string id, string action)
    {
        // A second call for the same test moves the player to the new group.
        m_ABTestTagList[id] = action;
        u_abtest = HVUtil.GetJsonByHashtable(m_ABTestTagList);
    }

    public void AddEventUploadOnce(string key, int value) => m_EventUploadOnceDics[key] = value;

    public void AddEventUploadOnceDay(string key, int value) => m_EventUploadOnceDayDics[key] = value;

    public void AddDynamicUserProperty(string key, int value) => m_DynamicUserPropertyDics[key] = value;

    public void SetParams(string key, string value) => m_Dic_Params[key] = value;

    public string GetParams(string key, string defaultValue) => m_Dic_Params.GetValueOrDefault(key, defaultValue);

    public void RemoveParams(string key) => m_Dic_Params.Remove(key);

    public void AddUCustomAttr(string key, string value)
    {
        m_List_UCustomAttr[key] = value;
        u_custom_attr = HVUtil.GetJsonByHashtable(m_List_UCustomAttr);
    }

    /// <summary>Remembers what the player has of a resource.</summary>
    public void SetResList(string resType, int resStock)
    {
        // An unchanged stock skips the rebuilding of the text. A resource seen for the first time
        // is recorded even at 0, as it has no entry yet.
        if (m_UResList.TryGetValue(resType, out int before) && before == resStock) return;
        m_UResList[resType] = resStock;
        u_res_list = HVUtil.GetJsonByHashtable(m_UResList);
    }

    public void AddResLastCount(string resName, int value)
    {
        if (resName.Length > 0) m_ResLastCountDics[resName] = value;
    }

    public void AddListByUserAttribute(string userAttributeName, string? value)
    {
        // Nothing happens for an empty value, an attribute other than the two lists, or a value
        // already there, so the lists hold no duplicates.
        if (string.IsNullOrEmpty(value) || ListOf(userAttributeName) is not { } list || list.Contains(value)) return;
        list.Add(value);
        RefreshListAttributes();
    }

    /// <summary>Adds one of the values that a '|' separates.</summary>
    public void AddRandomListByUserAttribute(string userAttributeName, string? value) =>
        AddListByUserAttribute(userAttributeName, HVUtil.GetRandomStr(value));

    public void RemoveListByUserAttribute(string userAttributeName, string? value)
    {
        // Remove answers false when the value isn't in the list, and then the texts needn't be
        // rebuilt.
        if (!string.IsNullOrEmpty(value) && ListOf(userAttributeName)?.Remove(value) == true) RefreshListAttributes();
    }

    /// <summary>Puts one value, or none, in place of all.</summary>
    public void RemoveAllListByUserAttribute(string userAttributeName, string? value)
    {
        ListOf(userAttributeName)?.Clear();
        // Needed before the add, which returns early for an empty value and would leave the old
        // entries in the text.
        RefreshListAttributes();
        AddListByUserAttribute(userAttributeName, value);
    }

    /// <summary>
    /// Matches the exact field names u_tag_list and u_abtest_list. For others the null makes adding
    /// and removing do nothing.
    /// </summary>
    private List<string>? ListOf(string attribute) => attribute switch
    {
        TAG_LIST => m_UTagList,
        ABTEST_LIST => m_UAbTestList,
        _ => null,
    };

    private void RefreshListAttributes()
    {
        // A value that contains the separator would look like two entries in this text, though the
        // list holds it as one.
        u_tag_list = string.Join(SdkTexts.ListSeparator, m_UTagList);
        u_abtest_list = string.Join(SdkTexts.ListSeparator, m_UAbTestList);
    }
}
