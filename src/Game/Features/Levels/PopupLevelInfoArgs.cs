/*
 * Carries the chapter and level numbers that PopupLevelInfo turns into a key.
 */
namespace Gridhold;

public sealed class PopupLevelInfoArgs : PopupArgs
{
    public int chapterID;
    public int levelID;
}
