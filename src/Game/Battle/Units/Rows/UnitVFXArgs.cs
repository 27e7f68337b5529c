namespace Gridhold;

/// <summary>A row of "unit_vfx_data": the effects of a body family.</summary>
public sealed class UnitVFXArgs
{
    public string unitVFXKey = "";
    public string _attackVFX = "";
    public string _getHitVFX = "";
    public string _deathVFX = "";
    public string _deathLeftOverVFX = "";
}
