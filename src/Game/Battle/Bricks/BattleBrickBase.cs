namespace Gridhold;

/// <summary>A brick, on the board or in the shop, and how it merges.</summary>
public abstract class BattleBrickBase : BattleBehaviour
{
    public const float TARGET_UPDATE_INTERVAL = 0.5f;

    private const int AdGearLevel = 3;

    public GearArgs gearArgs = null!;

    /// <summary>Board and saved run hold this very record.</summary>
    public BattleBrickArgs args = null!;

    /// <summary>A shop brick has none.</summary>
    public BattleBrickObjectView? battleBrickView;

    public enum BattleBrickState
    {
        Inactive = 0,
        Cooling = 1,
        Ready = 2,
        Launching = 3,
    }

    /// <summary>Whether a brick with this record can merge into this one.</summary>
    public bool CheckMergeable(BattleBrickArgs targetArgs) =>
        args.gearName == targetArgs.gearName
        && args.level == targetArgs.level
        && !BattleUtil.IsMaxLevel(targetArgs.gearType, targetArgs.level);

    public void OnMerge()
    {
        BattleData.RemoveGearMerge(args.gearName, args.level);
        args.level++;
        OnUpdateBattleGearArgs();
        RefreshView(true);
        if (gearArgs.type == GearType.Gear && args.level == AdGearLevel) BattleData.adGearName = gearArgs.gearName;
    }

    /// <summary>A merge that turns the gear into one of its two branches.</summary>
    public void OnMergeMaxLevel(int branch)
    {
        string branchName = $"{args.gearName}_{args.level + 1}_{branch}";
        if (GearRows.Gear(GearType.GearBranch, branchName) is not { } row) return;
        BattleData.RemoveGearMerge(args.gearName, args.level);
        args.level++;
        args.gearName = branchName;
        args.gearType = GearType.GearBranch;
        gearArgs = row;
        OnUpdateBattleGearArgs();
        RefreshView(true);
        BattleData.InitLv5GearSkill(branchName);
    }

    public virtual void RefreshView(bool isMerge)
    {
    }

    public virtual void OnUpdateBattleGearArgs()
    {
    }
}
