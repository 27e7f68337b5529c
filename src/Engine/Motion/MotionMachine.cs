namespace Gridhold.Engine;

/// <summary>The states an <see cref="Animator"/> goes through.</summary>
internal sealed record MotionMachine(string Name, MotionState[] States, MotionPath[] FromAny, string File, int Line)
{
    public MotionState Entry => States[0];

    public MotionState? Find(string name)
    {
        foreach (MotionState state in States)
        {
            if (state.Name == name) return state;
        }
        return null;
    }
}

/// <summary>A state plays a clip until one of its paths opens. Speed and offset may come from a float of the animator.</summary>
internal sealed record MotionState(string Name, string Clip, string Speed, string Offset, MotionPath[] Paths, int Line);

/// <summary>The way to another state: open after a share of the clip, when all conditions hold.</summary>
internal sealed record MotionPath(string To, MotionCondition[] Conditions, float After, float Blend, int Line);

internal enum MotionTest
{
    /// <summary>A bool is true or a trigger set.</summary>
    Set,
    NotSet,
    Above,
    Below,
}

internal readonly record struct MotionCondition(string Name, MotionTest Test, float Value);
