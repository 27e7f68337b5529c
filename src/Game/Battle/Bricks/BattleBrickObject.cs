/*
 * Takes a brick through its life on the board or in the sandbox. Init and InitDebug both call
 * Prepare, which loads the row and the placement values, then StandAt and RefreshView. PreInitData
 * followed by ResetGear readies it for a fight. A merge, handled in the base class, comes back
 * through OnUpdateBattleGearArgs and then RefreshView. OnKill withdraws what the brick registered
 * elsewhere: its merge entry, its function between waves and its bonuses to the base.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>A brick on the board. In a fight it cools down, finds targets and fires, over and over.</summary>
public sealed partial class BattleBrickObject : BattleBrickBase
{
    private readonly GearTargetManager targetManager = new();
    private readonly GearTargetArgs targetArgs = new();
    private readonly List<IBattleActor> launchTargets = [];
    private BattleLaucnhSporeManager launchSporeManager = null!;
    /// <summary>
    /// The command whose completion may move the state on; spareLaunchCommand holds a finished one
    /// for reuse.
    /// </summary>
    private BattleLaunchArgs? currentLaunchCommand;
    private BattleLaunchArgs? spareLaunchCommand;
    private string sourceID = "";
    private Vector2 originPos;
    private BattleBrickState state;
    private float cdTimer = 1f;
    /// <summary>
    /// Kept outside the view, because RefreshView replaces the view and has to show the hint again.
    /// </summary>
    private bool canMerge;
    private bool hasFunction;

    /// <summary>The world position of the origin cell.</summary>
    public Vector2 m_originPos => originPos;

    public BattleBrickState State => state;

    /// <summary>
    /// Valid only once RefreshView has made a view.
    /// </summary>
    private BattleBrickObjectView View => battleBrickView!;

    public void Init(BattleBrickArgs args)
    {
        // Comes first, since StandAt and RefreshView both read gearArgs.
        Prepare(args);
        StandAt(BattleGridControl.Instance.GetWorldPosFromAxis(args.x, args.y));
        RefreshView(false);
        // Still false during Prepare, so the function is registered once, here. During the opening
        // it stays false, and later merges register nothing either.
        hasFunction = !BattleData.IsOpening;
        if (hasFunction) RegisterFunction();
    }

    /// <summary>Sets a brick up for the sandbox, without a board.</summary>
    public async void InitDebug(BattleBrickArgs args)
    {
        // The gear before it stops firing.
        currentLaunchCommand?.AbortLaunch();
        // A view means that the brick was set up before; on the first call EndBattle would find no
        // spore manager.
        if (battleBrickView is not null) EndBattle();
        Prepare(args);
        StandAt(Vector2.Zero);
        RefreshView(false);
        await Delay.Game(1);
        // The object may have been destroyed during the wait.
        if (IsDestroyed) return;
        PreInitData();
        ResetGear();
    }

    public void PreInitData()
    {
        // Must come before the skills, as it replaces the very objects they write into.
        ApplyUserGear();
        ApplySkill();
    }

    /// <summary>Glides from a place to the brick's own cell.</summary>
    public void OnMoveToTargetPos(Vector2 pos)
    {
        Object.Position = pos;
        Object.TweenMove(originPos, 0.2f);
    }

    public void OnKill()
    {
        // Takes back the entry that RefreshView added for this name and level.
        BattleData.RemoveGearMerge(args.gearName, args.level);
        Object.Active = false;
        Tween.Kill(Object);
        Object.Destroy();
        if (BattleGearFunctionControl.Exists) BattleGearFunctionControl.Instance.RemoveGearFunction(this);
        Home?.OnRemoveBonusHealth(Object.Id);
        Home?.OnRemoveBonusShield(Object.Id);
    }

    public override void RefreshView(bool isMerge)
    {
        // Adds an entry at each call, so the old one must be removed first, as both merge methods
        // do before they change the level.
        BattleData.AddGearMerge(args.gearName, args.level, args.gearType);
        // A gear "x" at level 2 uses battle_gear_x_2. A branch's name already holds its level:
        // "x_5_1" gives battle_gear_x_5_1.
        string template = args.gearType == GearType.GearBranch
            ? $"battle_gear_{args.gearName}"
            : $"battle_gear_{args.gearName}_{args.level}";
        battleBrickView?.Object.Destroy();
        battleBrickView = GameAssetsManager.Instance.GetBattlePrefab(template)!.Instantiate<BattleBrickObjectView>(Object);
        battleBrickView.Init(args.x, args.y, gearArgs);
        if (isMerge)
        {
            battleBrickView.ShowMergeVFX();
            BattleUtil.CheckCanMergeGear();
        }
        else ShowHint(canMerge || BattleData.IsCanUpgradeGear(args.gearName, args.level));
    }

    public override void OnUpdateBattleGearArgs()
    {
        UpdatePlacementTemplate();
        // A branch may do between waves what its gear didn't, or the other way round.
        if (hasFunction) RegisterFunction();
    }

    public void SetMergeHint(bool isMerge)
    {
        // Stored even without a view, so that the next RefreshView can show it.
        canMerge = isMerge;
        if (battleBrickView is not null) ShowHint(isMerge);
    }

    public void SetCanUpgradeGear(bool isCanUpgrade)
    {
        if (isCanUpgrade) View.ShowUpgradeGear();
        else View.HideUpgradeGear();
    }

    /// <summary>Shows that the gear worked between the waves.</summary>
    public void OnCustomFunctionExcute() => View.OnSuccessfullyLaunch(0, gearArgs.customFuncVFXKey, "");

    private void Prepare(BattleBrickArgs args)
    {
        this.args = args;
        launchSporeManager = Object.GetOrAddComponent<BattleLaucnhSporeManager>();
        launchSporeManager.Init();
        currentBagSkillList.Clear();
        // Nothing after this works without a row, so a missing one throws here instead of being
        // left out.
        gearArgs = GearRows.Gear(args.gearType, args.gearName)
            ?? throw new InvalidOperationException($"A brick carries {args.gearName}, which is no {args.gearType}");
        // Needs gearArgs and args in place, as the placement values are built from both.
        OnUpdateBattleGearArgs();
    }

    private void StandAt(Vector2 position)
    {
        originPos = position;
        // The invariant culture keeps the decimal point the same on every system: "x" at (1.5, -2)
        // gives "x(1.50, -2.00)".
        sourceID = string.Create(CultureInfo.InvariantCulture, $"{gearArgs.gearName}({originPos.X:F2}, {originPos.Y:F2})");
    }

    private void RegisterFunction()
    {
        if (!BattleGearFunctionControl.Exists) return;
        // Removed first, so that a merge doesn't register the brick twice and a branch without a
        // function drops out.
        BattleGearFunctionControl.Instance.RemoveGearFunction(this);
        if (gearArgs.hasCustomFunction) BattleGearFunctionControl.Instance.AddGearFunction(gearArgs.gearFunctionType, this);
    }

    private void ShowHint(bool isShown)
    {
        if (isShown) View.ShowMergeHint();
        else View.HideMergeHint();
    }
}
