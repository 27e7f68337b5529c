namespace Gridhold;

/// <summary>The player's name, avatar and frame.</summary>
public sealed class ProfileSystem : Singleton<ProfileSystem>
{
    private const string DefaultAvatar = "avatar_001";
    private const string DefaultFrame = "avatar_frame_01";

    /// <summary>Gives a new player a name and a face.</summary>
    public void Init()
    {
        UserProfile profile = GameData.userData.userProfile;
        if (string.IsNullOrEmpty(profile.userName))
        {
            string number = $"{GameData.userData.userAccount.userID:D4}";
            profile.userName = LocalizationUtility.GetLocalization("mapping/character/mapping_character_main") + number[^4..];
        }
        if (!GameData.allAvatar.dictAvatarData.TryGetValue(profile.userAvatar ?? "", out AvatarData? avatar) || avatar.avatarType != AvatarType.Player)
        {
            profile.userAvatar = DefaultAvatar;
        }
        if (string.IsNullOrEmpty(profile.userFrame)) profile.userFrame = DefaultFrame;
    }

    /// <summary>What the frame around the avatar adds to the gears.</summary>
    public float GetAvatarFrameGearAttackBonus() => Frame?.gearAttackBonus ?? 0f;

    /// <summary>What the frame around the avatar adds to the ship.</summary>
    public int GetAvatarFrameBaseHealthBonus() => Frame?.baseHealthBonus ?? 0;

    private static AvatarFrameData? Frame => GameData.allAvatarFrame.dictAvatarFrameData.GetValueOrDefault(GameData.userData.userProfile.userFrame ?? "");

    public void Open() => TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("generic/coming_soon"));
}
