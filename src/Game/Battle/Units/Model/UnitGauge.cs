namespace Gridhold;

/// <summary>
/// A value with a maximum that effects raise and lower. What is missing stays missing when the maximum changes, and comes
/// back exactly as it was after the maximum was pressed down for a while. Only what was lost of a bonus goes with it.
/// </summary>
public struct UnitGauge(float max)
{
    private readonly float ownMax = max;
    private float rawMax = max;
    private float missing;

    public readonly float Max => Math.Max(rawMax, 0f);

    public float Current
    {
        readonly get => Math.Max(rawMax - missing, 0f);
        set => missing += Current - Math.Max(value, 0f);
    }

    public readonly float Ratio => Max > 0f ? Current / Max : 0f;

    public void ChangeMax(float change)
    {
        rawMax += change;
        missing = Math.Min(missing, Math.Max(rawMax, ownMax));
    }
}
