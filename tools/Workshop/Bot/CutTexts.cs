namespace Gridhold.Workshop;

/// <summary>Finds texts that don't fit where they stand.</summary>
public static class CutTexts
{
    private const float Tolerance = 3f;

    public static IEnumerable<string> In(SceneObject root)
    {
        foreach (Label label in root.GetComponentsInChildren<Label>().ToArray())
        {
            if (label.Text.Length > 0 && !Fits(label)) yield return $"\"{label.Text}\" at {label.Object.Path}";
        }
    }

    private static bool Fits(Label label)
    {
        // What takes its size from the text has room for it, unless its width is limited: then it breaks.
        if (label.GetComponent<SizeToContent>() is not null) return true;
        // It is only springing up.
        if (label.FontSize < 1f) return true;
        float size = label.FontSize;
        if (label.AutoSize) label.FontSize = Math.Min(size, label.MinFontSize);
        Vector2 room = label.Object.Rect!.Size + new Vector2(Tolerance);
        bool fits = label.Wrap ? label.HeightAt(room.X) <= room.Y && Widest(label) <= room.X : label.PreferredWidth <= room.X;
        label.FontSize = size;
        return fits;
    }

    /// <summary>The longest word, which can't be broken.</summary>
    private static float Widest(Label label)
    {
        string text = label.Text;
        if (Localizer.Language is "ja" or "th" or "zhs" or "zht") return 0f;
        float widest = 0f;
        foreach (string word in text.Split([' ', '\n', '-'], StringSplitOptions.RemoveEmptyEntries))
        {
            label.Text = word;
            widest = Math.Max(widest, label.PreferredWidth);
        }
        label.Text = text;
        return widest;
    }
}
