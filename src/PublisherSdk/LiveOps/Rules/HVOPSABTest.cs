/*
 * Goes through the document's tests on each call, draws a group by weight for those whose rule
 * holds, and stores it in the player's record.
 */
namespace Gridhold.PublisherSdk;

/// <summary>Puts the player into one group of each test, by weight and for good.</summary>
public sealed class HVOPSABTest : SdkService<HVOPSABTest>
{
    public void ABTest(IReadOnlyDictionary<string, object> ht)
    {
        HVDUserData user = HVDUserData.GetInstance();
        HVLog.SetStartABTest(true);
        foreach (HVOTestListModel test in HVOPStrategy.Instance.GetTestList())
        {
            // A stored test is skipped before its rule is asked, so later calls can't draw again.
            if (user.m_ABTestTagList.ContainsKey(test.ID) || !HVOPSEvent.CheckRuleType(test.TYPE, test.GetConditionDics(), ht)) continue;
            string group = HVUtil.getWeightItem(test.GetActionDics());
            user.AddABTest(test.ID, group);
            HVLog.Log_ABTest(1, test.ID, ": the player is in ", group);
        }
        HVLog.SetStartABTest(false);
    }
}
