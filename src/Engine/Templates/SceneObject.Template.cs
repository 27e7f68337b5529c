namespace Gridhold.Engine;

/// <summary>Where the object was written down.</summary>
public sealed partial class SceneObject
{
    internal ObjectPlan? Plan { get; init; }

    internal TemplateInstance? Origin { get; init; }

    /// <summary>
    /// Builds the same piece of a template again, active and as written, not as it looks now. Made for item templates:
    /// objects that a page carries switched off and copies for each entry of a list.
    /// </summary>
    public SceneObject Clone(SceneObject? parent = null)
    {
        if (Plan is null) throw new InvalidOperationException($"{Path} was made by code; only pieces of templates can be cloned");
        return TemplateInstance.Build(Plan, parent ?? Parent, Origin, true);
    }
}
