/*
 * Connects one unit to its body on screen. Init takes the unit, gathers the sprites, fetches the
 * sound and effect sets and hooks the hit and death events; it has to run before UpdateView and
 * whatever else reads self, and CleanUp unhooks the events. UpdateView then fades the flash, sorts
 * the body, turns or flips it, moves the gun and refreshes the shield and low health effects.
 * Animation requests go through animatorControl and are skipped without an animator. Launch
 * positions come from LaunchTrans, which follows launchPoint even when a subclass swaps it.
 */
namespace Gridhold;

/// <summary>Turns a unit's state into what is seen and heard: facing, aim, flashes, effects, sounds and motion.</summary>
public partial class UnitViewBasic : Component, IVFX_ColorChangable, IVFX_Mountable
{
    /// <summary>
    /// Length of one fade of the flash, and also the limit of flashtimer up to which another hit
    /// still adds time.
    /// </summary>
    public const float HIT_FEEDBACK_TIME = 0.15f;
    public const float LOW_HEALTH_RATIO = 0.4f;
    /// <summary>
    /// The sorting order of a common unit at height zero; SortByPlace counts up and down from here.
    /// </summary>
    private const int MIDDLE_ORDER = 30;

    /// <summary>Elites and bosses stand over the crowd, beams and bullets, but under what hits them.</summary>
    private const int LEADER_ORDER = 51;

    // It fades with each hit, so that a body under steady fire flickers and can still be seen.
    private const float FLASH_STRENGTH = 0.8f;

    /// <summary>Developer switch: new bodies stay hidden.</summary>
    public static bool forceNoBody;

    public bool deactivateBodyOnAwake;
    /// <summary>
    /// Leaves sortingGroup null, so neither the flyer layer nor the order by place is applied.
    /// </summary>
    public bool manualSortingLayer;
    public bool parentAttackVFX = true;
    public bool aimTowardsTarget;
    /// <summary>
    /// The share of the remaining angle that the gun turns per second, not a fixed turning speed.
    /// </summary>
    public float alignAttackDirSpeed = 5f;
    public float aimResetTime = 0.25f;
    public bool useBossMat;
    public float minAttackPlayStep = 0.1f;
    public float overallVolume = 0.5f;
    /// <summary>
    /// Init clears this when there is no vfx_shield, so code that has checked it may use the shield
    /// without a null check.
    /// </summary>
    public bool controlShieldView;

    /// <summary>The visible body, drawn facing left. Its scale carries the flip.</summary>
    [Authored]
    public SceneObject animationRoot = null!;

    /// <summary>Without one the unit is spawned at once and never strikes a blow.</summary>
    [Authored(Optional = true)]
    public Animator? animator;

    [Authored(Optional = true)]
    public SceneObject? aimBody;

    [Authored(Optional = true)]
    public SceneObject? launchPoint;

    /// <summary>
    /// Sprites listed here stay out of bodySprites, so they also miss the colour changes and do not
    /// count in IsVisible.
    /// </summary>
    [Authored(Optional = true)]
    public SpriteRenderer[] ignoreFlash = [];

    [Authored(Optional = true)]
    public VFX_Shield? vfx_shield;

    [Authored(Optional = true)]
    public ParticleSystem? lowHealthVFX;

    [Authored(Optional = true)]
    public SceneObject? hud_Pivot;

    protected UnitBase self = null!;
    private readonly List<SpriteRenderer> bodySprites = [];
    private readonly AnimatorControl animatorControl = new();
    /// <summary>
    /// The handlers that Init hooked to the unit, kept so that CleanUp takes off the same ones.
    /// </summary>
    private Action? hit;
    private Action? die;
    private IBattleActor? trackingTarget;
    private UnitAudioArgs? unitAudioArgs;
    private UnitVFXArgs? unitVFXArgs;
    private SortingGroup? sortingGroup;
    private float aimResetTimer;
    private float defaultAimAngle;
    /// <summary>
    /// The time of the last attack sound, not of the last attack.
    /// </summary>
    private double attackTimer;
    private float flashtimer;
    private bool isFaceLeft = true;

    public SceneObject m_animatorRoot => animationRoot;

    public bool hasVFXArgs => unitVFXArgs is not null;

    public bool hasAudioArgs => unitAudioArgs is not null;

    public bool bodyActive => animationRoot.Active;

    /// <summary>An elite or a boss.</summary>
    public bool IsLeader => self.IsBoss || self.objectArgs.IsElite;

    /// <summary>
    /// False as well when the animator is switched off, so that waiting for an animation does not
    /// hang.
    /// </summary>
    private bool IsAnimated => animator is { Enabled: true };

    /// <summary>
    /// Looked up at each use, so a swapped launch point counts at once and a lost one gives way to
    /// the unit's own object.
    /// </summary>
    private SceneObject LaunchTrans => Alive(launchPoint) ? launchPoint : Object;

    /// <summary>
    /// Call it once per view: it adds to bodySprites without emptying it and hooks the events
    /// without unhooking them first.
    /// </summary>
    public virtual void Init(UnitBase unit)
    {
        self = unit;
        foreach (SpriteRenderer sprite in Object.GetComponentsInChildren<SpriteRenderer>(true))
        {
            if (!ignoreFlash.Contains(sprite)) bodySprites.Add(sprite);
        }
        // Flyers that face horizontally keep the sorting layer they were given.
        bool isFlyer = self.actorLayer == ActorLayer.Air && self.facingType != FacingType.Horizontal;
        sortingGroup = manualSortingLayer ? null : GetComponent<SortingGroup>();
        if (isFlyer && sortingGroup is not null) sortingGroup.SortingLayer = SortingLayer.Flyer;
        SortByPlace();
        if (unit.audioAssetKey.Length > 0) unitAudioArgs = UnitSystem.GetUnitAudioArgs(unit.audioAssetKey);
        if (unit.vfxAssetKey.Length > 0) unitVFXArgs = UnitSystem.GetUnitVFXArgs(unit.vfxAssetKey);
        // The resting angle must be read before UpdateAim turns the gun, as the gun returns to it
        // when the target is lost.
        if (aimBody is not null) defaultAimAngle = aimBody.LocalRotation;
        controlShieldView &= vfx_shield is not null;
        if (controlShieldView)
        {
            // ShowShield does nothing while the shield is active, so it is put out first; a unit
            // that starts with a shield then gets it built.
            vfx_shield!.DeactivateShield();
            ShowShield(vfx_shield);
        }
        // The colour is set once; from here on only the strength of the flash changes.
        Rgba flash = UnitSystem.Instance.GetHitFeedbackMat(useBossMat);
        foreach (SpriteRenderer sprite in bodySprites) sprite.FlashColor = flash;
        unit.OnUnitGetHit += hit = OnHitFeedback;
        unit.OnUnitDie += die = OnUnitDie;
        // Whatever is added below this line is skipped for bodies without an animator.
        if (animator is null) return;
        animatorControl.Init(animator);
        if (UnitBase.ForceNoAnimation) animator.Enabled = false;
    }

    public virtual void CleanUp()
    {
        self.OnUnitGetHit -= hit;
        self.OnUnitDie -= die;
    }

    public virtual void UpdateView()
    {
        if (flashtimer > 0f)
        {
            flashtimer -= GameTime.Delta;
            // The remainder makes a long flash fade twice: 0.25 left gives 0.1 / 0.15 of 0.8,
            // about 0.53, and just below 0.15 it is back near 0.8.
            if (flashtimer <= 0f) RecoverFromFlash();
            else SetFlash(FLASH_STRENGTH * (flashtimer % HIT_FEEDBACK_TIME / HIT_FEEDBACK_TIME));
        }
        SortByPlace();
        Vector2 direction = self.unitMovement.GetVector();
        // Turning units rotate as a whole, while the others only flip their body left or right.
        if (IsTurning) AlignOrientationToDir(direction);
        else UpdateFacing(direction);
        if (aimTowardsTarget && aimBody is not null) UpdateAim(aimBody);
        if (controlShieldView) ShowShield(vfx_shield!);
        // The comparison with the ratio is made first, so this asks whether the effect differs
        // from what health demands. At a ratio of exactly 0.4 it plays, and it is started or
        // stopped only on a change.
        if (Alive(lowHealthVFX) && lowHealthVFX.IsPlaying != self.healthRatio <= LOW_HEALTH_RATIO)
        {
            if (lowHealthVFX.IsPlaying) lowHealthVFX.Stop();
            else lowHealthVFX.Play();
        }
    }

    public void SetTarget(IBattleActor? target)
    {
        trackingTarget = target;
        // The view reacts in the same moment, and this extra update also takes one GameTime.Delta
        // off the flash.
        UpdateView();
    }

    public void SwitchBody(bool isOn) => animationRoot.Active = isOn;

    public bool IsVisible()
    {
        if (!bodyActive) return false;
        foreach (SpriteRenderer sprite in bodySprites)
        {
            if (sprite.IsVisible) return true;
        }
        return false;
    }

    /// <summary>Flips the body to the side of a direction; straight up and down change nothing.</summary>
    public void UpdateFacing(Vector2 direction)
    {
        // Facing left with X = 3 compares true with false and flips; X = -3 matches and leaves the
        // body alone.
        if (direction.X == 0f || isFaceLeft == direction.X < 0f) return;
        isFaceLeft = !isFaceLeft;
        // This overwrites the scale of animationRoot, so size changes belong on the outer object,
        // as in ChangeSize.
        animationRoot.LocalScale = new Vector2(isFaceLeft ? 1f : -1f, 1f);
    }

    public void ChangeSize(float increaser) =>
        Object.TweenScale(Object.LossyScale.X + increaser, 0.5f)
            .SetEase(increaser > 0f ? Ease.OutBounce : Ease.InOutBack);

    public void PlayIdleAnimation()
    {
        if (animator is not null) animatorControl.PlayIdle();
    }

    public void PlayRunAnimation()
    {
        if (animator is not null) animatorControl.PlayRun();
    }

    public void PlayDieAnimation()
    {
        if (animator is not null) animatorControl.PlayDie();
    }

    public void PlayAttackAnimation()
    {
        if (animator is not null) animatorControl.PlayAttack();
    }

    /// <summary>
    /// A body without a running animator counts as finished at once, and so it does for the spawn
    /// animation.
    /// </summary>
    public bool IsDeathAnimationFinish() => !IsAnimated || animatorControl.IsDieDone();

    public bool IsSpawnAnimationFinish() => !IsAnimated || animatorControl.IsSpawnDone();

    public void SetMoveAnimationSpeed(float speedMultiplier)
    {
        if (animator is not null) animatorControl.SetMoveSpeed(speedMultiplier);
    }

    public void SetAttackAnimationSpeed(float speedMultiplier)
    {
        if (animator is not null) animatorControl.SetAttackSpeed(speedMultiplier);
    }

    public void OnExcuteAbility(AbilityArg ability)
    {
        if (animator is not null && ability.animationTriggerKey.Length > 0)
        {
            animatorControl.PlayCustomTrigger(ability.animationTriggerKey);
        }
    }

    public Vector2 GetLaunchPointPos() => LaunchTrans.Position;

    public SceneObject GetLaunchTrans() => LaunchTrans;

    /// <summary>Shots and their flashes leave toward the target.</summary>
    public void PointAt(Vector2 target)
    {
        // Without a launch point nothing turns; the fallback to the unit's own object would rotate
        // the whole unit.
        if (Alive(launchPoint)) launchPoint.Rotation = (target - launchPoint.Position).ToRotation();
    }

    /// <summary>
    /// Gives a single point whatever totalCount is, so callers must go by the length of the array.
    /// </summary>
    public virtual SceneObject[] GetAdditionalLaunchTranses(int totalCount, int launchLayer) => [LaunchTrans];

    public virtual SceneObject GetAdditionalLaunchTrans(int launchIndex, int launchLayer) => LaunchTrans;

    public virtual void OnLaunchSend() { }

    public virtual void OnLaunchComplete() { }

    public Vector2 GetHUDPivotPos() => (Alive(hud_Pivot) ? hud_Pivot : Object).Position;

    protected override void OnStart()
    {
        if (deactivateBodyOnAwake || forceNoBody) SwitchBody(false);
    }

    /// <summary>
    /// Auto turns only units in the air; those on other layers flip.
    /// </summary>
    private bool IsTurning => self.facingType == FacingType.AlignVelocity
        || (self.facingType == FacingType.Auto && self.actorLayer == ActorLayer.Air);

    /// <summary>Those in front cover those behind; all of them stand between the ship's gears and the bullets.</summary>
    private void SortByPlace()
    {
        if (sortingGroup is null) return;
        // Lower on the screen means further in front: Y = 4 gives 30 - 3 = 27, and Y = -4 gives
        // 33.
        sortingGroup.Order = IsLeader ? LEADER_ORDER : MIDDLE_ORDER - (int)MathF.Round(Object.Position.Y * 0.75f);
    }

    public void AlignOrientationToDir(Vector2 direction)
    {
        // A unit that stands still has no direction and keeps its last heading.
        if (direction != Vector2.Zero) Object.Rotation = direction.ToRotation();
    }

    /// <summary>A unit may get its shield in the middle of a fight.</summary>
    private void ShowShield(VFX_Shield shield)
    {
        // This only raises the shield; taking it down is left to OnHitFeedback.
        if (shield.IsActive || self.dynamicArgs.currentShield <= 0f) return;
        shield.ActivateShield();
        shield.OnShieldBuilt();
    }

    private void UpdateAim(SceneObject gun)
    {
        // With a frame of 0.02 and a speed of 5 the share is 0.1, so a gap of 30 degrees closes by
        // 3 and the turn slows as it nears its aim.
        float share = GameTime.Delta * alignAttackDirSpeed;
        if (!IBattleActor.IsUntrackable(trackingTarget))
        {
            aimResetTimer = 0f;
            gun.Rotation += gun.Up.AngleTo(trackingTarget.aimCenter - gun.Position) * share;
        }
        else if (aimResetTimer < aimResetTime) aimResetTimer += GameTime.Delta;
        else
        {
            // Brings the difference into -180 to 180 so that the gun takes the short way: from 10
            // to 350 it turns by -20, not 340.
            float away = MathF.IEEERemainder(defaultAimAngle - gun.LocalRotation, 360f);
            gun.LocalRotation += away * share;
        }
    }
}
