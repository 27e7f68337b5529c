/*
 * Turns the gear held in args into rows of numbers. RefreshAttr takes them from the summoned unit
 * if Summon finds one, else from the gear itself, and RefreshAscend fills the list of star
 * bonuses. The first character of GearName chooses the path: 2 can have a summon, 3 brings its own
 * list of rows, and 1 and 2 gain damage by stars. Attack mode, shared through TempData, turns the
 * second row from range into pawn health.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>The gear in numbers, and what the next level or star would add.</summary>
public sealed partial class PopupGearViewInfo
{
    private static readonly AttributeType[] weaponRows = [AttributeType.Damage, AttributeType.AttackRange, AttributeType.AttackSpeed];

    [Authored] private readonly List<GearViewInfoAttr> objContentAttr = [];
    [Authored] private readonly List<GearViewInfoAscend> objContentAscend = [];
    [Authored] private readonly SceneObject objSummonInfo = null!;
    [Authored] private readonly Image imgSummon = null!;
    [Authored] private readonly SceneObject summonAttrContainer = null!;
    [Authored] private readonly GearViewInfoAttr summonAttrTemplate = null!;

    /// <summary>
    /// Searches the pawns anew at each read. The match goes by the base gear name, so a branch can
    /// find a pawn too, and code that means only the gear itself must also check isBranch.
    /// </summary>
    private PawnData? Pawn => GameData.allPawn.dictPawnData.Values.FirstOrDefault(pawn => pawn.gearName == GearUtil.GetBaseGearName(GearName));

    private bool HasPawn => Pawn is not null;

    private bool IsAttack => TempData.currentGearMode == GearMode.Attack && HasPawn && !args.isBranch;

    /// <summary>
    /// A gear at level 0 is shown with the numbers of level 1.
    /// </summary>
    private int ShownLevel => Math.Max(1, args.levelData.level);

    /// <summary>
    /// The 5 is the same as in a branch name such as 101_5_2.
    /// </summary>
    private int MergeLevel => args.isBranch ? 5 : 1;

    /// <summary>The unit that the gear sends out, if it does.</summary>
    private UnitArgs? Summon
    {
        get
        {
            if (GearName[0] != '2' || args.gear.summoneeList is not { Count: > 0 } summons) return null;
            // Pawn cannot be null here, as IsAttack asks for HasPawn. A pawn without a summon name
            // falls back on the first summonee.
            string name = IsAttack && Pawn!.summonName.Length > 0 ? Pawn.summonName : summons[0];
            // A construct stands for what it produces, so its first product is looked up instead.
            // A name with no unit ends in null, and RefreshAttr goes on to the gear's own rows.
            if (GameData.AllConstruct.TryGetValue(name, out ConstructArgs? construct)) name = construct.productionArgs.FirstOrDefault().productKey ?? "";
            return GameData.AllUnit.GetValueOrDefault(name);
        }
    }

    public void RefreshAttr()
    {
        if (Summon is { } unit)
        {
            float damage = Value(unit, AttributeType.Damage);
            Show(0, AttributeType.Damage, Number(damage));
            ShowRange(damage);
            objContentAttr[2].Object.Active = true;
            objContentAttr[2].Init(AttributeViewType.GearSummonName);
            objContentAttr[2].RefreshValue(LocalizationUtility.GetLocalizationMapping(unit.displayName), "", false);
            // Has to follow Init, which hides the info button.
            objContentAttr[2].SetInfoClick(OnClickSummon);
            return;
        }
        // Support gears have numbers of their own.
        IReadOnlyList<AttributeType> rows = GearName[0] == '3' ? args.gear.listDisplayType : weaponRows;
        for (int i = 0; i < objContentAttr.Count; i++)
        {
            objContentAttr[i].Object.Active = i < rows.Count;
            if (i < rows.Count) ShowGrowing(i, rows[i]);
        }
        // Comes after the loop, which has just filled this row with the plain value.
        if (IsAttack) ShowRange(args.gear.GetValueByType(AttributeType.Damage, ShownLevel, args.starData.star, MergeLevel).value);
    }

    public void RefreshAscend()
    {
        for (int i = 0; i < objContentAscend.Count; i++)
        {
            int star = i + 1;
            // With 3 stars, rows 1 to 3 are open and row 4 is the first one locked.
            objContentAscend[i].Init(star, star > args.starData.star);
            if (GearName[0] is '1' or '2') objContentAscend[i].SetDamageBonusLocalization(args.gear.damageType);
            else objContentAscend[i].SetBaseHealthBonusLocalization();
        }
    }

    private void ShowGrowing(int row, AttributeType type)
    {
        (float value, bool grows) = args.gear.GetValueByType(type, ShownLevel, args.starData.star, MergeLevel);
        // Only an owned gear that is no branch shows a gain, and a gain of zero or less is left
        // blank.
        float added = grows && IsGrowing ? NextValue(type) - value : 0f;
        Show(row, type, Text(type, value), added > 0f ? Number(added) : "");
    }

    /// <summary>The value after the next step, if the player can pay for it; otherwise the value of today.</summary>
    private float NextValue(AttributeType type)
    {
        GearItemLevelData level = args.levelData;
        GearItemStarData star = args.starData;
        // Levels come first up to needLevel, then a star is due. At level 12 of 20 with enough
        // shards this looks at level 13; at level 20 with enough tokens, at one star more. If the
        // cost is not met both stay as they are, and the gain comes out as 0.
        bool isLevelNext = level.level < star.needLevel;
        int nextLevel = isLevelNext && level.count >= level.needCount ? level.level + 1 : level.level;
        int nextStar = !isLevelNext && ItemSystem.Instance.GetItemNum(ConstantItem.TOKEN_STAR) >= star.needCount ? star.star + 1 : star.star;
        return args.gear.GetValueByType(type, nextLevel, nextStar, MergeLevel).value;
    }

    /// <summary>The second row: how far the gear reaches, or how much its pawn can take.</summary>
    private void ShowRange(float damage)
    {
        if (!IsAttack)
        {
            ShowGrowing(1, AttributeType.AttackRange);
            return;
        }
        // A damage of 40 and a bonus of 3 show a health of 120.
        Show(1, AttributeType.Health, Number(damage * args.gear.pawnHealthBonus));
        objContentAttr[1].SetInfoClick_PawnHealth();
    }

    private void Show(int row, AttributeType type, string value, string added = "")
    {
        objContentAttr[row].Object.Active = true;
        objContentAttr[row].Init(type);
        objContentAttr[row].RefreshValue(value, added, added.Length > 0);
    }

    private void OnClickSummon()
    {
        // Worked out again at the touch, so the panel follows the mode of that moment.
        if (Summon is not { } unit) return;
        objSummonInfo.Active = true;
        GameAssetsManager.Instance.AssignIcon(unit.unitName, imgSummon);
        // Rows from an earlier opening go first, or they would pile up.
        summonAttrContainer.DestroyChildren();
        AddSummonRow(AttributeType.SummonLimit, args.gear.summonLimit.ToString(CultureInfo.InvariantCulture));
        foreach (AttributeType type in unit.listDisplayType) AddSummonRow(type, Text(type, Value(unit, type)));
    }

    private void OnCloseSummonInfo() => objSummonInfo.Active = false;

    private void AddSummonRow(AttributeType type, string value)
    {
        GearViewInfoAttr row = summonAttrTemplate.Clone(summonAttrContainer);
        row.Init(type);
        row.RefreshValue(value, "", false);
        // The count is read after the clone: 1 or 3 turns the gap on, 2 or 4 turns it off.
        row.SetSlotGap(summonAttrContainer.Children.Count % 2 == 1);
    }

    /// <summary>
    /// The unit is valued at the level of the gear, as no unit level is kept here.
    /// </summary>
    private float Value(UnitArgs unit, AttributeType type) => BattleFormula.GetUnitAttributeByLevel(unit.GetAttribute(type), ShownLevel, unit.maxLevel);

    private static string Text(AttributeType type, float value) => type switch
    {
        AttributeType.AttackRange => GearUtil.GetGearAttackRangeLocalization(value),
        AttributeType.AttackSpeed => GearUtil.GetGearAttackSpeedLocalization(value),
        _ => Number(value),
    };

    private static string Number(float value) => value.ToString("F1", Localizer.Numbers);
}
