namespace Gridhold.Engine;

/// <summary>
/// Plays the states of a machine in content/motion. It starts over from the entry state whenever its object becomes
/// active, and drops triggers set while it is not.
/// </summary>
public sealed class Animator : Component
{
    /// <summary>The state being played.</summary>
    public string State { get; private set; } = "";

    /// <summary>The state being blended to, or empty.</summary>
    public string NextState { get; private set; } = "";

    /// <summary>Rounds of the state's clip played so far: 1 is its end.</summary>
    public float NormalizedTime { get; private set; }

    public float Speed { get; set; } = 1f;

    public void SetTrigger(string name) { }

    public void ResetTrigger(string name) { }

    public void SetBool(string name, bool value) { }

    public void SetFloat(string name, float value) { }

    public bool GetBool(string name) => false;

    public float GetFloat(string name) => 0f;

    /// <summary>Jumps to a state.</summary>
    public void Play(string state) => State = state;
}
