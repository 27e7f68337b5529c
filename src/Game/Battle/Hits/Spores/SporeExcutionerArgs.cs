namespace Gridhold;

/// <summary>One planting of a spore, shared by everyone it reached.</summary>
public sealed class SporeExcutionerArgs
{
    public required SporeArgs sporeArgs;
    public required BattleBulletArgs bulletAttrData;
    public string vfxName = "";
}
