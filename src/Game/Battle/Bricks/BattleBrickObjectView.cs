/*
 * Turns launch and cooling calls into what the player sees and hears: the body's aim, the launch
 * point, animator triggers, effects and sounds. Init comes first, since it records the resting
 * angle and the merge hint's place. For a launch, PreLaunch picks the launch point and the target,
 * updates the aim and only then raises OnSendLaunchRequestAction; the two success methods play
 * their effects from the point it chose. UpdateView has to be called again and again to follow the
 * target, and BattleEnd drops the target and turns the body back.
 */
namespace Gridhold;

/// <summary>How a brick on the board looks: it turns to its target, fires, and hints at merges.</summary>
public sealed partial class BattleBrickObjectView : Component
{
    private SceneObject[] launchBuffer = [];
    private IBattleActor? trackingTarget;
    /// <summary>
    /// Index into launchPoints, kept in range by the modulo in PreLaunch. It stays 0 when there are
    /// no points.
    /// </summary>
    private int mainLaunchIndex;
    private double audioTimer;
    private float aimResetTimer;
    private float defaultAimAngle;
    /// <summary>
    /// True while the body rests or is already turning back, which keeps ResetAim from starting a
    /// second tween.
    /// </summary>
    private bool aimReset = true;

    /// <summary>Cooling has begun.</summary>
    public event Action? OnCoolAction;

    /// <summary>
    /// Raised by OnReady. The wave charge answers by changing from its gathering particles to its
    /// loop.
    /// </summary>
    public event Action? OnReadyAction;

    /// <summary>A launch is about to be sent, with bullets of these values.</summary>
    public event Action<BattleBulletArgs>? OnSendLaunchRequestAction;

    /// <summary>The wave is over.</summary>
    public event Action? OnReset;

    [Authored] public SceneObject bodyTrans = null!;
    [Authored] public SceneObject objMerge = null!;
    [Authored(Optional = true)] public SceneObject[] launchPoints = [];
    [Authored] public Animator animator = null!;
    [Authored(Optional = true)] public ParticleSystem? muzzle;

    public float aimResetTime { get; set; } = 0.5f;

    public bool aimTowardsTarget { get; set; }

    public bool rotateEveryLaunch { get; set; } = true;

    public bool rotateEveryLaunchCount { get; set; }

    public bool animateOnlyFirstLaunch { get; set; }

    public bool useChargeAnimation { get; set; }

    public bool vfxOnlyFirstLaunch { get; set; }

    public bool sfxOnlyFirstLaunch { get; set; }

    public float overallVolumeControl { get; set; } = 1f;

    public float minPlayStep { get; set; } = 0.1f;

    public void Init(int originX, int originY, GearArgs gearArgs)
    {
        mergePos = objMerge.LocalPosition;
        Object.LocalPosition += BattleUtil.GetGearWorldPosOffset(gearArgs.shape);
        // Brought into the range from 0 to 360 whatever the sign: -90 becomes 270.
        defaultAimAngle = ((bodyTrans.LocalRotation % 360f) + 360f) % 360f;
        PlayShowAnim(originX, originY, gearArgs.shape);
    }

    public Vector2 GetLaunchPoint() => GetLaunchTrans().Position;

    public SceneObject GetLaunchTrans() => launchPoints.Length == 0 ? Object : launchPoints[mainLaunchIndex];

    /// <summary>The launch points of one command. The array is used again by the next one.</summary>
    public SceneObject[] GetLaunchTranses(int launchCount)
    {
        int count = rotateEveryLaunchCount ? Math.Max(launchCount, 1) : 1;
        if (launchBuffer.Length != count) launchBuffer = new SceneObject[count];
        for (int i = 0; i < count; i++)
        {
            // Wraps round the end: with 3 points, a main index of 2 and 2 launches, the answer is
            // points 2 and 0.
            launchBuffer[i] = launchPoints.Length == 0 ? Object : launchPoints[(mainLaunchIndex + i) % launchPoints.Length];
        }
        return launchBuffer;
    }

    public void PreLaunch(List<IBattleActor> targetList, BattleBulletArgs battleBulletArgs)
    {
        // Moves on before the launch, so the first launch of a gear with 3 points leaves from
        // index 1, not 0.
        if (rotateEveryLaunch && launchPoints.Length > 0) mainLaunchIndex = (mainLaunchIndex + 1) % launchPoints.Length;
        trackingTarget = targetList.Count > 0 ? targetList[0] : null;
        // Comes before the event, so that its listeners find the body already turned.
        UpdateView();
        OnSendLaunchRequestAction?.Invoke(battleBulletArgs);
    }

    public void OnCooling()
    {
        if (useChargeAnimation) animator.SetTrigger("charge");
        OnCoolAction?.Invoke();
    }

    public void OnReady() => OnReadyAction?.Invoke();

    /// <summary>
    /// Plays just the effects whose only-first flag is set, while OnSuccessfullyLaunch plays the
    /// others. Each flag moves its effect from one method to the other, so a launch that calls both
    /// doesn't play it twice.
    /// </summary>
    public void OnFirstSuccessfulLaunch(string vfxLaunch, string sfxLaunch)
    {
        if (animateOnlyFirstLaunch) animator.SetTrigger("launch");
        if (vfxOnlyFirstLaunch) PlayEffect(mainLaunchIndex, vfxLaunch);
        if (sfxOnlyFirstLaunch) PlaySound(sfxLaunch);
    }

    public void OnSuccessfullyLaunch(int launchIndex, string vfxLaunch, string sfxLaunch)
    {
        // The sum may pass the last point; PlayEffect wraps it.
        if (!vfxOnlyFirstLaunch) PlayEffect(rotateEveryLaunchCount ? mainLaunchIndex + launchIndex : mainLaunchIndex, vfxLaunch);
        if (!animateOnlyFirstLaunch) animator.SetTrigger("launch");
        if (!sfxOnlyFirstLaunch) PlaySound(sfxLaunch);
    }

    /// <summary>Turns the body's up side to the target; without one it turns back after a while.</summary>
    public void UpdateView()
    {
        if (!aimTowardsTarget) return;
        if (!IBattleActor.IsUntrackable(trackingTarget))
        {
            // A turn back may still be running and would fight the rotation set below.
            if (aimReset) Tween.Kill(bodyTrans);
            // Each call with a target starts the wait anew, so the turn back begins only after
            // aimResetTime seconds of calls without one.
            aimResetTimer = 0f;
            aimReset = false;
            bodyTrans.Rotation = (trackingTarget.aimCenter - bodyTrans.Position).ToRotation();
        }
        else if (aimResetTimer >= aimResetTime) ResetAim();
        else aimResetTimer += GameTime.Delta;
    }

    public void ResetAim()
    {
        if (aimReset) return;
        aimReset = true;
        // The short way round, whichever way the body was turned last.
        float back = ((defaultAimAngle - bodyTrans.LocalRotation + 540f) % 360f) - 180f;
        // The step lies between -180 and 180. From 350 to a default of 90 it is ((90 - 350 + 540)
        // % 360) - 180 = 100, and the resulting 450 is the same direction as 90.
        bodyTrans.TweenRotate(bodyTrans.LocalRotation + back, 0.1f);
    }

    public void BattleEnd()
    {
        trackingTarget = null;
        audioTimer = 0;
        animator.SetTrigger("reset");
        if (aimTowardsTarget) ResetAim();
        OnReset?.Invoke();
    }

    /// <summary>1 until a skill changes it, as for the animator's own clips.</summary>
    public float GetChargeStateAnimationSpeed() => animator.GetFloat("chargeSpeed", 1f);

    public void SetChargeStateAnimationSpeed(float speedMultiplier) => animator.SetFloat("chargeSpeed", speedMultiplier);

    /// <summary>Called by the launch clips.</summary>
    public void AE_PlayMuzzle() => muzzle?.Play();

    protected override void OnDestroy() => Tween.Kill(Object);

    private void PlayEffect(int launchIndex, string name)
    {
        if (name.Length == 0) return;
        SceneObject point = launchPoints.Length == 0 ? Object : launchPoints[launchIndex % launchPoints.Length];
        VFXControl.Instance.OnCreateVFX(point.Position, name, bodyTrans.Rotation);
    }

    private void PlaySound(string name)
    {
        // Drops a sound that comes within minPlayStep of the last one played. A dropped one
        // doesn't move audioTimer, so rapid fire is thinned out rather than silenced.
        if (name.Length == 0 || GameTime.Now <= audioTimer + minPlayStep) return;
        audioTimer = GameTime.Now;
        AudioControl.Instance.PlaySFX(name, overallVolumeControl);
    }
}
