/*
 * Names a gear and its two branches, with the callback that receives 1 or 2.
 */
namespace Gridhold;

public sealed class PopupBattleGearBranchArgs : PopupArgs
{
    public string gearOrigin = "";
    public string gearBranch1 = "";
    public string gearBranch2 = "";
    public Action<int>? onChooseBranch;
}
