/*
 * Gathers the shorter ways to ask for an effect into the overload with start, target and scale.
 * Left out, the scale is 1 and the target is the start itself. The result may be null, so callers
 * must check it.
 */
namespace Gridhold;

/// <summary>Makes visual effects by name. An empty name makes none.</summary>
public sealed class VFXControl : Singleton<VFXControl>
{
    public SceneObject? OnCreateVFX(Vector2 startPos, string? vfxName, float angle = 0f) => OnCreateVFX(startPos, startPos, 1f, vfxName, angle);

    public SceneObject? OnCreateVFX(Vector2 startPos, float scale, string? vfxName, float angle = 0f) =>
        OnCreateVFX(startPos, startPos, scale, vfxName, angle);

    public SceneObject? OnCreateVFX(Vector2 startPos, Vector2 targetPos, float scale, string? vfxName, float angle = 0f) => null;

    /// <summary>
    /// The target's aimCenter is read once, at the call; only that point is passed on.
    /// </summary>
    public SceneObject? OnCreateVFX(Vector2 startPos, IBattleActor target, string? vfxName, float angle = 0f) =>
        OnCreateVFX(startPos, target.aimCenter, 1f, vfxName, angle);

    /// <summary>
    /// The object is destroyed, so the caller should drop its reference.
    /// </summary>
    public void StopLoopVFX(SceneObject vfx) => vfx.Destroy();

    /// <summary>Icons of rewards fly to their counters; nothing is granted.</summary>
    public void OnVFXFlayerBatch(List<RewardArgs> listReward) { }

    public void OnUIFlyerVFX(string rewardName, Vector2 spawnPos, float scale, bool isWorldPos, float delay) { }
}
