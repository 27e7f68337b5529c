namespace Gridhold;

/// <summary>Something that effects may tint.</summary>
public interface IVFX_ColorChangable
{
    void ChangeRendererColor(Rgba color);

    void ResetRendererColor();
}
