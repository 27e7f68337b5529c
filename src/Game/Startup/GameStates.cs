namespace Gridhold;

public enum GameStates
{
    Acting = 0,
    Init = 1,
    Home = 2,
    Battle = 3,

    /// <summary>A passage between two states, never a place to stay.</summary>
    Pause = 4,

    PawnBattle = 5,
}
