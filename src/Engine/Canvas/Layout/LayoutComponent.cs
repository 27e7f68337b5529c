namespace Gridhold.Engine;

/// <summary>Has a say in the size or place of interface objects: each change of it has them laid out again.</summary>
public abstract class LayoutComponent : Component
{
    protected internal override void OnCreate() => Object.AddRect();

    protected internal override void OnEnable() => Object.Rect!.MarkLayout();

    private protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        // Templates set values before the object has its rectangle.
        Object?.Rect?.MarkLayout();
    }
}
