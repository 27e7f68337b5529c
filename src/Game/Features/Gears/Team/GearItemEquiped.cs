/*
 * Draws one slot of the team and turns a click on it into a request to GearSystem. Init sets the
 * data and the mode, and both decide with isEquiping what a click does: swap in the offered gear,
 * change the edited team, or open the gear that is shown. OnEquiping starts an endless pulse that
 * lasts until OnEquipingEnd or the next Init. The cover methods only set animation triggers; the
 * caller has to wait CoverSeconds before it changes what lies beneath.
 */
using System.Collections;

namespace Gridhold;

/// <summary>A slot of the gear team.</summary>
public sealed class GearItemEquiped : Component
{
    /// <summary>The time the cover needs to close.</summary>
    public const double CoverSeconds = 0.2;

    [Authored] private readonly Animator animatorCover = null!;
    [Authored] private readonly SceneObject objContent = null!;
    [Authored] private readonly SceneObject objEmpty = null!;
    [Authored] private readonly Image imgLight = null!;
    [Authored] private readonly Image imgBanner = null!;
    [Authored] private readonly Image imgIcon = null!;
    [Authored] private readonly Image imgShape = null!;
    [Authored] private readonly Image imgDmgType = null!;
    [Authored] private readonly Label textLevel = null!;
    [Authored] private readonly Label textName = null!;

    /// <summary>
    /// Locked by default, so a click before Init does nothing.
    /// </summary>
    private UIGearEquipedItemArgs data = new();
    private bool isEdit;
    private bool isEquiping;

    public void Init(UIGearEquipedItemArgs data, bool isEdit)
    {
        (this.data, this.isEdit) = (data, isEdit);
        // A slot is drawn again and again, and may still be pulsing from an offer.
        OnEquipingEnd();
        objContent.Active = data.isUnlocked && !data.isEmpty;
        objEmpty.Active = data.isUnlocked && data.isEmpty;
        // A locked slot shows neither object, an empty one only objEmpty. Neither may go on,
        // because the lookup below throws for a name that the table lacks.
        if (!objContent.Active) return;
        GearArgs gear = GameData.AllGear[GearType.Gear][data.gearName];
        GameAssetsManager.Instance.AssignIcon($"gear_{data.gearName}_1", imgIcon);
        imgIcon.Object.LocalScale = GearUtil.GetGearIconLocalScale(data.shape);
        GearLooks.AssignMarks(gear, imgShape, imgDmgType);
        textLevel.Text = LocalizationUtility.GetDynamicLevelText(data.level);
        textName.Text = GearUtil.GetGearName(data.gearName, false);
        GameAssetsManager.Instance.AssignSpriteUI(Utility.GetGearRarityLightName(data.rarity), imgLight);
        GameAssetsManager.Instance.AssignSpriteUI(Utility.GetGearRarityBannerName(data.rarity), imgBanner);
    }

    /// <summary>Offers itself as the place for a gear.</summary>
    public void OnEquiping()
    {
        // Stops an earlier pulse, so that two never run at once and the scale starts from one.
        OnEquipingEnd();
        isEquiping = true;
        Object.TweenScale(1.08f, 0.5f).SetLoops(-1, LoopKind.Yoyo).SetEase(Ease.InOutSine);
    }

    public void OnEquipingEnd()
    {
        isEquiping = false;
        // Killed before the scale is reset, or the running tween would go on changing it.
        Tween.Kill(Object);
        Object.LocalScale = Vector2.One;
    }

    public void OnCoverClose() => animatorCover.SetTrigger("close");

    public void OnCoverOpen() => animatorCover.SetTrigger("open");

    private void OnClick()
    {
        if (!data.isUnlocked) return;
        // Asked before the empty check, so an offer is answered first. While editing, the pulse is
        // only a hint and the click goes on to ChangeEditByEquipIndex.
        if (isEquiping && !isEdit) StartRoutine(TakeGear());
        else if (data.isEmpty) return;
        else if (isEdit) GearSystem.Instance.ChangeEditByEquipIndex(data.equipIndex, data.gearName);
        else GearSystem.Instance.OnCLickEquiped(data.gearName);
    }

    /// <summary>
    /// The team changes and the page refreshes only after the cover has had its time to close.
    /// OnActing and StopActing must stay paired around the wait.
    /// </summary>
    private IEnumerator TakeGear()
    {
        OnCoverClose();
        ActingSystem.Instance.OnActing();
        yield return Pause.Real(CoverSeconds);
        GearSystem.Instance.OnClickByEquiping(data.equipIndex);
        GearSystem.Instance.RefreshUI(true);
        ActingSystem.Instance.StopActing();
        OnCoverOpen();
    }
}
