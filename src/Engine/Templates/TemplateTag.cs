/*
 * Maps each element name to the components its object starts with and to those an attribute may
 * add later. The table is filled once, when the class is first used, and the private constructor
 * keeps it the only source of tags. Names are matched with upper and lower case apart, and Find
 * answers null for an unknown one.
 */
namespace Gridhold.Engine;

/// <summary>What an element's name stands for: the components its object has, and those its attributes can call up.</summary>
internal sealed class TemplateTag
{
    /// <summary>
    /// On offer for every tag made by Interface. It must stay above the table: static fields are
    /// initialized in the order they are written, and filling the table spreads this array, which
    /// would still be null if it came later.
    /// </summary>
    private static readonly Type[] arrangement = [typeof(LayoutElement), typeof(SizeToContent), typeof(CanvasGroup)];

    private static readonly Dictionary<string, TemplateTag> tags = new()
    {
        ["object"] = new(null),
        ["missing"] = new(null),
        ["rect"] = Interface([], typeof(ShapeImage)),
        ["canvas"] = Interface([typeof(Canvas)]),
        ["image"] = Interface([typeof(Image)]),
        ["panel"] = Interface([typeof(ShapeImage)]),
        ["label"] = Interface([typeof(Label)]),
        ["stroke"] = Interface([typeof(UILine)]),
        ["button"] = Interface([typeof(Button)], typeof(ShapeImage)),
        ["toggle"] = Interface([typeof(Toggle)], typeof(ShapeImage)),
        ["slider"] = Interface([typeof(Slider)], typeof(ShapeImage)),
        ["input"] = Interface([typeof(TextInput)], typeof(ShapeImage)),
        ["dropdown"] = Interface([typeof(Dropdown)], typeof(ShapeImage)),
        ["mask"] = Interface([typeof(Mask)], typeof(ShapeImage)),
        ["row"] = Interface([typeof(RowLayout)], typeof(ShapeImage)),
        ["column"] = Interface([typeof(ColumnLayout)], typeof(ShapeImage)),
        ["grid"] = Interface([typeof(GridLayout)], typeof(ShapeImage)),
        ["scroll"] = Interface([typeof(ScrollView), typeof(Mask)], typeof(ShapeImage)),
        ["list"] = Interface([typeof(ScrollView), typeof(Mask), typeof(RecyclingList)], typeof(ShapeImage)),
        ["sprite"] = new(false, typeof(SpriteRenderer)),
        ["text"] = new(false, typeof(TextRenderer)),
        ["line"] = new(false, typeof(LineRenderer)),
        ["trail"] = new(false, typeof(TrailRenderer)),
        ["particles"] = new(null, typeof(ParticleSystem)),
    };

    private TemplateTag(bool? isInterface, params Type[] components)
    {
        IsInterface = isInterface;
        Components = components;
    }

    /// <summary>Whether the object has a rectangle; without a value it is as its parent.</summary>
    public bool? IsInterface { get; }

    public Type[] Components { get; }

    /// <summary>Added when an attribute names one of their members.</summary>
    public Type[] OnDemand { get; private init; } = [];

    public static IEnumerable<string> Names => tags.Keys;

    public static bool Exists(string name) => tags.ContainsKey(name);

    public static TemplateTag? Find(string name) => tags.GetValueOrDefault(name);

    /// <summary>
    /// The tag's own extras come before the shared ones: "button" starts with Button and offers
    /// ShapeImage, LayoutElement, SizeToContent and CanvasGroup.
    /// </summary>
    private static TemplateTag Interface(Type[] components, params Type[] onDemand) =>
        new(true, components) { OnDemand = [.. onDemand, .. arrangement] };
}
