namespace Gridhold;

/// <summary>The teams set off.</summary>
public sealed class UIPawnBattleArgs : UIBaseArgs;
