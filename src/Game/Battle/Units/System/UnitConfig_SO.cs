namespace Gridhold;

/// <summary>The data asset "UnitViewConfig_SO": how units look when they are hit.</summary>
public sealed class UnitConfig_SO
{
    public Rgba default_Hit = Rgba.White;
    public Rgba boss_Hit = Rgba.White;
    public Rgba Level_0_Hit = Rgba.White;

    /// <summary>Ranged units neither push nor are pushed.</summary>
    public bool UseTriggerForRangeUnit;
}
