namespace Gridhold;

public sealed class PopupBattleBioInfoArgs : PopupArgs
{
    /// <summary>The unit to show.</summary>
    public UnitArgs unitArgs = null!;
}
