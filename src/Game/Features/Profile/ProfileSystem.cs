namespace Gridhold;

/// <summary>The player's name, avatar and frame.</summary>
public sealed class ProfileSystem : Singleton<ProfileSystem>
{
    public const string DEFAULT_AVATAR = "avatar_001";
    public const string DEFAULT_AVATAR_FRAME = "avatar_frame_01";

    private UserProfile userProfile = null!;

    /// <summary>The story that waits for the first visit to end.</summary>
    private Action? onComplete;

    /// <summary>What the change popups have marked; it counts when it is confirmed.</summary>
    public string selectedAvatar { get; private set; } = "";

    public string selectedAvatarFrame { get; private set; } = "";

    private static Dictionary<string, AvatarFrameData> Frames => GameData.allAvatarFrame.dictAvatarFrameData;

    private AvatarFrameData? Frame => Frames.GetValueOrDefault(userProfile.userFrame ?? "");

    /// <summary>Gives a new player a name and a face.</summary>
    public void Init()
    {
        userProfile = GameData.userData.userProfile;
        UserAccount account = GameData.userData.userAccount;
        // Whoever plays without a service has a number all the same.
        if (account.userID == 0) account.userID = Rng.Looks.Range(10_000, 100_000);
        if (string.IsNullOrEmpty(userProfile.userName))
        {
            string number = $"{account.userID:D4}";
            userProfile.userName = LocalizationUtility.GetLocalization("mapping/character/mapping_character_main") + number[^4..];
        }
        if (!GameData.allAvatar.GetPlayerAvatarNameList().Contains(userProfile.userAvatar ?? "")) userProfile.userAvatar = DEFAULT_AVATAR;
        if (Frame is null) userProfile.userFrame = DEFAULT_AVATAR_FRAME;
        ResetSelected();
    }

    public void Open() => OpenPage().Forget();

    /// <summary>Asks a new player for a name and a face.</summary>
    public void OpenProfileID(Action onComplete) => OpenStartup(onComplete).Forget();

    public void OnCloseProfileID()
    {
        Action? callback = onComplete;
        onComplete = null;
        callback?.Invoke();
    }

    public void RefreshUI() => EventManager.TriggerEvent(EventNameProfile.EVENT_PROFILE_REFRESH_UI, CurrentArgs());

    public void SetUserName(string userName)
    {
        userProfile.userName = userName;
        OnChanged();
    }

    /// <summary>Takes the marked avatar. The callback runs only if the player has it.</summary>
    public void SetUserAvatar(Action? onConfirm)
    {
        if (!CheckUnlocked(AvatarSystem.Instance.IsAvatarUnlocked(selectedAvatar))) return;
        onConfirm?.Invoke();
        userProfile.userAvatar = selectedAvatar;
        EventManager.TriggerEvent(EventNameProfile.EVENT_PROFILE_STARTUP_REFRESH_UI, new UIProfileArgs { userAvatar = selectedAvatar });
        OnChanged();
    }

    public void SetUserAvatarFrame(Action? onConfirm)
    {
        if (!CheckUnlocked(AvatarSystem.Instance.IsAvatarFrameUnlocked(selectedAvatarFrame))) return;
        onConfirm?.Invoke();
        userProfile.userFrame = selectedAvatarFrame;
        OnChanged();
    }

    public void OnSelectAvatar(string avatarName) => selectedAvatar = avatarName;

    public void OnSelectAvatarFrame(string avatarFrameName) => selectedAvatarFrame = avatarFrameName;

    /// <summary>Marks what the player has on, so that confirming without a choice changes nothing.</summary>
    public void ResetSelected() => (selectedAvatar, selectedAvatarFrame) = (userProfile.userAvatar!, userProfile.userFrame!);

    /// <summary>What the frame around the avatar adds to the gears.</summary>
    public float GetAvatarFrameGearAttackBonus() => Frame?.gearAttackBonus ?? 0f;

    /// <summary>What the frame around the avatar adds to the ship.</summary>
    public int GetAvatarFrameBaseHealthBonus() => Frame?.baseHealthBonus ?? 0;

    private static bool CheckUnlocked(bool isUnlocked)
    {
        if (!isUnlocked) TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("generic/locked"));
        return isUnlocked;
    }

    private void OnChanged()
    {
        HeaderControl.OnRefreshProfile();
        RefreshUI();
        ActionArgs.Raise(ActionType.ChangeProfile);
    }

    private async Task OpenPage()
    {
        await UIMain.Instance.OpenUI("profile", UIPageType.Normal);
        HeaderControl.OnShowUIHideHub("ui_profile", null);
        RefreshUI();
    }

    private async Task OpenStartup(Action onComplete)
    {
        this.onComplete = onComplete;
        await UIMain.Instance.OpenUI("profile_id", UIPageType.Normal);
        EventManager.TriggerEvent(EventNameProfile.EVENT_PROFILE_STARTUP_INIT_UI, CurrentArgs());
    }

    private UIProfileArgs CurrentArgs() => new() { userName = userProfile.userName ?? "", userAvatar = userProfile.userAvatar! };
}
