/*
 * Carries the callback that UIBattleCast runs on a cancel; it may be null.
 */
namespace Gridhold;

public sealed class UIBattleCastArgs : UIBaseArgs
{
    public Action? onCancel;
}
