namespace Gridhold.Engine;

/// <summary>Objects written down in content/templates, ready to be built any number of times.</summary>
public sealed class Template
{
    internal Template(string name) => Name = name;

    /// <summary>The address.</summary>
    public string Name { get; }

    /// <summary>
    /// Builds the objects under <paramref name="parent"/>, or as a root. All references are set before the first creation
    /// hook runs; the hooks run from the parents down, before this returns.
    /// </summary>
    public SceneObject Instantiate(SceneObject? parent = null, IReadOnlyDictionary<string, string>? parameters = null) =>
        new(Name, parent);

    /// <summary>Builds the objects and gives the component of the root that is asked for.</summary>
    public T Instantiate<T>(SceneObject? parent = null) where T : class =>
        Instantiate(parent, null).GetComponent<T>() ?? throw new InvalidOperationException($"Template {Name} has no {typeof(T).Name} on its root");
}
