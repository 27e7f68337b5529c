/*
 * Draws a frame in two steps: DrawTargets orders the cameras by depth and fills those with a
 * texture, then Draw reuses that order for the ones on the screen, so DrawTargets has to run
 * first. For each camera the visible renderers are collected as items, sorted by two packed
 * numbers and drawn through one shared batch.
 */
using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>Draws the world's renderers through cameras, sorted so that few batches are needed.</summary>
internal sealed class WorldPainter
{
    private readonly SpriteBatch batch = new();
    private readonly List<Camera> cameras = [];
    private Item[] items = new Item[256];

    public int Batches { get; private set; }

    /// <summary>Draws the cameras that have a texture to fill.</summary>
    public void DrawTargets(Scene scene)
    {
        Batches = 0;
        Arrange(scene);
        foreach (Camera camera in cameras)
        {
            if (camera.Target is { } target) Draw(scene, camera, target.Begin());
        }
    }

    /// <summary>Draws the cameras that show the screen. The canvas is in pixels of the virtual screen, y down.</summary>
    public void Draw(Scene scene, SKCanvas canvas)
    {
        foreach (Camera camera in cameras)
        {
            if (camera.Target is null) Draw(scene, camera, canvas);
        }
    }

    /// <summary>
    /// Puts each camera behind those of equal depth, so ties keep the scene's order and higher
    /// depths are drawn later, on top.
    /// </summary>
    private void Arrange(Scene scene)
    {
        cameras.Clear();
        foreach (Camera camera in scene.Drawables.Cameras)
        {
            int at = cameras.Count;
            while (at > 0 && cameras[at - 1].Depth > camera.Depth) at--;
            cameras.Insert(at, camera);
        }
    }

    private void Draw(Scene scene, Camera camera, SKCanvas canvas)
    {
        if (camera.Background is { } background) canvas.Clear(background.ToSkia());
        int count = Collect(scene, camera);
        items.AsSpan(0, count).Sort();
        Matrix3x2 view = camera.ToCanvas();
        batch.Begin(canvas);
        for (int i = 0; i < count; i++) items[i].Renderer.Draw(batch, view);
        batch.Flush();
        // What is gone by the next frame mustn't be held here.
        items.AsSpan(0, count).Clear();
        Batches += batch.Batches;
    }

    private int Collect(Scene scene, Camera camera)
    {
        List<WorldRenderer> renderers = scene.Drawables.Renderers;
        // Nothing needs copying from the old array, as each camera clears the items it used.
        if (items.Length < renderers.Count) items = new Item[renderers.Count * 2];
        Bounds view = camera.View;
        int count = 0;
        foreach (WorldRenderer renderer in renderers)
        {
            if (camera.Shows(renderer.Object.Layer) && view.Overlaps(renderer.Bounds)) items[count++] = new Item(renderer);
        }
        return count;
    }

    /// <summary>A renderer with its place in the drawing order, packed into two numbers.</summary>
    private readonly struct Item : IComparable<Item>
    {
        private readonly ulong near;
        private readonly ulong within;

        public Item(WorldRenderer renderer)
        {
            Renderer = renderer;
            var number = (uint)renderer.Number;
            if (SortingGroup.Of(renderer.Object) is { } group)
            {
                // The group's id keeps its members next to each other among renderers of equal
                // layer and order; inside the group their own layer and order decide, not the
                // texture.
                near = Place(group.SortingLayer, group.Order) | (uint)group.Object.Id;
                within = Place(renderer.SortingLayer, renderer.Order) | number;
            }
            else
            {
                // The low half stays zero here, so texture decides next among equal layer and
                // order, which lets neighbours share a batch. The number only breaks ties, as the
                // sort itself isn't stable.
                near = Place(renderer.SortingLayer, renderer.Order);
                within = ((ulong)(uint)(renderer.Picture?.Id ?? 0) << 32) | number;
            }
        }

        public WorldRenderer Renderer { get; }

        public int CompareTo(Item other) => near != other.near ? near.CompareTo(other.near) : within.CompareTo(other.within);

        /// <summary>
        /// Layer goes above bit 56, order into the 24 bits below, and the low 32 are left to the
        /// caller. The offset makes negative orders compare correctly as unsigned: -1 becomes
        /// 0x7FFFFF, 0 becomes 0x800000. The clamp keeps large orders from spilling into the layer.
        /// </summary>
        private static ulong Place(SortingLayer layer, int order) =>
            ((ulong)layer << 56) | ((ulong)(uint)(Math.Clamp(order, -0x7FFFFF, 0x7FFFFF) + 0x800000) << 32);
    }
}
