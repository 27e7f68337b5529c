namespace Gridhold;

/// <summary>What the coming wave brings: each enemy's share of it.</summary>
public sealed class UIBattlePreviewArgs : UIBaseArgs
{
    public Dictionary<string, float> dictEnemyWeight = [];
    public bool haveBoss;
    public bool haveElite;
}
