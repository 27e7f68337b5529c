/*
 * Shows the reward's icon and number as an entry of the lobby's log.
 */
namespace Gridhold;

/// <summary>What the conversation leaves in the player's hands.</summary>
public sealed class PlotLobbyRewardView : Component
{
    [Authored] private readonly Image iconItem = null!;
    [Authored] private readonly Label textNum = null!;
    [Authored] private readonly SceneObject objShard = null!;

    public void Init(string rewardName, int rewardNum)
    {
        // The shard mark needs only "shard" somewhere in the name, while the gear's icon needs the
        // exact prefix "item_shard_". Other names are icon names themselves.
        objShard.Active = rewardName.Contains("shard", StringComparison.Ordinal);
        string icon = rewardName.StartsWith("item_shard_", StringComparison.Ordinal) ? GearUtil.GetGearIconNameFromShard(rewardName) : rewardName;
        GameAssetsManager.Instance.AssignIcon(icon, iconItem);
        textNum.Text = $"x {rewardNum}";
    }
}
