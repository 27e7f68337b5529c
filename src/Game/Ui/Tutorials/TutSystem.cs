namespace Gridhold;

/// <summary>The lessons of the game.</summary>
public sealed class TutSystem : Singleton<TutSystem>
{
    public void Init() { }

    /// <summary>A lesson holds the buttons.</summary>
    public bool isOnTutorial { get; private set; }
}
