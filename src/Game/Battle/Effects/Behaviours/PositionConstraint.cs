namespace Gridhold;

/// <summary>Keeps its object at a fixed distance from another.</summary>
public sealed class PositionConstraint : Component
{
    /// <summary>After everything that moves, before the cameras look.</summary>
    public override int UpdateOrder => 800;

    public SceneObject? Source { get; set; }

    public Vector2 TranslationOffset { get; set; }

    protected override void OnLateUpdate()
    {
        if (Alive(Source)) Object.Position = Source.SeenPosition + TranslationOffset;
    }
}
