/*
 * Brings the player's unlock lists up to date with the loaded avatar and frame tables, which must
 * be there before Init.
 */
namespace Gridhold;

/// <summary>Which avatars and frames the player may choose.</summary>
public sealed class AvatarSystem : Singleton<AvatarSystem>
{
    public void Init()
    {
        UserAvatar user = GameData.userData.userAvatar;
        Unlock(user.listUnlockedAvatar, GameData.allAvatar.dictAvatarData.Values.Where(row => row.avatarType == AvatarType.Player).Select(row => row.avatarName));
        Unlock(user.listUnlockedAvatarFrame, GameData.allAvatarFrame.dictAvatarFrameData.Values.Where(row => row.isDefault).Select(row => row.avatarFrameName));
    }

    /// <summary>
    /// Except skips names already held and repeats: with "a" unlocked, "a", "b", "b" adds one "b".
    /// Running Init again therefore adds nothing.
    /// </summary>
    private static void Unlock(List<string> unlocked, IEnumerable<string> names) => unlocked.AddRange(names.Except(unlocked).ToArray());
}
