namespace Gridhold;

/// <summary>Lets a looping effect fade instead of vanish.</summary>
public interface IVFX_Stopable
{
    void StopEffect();
}
