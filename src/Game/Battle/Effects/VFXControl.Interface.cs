/*
 * Turns requests for interface effects into args objects and passes them to UIVFX. Init sets
 * uiViewVFX and leaves it null when no UIVFX exists; the requests then show nothing. Single flyers
 * get their target position here, before the icon is made, while a batch leaves that to UIVFX.
 */
namespace Gridhold;

/// <summary>Effects of the interface.</summary>
public sealed partial class VFXControl
{
    private UIVFX? uiViewVFX;

    /// <summary>
    /// The name must be a key of vfxDict: the lookup throws on an unknown one, even when uiViewVFX
    /// is null.
    /// </summary>
    public void OnUIVFX(string vfxName, Vector2 pos)
    {
        VFXAsset asset = GameData.allVFX.vfxDict[vfxName];
        uiViewVFX?.OnVfxUI(new UIVFXArgs { target = asset.vfxName, life = asset.life, posX = pos.X, posY = pos.Y });
    }

    /// <summary>An icon of the reward flies to its counter.</summary>
    public void OnUIFlyerVFX(string rewardName, Vector2 spawnPos, float scale, bool isWorldPos, float delay) =>
        OnUIFlyerVFX(rewardName, DynamicControl.Instance.GetDynamicTargetPosition(rewardName), spawnPos, scale, isWorldPos, delay);

    /// <summary>
    /// The trigger type chooses the counter here, and rewardName only picks the icon.
    /// </summary>
    public void OnUIFlyerVFX(string rewardName, DynamicTriggerType type, Vector2 spawnPos, float scale, bool isWorldPos, float delay) =>
        OnUIFlyerVFX(rewardName, DynamicControl.Instance.GetDynamicTargetPosition(type), spawnPos, scale, isWorldPos, delay);

    /// <summary>An icon jumps up and fades.</summary>
    public void OnUIJumpVFX(string target, Vector2 pos, float scale, float force, float life, bool isWorldPos) =>
        uiViewVFX?.OnUIJumpVFX(new UIVFXJumpArgs
        {
            target = target, pos = pos, scale = scale, force = force, life = life, isWorldDiroz = isWorldPos,
        });

    /// <summary>Icons of rewards fly to their counters; nothing is granted.</summary>
    public void OnVFXFlayerBatch(List<RewardArgs> listReward) =>
        uiViewVFX?.OnVFXFlayerBatchUI(new UIVFXFlyerBatchArgs { listReward = listReward }).Forget();

    /// <summary>
    /// Both public overloads end here with the target already fixed, so a counter that moves later
    /// is not followed.
    /// </summary>
    private void OnUIFlyerVFX(string rewardName, Vector2 targetPos, Vector2 spawnPos, float scale, bool isWorldPos, float delay) =>
        uiViewVFX?.OnUIFlyerVFX(new UIVFXFlyerArgs
        {
            rewardName = rewardName, spawmPos = spawnPos, isWorldDirozSpawn = isWorldPos, targetPos = targetPos, scale = scale, delay = delay,
        });
}
