namespace Gridhold;

/// <summary>One production of a construct: what it builds, how fast and how often.</summary>
public struct ProductionArgs
{
    public string productKey;
    public float produceSpeed;
    public int produceLevel;
    public int produceCount;
    public int produceLimit;
    public bool infiniteRound;
    public uint produceRound;

    /// <summary>-1 for whatever can't be changed.</summary>
    public readonly float GetValue(AttributeType attributeType) =>
        attributeType == AttributeType.SummonLimit ? produceRound : -1f;
}
