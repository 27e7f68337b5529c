/*
 * Writes health and mana of the base into bars and labels and pulses the background while health
 * is low. Init fills in the present values; later ones arrive through UpdateHealth and UpdateMana
 * as handlers of the base's events. The flag isLowHealth and the stored tween tie Warn and Calm
 * together.
 */
namespace Gridhold;

/// <summary>Health and mana of the base.</summary>
public sealed class BattleBaseHealth : Component
{
    private const float LOW_HEALTH = 0.3f;

    [Authored] private readonly SlicedBar imgSlicedBar = null!;
    [Authored] private readonly SlicedBar imgBarManaFill = null!;
    [Authored] private readonly Graphic imgHealthBg = null!;
    [Authored] private readonly Label textHealth = null!;
    [Authored] private readonly Label textMana = null!;

    private Tween fadeTween;
    private bool isLowHealth;

    public void Init()
    {
        if (BaseControl.Instance.BaseObject is not { } home) return;
        UpdateHealth(home.Health, home.MaxHealth, true);
        UpdateMana(home.Mana, home.MaxMana);
    }

    /// <param name="isChangeHealth">Health has crossed the mark of danger, so the warning may have to begin or end.</param>
    public void UpdateHealth(float currentHealth, float maxhealth, bool isChangeHealth)
    {
        // Rounded up, so 0.4 health reads as 1 and not 0; the test for danger below uses the exact
        // value.
        int health = (int)MathF.Ceiling(currentHealth);
        imgSlicedBar.OnSetFill(health / maxhealth, 0.1f);
        textHealth.SetNumber(health);
        if (!isChangeHealth) return;
        // At a maximum of 100, 31 calms and 25 warns. The flag keeps a running warning from
        // starting again.
        if (currentHealth / maxhealth > LOW_HEALTH) Calm();
        else if (!isLowHealth) Warn();
    }

    public void UpdateMana(float currentMana, float maxMana)
    {
        textMana.SetNumber((int)MathF.Ceiling(currentMana));
        imgBarManaFill.OnSetFill(maxMana > 0f ? Math.Clamp(currentMana / maxMana, 0f, 1f) : 0f);
    }

    private void Warn()
    {
        isLowHealth = true;
        // Both pages have such a bar; one warning is enough.
        if (Object.ActiveInHierarchy) UtilityHaptic.Haptic(HapticTypes.Warning);
        fadeTween.Kill();
        // Loops without end, so the tween must be stored for Calm to stop it.
        fadeTween = imgHealthBg.TweenAlpha(0.5f, 1f).SetEase(Ease.InOutSine).SetLoops(-1, LoopKind.Yoyo);
    }

    private void Calm()
    {
        isLowHealth = false;
        // Without a running pulse there is no alpha to bring back.
        if (!fadeTween.IsActive) return;
        fadeTween.Kill();
        fadeTween = default;
        imgHealthBg.TweenAlpha(1f, 1f);
    }
}
