using System.Collections;

namespace Gridhold;

/// <summary>
/// Throws rewards into a tray of its own, far from any battle, and shows them in a texture. The supply machine counts its
/// rewards out another way, so nothing starts this.
/// </summary>
public sealed class SupplyRewardCamera : Singleton<SupplyRewardCamera>
{
    /// <summary>Degrees that a throw goes down, and at most to either side.</summary>
    private const float Fall = 30f;
    private const float Spread = 45f;

    private const float EndTime = 1f;

    public float initialSpeed = 100f;
    public float gravityScale = 0.5f;
    public float waitTime = 0.1f;

    [Authored] private readonly Camera rewardCamera = null!;
    [Authored] private readonly SupplyRewardWord objPrefab = null!;
    [Authored] private readonly SceneObject objPos = null!;
    [Authored] private readonly SceneObject objItem = null!;

    private Routine? throwing;

    public void Init() => rewardCamera.Enabled = false;

    /// <summary>What the camera draws into, for whoever asks first.</summary>
    public RenderTexture? GetRenderTexture()
    {
        if (rewardCamera.Target is not null) return null;
        return rewardCamera.Target = new RenderTexture("SupplyReward", 1200, 600);
    }

    /// <summary>Throws as many icons as there are rewards. The callback runs when all have come to rest.</summary>
    public void OnReward(List<RewardShowArgs> listRewardShowArgs, Action? callback)
    {
        throwing?.Stop();
        objItem.DestroyChildren();
        rewardCamera.Enabled = true;
        throwing = StartRoutine(Throw(listRewardShowArgs, callback));
    }

    public void SetWaitTime(float time) => waitTime = time;

    protected override void OnDestroy() => rewardCamera.Target?.Dispose();

    private IEnumerator Throw(List<RewardShowArgs> rewards, Action? callback)
    {
        int order = 0;
        foreach (RewardShowArgs reward in rewards)
        {
            for (int i = 0; i < reward.num; i++)
            {
                AudioControl.Instance.PlaySFX("sfx_ui_supply_fall", 1f);
                UtilityHaptic.Haptic(HapticTypes.LightImpact);
                SupplyRewardWord icon = objPrefab.Clone(objItem);
                icon.Object.Position = objPos.Position;
                icon.Init(reward, order++);
                icon.Throw(GetVelocity(Rng.Looks.Range(-Spread, Spread)), gravityScale);
                yield return Pause.Game(waitTime);
            }
        }
        yield return Pause.Game(EndTime);
        objItem.DestroyChildren();
        // The last picture is an empty one.
        yield return Pause.Game(waitTime);
        rewardCamera.Enabled = false;
        callback?.Invoke();
    }

    /// <summary>Thrown into the picture; what goes to its depth isn't seen.</summary>
    private Vector2 GetVelocity(float side) =>
        initialSpeed * new Vector2(MathF.Cos(float.DegreesToRadians(Fall)) * MathF.Sin(float.DegreesToRadians(side)), -MathF.Sin(float.DegreesToRadians(Fall)));
}
