namespace Gridhold;

/// <summary>A damage number: it pops out of the target, flies off and fades.</summary>
public sealed class HudTextDamage : Component
{
    private const float CriticalSize = 0.6f;
    private const float NormalSize = 0.25f;
    private const float SwollenScale = 1.5f;
    private const float ShrinkTime = 0.7f;

    /// <summary>Seconds and world units within which hits of one kind count as one blow.</summary>
    private const float BlowTime = 0.22f;
    private const float BlowRange = 1f;

    /// <summary>A large number covers more, so it gathers more.</summary>
    private const float CriticalBlow = 2f;

    private HUD_TextStyle style;
    private Action<SceneObject>? recycle;
    private Rgba color;
    private Vector2 from;
    private Vector2 to;
    private float durationMulti;
    private float time;
    private DamageType damageType;
    private bool isCritical;
    private double damage;

    /// <summary>Whether further hits may still be added.</summary>
    public bool IsFresh => time < BlowTime * Blow && Object.Active;

    [Authored]
    public TextRenderer textNum = null!;

    /// <summary>Marks a critical hit.</summary>
    [Authored]
    public SpriteRenderer objCrit = null!;

    /// <summary>Letter height in the world for each unit of font size.</summary>
    public float worldSize { get; set; } = 1f;

    public void Init(AttackResultData result, Action<SceneObject>? recycle) =>
        Init(result, HUD_TextStyle.Default_Style, 1f, 1f, 0, recycle);

    /// <param name="result">What to show.</param>
    /// <param name="style">How it moves.</param>
    /// <param name="durationMulti">Factor on all its times.</param>
    /// <param name="distanceMulti">Factor on its way.</param>
    /// <param name="order">Its place among the others; higher is nearer.</param>
    /// <param name="recycle">Takes the object back when it has faded.</param>
    public void Init(
        AttackResultData result, HUD_TextStyle style, float durationMulti, float distanceMulti, int order, Action<SceneObject>? recycle)
    {
        (this.style, this.durationMulti, this.recycle, time) = (style, durationMulti, recycle, 0f);
        (damageType, isCritical, damage) = (result.damageType, result.isCritical, Math.Ceiling(result.damage));
        textNum.SetNumber((long)damage);
        textNum.Size = (result.isCritical ? CriticalSize : NormalSize) * worldSize;
        textNum.Order = order;
        objCrit.Object.Active = result.isCritical;
        objCrit.Order = order;
        color = result.isCritical ? UtilityColor.Instance.GetCriticDamageColor() : UtilityColor.Instance.GetDamageColor(result.damageType);
        from = Object.Position;
        to = from - (result.targetPos.Normalized() * (style.textDistance * distanceMulti))
            + new Vector2(Rng.Looks.Range(-0.3f, 0.3f), Rng.Looks.Range(0.5f, 0.8f));
        Show();
    }

    /// <summary>An explosion in a crowd gives one great number, not a heap of small ones.</summary>
    /// <returns>False if the hit belongs to another blow.</returns>
    public bool TryAdd(Vector2 position, in AttackResultData result)
    {
        if (!IsFresh || damageType != result.damageType || isCritical != result.isCritical) return false;
        if (Vector2.DistanceSquared(position, from) > BlowRange * BlowRange * Blow * Blow) return false;
        damage += Math.Ceiling(result.damage);
        textNum.SetNumber((long)damage);
        return true;
    }

    protected override void OnUpdate()
    {
        time += GameTime.Delta;
        Show();
        if (time >= (style.textFadeDelay + style.textFadeDuration) * durationMulti) recycle?.Invoke(Object);
    }

    private void Show()
    {
        float bounce = Share(time, style.textBounceDuration);
        float scale = bounce < 1f
            ? Easing.Evaluate(Ease.OutBack, bounce)
            : 1f - Easing.Evaluate(Ease.InQuad, Share(time - (style.textBounceDuration * durationMulti), ShrinkTime));
        Object.LocalScale = new Vector2(scale * SwollenScale);
        Object.Position = Vector2.Lerp(from, to, Easing.Evaluate(Ease.OutSine, Share(time, style.textFlyDuration)));
        float faded = Easing.Evaluate(Ease.OutQuad, Share(time - (style.textFadeDelay * durationMulti), style.textFadeDuration));
        textNum.Color = color.WithAlpha(1f - faded);
        objCrit.Color = objCrit.Color.WithAlpha(1f - faded);
    }

    private float Blow => isCritical ? CriticalBlow : 1f;

    private float Share(float time, float duration) => duration > 0f ? Math.Clamp(time / (duration * durationMulti), 0f, 1f) : 1f;
}
