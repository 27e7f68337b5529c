using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>
/// Draws a renderer of the world on the canvas, when it stands on an interface object: particles around a button, a trail
/// behind a flying icon. Its lengths are pixels of the virtual screen then. It comes by itself.
/// </summary>
internal sealed class RendererGraphic : Graphic
{
    private static readonly SpriteBatch batch = new();

    public RendererGraphic() => RaycastTarget = false;

    internal override bool IsLive
    {
        get
        {
            foreach (Component component in Object.ComponentList)
            {
                if (component is WorldRenderer { IsActiveAndEnabled: true } and not ParticleSystem { Count: 0 }) return true;
            }
            return false;
        }
    }

    // Particles fly where they like.
    protected internal override float Overhang => IsLive ? 10000f : 0f;

    protected internal override void Draw(SKCanvas canvas, float alpha)
    {
        if (!Matrix3x2.Invert(Object.World, out Matrix3x2 view)) return;
        view *= Matrix3x2.CreateScale(1f, -1f);
        batch.Begin(canvas);
        foreach (Component component in Object.ComponentList)
        {
            if (component is not WorldRenderer { IsActiveAndEnabled: true } renderer) continue;
            Rgba color = renderer.Color;
            renderer.Color = color.WithAlpha(color.A * alpha);
            renderer.Draw(batch, view);
            renderer.Color = color;
        }
        batch.Flush();
    }
}
