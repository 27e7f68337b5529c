namespace Gridhold.Engine;

/// <summary>Where the object was written down.</summary>
public sealed partial class SceneObject
{
    /// <summary>
    /// Builds the same piece of a template again, active and as written, not as it looks now. Made for item templates:
    /// objects that a page carries switched off and copies for each entry of a list.
    /// </summary>
    public SceneObject Clone(SceneObject? parent = null) => new(Name, parent ?? Parent);
}
