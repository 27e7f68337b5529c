/*
 * Draws the state of a TextEdit into the input's label and finds text positions from screen
 * points. Refresh must follow each change of text, caret, composition or focus: it fills the
 * label, measures up to the caret, shifts the label and then places the caret and selection
 * images. Blink only switches the caret between refreshes. Measuring goes through Width, so
 * drawing and IndexAt agree on where characters lie.
 */
using System.Globalization;

namespace Gridhold.Engine;

/// <summary>Shows a <see cref="TextInput"/>: text, caret and selection, moved so that the caret stays in sight.</summary>
internal sealed class TextInputView(TextInput input, TextEdit edit)
{
    private const float CaretRoom = 8f;
    private static readonly Rgba selectionColor = Rgba.Parse("#57B2FF80");
    private Image? caret;
    private Image? selection;
    private double blinkStart;
    /// <summary>
    /// How far KeepInSight has moved the label from its own place; 0 or negative, which is to the
    /// left.
    /// </summary>
    private float shifted;

    public Bounds CaretArea => caret is null
        ? new Bounds(input.Object.Position, input.Object.Position)
        : new Bounds(caret.Object.Rect!.Min, caret.Object.Rect.Max).Transform(caret.Object.World);

    public void Refresh()
    {
        if (input.Placeholder is not null) input.Placeholder.Active = edit.Text.Length == 0 && input.Composition.Length == 0;
        if (input.Content is not { } label || !input.IsCreated) return;
        // Width measures plain text, so the label must show it plain too or the caret would drift
        // from the letters.
        label.IsPlain = true;
        label.Wrap = false;
        label.Text = edit.Text[..edit.Caret] + input.Composition + edit.Text[edit.Caret..];
        // Restarts the blinking, so the caret is visible right after a change.
        blinkStart = GameTime.RealNow;
        // The images are made at the first focus; once they exist, later calls go on without focus
        // to hide them.
        if (caret is null && !input.IsFocused) return;
        caret ??= Add(label, "caret", label.Color);
        selection ??= Add(label, "selection", selectionColor);
        caret.Object.Active = input.IsFocused;
        selection.Object.Active = input.IsFocused && edit.Start != edit.End;

        // The caret stands behind the unfinished composition, which is shown at the caret but
        // isn't in edit.Text.
        float at = Measure(label, edit.Caret) + Width(label, input.Composition);
        float start = Left(label);
        KeepInSight(label, start + at);
        // Half of the width of 4 is taken off to centre the caret on the gap between characters.
        Put(caret, start + at - 2f, 4f, label.FontSize * 1.15f);
        float from = Measure(label, edit.Start);
        Put(selection, start + from, Measure(label, edit.End) - from, label.FontSize * 1.3f);
    }

    public void Blink()
    {
        // Visible for the first 0.55 of each second. Enabled is used because Active already
        // follows the focus.
        if (caret is not null) caret.Enabled = (GameTime.RealNow - blinkStart) % 1.0 < 0.55;
    }

    /// <summary>The place in the text nearest to a point of the screen.</summary>
    public int IndexAt(Vector2 position)
    {
        if (input.Content is not { } label) return edit.Text.Length;
        float x = label.Object.ToLocal(position).X - Left(label);
        (int best, float distance) = (0, Math.Abs(x));
        // Goes by whole text elements, so the result never splits a surrogate pair or a combined
        // character. On a tie the earlier index stays.
        for (int at = 0; at < edit.Text.Length;)
        {
            at += StringInfo.GetNextTextElementLength(edit.Text, at);
            float off = Math.Abs(x - Measure(label, at));
            if (off < distance) (best, distance) = (at, off);
        }
        return best;
    }

    private static Image Add(Label label, string name, Rgba color)
    {
        Image image = new SceneObject(name, label.Object).AddComponent<Image>();
        image.Color = color;
        image.RaycastTarget = false;
        image.Object.Rect!.Pivot = new Vector2(0f, 0.5f);
        return image;
    }

    private static void Put(Image image, float left, float width, float height)
    {
        image.Object.Rect!.Size = new Vector2(width, height);
        image.Object.LocalPosition = new Vector2(left, (image.Object.Parent!.Rect!.Min.Y + image.Object.Parent.Rect.Max.Y) / 2f);
    }

    private static float Width(Label label, string text)
    {
        if (text.Length == 0) return 0f;
        using var layout = new TextLayout();
        // A mark at the end, as blanks there count for nothing.
        layout.Set(text + "|", label.Style, isPlain: true);
        float marked = layout.Size.X;
        layout.Set("|", label.Style, isPlain: true);
        return marked - layout.Size.X;
    }

    private float Measure(Label label, int length) => Width(label, edit.Text[..length]);

    /// <summary>Where the text begins in the label's own coordinates.</summary>
    private static float Left(Label label)
    {
        RectLayout rect = label.Object.Rect!;
        // The remainder of Align gives 0, 1 or 2, so 0, half or all of the free space lies before
        // the text: with a width of 200 and a text of 80 that is 0, 60 or 120.
        return rect.Min.X + ((rect.Width - Width(label, label.Text)) * ((int)label.Align % 3 / 2f));
    }

    /// <summary>Shifts a text that is longer than its window until the caret is seen.</summary>
    private void KeepInSight(Label label, float caretAt)
    {
        RectLayout rect = label.Object.Rect!;
        float room = rect.Width - CaretRoom;
        // Changes the shift only as far as the caret needs. With Min.X 0, room 200 and the caret
        // at 250, a shift of 0 becomes -50.
        float shift = Math.Clamp(shifted, rect.Min.X - caretAt, rect.Min.X + room - caretAt);
        // Leaves no gap at the right after deleting: a text of 220 in a room of 200 shifts by -20
        // at most, and one that fits by 0.
        shift = Math.Min(0f, Math.Max(shift, room - Width(label, label.Text)));
        // Adds only the difference, which keeps the position the label had by itself.
        rect.AnchoredPosition += new Vector2(shift - shifted, 0f);
        shifted = shift;
    }
}
