namespace Gridhold;

/// <summary>Each place in "all_ad" that promises a reward must have a video, or the player is always refused.</summary>
internal sealed class AdCheck : ContentCheck
{
    public override int Order => 21;

    public override void Run(Action<string> fault)
    {
        foreach (ContentRow row in RowSets.Rows(typeof(AdData)))
        {
            string node = ((AdData)row.Row).hvNode.ToString();
            if (node.StartsWith("v_", StringComparison.Ordinal) && !HasVideo(node)) fault($"{row.File}(1): {row.Key}: {node} has no video in content/strategy that can be offered");
        }
    }

    private static bool HasVideo(string node) => HVOPStrategy.Instance.GetOPSNodeByName(node)?.GetStrategyDics()
        .Where(static choice => HVUtil.ParseInt(choice.Value) > 0)
        .Select(static choice => HVOPStrategy.Instance.GetOPSItemByName_2(choice.Key))
        .Any(static item => item is { Style: HVCOPSStyle.video, GROUP.Length: > 0, CONDITION: "" }) == true;
}
