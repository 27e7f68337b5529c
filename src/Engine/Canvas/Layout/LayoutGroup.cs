namespace Gridhold.Engine;

/// <summary>
/// Places the children of its object. Each keeps its own size unless a <see cref="LayoutElement"/> or
/// <see cref="SizeToContent"/> on it says otherwise, or the group fills its room with them.
/// </summary>
public abstract class LayoutGroup : Component
{
    private Padding padding;
    private TextAlign childAlign = TextAlign.TopLeft;

    public Padding Padding { get => padding; set => Set(ref padding, value); }

    /// <summary>Where the children stand when there is room left.</summary>
    public TextAlign ChildAlign { get => childAlign; set => Set(ref childAlign, value); }

    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Object?.Rect?.MarkLayout();
    }

    protected internal override void OnCreate() => Object.AddRect();

    protected internal override void OnEnable() => Object.Rect!.MarkLayout();
}
