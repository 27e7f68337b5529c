/*
 * Turns ordinary scale, rotation and local move tweens into swings about their starting value. The
 * borrowed tween still supplies From, but its goal is a dummy, because Apply is replaced by a
 * function that adds an offset to From. The offset shrinks with 1 - t and is gone at the end.
 * Rhythm and fading both hang on t, so the ease is made linear, and the settings travel in Extra.
 */
namespace Gridhold.Engine;

/// <summary>Tweens that swing and come back to where they began.</summary>
public static class ShakeTweens
{
    /// <summary>Swells by <paramref name="punch"/> and swings back. Less elasticity swings less to the other side.</summary>
    public static Tween TweenPunchScale(this SceneObject subject, Vector2 punch, float seconds, int vibrato = 10, float elasticity = 1f) =>
        Punch(subject.TweenScale(default(Vector2), seconds), punch, vibrato, elasticity, static (s, t) => Of(s).LocalScale = Swing(s, t));

    public static Tween TweenPunchScale(this SceneObject subject, float punch, float seconds, int vibrato = 10, float elasticity = 1f) =>
        subject.TweenPunchScale(new Vector2(punch), seconds, vibrato, elasticity);

    public static Tween TweenPunchRotation(this SceneObject subject, float degrees, float seconds, int vibrato = 10, float elasticity = 1f) =>
        Punch(subject.TweenRotate(0f, seconds), new Vector2(degrees, 0f), vibrato, elasticity, static (s, t) => Of(s).LocalRotation = Swing(s, t).X);

    /// <summary>Throws the object about its place, less and less.</summary>
    public static Tween TweenShake(this SceneObject subject, float seconds, Vector2 strength, int vibrato = 10)
    {
        Tween tween = subject.TweenLocalMove(default, seconds).SetEase(Ease.Linear);
        // X and Y hold the strength, Z the number of throws and W a random seed, small enough for
        // a float to hold exactly. Vibrato 10 over half a second gives 5 throws; very short shakes
        // still get 2.
        tween.State!.Extra = new Vector4(strength, MathF.Max(2f, vibrato * seconds), Rng.Looks.Range(0, 1 << 16));
        tween.State.Apply = static (s, t) =>
        {
            // Counts in throws: with 5 of them, t = 0.3 is place 1.5, halfway between throws 1 and
            // 2.
            float place = t * s.Extra.Z;
            int step = (int)place;
            Vector2 offset = Vector2.Lerp(Throw(s, step), Throw(s, step + 1), place - step) * (1f - t);
            Of(s).LocalPosition = new Vector2(s.From.X, s.From.Y) + offset;
        };
        return tween;
    }

    public static Tween TweenShake(this SceneObject subject, float seconds, float strength, int vibrato = 10) =>
        subject.TweenShake(seconds, new Vector2(strength), vibrato);

    /// <summary>
    /// Extra holds the punch in X and Y, the half swings in Z and the elasticity in W. The half
    /// swings are a whole number, at least 1, so that the sine ends near zero.
    /// </summary>
    private static Tween Punch(Tween tween, Vector2 punch, int vibrato, float elasticity, Action<TweenState, float> apply)
    {
        TweenState state = tween.State!;
        state.Extra = new Vector4(punch, MathF.Max(1f, MathF.Round(vibrato * state.Duration)), elasticity);
        state.Apply = apply;
        return tween.SetEase(Ease.Linear);
    }

    private static SceneObject Of(TweenState state) => (SceneObject)state.Subject!;

    private static Vector2 Swing(TweenState state, float t)
    {
        // The first half swing goes towards the punch, the next away from it. With 10 half swings,
        // t = 0.05 gives 0.95 and t = 0.15 gives -0.85, which elasticity then scales; at 0 there
        // is no counter-swing.
        float swing = MathF.Sin(t * state.Extra.Z * MathF.PI) * (1f - t);
        if (swing < 0f) swing *= state.Extra.W;
        return new Vector2(state.From.X, state.From.Y) + (new Vector2(state.Extra.X, state.Extra.Y) * swing);
    }

    /// <summary>A fixed throw for each step, so that a paused or repeated shake looks the same.</summary>
    private static Vector2 Throw(TweenState state, int step)
    {
        // Begins at rest, so that the object doesn't jump on the first frame.
        if (step == 0) return Vector2.Zero;
        // Mixes step and seed into an angle, relying on unsigned overflow to wrap round. The low
        // 16 bits become a fraction of a full turn.
        uint hash = ((uint)step * 2654435761u) ^ ((uint)state.Extra.W * 40503u);
        hash ^= hash >> 15;
        hash *= 2246822519u;
        hash ^= hash >> 13;
        (float sin, float cos) = MathF.SinCos((hash & 0xFFFF) / 65536f * MathF.Tau);
        return new Vector2(cos * state.Extra.X, sin * state.Extra.Y);
    }
}
