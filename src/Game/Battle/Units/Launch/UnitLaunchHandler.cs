namespace Gridhold;

/// <summary>Fires launches for a unit.</summary>
public sealed class UnitLaunchHandler : Component;
