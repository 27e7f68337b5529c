namespace Gridhold;

/// <summary>A cell that blocks the way. Only developers get to see it.</summary>
public sealed class MapColliderView : Component
{
    protected override void OnCreate()
    {
        if (GameConfig.debugToolRunTime == DebugTool.Off && GetComponent<SpriteRenderer>() is { } sprite)
        {
            sprite.Enabled = false;
        }
    }
}
