/*
 * Carries the key of the unlocked base to its popup.
 */
namespace Gridhold;

public sealed class PopupBattleBaseUnlockArgs : PopupArgs
{
    public string battleBaseName = "";
}
