/*
 * Plays one animation, chosen by animationType, each time the object is enabled. Scale, ScaleSine
 * and Fade run once and bring the object in; the others loop until it is disabled. OnEnable first
 * stops what may still run, sets the starting state where the kind needs one, and starts the
 * tween. Stop must know each target that a kind animates: the object, its Graphic or its
 * CanvasGroup.
 */
namespace Gridhold;

/// <summary>Brings an object in, or keeps it moving, from the moment it is enabled.</summary>
public sealed class EnableAnimationHandle : Component
{
    public EnableAnimationType animationType;
    /// <summary>
    /// Seconds before the start, used by Scale and ScaleSine only.
    /// </summary>
    public float delay;
    /// <summary>
    /// Heeded by Scale and Fade only. Rotate and Jump run in real time in any case.
    /// </summary>
    public bool ignoreTimeScale;

    public enum EnableAnimationType
    {
        Scale = 0,
        ScaleSine = 1,
        Fade = 2,
        Rotate = 3,
        Jump = 4,
        Breath = 5,
        Flash = 6,
        Glow = 7,
    }

    protected override void OnEnable()
    {
        Stop();
        switch (animationType)
        {
            case EnableAnimationType.Scale:
                // Set at once, so that the object stays invisible during the delay too.
                Object.LocalScale = Vector2.Zero;
                Object.TweenScale(1f, 0.25f).SetDelay(delay).SetEase(Ease.OutBack).SetRealTime(ignoreTimeScale);
                break;
            case EnableAnimationType.ScaleSine:
                Object.LocalScale = Vector2.Zero;
                Object.TweenScale(1f, 0.16f).SetDelay(delay).SetEase(Ease.OutSine);
                break;
            case EnableAnimationType.Fade:
                // Fading needs a CanvasGroup, so one is added if the object has none.
                CanvasGroup group = Object.GetOrAddComponent<CanvasGroup>();
                group.Alpha = 0f;
                group.TweenAlpha(1f, 0.3f).SetEase(Ease.OutSine).SetRealTime(ignoreTimeScale);
                break;
            case EnableAnimationType.Rotate:
                Object.LocalRotation = 0f;
                // One turn takes 12 seconds, which is 30 degrees a second. Each loop adds to the
                // last, and the linear ease keeps the speed even across the seam.
                Object.TweenRotate(360f, 12f).SetEase(Ease.Linear).SetLoops(-1, LoopKind.Incremental).SetPatience(Liveliness.PATIENCE).SetRealTime();
                break;
            case EnableAnimationType.Jump:
                // Swings 25 units up from where the object stands when it is enabled: from Y 10 to
                // 35 and back, one second each way.
                Object.TweenLocalMoveY(Object.LocalPosition.Y + 25f, 1f).SetEase(Ease.InOutSine).SetLoops(-1, LoopKind.Yoyo).SetPatience(Liveliness.PATIENCE).SetRealTime();
                break;
            case EnableAnimationType.Breath:
                // Begins wide and low and goes to narrow and tall, so width and height always
                // change against each other. There and back takes 4 seconds.
                Object.LocalScale = new Vector2(1.05f, 0.95f);
                Object.TweenScale(new Vector2(0.95f, 1.05f), 2f).SetEase(Ease.InOutSine).SetLoops(-1, LoopKind.Yoyo).SetPatience(Liveliness.PATIENCE);
                break;
            case EnableAnimationType.Glow:
                Object.LocalScale = Vector2.One;
                Object.TweenScale(1.04f, 2f).SetEase(Ease.InOutSine).SetLoops(-1, LoopKind.Yoyo).SetPatience(Liveliness.PATIENCE);
                break;
            // Flash ends up here. It fades the Graphic out and in, half a second each way, and
            // does nothing on an object without one.
            default:
                GetComponent<Graphic>()?.TweenAlpha(0f, 0.5f).SetEase(Ease.Linear).SetLoops(-1, LoopKind.Yoyo).SetPatience(Liveliness.PATIENCE);
                break;
        }
    }

    protected override void OnDisable() => Stop();

    private void Stop()
    {
        // Tweens are found by their target, and the alpha ones belong to the components and not to
        // the object, so each needs its own kill.
        Tween.Kill(Object);
        if (GetComponent<Graphic>() is { } graphic) Tween.Kill(graphic);
        if (GetComponent<CanvasGroup>() is { } group) Tween.Kill(group);
    }
}
