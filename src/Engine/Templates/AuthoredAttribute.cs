namespace Gridhold.Engine;

/// <summary>
/// A field or property that the template fills: with the object, or the component on it, whose <c>id</c> is the member's
/// name. A list or array takes all objects of that id, in their order.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class AuthoredAttribute : Attribute
{
    /// <summary>The template may leave it out.</summary>
    public bool Optional { get; init; }
}
