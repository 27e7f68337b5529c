namespace Gridhold;

public enum DroneState
{
    /// <summary>Given back by a state that stays.</summary>
    Empty = 0,
    Hang = 1,
    TakeOff = 2,
    Cruise = 3,
    Approach = 4,
    SurroundTarget = 5,
    PreReturn = 6,
    Return = 7,
    Landing = 8,
    FlyOut = 9,
}
