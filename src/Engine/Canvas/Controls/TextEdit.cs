using System.Globalization;

namespace Gridhold.Engine;

/// <summary>A line being edited: its text, the caret and what is selected. Steps go by what a reader sees as one character.</summary>
internal sealed class TextEdit
{
    private int anchor;

    public string Text { get; private set; } = "";

    public int Caret { get; private set; }

    public int Start => Math.Min(anchor, Caret);

    public int End => Math.Max(anchor, Caret);

    public string Selected => Text[Start..End];

    public void Set(string text)
    {
        if (Text == text) return;
        Text = text;
        Caret = anchor = text.Length;
    }

    public void SelectAll() => (anchor, Caret) = (0, Text.Length);

    public void MoveTo(int index, bool keepAnchor)
    {
        Caret = Math.Clamp(index, 0, Text.Length);
        if (!keepAnchor) anchor = Caret;
    }

    /// <summary>Moves by a character; without keeping the selection it goes to its end first.</summary>
    public void Step(int way, bool keepAnchor)
    {
        if (!keepAnchor && Start != End) MoveTo(way < 0 ? Start : End, false);
        else MoveTo(Neighbour(way), keepAnchor);
    }

    /// <summary>Replaces the selection.</summary>
    public void Insert(string text)
    {
        int start = Start;
        Text = string.Concat(Text.AsSpan(0, start), text, Text.AsSpan(End));
        Caret = anchor = start + text.Length;
    }

    /// <summary>Removes the selection or the character before or after the caret.</summary>
    public void Delete(int way)
    {
        if (Start == End) anchor = Neighbour(way);
        Insert("");
    }

    private int Neighbour(int way)
    {
        if (way > 0) return Caret + (Caret < Text.Length ? StringInfo.GetNextTextElementLength(Text, Caret) : 0);
        int before = 0;
        for (int at = 0; at < Caret; at += StringInfo.GetNextTextElementLength(Text, at)) before = at;
        return before;
    }
}
