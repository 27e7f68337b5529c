namespace Gridhold.Engine;

/// <summary>Key-frames for the parts of an object, and the calls made on the way.</summary>
internal sealed record MotionClip(string Name, float Length, bool IsLooping, MotionTrack[] Tracks, MotionEvent[] Events, string File, int Line);

/// <summary>A method of the animated object that is called when the clip passes a moment.</summary>
internal sealed record MotionEvent(float Time, string Call, int Line);

/// <summary>What a track changes.</summary>
internal enum MotionProperty
{
    /// <summary>Distance from the authored place.</summary>
    Pos,

    /// <summary>Factor on the authored scale.</summary>
    Scale,

    /// <summary>Degrees beyond the authored rotation.</summary>
    Rotation,

    /// <summary>Size of an interface object.</summary>
    Size,

    Color,

    /// <summary>Factor on the authored opacity.</summary>
    Alpha,

    /// <summary>Shown share of a filled image.</summary>
    Fill,

    Active,

    Sprite,
}

internal readonly record struct MotionKey(float Time, Vector4 Value, Ease Ease);

/// <summary>The course of one property of one part.</summary>
internal sealed record MotionTrack(string Part, MotionProperty Property, MotionKey[] Keys, Sprite?[] Sprites, int Line)
{
    /// <summary>Pictures and switches jump from key to key.</summary>
    public bool IsStepped => Property is MotionProperty.Active or MotionProperty.Sprite;

    public Vector4 Sample(float time)
    {
        if (time <= Keys[0].Time) return Keys[0].Value;
        for (int i = 1; i < Keys.Length; i++)
        {
            if (time >= Keys[i].Time) continue;
            MotionKey from = Keys[i - 1];
            if (IsStepped) return from.Value;
            float share = (time - from.Time) / (Keys[i].Time - from.Time);
            return from.Value + ((Keys[i].Value - from.Value) * Easing.Evaluate(Keys[i].Ease, share));
        }
        return Keys[^1].Value;
    }
}
