namespace Gridhold;

/// <summary>An area on the ground that works on whoever is inside.</summary>
public sealed class AreaHandler : BattleBehaviour
{
    private AreaHandlerData areaData;
    private float range;

    public void Init(AreaHandlerData areaData, float range) => (this.areaData, this.range) = (areaData, range);
}
