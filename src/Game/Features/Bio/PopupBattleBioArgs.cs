namespace Gridhold;

public sealed class PopupBattleBioArgs : PopupArgs
{
    /// <summary>The enemies met for the first time.</summary>
    public List<string> listBioName = [];
}
