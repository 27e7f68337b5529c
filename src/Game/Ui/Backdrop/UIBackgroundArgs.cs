/*
 * Carries the theme's name for a refresh; show and hide leave it null.
 */
namespace Gridhold;

public sealed class UIBackgroundArgs : UIBaseArgs
{
    public string? themeName;
}
