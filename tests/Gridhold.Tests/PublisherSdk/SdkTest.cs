using Gridhold.PublisherSdk;

namespace Gridhold.Tests.PublisherSdk;

/// <summary>The SDK on a device whose native part the test plays. Only what the test starts runs.</summary>
public abstract class SdkTest : GameTest
{
    protected SdkTest()
    {
        HelvoSDK.Bridge = Bridge;
        Bridge.Answers[HInternalCode.UT_GET_SDK_PLATFORM] = nameof(HVCPlatform.android_max);
        HVUCallback.Instance.Init();
        new SceneObject("sdk").AddComponent<HelvoSDK>();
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
}
