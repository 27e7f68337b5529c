using Gridhold.PublisherSdk;

namespace Gridhold.Tests.PublisherSdk;

/// <summary>The SDK with a native side that records, a known time and a strategy of the test's own.</summary>
public abstract class LiveOpsTest : GameTest
{
    protected LiveOpsTest()
    {
        HelvoSDK.Bridge = Bridge;
        Bridge.Answers[HInternalCode.UT_GET_SDK_PLATFORM] = nameof(HVCPlatform.android_max);
        HVUCallback.Instance.Init();
        new SceneObject("sdk").AddComponent<HelvoSDK>();
        HVUtil.Random = new Rng(1);
    }

    private protected RecordingBridge Bridge { get; } = new();

    protected static HVDUserData User => HVDUserData.GetInstance();

    /// <summary>Lets the time become known, as it does soon after the start.</summary>
    protected void KnowTime()
    {
        HVUTime.Instance.Init();
        Tick(3);
        Assert.True(HVUTime.Instance.IsKnown);
    }

    /// <summary>Loads a document. Single quotes stand for double ones.</summary>
    protected static void Load(string json) => HVOPStrategy.Instance.Use(json.Replace('\'', '"'));

    protected static string? Ask(string node, string? parameters = null) => HVOPSMgr.Instance.GetOPSItem(node, parameters)?.m_HVOPSItemModel!.ID;
}
