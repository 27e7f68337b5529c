using System.Globalization;

namespace Gridhold.Engine;

/// <summary>Objects written down in content/templates, ready to be built any number of times.</summary>
public sealed class Template
{
    private readonly Dictionary<string, ObjectPlan?> plans = [];
    private readonly SceneObject? piece;

    internal Template(string name) => Name = name;

    /// <summary>A piece of a page as a template of its own.</summary>
    internal Template(SceneObject piece)
    {
        this.piece = piece;
        Name = piece.Name;
    }

    /// <summary>The address.</summary>
    public string Name { get; }

    /// <summary>
    /// Builds the objects under <paramref name="parent"/>, or as a root. All references are set before the first creation
    /// hook runs; the hooks run from the parents down, before this returns.
    /// </summary>
    public SceneObject Instantiate(SceneObject? parent = null, IReadOnlyDictionary<string, string>? parameters = null)
    {
        if (piece is not null) return piece.Clone(parent);
        return Plan(parameters) is { } plan ? TemplateInstance.Build(plan, parent, null, plan.IsActive) : new SceneObject(Name, parent);
    }

    /// <summary>Builds the objects and gives the component of the root that is asked for.</summary>
    public T Instantiate<T>(SceneObject? parent = null) where T : class =>
        Instantiate(parent, null).GetComponent<T>() ?? throw new InvalidOperationException($"Template {Name} has no {typeof(T).Name} on its root");

    internal static Template? Find(string address) => TemplateFamily.Find(address) is null ? null : new Template(address);

    /// <summary>Reads the template now, so that the first object built of it needn't wait for that.</summary>
    public void Prepare() => Plan(null);

    /// <summary>Reports every fault of the template, of the objects it builds and of their motion. No hook runs.</summary>
    public void Inspect()
    {
        if (Plan(null) is not { } plan) return;
        SceneObject built = TemplateInstance.Build(plan, null, null, false);
        foreach (Animator animator in built.GetComponentsInChildren<Animator>(true)) animator.Verify();
        foreach (ClipPlayer player in built.GetComponentsInChildren<ClipPlayer>(true)) player.Verify();
        built.Destroy();
    }

    /// <summary>
    /// Builds the objects to be looked at: as authored, without motion and the game's own components, and with copies of
    /// item templates where their <c>sample</c> asks for them.
    /// </summary>
    public SceneObject Preview(SceneObject? parent = null)
    {
        if (Plan(null) is not { } plan) return new SceneObject(Name, parent);
        SceneObject built = TemplateInstance.Build(plan, parent, null, false);
        TemplatePreview.Prepare(built);
        built.Active = true;
        return built;
    }

    public override string ToString() => Name;

    private ObjectPlan? Plan(IReadOnlyDictionary<string, string>? parameters)
    {
        string key = parameters is null ? "" : string.Join('\n', parameters.OrderBy(static pair => pair.Key, StringComparer.Ordinal)
            .Select(static pair => string.Create(CultureInfo.InvariantCulture, $"{pair.Key}={pair.Value}")));
        if (!plans.TryGetValue(key, out ObjectPlan? plan))
        {
            plans[key] = plan = TemplateExpander.Expand(Name, parameters) is { } root ? new TemplateCompiler(root).Compile() : null;
        }
        return plan;
    }
}
