namespace Gridhold;

public sealed class UITutArgs : UIBaseArgs
{
    public TutDataAction currentTutActionArgs = new();
}

/// <summary>The way of a finger that shows how to drag, in pixels of the screen.</summary>
public sealed class UITutFingerArgs : UIBaseArgs
{
    public Vector2 startPos;
    public Vector2 endPos;
}
