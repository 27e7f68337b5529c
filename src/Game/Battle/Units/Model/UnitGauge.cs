namespace Gridhold;

/// <summary>
/// A value with a maximum that effects raise and lower. What is missing stays missing when the maximum changes, but never
/// more than there is, and a maximum that was pressed below 0 for a while comes back exactly as it was.
/// </summary>
public struct UnitGauge(float max)
{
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
        if (rawMax >= 0f) missing = Math.Min(missing, rawMax);
    }
}
