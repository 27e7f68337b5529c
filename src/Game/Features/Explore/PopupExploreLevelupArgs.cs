/*
 * Adds nothing to PopupArgs, as the popup reads the level itself.
 */
namespace Gridhold;

public sealed class PopupExploreLevelupArgs : PopupArgs;
