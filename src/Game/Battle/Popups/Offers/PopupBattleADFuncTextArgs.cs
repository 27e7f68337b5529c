namespace Gridhold;

/// <summary>An offer to watch an ad for something.</summary>
public sealed class PopupBattleADFuncTextArgs : PopupArgs
{
    public string text = "";
    public int count;
    public int maxCount;
    public Action? onWatchAD;
    public AdType adType;
}
