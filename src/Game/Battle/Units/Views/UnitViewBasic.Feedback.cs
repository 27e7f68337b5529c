/*
 * Answers the unit's hit and death events, which Init hooks to OnHitFeedback and OnUnitDie, with
 * flashes, effects and sounds. A hit starts or lengthens flashtimer here, and UpdateView counts it
 * down and fades the flash. Effects need unitVFXArgs and sounds need unitAudioArgs; a unit without
 * one of them skips that part.
 */
namespace Gridhold;

/// <summary>How hits, blows and death look and sound.</summary>
public partial class UnitViewBasic
{
    public void RecoverFromFlash()
    {
        // Timer and sprites are cleared together; with the timer left running, UpdateView would
        // light the flash again.
        flashtimer = 0f;
        SetFlash(0f);
    }

    public void ResetHitFeedback() => RecoverFromFlash();

    public void PlayAttackLaunchEffect()
    {
        if (unitVFXArgs is not null)
        {
            SceneObject? effect = VFXControl.Instance.OnCreateVFX(
                GetLaunchPointPos(), GetMountScale().X, unitVFXArgs._attackVFX, LaunchTrans.Rotation);
            // The particles of managed effects are everybody's.
            if (parentAttackVFX && Alive(effect) && effect.GetComponent<VFX_LifeControl>() is not null) effect.SetParent(LaunchTrans, true);
        }
        // Only the sound is held back. With a step of 0.1, blows at 1.00 and 1.05 both make an
        // effect, but the second is silent.
        if (unitAudioArgs is null || GameTime.Now <= attackTimer + minAttackPlayStep) return;
        attackTimer = GameTime.Now;
        AudioControl.Instance.PlaySFX(unitAudioArgs.GetAttackClip(), overallVolume);
    }

    public void ChangeRendererColor(Rgba color)
    {
        foreach (SpriteRenderer sprite in bodySprites) sprite.Color = color;
    }

    public void ResetRendererColor() => ChangeRendererColor(Rgba.White);

    public Vector2 GetMountOffset(Vector2 basicOffset) => basicOffset * self.sizeMultiplier;

    public Vector2 GetMountScale() => Object.LossyScale * self.sizeMultiplier;

    private void OnHitFeedback()
    {
        // A dead body drops its flash and gets no further hit effect or sound.
        if (self.isDead)
        {
            RecoverFromFlash();
            return;
        }
        // A shield that still holds takes the hit. One that is empty but still shown breaks, and
        // only a hit with no shield showing makes the body flash.
        if (controlShieldView && self.dynamicArgs.currentShield > 0f) vfx_shield!.OnShieldHit();
        else if (controlShieldView && vfx_shield!.IsActive) vfx_shield.OnShieldBreak();
        else RefreshFlash();
        if (unitVFXArgs is not null)
        {
            VFXControl.Instance.OnCreateVFX(self.aimCenter, GetMountScale().X, unitVFXArgs._getHitVFX, 0f);
        }
        if (unitAudioArgs is not null) AudioControl.Instance.PlaySFX(unitAudioArgs.GetTakenHitClip(), overallVolume);
    }

    private void OnUnitDie()
    {
        if (unitVFXArgs is not null)
        {
            float scale = GetMountScale().X;
            UnitSystem.Instance.CreateDeathDecal(unitVFXArgs._deathLeftOverVFX, scale, self.position);
            VFXControl.Instance.OnCreateVFX(self.aimCenter, scale, unitVFXArgs._deathVFX, 0f);
        }
        if (unitAudioArgs is not null) AudioControl.Instance.PlaySFX(unitAudioArgs.GetDieClip(), overallVolume);
    }

    /// <summary>Another hit makes the flash last longer; but whoever stands in a hail of bullets must still be seen.</summary>
    private void RefreshFlash()
    {
        if (flashtimer <= 0f) SetFlash(FLASH_STRENGTH);
        // The timer grows only up to one flash length, so it stays at or below 0.3: hits at 0 and
        // 0.1 left give 0.15 and 0.25, and a hit at 0.25 adds nothing.
        if (flashtimer <= HIT_FEEDBACK_TIME) flashtimer += HIT_FEEDBACK_TIME;
    }

    private void SetFlash(float flash)
    {
        foreach (SpriteRenderer sprite in bodySprites) sprite.Flash = flash;
    }
}
