namespace Gridhold.Tests;

/// <summary>Sets the ranking client up, with a component to run its requests, and leaves it as it was.</summary>
public abstract class RankingTest : GameTest
{
    protected RankingTest()
    {
        Sdk.Init("abc", "7", "de");
        Sdk.setMonBehaviour(new SceneObject("Ranking").AddComponent<Runner>());
    }

    protected static HVRaninSDK Sdk => HVRaninSDK.Instance;

    public override void Dispose()
    {
        HVRURLConfig.SetAddresses("");
        Sdk.setInLan(false);
        Sdk.setMonBehaviour(null);
        HVRWebRequestMgr.Instance.WentAway = null;
        base.Dispose();
    }

    private sealed class Runner : Component;
}
