namespace Gridhold;

/// <summary>What the crew offers to do, and how often it still would in this wave.</summary>
public sealed class PopupBattleADFuncTextArgs : PopupArgs
{
    public string text = "";
    public int count;
    public int maxCount;
    public Action? onWatchAD;
    public AdType adType;
}
