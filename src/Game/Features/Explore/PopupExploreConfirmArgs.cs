/*
 * Carries the step to run once the player agrees; null runs nothing.
 */
namespace Gridhold;

public sealed class PopupExploreConfirmArgs : PopupArgs
{
    public Action? onConfirm;
}
