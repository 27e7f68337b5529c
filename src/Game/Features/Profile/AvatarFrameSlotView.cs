/*
 * Draws one avatar frame with its bonuses and its lock, and makes it the chosen one on a click.
 * PopupChangeAvatarFrame clones a slot for each frame and calls Init, which has to come before any
 * click, as OnClick needs the stored frame and popup. A click hands the frame's name to
 * ProfileSystem; the popup's confirm button then asks for it to be set.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>A frame that the player may wear, with what it adds to battles.</summary>
public sealed class AvatarFrameSlotView : Component
{
    [Authored] private readonly Image iconAvatar = null!;
    [Authored] private readonly Image iconAvatarFrame = null!;
    [Authored] private readonly SceneObject objSelected = null!;
    [Authored] private readonly SceneObject objLock = null!;
    [Authored] private readonly Label textUnlockConditionDescription = null!;
    [Authored] private readonly Label textGearAttackBonus = null!;
    [Authored] private readonly Label textBaseHealthBonus = null!;

    private AvatarFrameData avatarFrameData = new();
    private PopupChangeAvatarFrame instance = null!;

    /// <summary>
    /// The bonus is a fraction, and what is left below a whole percent is cut off, not rounded:
    /// 0.125 gives "+12%".
    /// </summary>
    public static string FormatAttack(float bonus) => string.Create(CultureInfo.InvariantCulture, $"+{(int)(bonus * 100f)}%");

    public static string FormatHealth(int bonus) => string.Create(CultureInfo.InvariantCulture, $"+{bonus}");

    public void Init(AvatarFrameData avatarFrameData, PopupChangeAvatarFrame instance)
    {
        (this.avatarFrameData, this.instance) = (avatarFrameData, instance);
        string frame = avatarFrameData.avatarFrameName;
        // The mark starts on the frame worn now and moves with clicks.
        objSelected.Active = GameData.userData.userProfile.userFrame == frame;
        GameAssetsManager.Instance.AssignIcon(GameData.userData.userProfile.userAvatar!, iconAvatar);
        GameAssetsManager.Instance.AssignSpriteUI("ui_" + frame, iconAvatarFrame);
        objLock.Active = !AvatarSystem.Instance.IsAvatarFrameUnlocked(frame);
        textUnlockConditionDescription.Text = LocalizationUtility.GetLocalization(avatarFrameData.unlockConditionDescription);
        textGearAttackBonus.Text = FormatAttack(avatarFrameData.gearAttackBonus);
        textBaseHealthBonus.Text = FormatHealth(avatarFrameData.baseHealthBonus);
    }

    public void ResetSelected() => objSelected.Active = false;

    private void OnClick()
    {
        // The popup clears the marks of all its slots, this one too, so its own mark has to be set
        // afterwards.
        instance.OnResetSelected();
        ProfileSystem.Instance.OnSelectAvatarFrame(avatarFrameData.avatarFrameName);
        objSelected.Active = true;
    }
}
