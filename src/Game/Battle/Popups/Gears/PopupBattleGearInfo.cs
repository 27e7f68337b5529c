/*
 * Fills the popup for one brick from its gear's table row, the player's own gear data and the
 * skills chosen in this battle. OnOpen first works out the next merge level, which decides whether
 * the texts and ShowAttributes compare two levels or show one. ShowAttributes then fills the fixed
 * slots and hides those left over. The skills follow, and only when all content stands does
 * FitFrame measure it and ScrollUp bring it to the top.
 */
using System.Collections;
using System.Globalization;

namespace Gridhold;

/// <summary>All about a brick: what its gear does, and what it has learned in this run.</summary>
public sealed class PopupBattleGearInfo : PopupBattleBase
{
    /// <summary>What stands outside the section that may be missing.</summary>
    private const int FEW_LINES = 2;

    [Authored] private readonly SceneObject frame = null!;
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly Label textInfo = null!;
    [Authored] private readonly Label textLevel = null!;
    [Authored] private readonly Image icon = null!;
    [Authored] private readonly Image imgDamageType = null!;
    [Authored] private readonly SceneObject objInfo = null!;
    [Authored] private readonly List<BattleGearInfoSlot> listSlot = [];
    [Authored] private readonly SceneObject rectTransform = null!;
    [Authored] private readonly SceneObject tagContainer = null!;
    [Authored] private readonly TagView tagTemplate = null!;
    [Authored] private readonly SceneObject objSelectedSkill = null!;
    [Authored] private readonly ScrollView scrollRect = null!;
    [Authored] private readonly SceneObject rectTransformSkill = null!;
    [Authored] private readonly ItemViewSlot skillTemplate = null!;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        // Without a matching request or a table row, nothing below is filled.
        if (args is not PopupBattleGearInfoArgs request || GearRows.Gear(request.gearType, request.gearName) is not { } gear) return;
        bool isBranch = request.gearType == GearType.GearBranch;
        // Tags and skills are cloned into their containers, so what an earlier filling left there
        // has to go first.
        tagContainer.DestroyChildren();
        foreach (string tag in gear.staticTags ?? []) tagTemplate.Clone(tagContainer).Init(tag);
        textName.Text = GearUtil.GetGearName(request.gearName, isBranch);
        int nextLevel = NextLevel(gear, request.level);
        // The arrow appears only if a plain merge lies ahead: level 2 with a next level of 3 shows
        // both, while a brick about to branch shows its own level alone.
        textLevel.Text = MergeLevel(request.level) + (nextLevel > request.level ? $"  <color=green>→ {MergeLevel(nextLevel)}</color>" : "");
        GameAssetsManager.Instance.AssignIcon(isBranch ? "gear_" + request.gearName : $"gear_{request.gearName}_{request.level}", icon);
        GameAssetsManager.Instance.AssignIcon(GearLooks.DamageTypeIcon(gear.damageType), imgDamageType);
        textInfo.Text = LocalizationUtility.GetLocalization(GearUtil.GetGearInfoKey(request.gearName));
        ShowAttributes(gear, request.level, nextLevel);

        rectTransformSkill.DestroyChildren();
        // Skills are kept under the base gear's name, so a branch shows those its base gear has
        // learned. A gear without any gives an empty list, which hides the section.
        List<string> skills = BattleData.dictSelectSkill.GetValueOrDefault(GearUtil.GetBaseGearName(request.gearName)) ?? [];
        objSelectedSkill.Active = BattleSkillTiles.Fill(skills, skillTemplate, rectTransformSkill) > 0;
        FitFrame();
        StartRoutine(ScrollUp());
    }

    private static string MergeLevel(int level) => LocalizationUtility.GetLocalization("dynamic/merge_level_x", $"{level}");

    /// <summary>The last merge asks for a branch, which has values of its own.</summary>
    private static int NextLevel(GearArgs gear, int level) =>
        BattleUtil.IsReadyToBranch(gear.type, level) || BattleUtil.IsMaxLevel(gear.type, level) ? level : level + 1;

    /// <summary>The gear in numbers, with those of its next merge beside them, green as its level above.</summary>
    private void ShowAttributes(GearArgs gear, int mergeLevel, int nextLevel)
    {
        (int level, int star) = GameData.userData.userGear.dictGear.TryGetValue(GearUtil.GetBaseGearName(gear.gearName), out UserGearArgs? owned)
            ? (owned.level, owned.star)
            : (1, 0);
        // level and star come from the player's gear, or are 1 and 0 if it is not owned; only the
        // merge level differs between the two columns. The parameter hides the outer mergeLevel on
        // purpose, so each call must name its level.
        string Value(AttributeType type, int mergeLevel) => Text(type, gear.GetValueByType(type, level, star, mergeLevel).value);

        bool isSummoner = gear.summoneeList is { Count: > 0 };
        // A gear that summons shows these two values in place of its own list, and gets no special
        // line below.
        List<AttributeType> types = isSummoner ? [AttributeType.SummonLimit, AttributeType.AttackSpeed] : [.. gear.listDisplayType];
        // Types beyond the number of slots are left out, which keeps the index within listSlot.
        int lines = Math.Min(types.Count, listSlot.Count);
        for (int i = 0; i < lines; i++) listSlot[i].Refresh(types[i], Value(types[i], mergeLevel), Value(types[i], nextLevel));
        if (!isSummoner && gear.displaySpecialKey.Length > 0 && lines < listSlot.Count)
        {
            // Takes the next free slot and then counts it. Two types and a special value make 3
            // lines, which is just enough to show objInfo.
            listSlot[lines++].Refresh(gear.displaySpecialKey, SpecialValue(gear, mergeLevel), SpecialValue(gear, nextLevel));
        }
        objInfo.Active = lines > FEW_LINES;
        for (int i = 0; i < listSlot.Count; i++) listSlot[i].Object.Active = i < lines;
    }

    private static string SpecialValue(GearArgs gear, int mergeLevel)
    {
        // Other gears have a fixed text, so both columns show the same. For BattleOnly the text
        // only tells whether to write a percentage: a value of 0.15 becomes "+15%" with a percent
        // sign in it, and 3 becomes "+3" without one.
        if (gear.type != GearType.BattleOnly) return gear.displaySpecialValue;
        bool isShare = gear.displaySpecialValue.Contains('%', StringComparison.Ordinal);
        float value = MetaFormula.GetGearBattleOnlyAttrValue(gear.gearName, mergeLevel);
        return "+" + ((isShare ? 100f : 1f) * value).ToString("0", CultureInfo.InvariantCulture) + (isShare ? "%" : "");
    }

    private static string Text(AttributeType type, float value) => type switch
    {
        AttributeType.AttackSpeed => GearUtil.GetGearAttackSpeedLocalization(value),
        AttributeType.SummonLimit => value.ToString("0", CultureInfo.InvariantCulture),
        _ => value.ToString("0.0", Localizer.Numbers),
    };

    /// <summary>The frame is as high as what it holds, up to its authored height.</summary>
    private void FitFrame()
    {
        // Heights are up to date only after the rebuild. If the view is 600 high and the content
        // 450, the frame shrinks by 150; taller content leaves it as it is and has to be scrolled.
        UILayout.ForceRebuild(rectTransform);
        float spare = scrollRect.Object.Rect!.Height - rectTransform.Rect!.Height;
        if (spare > 0f) frame.Rect!.SizeDelta -= new Vector2(0f, spare);
    }

    private IEnumerator ScrollUp()
    {
        // Waits a frame and lays the content out again before it sets the position, so that the
        // scroll rests on the final height.
        yield return null;
        UILayout.ForceRebuild(rectTransform);
        scrollRect.NormalizedPosition = new Vector2(0f, 1f);
    }
}
