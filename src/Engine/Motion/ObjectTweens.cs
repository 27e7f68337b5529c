namespace Gridhold.Engine;

/// <summary>Tweens of an object's place, size and turn.</summary>
public static class ObjectTweens
{
    public static Tween TweenMove(this SceneObject subject, Vector2 to, float seconds) =>
        Tweens.Add(subject, Pack(to), seconds, static o => Pack(((SceneObject)o).Position), static (s, t) => Of(s).Position = Point(s, t));

    public static Tween TweenMoveX(this SceneObject subject, float to, float seconds) =>
        Tweens.Add(subject, new Vector4(to), seconds, static o => new Vector4(((SceneObject)o).Position.X), static (s, t) => Of(s).Position = Of(s).Position with { X = s.Value(t).X });

    public static Tween TweenMoveY(this SceneObject subject, float to, float seconds) =>
        Tweens.Add(subject, new Vector4(to), seconds, static o => new Vector4(((SceneObject)o).Position.Y), static (s, t) => Of(s).Position = Of(s).Position with { Y = s.Value(t).X });

    public static Tween TweenLocalMove(this SceneObject subject, Vector2 to, float seconds) =>
        Tweens.Add(subject, Pack(to), seconds, static o => Pack(((SceneObject)o).LocalPosition), static (s, t) => Of(s).LocalPosition = Point(s, t));

    public static Tween TweenLocalMoveX(this SceneObject subject, float to, float seconds) =>
        Tweens.Add(subject, new Vector4(to), seconds, static o => new Vector4(((SceneObject)o).LocalPosition.X), static (s, t) => Of(s).LocalPosition = Of(s).LocalPosition with { X = s.Value(t).X });

    public static Tween TweenLocalMoveY(this SceneObject subject, float to, float seconds) =>
        Tweens.Add(subject, new Vector4(to), seconds, static o => new Vector4(((SceneObject)o).LocalPosition.Y), static (s, t) => Of(s).LocalPosition = Of(s).LocalPosition with { Y = s.Value(t).X });

    /// <summary>Moves an interface object relative to its anchors.</summary>
    public static Tween TweenAnchored(this SceneObject subject, Vector2 to, float seconds) =>
        Tweens.Add(subject, Pack(to), seconds, static o => Pack(Rect(o).AnchoredPosition), static (s, t) => Rect(s.Subject!).AnchoredPosition = Point(s, t));

    public static Tween TweenAnchoredX(this SceneObject subject, float to, float seconds) =>
        Tweens.Add(subject, new Vector4(to), seconds, static o => new Vector4(Rect(o).AnchoredPosition.X), static (s, t) => Rect(s.Subject!).AnchoredPosition = Rect(s.Subject!).AnchoredPosition with { X = s.Value(t).X });

    public static Tween TweenAnchoredY(this SceneObject subject, float to, float seconds) =>
        Tweens.Add(subject, new Vector4(to), seconds, static o => new Vector4(Rect(o).AnchoredPosition.Y), static (s, t) => Rect(s.Subject!).AnchoredPosition = Rect(s.Subject!).AnchoredPosition with { Y = s.Value(t).X });

    /// <summary>Changes the size beyond what the anchors span.</summary>
    public static Tween TweenSize(this SceneObject subject, Vector2 to, float seconds) =>
        Tweens.Add(subject, Pack(to), seconds, static o => Pack(Rect(o).SizeDelta), static (s, t) => Rect(s.Subject!).SizeDelta = Point(s, t));

    /// <summary>Moves both anchors, as bars do that fill by them.</summary>
    public static Tween TweenAnchors(this SceneObject subject, Vector2 min, Vector2 max, float seconds) =>
        Tweens.Add(subject, new Vector4(min, max.X, max.Y), seconds, static o => new Vector4(Rect(o).AnchorMin, Rect(o).AnchorMax.X, Rect(o).AnchorMax.Y), static (s, t) =>
        {
            Vector4 value = s.Value(t);
            Rect(s.Subject!).AnchorMin = new Vector2(value.X, value.Y);
            Rect(s.Subject!).AnchorMax = new Vector2(value.Z, value.W);
        });

    public static Tween TweenScale(this SceneObject subject, Vector2 to, float seconds) =>
        Tweens.Add(subject, Pack(to), seconds, static o => Pack(((SceneObject)o).LocalScale), static (s, t) => Of(s).LocalScale = Point(s, t));

    public static Tween TweenScale(this SceneObject subject, float to, float seconds) => subject.TweenScale(new Vector2(to), seconds);

    /// <summary>Turns to a local rotation in degrees, by the whole way: 720 is two turns.</summary>
    public static Tween TweenRotate(this SceneObject subject, float degrees, float seconds) =>
        Tweens.Add(subject, new Vector4(degrees), seconds, static o => new Vector4(((SceneObject)o).LocalRotation), static (s, t) => Of(s).LocalRotation = s.Value(t).X);

    /// <summary>Moves in an arc, <paramref name="count"/> times up and down on the way.</summary>
    public static Tween TweenJump(this SceneObject subject, Vector2 to, float height, int count, float seconds)
    {
        Tween tween = Tweens.Add(subject, Pack(to), seconds, static o => Pack(((SceneObject)o).Position), static (s, t) =>
        {
            float hop = t * s.Extra.Y % 1f;
            Of(s).Position = Point(s, t) + new Vector2(0f, 4f * s.Extra.X * hop * (1f - hop));
        });
        tween.State!.Extra = new Vector4(height, Math.Max(count, 1), 0f, 0f);
        return tween.SetEase(Ease.Linear);
    }

    /// <summary>Moves from where the object is through all points on a smooth line.</summary>
    public static Tween TweenPath(this SceneObject subject, IReadOnlyList<Vector2> points, float seconds)
    {
        Tween tween = Tweens.Add(subject, default, seconds, static o => Pack(((SceneObject)o).Position), static (s, t) =>
            Of(s).Position = SmoothPath.At((Vector2[])s.Data!, new Vector2(s.From.X, s.From.Y), t));
        tween.State!.Data = points.ToArray();
        return tween;
    }

    private static SceneObject Of(TweenState state) => (SceneObject)state.Subject!;

    private static RectLayout Rect(object subject) =>
        ((SceneObject)subject).Rect ?? throw new InvalidOperationException($"{subject} is no interface object");

    private static Vector4 Pack(Vector2 value) => new(value, 0f, 0f);

    private static Vector2 Point(TweenState state, float t)
    {
        Vector4 value = state.Value(t);
        return new Vector2(value.X, value.Y);
    }
}
