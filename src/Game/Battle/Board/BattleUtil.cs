/*
 * Answers questions about levels, shapes and skill stars, switches the board's input on and off,
 * and opens the gear popups. The two level caps decide what counts as full-grown and when a merge
 * must ask for a branch. IsInputDisable follows the input switches made through this class, not
 * those made on BattleInputControl directly.
 */
namespace Gridhold;

/// <summary>Small rules and services that board, shop, bricks and popups share.</summary>
public static partial class BattleUtil
{
    private const int DefaultMaxLevel = 5;
    private const int BattleOnlyMaxLevel = 4;

    /// <summary>The board's input was switched off in a battle, and not on again since.</summary>
    public static bool IsInputDisable { get; private set; }

    /// <summary>
    /// The pattern takes in both states, so Game.Exists guards the whole test.
    /// </summary>
    private static bool IsInBattle => Game.Exists && Game.Instance.CurrentState is GameStates.Battle or GameStates.PawnBattle;

    public static void OnDisableInput()
    {
        // Outside a battle neither the input nor the flag changes.
        if (!IsInBattle) return;
        BattleInputControl.Instance.OnDisableInput();
        IsInputDisable = true;
    }

    public static void OnEnableInput()
    {
        if (!IsInBattle) return;
        BattleInputControl.Instance.OnEnableInput();
        IsInputDisable = false;
    }

    public static void OpenGearInfo(GearType gearType, string gearName, int level)
    {
        // The tutorial check is one unit, since && binds tighter than ||.
        if (gearType == GearType.Tile || BattleData.IsOpening || TutSystem.Exists && TutSystem.Instance.isOnTutorial) return;
        PopupManager.Instance.OnPopup(new PopupBattleGearInfoArgs
        {
            target = "popup_battle_gear_info",
            gearName = gearName,
            level = level,
            gearType = gearType,
        });
    }

    public static bool IsMergeable(GearType gearType) => gearType is GearType.Gear or GearType.BattleOnly;

    /// <summary>
    /// Compares for equality, not for at least. Types other than these two count as full at any
    /// level, which ends CanReachBoard at once.
    /// </summary>
    public static bool IsMaxLevel(GearType gearType, int level) => gearType switch
    {
        GearType.BattleOnly => level == BattleOnlyMaxLevel,
        GearType.Gear => level == DefaultMaxLevel,
        _ => true,
    };

    /// <summary>The next merge asks which branch it shall become.</summary>
    public static bool IsReadyToBranch(GearType gearType, int level) => gearType == GearType.Gear && level == DefaultMaxLevel - 1;

    public static int GetDefaultMaxLevel() => DefaultMaxLevel;

    public static Vector2 GetGearWorldPosOffset(GearShape shape) => GearShapes.Center(shape);

    /// <summary>
    /// The rate is taken of the base, not of the running value, so bonuses add up: 10 with base 200
    /// and rate 0.1 gives 30, and the same again 50.
    /// </summary>
    public static float GetBulletAttrValue(float changeValue, float baseValue, ValueType valueType, float value) => valueType switch
    {
        ValueType.Rate => changeValue + (baseValue * value),
        ValueType.Fixed => changeValue + value,
        _ => changeValue,
    };

    /// <summary>The star a skill has in its upgrade chain, and the chain's top star.</summary>
    public static void GetSkillStar(string skillName, out int currentStar, out int maxStar)
    {
        // An unknown skill stays at star 1 of 1.
        currentStar = maxStar = 1;
        if (GearRows.Skill(skillName) is not { } skill) return;
        maxStar = Math.Max(1, GearUtil.GetSkillChain(skill, out int index).Count);
        // The index counts from 0, so index 1 is star 2.
        currentStar = index + 1;
    }

    /// <summary>Asks for the branch of a merge. Closed without an answer, the popup says so.</summary>
    public static void AskForBranch(string gearName, Action<int> onChoose, Action onCancel)
    {
        // Both callbacks share this flag: the first choice counts, and a close after it doesn't
        // cancel.
        bool isChosen = false;
        PopupManager.Instance.OnPopup(new PopupBattleGearBranchArgs
        {
            target = "popup_battle_gear_branch",
            gearOrigin = gearName,
            gearBranch1 = $"{gearName}_{DefaultMaxLevel}_1",
            gearBranch2 = $"{gearName}_{DefaultMaxLevel}_2",
            onChooseBranch = branch =>
            {
                if (isChosen) return;
                isChosen = true;
                Log.Info($"=== BattleInputControl: OnChooseBranch: {branch} ===");
                onChoose(branch);
            },
            callback = () =>
            {
                if (!isChosen) onCancel();
            },
        });
    }
}
