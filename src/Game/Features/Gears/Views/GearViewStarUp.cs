/*
 * Init plays the sound, fills in the stars, both levels and the picture, and then holds the panel
 * open for closeDelay. Until the tween calls EnableClose, OnClose does nothing.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>Celebrates a new star and the levels it opens.</summary>
public sealed class GearViewStarUp : Component
{
    public float closeDelay = 1f;

    [Authored] private readonly GearStar gearStar = null!;
    [Authored] private readonly Label textPreLevel = null!;
    [Authored] private readonly Label textNextLevel = null!;
    [Authored] private readonly Image imgIcon = null!;

    private bool canClose;
    private Tween delay;

    public void Init(UIGearItemArgs args)
    {
        AudioControl.Instance.PlaySFX("sfx_ui_starup");
        gearStar.Init(args.starData.star, 5);
        textPreLevel.Text = args.levelData.level.ToString(CultureInfo.InvariantCulture);
        textNextLevel.Text = args.starData.needLevel.ToString(CultureInfo.InvariantCulture);
        // The picture's number is kept within 1 to 4, so star 5 shows picture 4 and star 0 shows
        // picture 1.
        GameAssetsManager.Instance.AssignPicture($"gear_{args.gear.gearName}_{Math.Clamp(args.starData.star, 1, 4)}", imgIcon);
        canClose = false;
        // A delay left from an earlier Init would otherwise allow closing too soon.
        delay.Kill();
        delay = Tween.Call(closeDelay, EnableClose);
    }

    public void EnableClose() => canClose = true;

    public void OnClose()
    {
        if (canClose) Object.Active = false;
    }
}
