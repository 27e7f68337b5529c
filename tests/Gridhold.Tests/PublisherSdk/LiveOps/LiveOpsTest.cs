using Gridhold.PublisherSdk;

namespace Gridhold.Tests.PublisherSdk;

/// <summary>The SDK with a known time and a strategy of the test's own.</summary>
public abstract class LiveOpsTest : SdkTest
{
    protected LiveOpsTest() => HVUtil.Random = new Rng(1);

    /// <summary>Loads a document. Single quotes stand for double ones.</summary>
    protected static void Load(string json) => HVOPStrategy.Instance.Use(json.Replace('\'', '"'));

    protected static string? Ask(string node, string? parameters = null) => HVOPSMgr.Instance.GetOPSItem(node, parameters)?.m_HVOPSItemModel!.ID;
}
