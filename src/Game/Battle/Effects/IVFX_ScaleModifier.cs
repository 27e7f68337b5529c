namespace Gridhold;

/// <summary>Scales an effect in its own way, in place of the whole object.</summary>
public interface IVFX_ScaleModifier
{
    void ScaleVFX(float scaleMultiplier);
}
