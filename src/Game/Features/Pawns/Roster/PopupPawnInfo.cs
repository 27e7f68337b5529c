/*
 * Fills a popup with one pawn's name, icon, stars, skills and level track, and hands clicks on to
 * PawnSystem. RefreshUI is the way in for each pawn: OnOpen calls it with the popup's args, and
 * the refresh event calls it again with later ones. It stores the pawn in currentSlotArgs, which
 * the other Refresh methods and the click handlers read, so it has to be set before they run.
 * Raising a level or a star gives PawnSystem a callback that redraws just the parts concerned.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>One pawn of the roster, which grows here.</summary>
public sealed class PopupPawnInfo : PopupBase
{
    /// <summary>
    /// The track starts anew at each multiple of this; RefreshLevel sets its labels five levels
    /// apart.
    /// </summary>
    private const int LEVELS_IN_TRACK = 20;
    private const float BAR_SECONDS = 0.01f;

    /// <summary>Stars from which each skill is open; the first comes with the pawn.</summary>
    private static readonly int[] skillStars = [0, 6, 12];

    [Authored] private readonly Label textName = null!;
    [Authored] private readonly Label textRarity = null!;
    [Authored] private readonly Label textCoin = null!;
    [Authored] private readonly Label textLevel = null!;
    [Authored] private readonly Label textStarUp = null!;
    [Authored] private readonly Label textUpgrade = null!;
    [Authored] private readonly Image imgIcon = null!;
    [Authored] private readonly List<Label> listTextLevel = [];
    [Authored] private readonly SlicedBar slicedBarLevel = null!;
    [Authored] private readonly SlicedBar slicedBarStar = null!;
    [Authored] private readonly SceneObject objStarUp = null!;
    [Authored] private readonly SceneObject objStarUpMain = null!;
    [Authored] private readonly SceneObject objBtnUpgrade = null!;
    [Authored] private readonly SceneObject objBtnStarUp = null!;
    [Authored] private readonly PawnStarComponent petStar = null!;
    [Authored] private readonly List<PawnSkillSlot> listPetSkillSlot = [];
    [Authored] private readonly PawnSkillInfo petSkillInfo = null!;

    /// <summary>
    /// Starts as an empty pawn, not null, so handlers can read it even if OnOpen got args of
    /// another type.
    /// </summary>
    private UIPawnSlotArgs currentSlotArgs = new();

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        foreach (PawnSkillSlot slot in listPetSkillSlot) slot.Init(OnClickSkillInfo);
        if (args is PopupPawnInfoArgs info) RefreshUI(info.pawnArgs);
        // The handler that made the first fill also takes later refreshes. OnClose and OnDestroy
        // must name the same event and method to remove it.
        EventManager.StartListening<UIPawnSlotArgs>(EventNamePawn.EVENT_PAWN_REFRESH_INFO_UI, RefreshUI);
    }

    public override void OnClose()
    {
        // Stops listening before PawnSystem refreshes, so an event raised by that refresh can't
        // redraw a popup that is closing.
        EventManager.StopListening<UIPawnSlotArgs>(EventNamePawn.EVENT_PAWN_REFRESH_INFO_UI, RefreshUI);
        PawnSystem.Instance.Refresh();
        base.OnClose();
    }

    /// <summary>
    /// Covers an object destroyed without OnClose; a subscription left behind would call into dead
    /// labels.
    /// </summary>
    protected override void OnDestroy() => EventManager.StopListening<UIPawnSlotArgs>(EventNamePawn.EVENT_PAWN_REFRESH_INFO_UI, RefreshUI);

    private void OnClickLeft() => PawnSystem.Instance.OnChangeInfo(true);

    private void OnClickRight() => PawnSystem.Instance.OnChangeInfo(false);

    /// <summary>
    /// RefreshLevel reads currentSlotArgs, so the new level has to be in there by the time the
    /// callback runs.
    /// </summary>
    private void OnClickUpgrade() => PawnSystem.Instance.OnUpgrade(RefreshLevel);

    private void OnClickOpenStarUp()
    {
        objStarUp.Active = true;
        RectLayout main = objStarUpMain.Rect!;
        // The resting place is read before the panel is moved 1000 units away, as it is the target
        // that the tween returns to.
        Vector2 place = main.AnchoredPosition;
        main.AnchoredPosition = place - new Vector2(0f, 1000f);
        objStarUpMain.TweenAnchored(place, 0.5f).SetEase(Ease.OutBack);
        RefreshStarUp();
    }

    private void OnClickCloseStarUp()
    {
        // Completing the tween puts the panel at its resting place. Stopped midway, it would stay
        // there, and the next opening would take that spot for the resting place.
        Tween.Kill(objStarUpMain, complete: true);
        objStarUp.Active = false;
        // RefreshStarUp lit the light numbered by the current star, so the same number puts it
        // out.
        petStar.StopLight(currentSlotArgs.starArgs.star);
    }

    /// <summary>All skills are told together.</summary>
    private void OnClickSkillInfo()
    {
        // Abilities and skillStars go together by position: the first ability opens at 0 stars,
        // the second at 6, the third at 12.
        petSkillInfo.Init(currentSlotArgs.pawnData._abilities, skillStars, currentSlotArgs.starArgs.star);
        petSkillInfo.Object.Active = true;
    }

    private void OnClickStarUp() => PawnSystem.Instance.OnStarUp(() =>
    {
        // The callback counts on the star having been raised already, while the light still burns
        // under the old number. From star 3 to 4, light 3 goes out here, and RefreshStarUp then
        // lights 4.
        petStar.StopLight(currentSlotArgs.starArgs.star - 1);
        RefreshStarUp();
        RefreshSkill();
    });

    private void RefreshUI(UIPawnSlotArgs pawn)
    {
        currentSlotArgs = pawn;
        // Another pawn may come in while the star panel or the skill text is open, so both are
        // shut before the new data is drawn.
        objStarUp.Active = petSkillInfo.Object.Active = false;
        textName.Text = LocalizationUtility.GetLocalization(pawn.pawnData.displayName);
        // Localization keys are lower case, unlike the enum's names: Rarity.Rare gives
        // "generic/rarity/generic_rarity_rare".
        textRarity.Text = LocalizationUtility.GetLocalization($"generic/rarity/generic_rarity_{pawn.pawnData.rarity}".ToLowerInvariant());
        GameAssetsManager.Instance.AssignIcon(pawn.pawnData.pawnName, imgIcon);
        petStar.SetStar(pawn.starArgs.star);
        RefreshSkill();
        RefreshLevel();
        objBtnStarUp.Active = pawn.levelArgs.level > 0;
        // Has to follow RefreshLevel, which turns on either the button or the text. A pawn at
        // level 0 is not unlocked yet and shows neither.
        if (pawn.levelArgs.level == 0) objBtnUpgrade.Active = textUpgrade.Object.Active = false;
    }

    private void RefreshSkill()
    {
        for (int i = 0; i < listPetSkillSlot.Count; i++)
        {
            // Level 0 locks every slot, even the first, which needs no stars. An unlocked pawn
            // with 6 stars has slots 0 and 1 open and slot 2 locked. The slots may not outnumber
            // skillStars, or the index runs out of range.
            listPetSkillSlot[i].SetLock(currentSlotArgs.levelArgs.level == 0 || currentSlotArgs.starArgs.star < skillStars[i]);
        }
    }

    private void RefreshLevel()
    {
        UIPawnLevelArgs level = currentSlotArgs.levelArgs;
        int passed = level.level % LEVELS_IN_TRACK;
        // Level 47 has passed 7 of its track, so the labels start at 40 and go on with 45 and 50,
        // and the bar fills to 0.35. Level 40 begins a new track with an empty bar.
        for (int i = 0; i < listTextLevel.Count; i++) listTextLevel[i].SetNumber(level.level - passed + (5 * i));
        slicedBarLevel.OnSetFill((float)passed / LEVELS_IN_TRACK, BAR_SECONDS);
        textCoin.Text = Utility.FormatTextColor(ItemSystem.Instance.GetItemNum(ConstantItem.TOKEN_PET), level.needCount);
        textLevel.SetNumber(level.level);
        objBtnUpgrade.Active = level.canUpgrade;
        textUpgrade.Object.Active = !level.canUpgrade;
        // Names the chapter after the current one, since CheckCanUpgrade allows 20 levels per
        // chapter: in chapter 2 levels stop at 40, and the text says 3.
        textUpgrade.Text = string.Create(CultureInfo.InvariantCulture, $"{LocalizationUtility.GetLocalization("feature/sector")} {GameData.ChapterID + 1}");
    }

    private void RefreshStarUp()
    {
        UIPawnStarArgs star = currentSlotArgs.starArgs;
        textStarUp.Text = Utility.FormatTextColor(star.currentCount, star.needCount);
        // A need of 0, which GetStarUpCost gives from star 30 on, counts as a full bar and avoids
        // dividing by zero. With 10 of 40 shards the bar stands at 0.25.
        slicedBarStar.OnSetFill(star.needCount > 0 ? (float)star.currentCount / star.needCount : 1f, BAR_SECONDS);
        petStar.SetStar(star.star);
        // At the highest star there is no next one to light.
        if (star.star < EventNamePawn.MAX_STAR) petStar.SetLight(star.star);
    }
}
