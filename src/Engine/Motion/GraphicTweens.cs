/*
 * Binds single properties of drawn and laid-out objects to Tween.To, which gets the subject, the
 * goal, the seconds and a pair of functions to read and write the value. The functions are static
 * and capture nothing, so they reach the object only through their argument. Each method returns
 * the tween that Tween.To made.
 */
namespace Gridhold.Engine;

/// <summary>Tweens of colours and shares of what is drawn.</summary>
public static class GraphicTweens
{
    /// <summary>
    /// Writes the whole colour, opacity included, so it competes with TweenAlpha on the same
    /// subject.
    /// </summary>
    public static Tween TweenColor(this Graphic subject, Rgba to, float seconds) =>
        Tween.To(subject, to, seconds, static g => g.Color, static (g, color) => g.Color = color);

    public static Tween TweenColor(this WorldRenderer subject, Rgba to, float seconds) =>
        Tween.To(subject, to, seconds, static r => r.Color, static (r, color) => r.Color = color);

    /// <summary>
    /// The colour is read afresh at each write and only its alpha replaced, so a new tint set
    /// meanwhile survives.
    /// </summary>
    public static Tween TweenAlpha(this Graphic subject, float to, float seconds) =>
        Tween.To(subject, to, seconds, static g => g.Color.A, static (g, alpha) => g.Color = g.Color.WithAlpha(alpha));

    public static Tween TweenAlpha(this WorldRenderer subject, float to, float seconds) =>
        Tween.To(subject, to, seconds, static r => r.Color.A, static (r, alpha) => r.Color = r.Color.WithAlpha(alpha));

    /// <summary>
    /// Works on the group's own Alpha; no colour is touched.
    /// </summary>
    public static Tween TweenAlpha(this CanvasGroup subject, float to, float seconds) =>
        Tween.To(subject, to, seconds, static g => g.Alpha, static (g, alpha) => g.Alpha = alpha);

    public static Tween TweenFontSize(this Label subject, float to, float seconds) =>
        Tween.To(subject, to, seconds, static l => l.FontSize, static (l, size) => l.FontSize = size);

    /// <summary>Scrolls to a place: x 0 is the left end, y 1 the top.</summary>
    public static Tween TweenScroll(this ScrollView subject, Vector2 to, float seconds) =>
        Tween.To(subject, to, seconds, static v => v.NormalizedPosition, static (v, place) => v.NormalizedPosition = place);

    /// <summary>Changes the width an object wants in its row or column.</summary>
    public static Tween TweenPreferredWidth(this LayoutElement subject, float to, float seconds) =>
        Tween.To(subject, to, seconds, static e => e.PreferredWidth ?? 0f, static (e, width) => e.PreferredWidth = width);
}
