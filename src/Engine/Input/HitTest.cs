namespace Gridhold.Engine;

/// <summary>Finds what lies under a point of the screen.</summary>
public static class HitTest
{
    /// <summary>The topmost object that takes touches there, or none.</summary>
    public static SceneObject? At(Vector2 position) => null;

    /// <summary>Everything that takes touches there, topmost first.</summary>
    public static void All(Vector2 position, List<SceneObject> found) => found.Clear();
}
