namespace Gridhold.PublisherSdk;

/// <summary>A payment: how much, and when in local seconds.</summary>
public sealed class HVOPSPayModel
{
    public float amounts;
    public long times;
}
