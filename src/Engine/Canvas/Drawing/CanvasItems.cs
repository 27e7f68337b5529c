using System.Runtime.InteropServices;
using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>
/// All that one canvas shows, from back to front, gathered from the objects below it. Drawing walks it forward, touches
/// backward.
/// </summary>
internal sealed class CanvasItems
{
    private readonly List<Item> items = [];
    private readonly List<Clip> clips = [];

    public ReadOnlySpan<Item> Items => CollectionsMarshal.AsSpan(items);

    public void Gather(SceneObject root)
    {
        items.Clear();
        clips.Clear();
        if (!root.ActiveInHierarchy) return;
        (float alpha, bool takesTouches) = (1f, true);
        for (SceneObject? above = root.Parent; above is not null; above = above.Parent)
        {
            if (above.GetComponent<CanvasGroup>() is not { Enabled: true } group) continue;
            alpha *= group.Alpha;
            takesTouches &= group.BlocksRaycasts;
        }
        Gather(root, true, alpha, takesTouches, -1);
    }

    /// <summary>
    /// Draws a part of the items, on a canvas whose unit is a pixel of the virtual screen; without their groups' alpha if
    /// the whole picture is to be faded.
    /// </summary>
    public void Draw(SKCanvas canvas, int from, int to, bool withAlpha = true)
    {
        SKMatrix screen = canvas.TotalMatrix;
        int clip = -1;
        int saved = canvas.Save();
        foreach (ref readonly Item item in Items[from..to])
        {
            if (item.Alpha <= 0f) continue;
            if (item.Clip != clip)
            {
                clip = item.Clip;
                canvas.RestoreToCount(saved);
                canvas.Save();
                Cut(canvas, screen, clip);
            }
            if (Sight(item) is null) continue;
            SKMatrix matrix = item.Graphic.Object.World.ToCanvas();
            canvas.SetMatrix(SKMatrix.Concat(screen, matrix));
            item.Graphic.Draw(canvas, withAlpha ? item.Alpha : 1f);
        }
        canvas.RestoreToCount(saved);
    }

    /// <summary>Whether a point lies within the masks above an item.</summary>
    public bool IsInClip(in Item item, Vector2 point)
    {
        for (int i = item.Clip; i >= 0; i = clips[i].Parent)
        {
            if (!clips[i].Mask.Object.Rect!.Contains(point)) return false;
        }
        return true;
    }

    private void Gather(SceneObject sceneObject, bool isRoot, float alpha, bool takesTouches, int clip)
    {
        Mask? mask = null;
        int first = items.Count;
        foreach (Component component in sceneObject.ComponentList)
        {
            if (!component.Enabled) continue;
            switch (component)
            {
                case Graphic graphic when graphic.IsCreated:
                    items.Add(new Item(graphic, 0f, false, clip, 0));
                    break;
                case Canvas { Override: true } when !isRoot:
                    items.RemoveRange(first, items.Count - first);
                    return;
                case CanvasGroup group:
                    alpha *= group.Alpha;
                    takesTouches &= group.BlocksRaycasts;
                    break;
                case Mask found:
                    mask = found;
                    break;
            }
        }
        for (int i = first; i < items.Count; i++)
        {
            // The group may stand behind the graphic on the same object, so its alpha is only known now.
            items[i] = items[i] with { Alpha = alpha, TakesTouches = takesTouches, Look = Look(items[i].Graphic, clip) };
        }
        if (mask is not null)
        {
            ulong look = Place(clip < 0 ? 1 : clips[clip].Look, sceneObject);
            clips.Add(new Clip(mask, clip, look));
            clip = clips.Count - 1;
        }
        foreach (SceneObject child in sceneObject.ChildList)
        {
            if (child.Active) Gather(child, false, alpha, takesTouches, clip);
        }
    }

    private void Cut(SKCanvas canvas, in SKMatrix screen, int clip)
    {
        if (clip < 0) return;
        Cut(canvas, screen, clips[clip].Parent);
        Mask mask = clips[clip].Mask;
        canvas.SetMatrix(SKMatrix.Concat(screen, mask.Object.World.ToCanvas()));
        mask.Cut(canvas);
    }

    /// <summary>The pixels that a part of the items can touch, as rectangles apart from each other.</summary>
    public List<SKRectI> Areas(in SKMatrix screen, int from, int to)
    {
        var areas = new List<SKRectI>();
        foreach (ref readonly Item item in Items[from..to])
        {
            if (Sight(item) is not { } seen) continue;
            SKRect pixels = screen.MapRect(new SKRect(seen.Min.X, Screen.Height - seen.Max.Y, seen.Max.X, Screen.Height - seen.Min.Y));
            SKRectI area = SKRectI.Ceiling(pixels, true);
            // What it touches joins it, and may make it touch others.
            for (int i = 0; i < areas.Count; i++)
            {
                if (!areas[i].IntersectsWith(area)) continue;
                area.Union(areas[i]);
                areas.RemoveAt(i);
                i = -1;
            }
            areas.Add(area);
        }
        return areas;
    }

    /// <summary>The topmost item that covers the whole screen, such as the ground of a page, or -1.</summary>
    public int FindGround()
    {
        for (int i = items.Count - 1; i >= 0; i--)
        {
            if (items[i] is { Alpha: >= 1f, Clip: < 0, Graphic: { IsOpaque: true } graphic } && CoversScreen(graphic.Object)) return i;
        }
        return -1;
    }

    /// <summary>How many layers a part of the items has on average, over the whole space that it takes up.</summary>
    public float Layers(int from, int to)
    {
        Bounds? whole = null;
        float area = 0f;
        foreach (ref readonly Item item in Items[from..to])
        {
            if (Sight(item) is not { } seen) continue;
            whole = whole?.Include(seen.Min).Include(seen.Max) ?? seen;
            area += Area(seen);
        }
        return whole is { } all ? area / Area(all) : 0f;

        static float Area(Bounds bounds) => (bounds.Max.X - bounds.Min.X) * (bounds.Max.Y - bounds.Min.Y);
    }

    /// <summary>What an item can touch of the screen. Rows of long lists are mostly outside of their view.</summary>
    private Bounds? Sight(in Item item)
    {
        RectLayout rect = item.Graphic.Object.Rect!;
        var overhang = new Vector2(item.Graphic.Overhang);
        Bounds bounds = new Bounds(rect.Min - overhang, rect.Max + overhang).Transform(item.Graphic.Object.World);
        if (Cut(ref bounds, new Bounds(Vector2.Zero, Screen.Size))) return null;
        for (int i = item.Clip; i >= 0; i = clips[i].Parent)
        {
            SceneObject mask = clips[i].Mask.Object;
            if (Cut(ref bounds, new Bounds(mask.Rect!.Min, mask.Rect.Max).Transform(mask.World))) return null;
        }
        return bounds;
    }

    private static bool CoversScreen(SceneObject sceneObject)
    {
        Matrix3x2 world = sceneObject.World;
        if (world.M12 != 0f || world.M21 != 0f) return false;
        Bounds bounds = new Bounds(sceneObject.Rect!.Min, sceneObject.Rect.Max).Transform(world);
        return bounds.Min.X <= 0.5f && bounds.Min.Y <= 0.5f && bounds.Max.X >= Screen.Width - 0.5f && bounds.Max.Y >= Screen.Height - 0.5f;
    }

    private static bool Cut(ref Bounds bounds, Bounds window)
    {
        if (!bounds.Overlaps(window)) return true;
        bounds = new Bounds(Vector2.Max(bounds.Min, window.Min), Vector2.Min(bounds.Max, window.Max));
        return false;
    }

    private ulong Look(Graphic graphic, int clip)
    {
        ulong look = Place(clip < 0 ? (ulong)Screen.Height : clips[clip].Look, graphic.Object);
        look = Mix(look, ((ulong)(uint)graphic.Object.Id << 32) | (uint)graphic.Version);
        return graphic.IsLive ? Mix(look, (ulong)GameTime.Frame) : look;
    }

    private static ulong Place(ulong look, SceneObject sceneObject)
    {
        Matrix3x2 world = sceneObject.World;
        look = Mix(look, new Vector2(world.M11, world.M12));
        look = Mix(look, new Vector2(world.M21, world.M22));
        look = Mix(look, world.Translation);
        return Mix(look, sceneObject.Rect!.Size);
    }

    private static ulong Mix(ulong look, Vector2 pair) =>
        Mix(look, ((ulong)BitConverter.SingleToUInt32Bits(pair.X) << 32) | BitConverter.SingleToUInt32Bits(pair.Y));

    internal static ulong Mix(ulong look, ulong part) => (ulong.RotateLeft(look, 5) ^ part) * 0x9E3779B97F4A7C15;

    /// <summary>A graphic with what it has from above. Equal looks give equal pictures, but for the alpha.</summary>
    public readonly record struct Item(Graphic Graphic, float Alpha, bool TakesTouches, int Clip, ulong Look);

    private readonly record struct Clip(Mask Mask, int Parent, ulong Look);
}
