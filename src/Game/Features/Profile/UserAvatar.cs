/*
 * Holds the unlocked avatars and frames by name; InitData replaces both lists with empty ones.
 */
namespace Gridhold;

public sealed class UserAvatar
{
    public List<string> listUnlockedAvatar = null!;
    public List<string> listUnlockedAvatarFrame = null!;

    public void InitData()
    {
        listUnlockedAvatar = [];
        listUnlockedAvatarFrame = [];
    }
}
