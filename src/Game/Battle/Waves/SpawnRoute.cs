namespace Gridhold;

/// <summary>Enemies that come one after another, from one place or from any of several.</summary>
internal sealed class SpawnRoute(string[] names, IReadOnlyList<SpawnPointArgs> points, float interval, float delay, float spread, bool hurries)
{
    private int next;
    private float timer;
    private float delayTimer;

    public string[] Names => names;

    public float Spread => spread;

    /// <summary>Lets time pass and tells whether the next enemy comes now. The pace is for those who hurry.</summary>
    public bool IsDue(float seconds, float pace)
    {
        if (next >= names.Length) return false;
        timer += hurries ? seconds * pace : seconds;
        delayTimer += seconds;
        return timer >= interval && delayTimer >= delay;
    }

    public string TakeNext()
    {
        timer = 0f;
        return names[next++];
    }

    public SpawnPointArgs NextPoint() => points.Count == 1 ? points[0] : Rng.Rules.Pick(points);
}
