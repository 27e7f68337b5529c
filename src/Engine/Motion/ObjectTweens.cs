/*
 * Builds tweens for scene objects, mostly by giving Tween.To a getter and a setter. The anchors,
 * jump and path tweens begin as such a plain tween and then replace parts of its TweenState, so
 * they must do so before it first runs. Their static functions capture nothing and find all they
 * need in the state: the subject, From, Extra and Data.
 */
namespace Gridhold.Engine;

/// <summary>Tweens of an object's place, size and turn.</summary>
public static class ObjectTweens
{
    public static Tween TweenMove(this SceneObject subject, Vector2 to, float seconds) =>
        Tween.To(subject, to, seconds, static o => o.Position, static (o, place) => o.Position = place);

    /// <summary>
    /// The setter reads the position anew at each step and replaces only X, so a TweenMoveY or
    /// other code can change Y meanwhile.
    /// </summary>
    public static Tween TweenMoveX(this SceneObject subject, float to, float seconds) =>
        Tween.To(subject, to, seconds, static o => o.Position.X, static (o, x) => o.Position = o.Position with { X = x });

    public static Tween TweenMoveY(this SceneObject subject, float to, float seconds) =>
        Tween.To(subject, to, seconds, static o => o.Position.Y, static (o, y) => o.Position = o.Position with { Y = y });

    public static Tween TweenLocalMove(this SceneObject subject, Vector2 to, float seconds) =>
        Tween.To(subject, to, seconds, static o => o.LocalPosition, static (o, place) => o.LocalPosition = place);

    public static Tween TweenLocalMoveX(this SceneObject subject, float to, float seconds) =>
        Tween.To(subject, to, seconds, static o => o.LocalPosition.X, static (o, x) => o.LocalPosition = o.LocalPosition with { X = x });

    public static Tween TweenLocalMoveY(this SceneObject subject, float to, float seconds) =>
        Tween.To(subject, to, seconds, static o => o.LocalPosition.Y, static (o, y) => o.LocalPosition = o.LocalPosition with { Y = y });

    /// <summary>Moves an interface object relative to its anchors.</summary>
    public static Tween TweenAnchored(this SceneObject subject, Vector2 to, float seconds) =>
        Tween.To(subject, to, seconds, static o => Rect(o).AnchoredPosition, static (o, place) => Rect(o).AnchoredPosition = place);

    /// <summary>Changes the size beyond what the anchors span.</summary>
    public static Tween TweenSize(this SceneObject subject, Vector2 to, float seconds) =>
        Tween.To(subject, to, seconds, static o => Rect(o).SizeDelta, static (o, size) => Rect(o).SizeDelta = size);

    /// <summary>Moves both anchors, as bars do that fill by them.</summary>
    public static Tween TweenAnchors(this SceneObject subject, Vector2 min, Vector2 max, float seconds)
    {
        // The size tween only lends its subject and timing. Its goal, reader and setter are all
        // replaced below, so the size isn't touched.
        Tween tween = subject.TweenSize(default, seconds);
        TweenState state = tween.State!;
        // The lower anchor is packed in X and Y, the upper in Z and W; Read and Apply must keep
        // that order.
        state.To = new Vector4(min, max.X, max.Y);
        // Without this, From would hold the object's size instead of its anchors.
        state.Read = static s => new Vector4(RectOf(s).AnchorMin, RectOf(s).AnchorMax.X, RectOf(s).AnchorMax.Y);
        state.Apply = static (s, t) =>
        {
            Vector4 value = s.Value(t);
            RectOf(s).AnchorMin = new Vector2(value.X, value.Y);
            RectOf(s).AnchorMax = new Vector2(value.Z, value.W);
        };
        return tween;
    }

    public static Tween TweenScale(this SceneObject subject, Vector2 to, float seconds) =>
        Tween.To(subject, to, seconds, static o => o.LocalScale, static (o, scale) => o.LocalScale = scale);

    public static Tween TweenScale(this SceneObject subject, float to, float seconds) => subject.TweenScale(new Vector2(to), seconds);

    /// <summary>Turns to a local rotation in degrees, by the whole way: 720 is two turns.</summary>
    public static Tween TweenRotate(this SceneObject subject, float degrees, float seconds) =>
        Tween.To(subject, degrees, seconds, static o => o.LocalRotation, static (o, turn) => o.LocalRotation = turn);

    /// <summary>Moves in an arc, <paramref name="count"/> times up and down on the way.</summary>
    public static Tween TweenJump(this SceneObject subject, Vector2 to, float height, int count, float seconds)
    {
        // Linear progress gives each hop the same length in time; another ease set by the caller
        // stretches some and squeezes others.
        Tween tween = subject.TweenMove(to, seconds).SetEase(Ease.Linear);
        // X is the height and Y the number of hops, at least one, since zero would leave a flat
        // move.
        tween.State!.Extra = new Vector4(height, Math.Max(count, 1), 0f, 0f);
        tween.State.Apply = static (s, t) =>
        {
            // The fraction of the present hop drives a parabola that is 0 at both ends and 1 in
            // the middle. With two hops and t at 0.25, hop is 0.5 and the rise is 4 * height *
            // 0.25, the full height. At t = 1 hop is 0, so the object lands on its goal.
            float hop = t * s.Extra.Y % 1f;
            ((SceneObject)s.Subject!).Position = s.Point(t) + new Vector2(0f, 4f * s.Extra.X * hop * (1f - hop));
        };
        return tween;
    }

    /// <summary>Moves from where the object is through all points on a smooth line.</summary>
    public static Tween TweenPath(this SceneObject subject, IReadOnlyList<Vector2> points, float seconds)
    {
        // The goal is a dummy, for Apply reads only From and the points. Incremental loops
        // therefore repeat the same path instead of moving on.
        Tween tween = subject.TweenMove(default, seconds);
        // Copied, so that the caller may change the list while the tween runs. With no points the
        // object stays at its start.
        tween.State!.Data = points.ToArray();
        tween.State.Apply = static (s, t) =>
            ((SceneObject)s.Subject!).Position = SmoothPath.At((Vector2[])s.Data!, new Vector2(s.From.X, s.From.Y), t);
        return tween;
    }

    /// <summary>
    /// Works only while the tween is active, as Free clears the subject.
    /// </summary>
    private static RectLayout RectOf(TweenState state) => Rect((SceneObject)state.Subject!);

    /// <summary>
    /// Throws when a getter or setter runs on an object without a Rect, with a clearer message than
    /// a null reference would give.
    /// </summary>
    private static RectLayout Rect(SceneObject subject) =>
        subject.Rect ?? throw new InvalidOperationException($"{subject} is no interface object");
}
