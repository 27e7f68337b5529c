namespace Gridhold.Engine;

/// <summary>What a scene's world has to show: everything that is enabled and draws.</summary>
internal sealed class Drawables
{
    private long lastNumber;

    public List<WorldRenderer> Renderers { get; } = [];

    public List<Camera> Cameras { get; } = [];

    public List<VirtualCamera> Views { get; } = [];

    public void Add(WorldRenderer renderer)
    {
        renderer.Slot = Renderers.Count;
        renderer.Number = ++lastNumber;
        Renderers.Add(renderer);
    }

    public void Remove(WorldRenderer renderer)
    {
        // The last one takes its place: order comes from the numbers, not from the list.
        WorldRenderer last = Renderers[^1];
        Renderers[renderer.Slot] = last;
        last.Slot = renderer.Slot;
        Renderers.RemoveAt(Renderers.Count - 1);
        renderer.Slot = -1;
    }
}
