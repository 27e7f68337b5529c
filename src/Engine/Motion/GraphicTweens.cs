namespace Gridhold.Engine;

/// <summary>Tweens of colours and shares of what is drawn.</summary>
public static class GraphicTweens
{
    public static Tween TweenColor(this Graphic subject, Rgba to, float seconds) =>
        Tweens.Add(subject, Pack(to), seconds, static o => Pack(((Graphic)o).Color), static (s, t) => ((Graphic)s.Subject!).Color = Unpack(s.Value(t)));

    public static Tween TweenColor(this WorldRenderer subject, Rgba to, float seconds) =>
        Tweens.Add(subject, Pack(to), seconds, static o => Pack(((WorldRenderer)o).Color), static (s, t) => ((WorldRenderer)s.Subject!).Color = Unpack(s.Value(t)));

    public static Tween TweenAlpha(this Graphic subject, float to, float seconds) =>
        Tweens.Add(subject, new Vector4(to), seconds, static o => new Vector4(((Graphic)o).Color.A), static (s, t) =>
        {
            var graphic = (Graphic)s.Subject!;
            graphic.Color = graphic.Color.WithAlpha(s.Value(t).X);
        });

    public static Tween TweenAlpha(this WorldRenderer subject, float to, float seconds) =>
        Tweens.Add(subject, new Vector4(to), seconds, static o => new Vector4(((WorldRenderer)o).Color.A), static (s, t) =>
        {
            var renderer = (WorldRenderer)s.Subject!;
            renderer.Color = renderer.Color.WithAlpha(s.Value(t).X);
        });

    public static Tween TweenAlpha(this CanvasGroup subject, float to, float seconds) =>
        Tweens.Add(subject, new Vector4(to), seconds, static o => new Vector4(((CanvasGroup)o).Alpha), static (s, t) => ((CanvasGroup)s.Subject!).Alpha = s.Value(t).X);

    public static Tween TweenFill(this Image subject, float to, float seconds) =>
        Tweens.Add(subject, new Vector4(to), seconds, static o => new Vector4(((Image)o).FillAmount), static (s, t) => ((Image)s.Subject!).FillAmount = s.Value(t).X);

    public static Tween TweenFontSize(this Label subject, float to, float seconds) =>
        Tweens.Add(subject, new Vector4(to), seconds, static o => new Vector4(((Label)o).FontSize), static (s, t) => ((Label)s.Subject!).FontSize = s.Value(t).X);

    /// <summary>Scrolls to a place: x 0 is the left end, y 1 the top.</summary>
    public static Tween TweenScroll(this ScrollView subject, Vector2 to, float seconds) =>
        Tweens.Add(subject, new Vector4(to, 0f, 0f), seconds, static o => new Vector4(((ScrollView)o).NormalizedPosition, 0f, 0f), static (s, t) =>
        {
            Vector4 value = s.Value(t);
            ((ScrollView)s.Subject!).NormalizedPosition = new Vector2(value.X, value.Y);
        });

    /// <summary>Changes the width an object wants in its row or column.</summary>
    public static Tween TweenPreferredWidth(this LayoutElement subject, float to, float seconds) =>
        Tweens.Add(subject, new Vector4(to), seconds, static o => new Vector4(((LayoutElement)o).PreferredWidth ?? 0f), static (s, t) => ((LayoutElement)s.Subject!).PreferredWidth = s.Value(t).X);

    /// <summary>Changes the height an object wants in its row or column.</summary>
    public static Tween TweenPreferredHeight(this LayoutElement subject, float to, float seconds) =>
        Tweens.Add(subject, new Vector4(to), seconds, static o => new Vector4(((LayoutElement)o).PreferredHeight ?? 0f), static (s, t) => ((LayoutElement)s.Subject!).PreferredHeight = s.Value(t).X);

    private static Vector4 Pack(Rgba color) => new(color.R, color.G, color.B, color.A);

    private static Rgba Unpack(Vector4 value) => new(value.X, value.Y, value.Z, value.W);
}
