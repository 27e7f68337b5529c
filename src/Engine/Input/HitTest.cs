namespace Gridhold.Engine;

/// <summary>Finds what lies under a point of the screen.</summary>
public static class HitTest
{
    private static readonly List<Canvas> sheets = [];
    private static readonly List<SceneObject> hits = [];

    /// <summary>The topmost object that takes touches there, or none.</summary>
    public static SceneObject? At(Vector2 position)
    {
        Find(position, hits, onlyFirst: true);
        SceneObject? first = hits.Count == 0 ? null : hits[0];
        hits.Clear();
        return first;
    }

    /// <summary>Everything that takes touches there, topmost first.</summary>
    public static void All(Vector2 position, List<SceneObject> found) => Find(position, found, onlyFirst: false);

    /// <summary>Whether a touch there arrives at an object or at something on it.</summary>
    public static bool Reaches(SceneObject target, Vector2 position)
    {
        for (SceneObject? hit = At(position); hit is not null; hit = hit.Parent)
        {
            if (hit == target) return true;
        }
        return false;
    }

    /// <summary>Whether a point lies within a closed outline.</summary>
    public static bool IsInside(IReadOnlyList<Vector2> outline, Vector2 point)
    {
        bool inside = false;
        for (int i = 0, last = outline.Count - 1; i < outline.Count; last = i++)
        {
            (Vector2 a, Vector2 b) = (outline[i], outline[last]);
            if (a.Y > point.Y != b.Y > point.Y && point.X < ((b.X - a.X) * (point.Y - a.Y) / (b.Y - a.Y)) + a.X) inside = !inside;
        }
        return inside;
    }

    private static void Find(Vector2 position, List<SceneObject> found, bool onlyFirst)
    {
        found.Clear();
        Canvas.CollectSheets(sheets);
        Search(position, found, onlyFirst);
        // The last touch must not keep its page in memory.
        sheets.Clear();
    }

    private static void Search(Vector2 position, List<SceneObject> found, bool onlyFirst)
    {
        for (int i = sheets.Count - 1; i >= 0; i--)
        {
            CanvasItems items = sheets[i].Items;
            items.Gather(sheets[i].Object);
            for (int k = items.Items.Length - 1; k >= 0; k--)
            {
                ref readonly CanvasItems.Item item = ref items.Items[k];
                if (!item.TakesTouches || !IsHit(item.Graphic, position) || !items.IsInClip(item, position)) continue;
                SceneObject hit = item.Graphic.Object;
                if (found.Count == 0 || found[^1] != hit) found.Add(hit);
                if (onlyFirst) return;
            }
        }
    }

    private static bool IsHit(Graphic graphic, Vector2 position)
    {
        if (!graphic.RaycastTarget || !graphic.Object.Rect!.Contains(position)) return false;
        if (graphic.HitOutline is { } outline && !IsInside(outline, graphic.Object.ToLocal(position))) return false;
        // A filter may stand on a parent too, for all that lies below it.
        for (SceneObject? above = graphic.Object; above is not null; above = above.Parent)
        {
            foreach (Component component in above.ComponentList)
            {
                if (component is IRaycastFilter filter && component.IsActiveAndEnabled && !filter.IsRaycastLocationValid(position)) return false;
            }
        }
        return true;
    }
}
