namespace Gridhold.Engine;

/// <summary>What a scene has to show: everything that is enabled and draws.</summary>
public sealed class Drawables
{
    private long lastNumber;

    public List<IScreenLayer> Layers { get; } = [];

    internal List<WorldRenderer> Renderers { get; } = [];

    internal List<Camera> Cameras { get; } = [];

    internal List<VirtualCamera> Views { get; } = [];

    internal void Add(WorldRenderer renderer)
    {
        renderer.Slot = Renderers.Count;
        renderer.Number = ++lastNumber;
        Renderers.Add(renderer);
    }

    internal void Remove(WorldRenderer renderer)
    {
        // The last one takes its place: order comes from the numbers, not from the list.
        WorldRenderer last = Renderers[^1];
        Renderers[renderer.Slot] = last;
        last.Slot = renderer.Slot;
        Renderers.RemoveAt(Renderers.Count - 1);
    }
}
