namespace Gridhold.Engine;

/// <summary>One line of text that the player types.</summary>
public sealed class TextInput : Control
{
    private string text = "";

    /// <summary>Shows the text.</summary>
    public Label? Content { get; set; }

    /// <summary>Shown while the text is empty.</summary>
    public SceneObject? Placeholder { get; set; }

    /// <summary>The most characters; 0 for any number.</summary>
    public int Limit { get; set; }

    /// <summary>Raised by each change, also from code, but only if the text really differs.</summary>
    public UIEvent<string> OnChanged { get; set; } = new();

    /// <summary>Raised by the return key.</summary>
    public UIEvent<string> OnSubmit { get; set; } = new();

    /// <summary>Raised when typing ends, by the return key or a touch elsewhere.</summary>
    public UIEvent<string> OnEndEdit { get; set; } = new();

    public bool IsFocused { get; private set; }

    public string Text
    {
        get => text;
        set
        {
            if (text == value) return;
            text = value;
            OnChanged.Invoke(value);
        }
    }

    public void Focus() => IsFocused = true;

    public void Blur() => IsFocused = false;
}
