/*
 * Pops a short text up, lets it drift and fade, then hands the object to the recycle callback.
 * Both Init methods only choose the text and colour; Show starts the tweens.
 */
namespace Gridhold;

/// <summary>A word for the developers: what a trigger changed.</summary>
public sealed class HudTextTriggerDamage : Component
{
    [Authored]
    public TextRenderer textNum = null!;

    /// <summary>How far it drifts, in world units.</summary>
    public float radius { get; set; } = 0.7f;

    public void Init(TriggerAttackData data, Action<SceneObject>? recycle) =>
        Show(data.hitValueData.attributeType.ToString(), UtilityColor.Instance.GetDamageColor(data.damageType), recycle);

    public void Init(string text, Action<SceneObject>? recycle) => Show(text, Rgba.White, recycle);

    protected override void OnDestroy()
    {
        Tween.Kill(Object);
        Tween.Kill(textNum);
    }

    private void Show(string text, Rgba color, Action<SceneObject>? recycle)
    {
        (textNum.Text, textNum.Color) = (text, color);
        Object.LocalScale = Vector2.Zero;
        Object.TweenScale(1f, 0.2f).SetEase(Ease.OutBack);
        Object.TweenMove(Object.Position + (Rng.Looks.InsideCircle() * radius), 1f).SetEase(Ease.OutSine);
        // The fade waits for the 1 second of drift and takes 0.7 more, so the object goes back
        // after about 1.7 seconds.
        textNum.TweenAlpha(0f, 0.7f).SetDelay(1f).OnComplete(() => recycle?.Invoke(Object));
    }
}
