/*
 * Carries a name and an avatar to the profile pages; an avatar change leaves the name empty.
 */
namespace Gridhold;

public sealed class UIProfileArgs : UIBaseArgs
{
    public string userName = "";
    public string userAvatar = "";
}
