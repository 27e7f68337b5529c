using System.Diagnostics.CodeAnalysis;

namespace Gridhold.Engine;

/// <summary>The one test for "still there", for objects, components and the interfaces they carry.</summary>
public static class Lifetime
{
    public static bool Alive([NotNullWhen(true)] object? thing) => thing switch
    {
        null => false,
        SceneObject sceneObject => !sceneObject.IsDestroyed,
        Component component => !component.IsDestroyed && !component.Object.IsDestroyed,
        _ => true,
    };
}
