namespace Gridhold.Engine;

/// <summary>An object ready to be built. All objects and components of a template are numbered in the order of building.</summary>
internal sealed class ObjectPlan
{
    public required string Name { get; init; }

    public required string Tag { get; init; }

    public int Layer { get; init; }

    public bool IsActive { get; init; } = true;

    /// <summary>Where pictures of the template show copies of this item, and how many: "container 5".</summary>
    public string Sample { get; init; } = "";

    public TemplateLayout? Layout { get; init; }

    public Vector2 Position { get; init; }

    public Vector2 Scale { get; init; } = Vector2.One;

    public float Rotation { get; init; }

    public ComponentPlan[] Components { get; set; } = [];

    public ObjectPlan[] Children { get; set; } = [];

    /// <summary>The number of this object; those up to <see cref="EndObject"/> are it and all below it.</summary>
    public int FirstObject { get; set; }

    public int EndObject { get; set; }

    public int FirstComponent { get; set; }

    public int EndComponent { get; set; }
}

/// <summary>A component ready to be built.</summary>
internal sealed class ComponentPlan(Type type)
{
    public Type Type { get; } = type;

    public List<TemplateSetter> Setters { get; } = [];

    public List<TemplateLink> Links { get; } = [];
}
