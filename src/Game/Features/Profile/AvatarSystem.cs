/*
 * Keeps the unlocked avatars and frames as lists of names in the player's data. Init must run
 * before anything else here, as it fetches the record that the other methods use.
 */
namespace Gridhold;

/// <summary>Which avatars and frames the player may choose. What was unlocked once stays.</summary>
public sealed class AvatarSystem : Singleton<AvatarSystem>
{
    private UserAvatar userAvatar = null!;

    public void Init()
    {
        userAvatar = GameData.userData.userAvatar;
        // Runs on each Init, so a player avatar newly added to the table opens by itself; of the
        // frames, only default ones do.
        foreach (string avatar in GameData.allAvatar.GetPlayerAvatarNameList()) UnlockAvatar(avatar);
        foreach (AvatarFrameData frame in GameData.allAvatarFrame.dictAvatarFrameData.Values)
        {
            if (frame.isDefault) UnlockAvatarFrame(frame.avatarFrameName);
        }
    }

    public bool IsAvatarUnlocked(string avatarName) => userAvatar.listUnlockedAvatar.Contains(avatarName);

    public bool IsAvatarFrameUnlocked(string avatarFrameName) => userAvatar.listUnlockedAvatarFrame.Contains(avatarFrameName);

    public void UnlockAvatar(string avatarName)
    {
        // Keeps names unique, however often Init repeats.
        if (!IsAvatarUnlocked(avatarName)) userAvatar.listUnlockedAvatar.Add(avatarName);
    }

    public void UnlockAvatarFrame(string avatarFrameName)
    {
        if (!IsAvatarFrameUnlocked(avatarFrameName)) userAvatar.listUnlockedAvatarFrame.Add(avatarFrameName);
    }
}
