namespace Gridhold;

/// <summary>What an event hands to its listeners.</summary>
public abstract class EventArgs;
