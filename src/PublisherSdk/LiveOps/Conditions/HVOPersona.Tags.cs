namespace Gridhold.PublisherSdk;

/// <summary>What the player has done with offers, and how long ago the last ads were.</summary>
public sealed partial class HVOPersona
{
    /// <summary>What can be noted about an item. Conditions ask for `ID#activate`.</summary>
    public const string Activated = "activate", Bought = "buy", ShownOver = "over";

    public void SetOPSTAG(string id, string tagName)
    {
        if (!IsContainsTag(Tag(id, tagName))) HVDUserData.GetInstance().m_List_TAG.Add(Tag(id, tagName));
    }

    public void RemoveOPSTag(string id, string tagName) => HVDUserData.GetInstance().m_List_TAG.Remove(Tag(id, tagName));

    public bool IsContainsTag(string opsTag) => HVDUserData.GetInstance().m_List_TAG.Contains(opsTag);

    public void SetGapNgs() => HVDUserData.GetInstance().USER_I_GAP_NGS = HVUTime.Instance.GetSystemTime();

    public void SetGapVideo() => HVDUserData.GetInstance().USER_I_GAP_VIDEO = HVUTime.Instance.GetSystemTime();

    /// <summary>Seconds since the last ad between pages, or since the start.</summary>
    public int GetGapNgs() => SecondsSince(HVDUserData.GetInstance().USER_I_GAP_NGS);

    public int GetGapVideo() => SecondsSince(HVDUserData.GetInstance().USER_I_GAP_VIDEO);

    private static int SecondsSince(long tick) => (int)((HVUTime.Instance.GetSystemTime() - tick) / 1000);

    private static string Tag(string id, string tagName) => $"{id}{StrategyTexts.TagSeparator}{tagName}";
}
