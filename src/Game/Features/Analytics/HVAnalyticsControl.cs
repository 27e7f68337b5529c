namespace Gridhold;

/// <summary>Stands for the publisher's own analytics, which its services run by themselves.</summary>
public abstract class HVAnalyticsControl : Singleton<HVAnalyticsControl>
{
    public virtual void Init() { }
}

public sealed class ProdHVAnalyticsControl : HVAnalyticsControl;

/// <summary>A game without services has none.</summary>
public sealed class DevHVAnalyticsControl : HVAnalyticsControl;
