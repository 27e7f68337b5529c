/*
 * Shows one branch of a gear with its icon, name and lock. Init builds the branch key and settles
 * the lock; OnClick reads that lock, and either explains it or hands the key to the gear system.
 */
namespace Gridhold;

/// <summary>One of the two forms that a gear can end its road in.</summary>
public sealed class GearViewInfoBranch : Component
{
    [Authored] private readonly Image imgIcon = null!;
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly SceneObject objLock = null!;

    private string gearBranchName = "";
    private int index;

    public void Init(string gearName, int index)
    {
        this.index = index;
        gearBranchName = $"{gearName}_5_{index}";
        // Branch 1 opens with the gear itself, the other by a check of its own.
        objLock.Active = !(index == 1 ? GearSystem.userGear.IsGearUnlocked(gearName) : GearSystem.userGear.IsUltimate2Unlock(gearName));
        GameAssetsManager.Instance.AssignIcon("gear_" + gearBranchName, imgIcon);
        textName.Text = GearUtil.GetGearName(gearBranchName, true);
    }

    private void OnClick()
    {
        if (objLock.Active) TipManager.Instance.OnTip(LocalizationUtility.GetLocalization(index == 1 ? "generic/locked" : "page/gear/page_gear_ultimate_locked"));
        else GearSystem.Instance.OnClickBranch(gearBranchName);
    }
}
