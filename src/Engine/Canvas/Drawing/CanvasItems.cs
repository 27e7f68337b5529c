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

    /// <summary>Changes whenever the picture does.</summary>
    public ulong Signature { get; private set; }

    public ReadOnlySpan<Item> Items => CollectionsMarshal.AsSpan(items);

    public void Gather(SceneObject root)
    {
        items.Clear();
        clips.Clear();
        Signature = (ulong)Screen.Height;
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

    public void Draw(SKCanvas canvas)
    {
        SKMatrix screen = canvas.TotalMatrix;
        int clip = -1;
        int saved = canvas.Save();
        foreach (ref readonly Item item in Items)
        {
            if (item.Alpha <= 0f) continue;
            if (item.Clip != clip)
            {
                clip = item.Clip;
                canvas.RestoreToCount(saved);
                canvas.Save();
                Cut(canvas, screen, clip);
            }
            if (!IsInSight(item)) continue;
            SKMatrix matrix = item.Graphic.Object.World.ToCanvas();
            canvas.SetMatrix(SKMatrix.Concat(screen, matrix));
            item.Graphic.Draw(canvas, item.Alpha);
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
                    items.Add(new Item(graphic, 0f, false, clip));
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
            Item item = items[i] with { Alpha = alpha, TakesTouches = takesTouches };
            items[i] = item;
            Sign(item);
        }
        if (mask is not null)
        {
            clips.Add(new Clip(mask, clip));
            clip = clips.Count - 1;
            Sign(sceneObject.World);
            Sign(sceneObject.Rect!.Size);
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

    /// <summary>Rows of long lists are mostly outside of their view.</summary>
    private bool IsInSight(in Item item)
    {
        RectLayout rect = item.Graphic.Object.Rect!;
        var overhang = new Vector2(item.Graphic.Overhang);
        Bounds bounds = new Bounds(rect.Min - overhang, rect.Max + overhang).Transform(item.Graphic.Object.World);
        if (!bounds.Overlaps(new Bounds(Vector2.Zero, Screen.Size))) return false;
        for (int i = item.Clip; i >= 0; i = clips[i].Parent)
        {
            SceneObject mask = clips[i].Mask.Object;
            if (!bounds.Overlaps(new Bounds(mask.Rect!.Min, mask.Rect.Max).Transform(mask.World))) return false;
        }
        return true;
    }

    private void Sign(in Item item)
    {
        Sign(item.Graphic.Object.World);
        Sign(item.Graphic.Object.Rect!.Size);
        Sign(((ulong)(uint)item.Graphic.Object.Id << 32) | (uint)item.Graphic.Version);
        Sign(BitConverter.SingleToUInt32Bits(item.Alpha));
        if (item.Graphic.IsLive) Sign((ulong)GameTime.Frame);
    }

    private void Sign(in Matrix3x2 matrix)
    {
        Sign(new Vector2(matrix.M11, matrix.M12));
        Sign(new Vector2(matrix.M21, matrix.M22));
        Sign(matrix.Translation);
    }

    private void Sign(Vector2 pair) =>
        Sign(((ulong)BitConverter.SingleToUInt32Bits(pair.X) << 32) | BitConverter.SingleToUInt32Bits(pair.Y));

    private void Sign(ulong part) => Signature = (ulong.RotateLeft(Signature, 5) ^ part) * 0x9E3779B97F4A7C15;

    public readonly record struct Item(Graphic Graphic, float Alpha, bool TakesTouches, int Clip);

    private readonly record struct Clip(Mask Mask, int Parent);
}
