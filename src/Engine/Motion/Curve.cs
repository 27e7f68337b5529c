namespace Gridhold.Engine;

/// <summary>A value over a share from 0 to 1, straight between its keys.</summary>
public sealed class Curve(params (float At, float Value)[] keys)
{
    public (float At, float Value)[] Keys { get; } = keys;

    public float Evaluate(float at)
    {
        if (Keys.Length == 0) return 1f;
        for (int i = 0; i < Keys.Length; i++)
        {
            if (at > Keys[i].At) continue;
            if (i == 0) return Keys[0].Value;
            (float from, float before) = Keys[i - 1];
            float span = Keys[i].At - from;
            return span <= 0f ? Keys[i].Value : before + ((Keys[i].Value - before) * (at - from) / span);
        }
        return Keys[^1].Value;
    }
}
