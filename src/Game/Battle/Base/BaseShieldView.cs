/*
 * Fits the shield to the base's walls and passes its state on to an animator. Init sizes the
 * sprites, closes the shield and reports a health of 1; after that, callers report the health
 * ratio and open or close it. The AE_ methods stand apart from that path: they shake the camera or
 * play one of the sound names kept here.
 */
namespace Gridhold;

/// <summary>The shield over the base: how it looks and sounds as the base weakens.</summary>
public sealed class BaseShieldView : Component
{
    private const string HEALTH_FLOAT_KEY = "health";
    private const string ACTIVATE_BOOL_KEY = "activate";

    /// <summary>How far the shield stands out from the middle of the walls.</summary>
    private const float MARGIN = 0.45f;

    [Authored]
    public SpriteRenderer shieldRender = null!;

    [Authored]
    public SpriteRenderer shieldBlur = null!;

    [Authored]
    public SpriteRenderer shieldMask = null!;

    [Authored]
    public Animator shieldAnimator = null!;

    [Authored]
    public SceneObject vfxRoot = null!;

    [Authored]
    public ParticleSystem critic_electric = null!;

    [Authored]
    public ParticleSystem critic_split = null!;

    [Authored]
    public ParticleSystem critic_electric_loop = null!;

    [Authored]
    public ParticleSystem defeat_electric = null!;

    [Authored]
    public ParticleSystem defeat_small_explode = null!;

    public string sfx_shield_damaged = "";
    public string sfx_shield_break = "";
    public string sfx_base_explode = "";
    public string sfx_base_final_explode = "";

    public void Init()
    {
        // The size is read from BaseControl's walls, so these must be known before Init runs.
        OnRefreshShieldSize();
        OnCloseShield();
        OnChangeBaseShieldView(1f);
    }

    /// <summary>Spreads the shield over the base, walls and towers included.</summary>
    public void OnRefreshShieldSize()
    {
        BaseControl.Instance.GetMinMaxWallPoint(out Vector2 min, out Vector2 max);
        min -= new Vector2(MARGIN);
        // Taken after min has moved, so the margin counts on both sides: walls from (0, 0) to (4,
        // 6) give min (-0.45, -0.45) and size (4.9, 6.9).
        Vector2 size = max + new Vector2(MARGIN) - min;
        Object.Position = min;
        shieldRender.DrawSize = shieldBlur.DrawSize = shieldMask.DrawSize = size;
        // The shield's own object sits on the minimum corner, but the effects start from the
        // middle, (2, 3) in that example.
        vfxRoot.Position = min + (size / 2f);
        foreach (ParticleSystem particles in (ParticleSystem[])[critic_electric, critic_split, critic_electric_loop, defeat_electric, defeat_small_explode])
        {
            // The longer side sets the scale, 6.9 in the example, so the particles span an oblong
            // base too.
            particles.ShapeScale = MathF.Max(size.X, size.Y);
        }
    }

    /// <summary>
    /// The ratio reaches the animator as it is given, without clamping.
    /// </summary>
    public void OnChangeBaseShieldView(float healthRatio) => shieldAnimator.SetFloat(HEALTH_FLOAT_KEY, healthRatio);

    public void OnOpenShield() => shieldAnimator.SetBool(ACTIVATE_BOOL_KEY, true);

    public void OnCloseShield() => shieldAnimator.SetBool(ACTIVATE_BOOL_KEY, false);

    public void AE_CamShake(float strength) => CameraManager.Instance.ShakeScreen(0.25f, strength);

    public void AE_PlayShieldBreak() => AudioControl.Instance.PlaySFX(sfx_shield_break);

    public void AE_PlayShieldDamaged() => AudioControl.Instance.PlaySFX(sfx_shield_damaged);

    public void AE_PlayBaseExplode() => AudioControl.Instance.PlaySFX(sfx_base_explode);

    public void AE_PlayBaseFinalExplode() => AudioControl.Instance.PlaySFX(sfx_base_final_explode);
}
