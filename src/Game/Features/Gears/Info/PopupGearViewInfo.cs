/*
 * Shows one gear, or one of its branches, from the args that OnOpen or a refresh event brings.
 * Init stores them, fills what stays fixed for that gear and ends in RefreshAll, which redraws
 * what can change. Level and star events run RefreshAll again and add a flourish. The methods
 * share args, isStarTab and shownPower, so Init has to run before any refresh. OnClose asks the
 * gear system first, and CloseForGood then drops the event listeners that OnOpen added.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>
/// All about one gear, and the place where it grows. The gear system decides everything; the popup shows it and hands
/// the touches on.
/// </summary>
public sealed partial class PopupGearViewInfo : PopupBase
{
    /// <summary>
    /// Below this level the star tab is locked, and the tip in OnTabStarLock names the same number.
    /// </summary>
    private const int LevelOfStarTab = 20;
    private const int StarsInRow = 5;

    [Authored] private readonly FooterSub footerSub = null!;
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly Label textLevel = null!;
    [Authored] private readonly Label textPower = null!;
    [Authored] private readonly Label textRarity = null!;
    [Authored] private readonly Image imgLight = null!;
    [Authored] private readonly Image imgIcon = null!;
    [Authored] private readonly Image imgRarity = null!;
    [Authored] private readonly Image imgDmgType = null!;
    [Authored] private readonly Image imgMode = null!;
    [Authored] private readonly GearStar gearStar = null!;
    [Authored] private readonly SceneObject tagContainer = null!;
    [Authored] private readonly TagView tagTemplate = null!;
    [Authored] private readonly SceneObject objDefenceOn = null!;
    [Authored] private readonly SceneObject objAttackOn = null!;
    [Authored] private readonly SceneObject objHubMode = null!;
    [Authored] private readonly SceneObject objBtnLeft = null!;
    [Authored] private readonly SceneObject objBtnRight = null!;
    [Authored] private readonly SceneObject objBranchView = null!;
    [Authored] private readonly SceneObject objPower = null!;
    [Authored] private readonly SceneObject objBtnPreview = null!;
    [Authored] private readonly SceneObject objPreviewPin = null!;
    [Authored] private readonly List<GearViewInfoSkill> listSkill = [];
    [Authored] private readonly List<GearViewInfoBranch> listBranch = [];
    [Authored] private readonly GearSkillInfo skillInfo = null!;
    [Authored] private readonly GearVideoInfo gearVideoInfo = null!;
    [Authored] private readonly GearViewStarUp gearViewStarUp = null!;
    [Authored] private readonly GearAudioHandler audioHandler = null!;
    [Authored] private readonly GearVFXHandler vfxHandler = null!;

    /// <summary>
    /// Null until Init has run; the properties below read it without a check.
    /// </summary>
    private UIGearItemArgs args = null!;
    /// <summary>
    /// The power last counted to, from which the next count starts.
    /// </summary>
    private int shownPower;

    /// <summary>
    /// Branches are only looked at: the upgrade, star and equip buttons and the shown gains all
    /// hang on this.
    /// </summary>
    private bool IsGrowing => args.IsOwned && !args.isBranch;

    private string GearName => args.gear.gearName;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        // The three handlers must match those in StopListening, or a closed popup would go on
        // answering events.
        EventManager.StartListening<UIGearItemArgs>(EventNameGear.EVENT_GEAR_INFO_REFRESH_UI, Init);
        EventManager.StartListening<UIGearItemArgs>(EventNameGear.EVENT_GEAR_INFO_LEVEL_CHANGE, OnLevelChange);
        EventManager.StartListening<UIGearItemArgs>(EventNameGear.EVENT_GEAR_INFO_STAR_CHANGE, OnStarChange);
        footerSub.Init(OnTabMain, OnTabStar, null, null);
        if (args is PopupGearViewInfoArgs info) Init(info.uIGearItemArgs);
        // Comes after Init, because ShowTab ends in RefreshButton, which reads args.
        footerSub.OnTab(0);
    }

    /// <summary>
    /// Nothing closes at this point: the gear system receives CloseForGood and decides when to call
    /// it.
    /// </summary>
    public override void OnClose() => GearSystem.Instance.OnCloseInfo(CloseForGood);

    /// <summary>
    /// Covers a popup that is destroyed without having been closed, whose handlers would otherwise
    /// stay registered.
    /// </summary>
    protected override void OnDestroy() => StopListening();

    /// <summary>Fills the popup with a gear, or with what it can become.</summary>
    private void Init(UIGearItemArgs args)
    {
        // Set first, since GearName, HasPawn and IsGrowing read it further down.
        this.args = args;
        GearArgs gear = args.gear;
        // Panels opened for the former gear are put away.
        objSummonInfo.Active = gearVideoInfo.Object.Active = skillInfo.Object.Active = false;
        objBtnLeft.Active = objBtnRight.Active = !args.isBranch;
        textName.Text = GearUtil.GetGearName(GearName, args.isBranch);
        string rarity = gear.rarity.ToString().ToLowerInvariant();
        textRarity.Text = GearLooks.RarityText(gear.rarity);
        GameAssetsManager.Instance.AssignSpriteUI("ui_shared_node_rarity_" + rarity, imgRarity);
        GameAssetsManager.Instance.AssignSpriteUI(Utility.GetGearRarityLightName(gear.rarity), imgLight);
        GameAssetsManager.Instance.AssignIcon(GearLooks.DamageTypeIcon(gear.damageType), imgDmgType);
        // Init runs again for another gear, so the old tags must go or they would pile up.
        tagContainer.DestroyChildren();
        foreach (string tag in gear.staticTags ?? []) tagTemplate.Clone(tagContainer).Init(tag);

        objBranchView.Active = gearStar.Object.Active = !args.isBranch;
        objPower.Active = objBtnPreview.Active = IsGrowing;
        objHubMode.Active = !args.isBranch && HasPawn && GlobalFeatureData.CheckIsUnlock(FeatureType.Dungeon);
        // Must come before RefreshAll, where RefreshLevel asks the skill views about the names
        // stored here.
        InitSkills();
        if (!args.isBranch)
        {
            // Branches count from 1, so the first view of a gear named 101 gets the key 101_5_1.
            for (int i = 0; i < listBranch.Count; i++) listBranch[i].Init(GearName, i + 1);
        }
        // Starts at the power of the new gear, so that RefreshLevel does not count from that of
        // the former one.
        shownPower = PowerSystem.Instance.GetGearPower(GearName);
        // Paging from a gear of level 25 to one of level 10, or on to a branch, would leave a
        // locked star tab open, so the popup goes back to the first tab.
        if (isStarTab && (args.isBranch || args.levelData.level < LevelOfStarTab)) JumpToTab(0);
        RefreshAll();
    }

    private void InitSkills()
    {
        for (int i = 0; i < listSkill.Count; i++)
        {
            // A missing list counts as empty. Spare views are hidden, and skills beyond the number
            // of views are not shown.
            bool hasSkill = i < (args.listSkill?.Count ?? 0);
            listSkill[i].SetActive(hasSkill);
            if (!hasSkill) continue;
            listSkill[i].Init(args.listSkill![i]);
            listSkill[i].SetClickAction(OnClickSkill);
        }
    }

    private void RefreshAll()
    {
        RefreshLevel();
        gearStar.Init(args.starData.star, StarsInRow);
        RefreshIcon();
        RefreshAttr();
        RefreshAscend();
        RefreshButton();
        RefreshPreviewPin();
    }

    private void RefreshLevel()
    {
        int level = args.levelData.level;
        objStarTabLock.Active = level < LevelOfStarTab;
        for (int i = 0; i < (args.listSkill?.Count ?? 0) && i < listSkill.Count; i++)
        {
            // For a branch, or a gear not owned, ownership alone locks or opens all the skills; an
            // owned gear goes by its level, skill by skill.
            if (args.isBranch || !args.IsOwned) listSkill[i].SetLock(!args.IsOwned);
            else listSkill[i].CheckUnlock(level);
        }
        // An owned gear at level 12 shows 12/20 when the next star needs level 20. One not owned
        // shows 1, in line with ShownLevel.
        textLevel.Text = args.IsOwned ? string.Create(CultureInfo.InvariantCulture, $"{level}/{args.starData.needLevel}") : "1";
        int power = PowerSystem.Instance.GetGearPower(GearName);
        Tween.Kill(textPower);
        // Counts from the last power to the new one, such as 500 to 530. SetTarget ties the count
        // to the label, so that the Kill above finds it when upgrades follow quickly.
        Tween.Count(shownPower, power, 0.4f, now => textPower.SetNumber(now)).SetTarget(textPower);
        shownPower = power;
    }

    private void OnLevelChange(UIGearItemArgs changed)
    {
        Cheer(textLevel.Object);
        Cheer(imgIcon.Object);
        // Draws from args as Init stored it, so the new level must have reached that object before
        // the event.
        RefreshAll();
    }

    private void OnStarChange(UIGearItemArgs changed)
    {
        RefreshAll();
        gearViewStarUp.Object.Active = true;
        // Only this view gets the args of the event; the redraw above reads the stored ones.
        gearViewStarUp.Init(changed);
    }

    /// <summary>A gear grows with its level. In attack mode its pawn is in front, and the gear on the switch.</summary>
    private void RefreshIcon()
    {
        // A gear without a pawn is drawn as in defence, whatever the shared mode says.
        bool isDefence = TempData.currentGearMode == GearMode.Defence || !HasPawn;
        string gearIcon = args.isBranch ? "gear_" + GearName : GearLooks.IconByLevel(GearName, args.levelData.level);
        string pawnIcon = "pawn_" + GearName;
        if (isDefence || args.isBranch) GameAssetsManager.Instance.AssignPicture(gearIcon, imgIcon);
        else GameAssetsManager.Instance.AssignIcon(pawnIcon, imgIcon);
        // The switch shows the face that a touch would bring: the pawn in defence, the gear in
        // attack.
        if (!args.isBranch && HasPawn) GameAssetsManager.Instance.AssignIcon(isDefence ? pawnIcon : gearIcon, imgMode);
        // Pawns are drawn small.
        imgIcon.Object.LocalScale = new Vector2(isDefence ? 1f : 0.7f);
        objDefenceOn.Active = isDefence;
        objAttackOn.Active = !isDefence;
    }

    private void RefreshPreviewPin() => objPreviewPin.Active = GearSystem.Instance.OnCheckVideoRewardPin(GearName);

    private static void Cheer(SceneObject shown)
    {
        // Completing the old punch brings the scale to its end value first. Cut off midway, it
        // would leave the object at a wrong size for the next punch to start from.
        Tween.Kill(shown, complete: true);
        shown.TweenPunchScale(0.25f, 0.35f);
    }

    private void StopListening()
    {
        // Delegates are equal when target and method are the same, so naming the methods again
        // removes what OnOpen added.
        EventManager.StopListening<UIGearItemArgs>(EventNameGear.EVENT_GEAR_INFO_REFRESH_UI, Init);
        EventManager.StopListening<UIGearItemArgs>(EventNameGear.EVENT_GEAR_INFO_LEVEL_CHANGE, OnLevelChange);
        EventManager.StopListening<UIGearItemArgs>(EventNameGear.EVENT_GEAR_INFO_STAR_CHANGE, OnStarChange);
    }

    private void CloseForGood()
    {
        // Listeners go first, so no gear event reaches the popup once it is closed.
        StopListening();
        base.OnClose();
    }
}

public sealed class PopupGearViewInfoArgs : PopupArgs
{
    /// <summary>
    /// Must be set before the popup opens, as Init reads the gear from it without a null check.
    /// </summary>
    public UIGearItemArgs uIGearItemArgs = null!;
}
