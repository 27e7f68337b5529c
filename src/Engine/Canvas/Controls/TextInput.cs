using System.Globalization;

namespace Gridhold.Engine;

/// <summary>One line of text that the player types, with selection, clipboard and the system's input methods.</summary>
public sealed class TextInput : Control, IPointerDown, IDrag, IDragBegin
{
    private readonly TextEdit edit = new();
    private readonly TextInputView view;
    private string composition = "";

    public TextInput() => view = new TextInputView(this, edit);

    /// <summary>The host shows or hides the system's input aids when this changes.</summary>
    public static event Action? FocusChanged;

    /// <summary>The input that takes what is typed.</summary>
    public static TextInput? Focused { get; private set; }

    /// <summary>Shows the text; its parent should be masked.</summary>
    [Authored(Optional = true)]
    public Label? Content { get; set; }

    /// <summary>Shown while the text is empty.</summary>
    [Authored(Optional = true)]
    public SceneObject? Placeholder { get; set; }

    /// <summary>The most characters; 0 for any number.</summary>
    public int Limit { get; set; }

    /// <summary>Raised by each change, also from code, but only if the text really differs.</summary>
    public UIEvent<string> OnChanged { get; set; } = new();

    /// <summary>Raised by the return key.</summary>
    public UIEvent<string> OnSubmit { get; set; } = new();

    /// <summary>Raised when typing ends, by the return key or a touch elsewhere.</summary>
    public UIEvent<string> OnEndEdit { get; set; } = new();

    public bool IsFocused => Focused == this;

    public string Text { get => edit.Text; set => Change(() => edit.Set(value ?? "")); }

    /// <summary>What the input method is still putting together; shown, but not part of the text yet.</summary>
    public string Composition => composition;

    /// <summary>Where the system should show its list of characters, in pixels of the virtual screen.</summary>
    public Bounds CaretArea => view.CaretArea;

    public void Focus()
    {
        if (IsFocused || !CanAct) return;
        Focused?.Blur();
        Focused = this;
        edit.SelectAll();
        Pointer.Began += OnTouch;
        view.Refresh();
        FocusChanged?.Invoke();
    }

    public void Blur()
    {
        if (!IsFocused) return;
        Focused = null;
        composition = "";
        Pointer.Began -= OnTouch;
        view.Refresh();
        FocusChanged?.Invoke();
        OnEndEdit.Invoke(Text);
    }

    void IPointerDown.OnPointerDown(PointerEvent pointer)
    {
        if (!CanAct) return;
        Focus();
        edit.MoveTo(view.IndexAt(pointer.Position), keepAnchor: false);
        view.Refresh();
    }

    void IDragBegin.OnDragBegin(PointerEvent pointer) { }

    void IDrag.OnDrag(PointerEvent pointer)
    {
        if (!IsFocused) return;
        edit.MoveTo(view.IndexAt(pointer.Position), keepAnchor: true);
        view.Refresh();
    }

    /// <summary>Text arrived from the keyboard or an input method.</summary>
    internal void Type(string typed)
    {
        composition = "";
        Change(() => edit.Insert(Cut(typed)));
    }

    internal void Compose(string unfinished)
    {
        composition = unfinished;
        view.Refresh();
    }

    internal void Press(KeyCode key)
    {
        // While characters are put together the keys belong to the input method.
        if (composition.Length > 0) return;
        bool command = Keys.IsHeld(KeyCode.Control) || Keys.IsHeld(KeyCode.Command);
        bool shift = Keys.IsHeld(KeyCode.Shift);
        switch (key)
        {
            case KeyCode.Enter:
                OnSubmit.Invoke(Text);
                Blur();
                break;
            case KeyCode.Escape:
                Blur();
                break;
            case KeyCode.Backspace:
                Change(() => edit.Delete(-1));
                break;
            case KeyCode.Delete:
                Change(() => edit.Delete(1));
                break;
            case KeyCode.V when command:
                Type(Clipboard.Text);
                break;
            case KeyCode.C when command && edit.Selected.Length > 0:
                Clipboard.Text = edit.Selected;
                break;
            case KeyCode.X when command && edit.Selected.Length > 0:
                Clipboard.Text = edit.Selected;
                Change(() => edit.Insert(""));
                break;
            case KeyCode.A when command:
                edit.SelectAll();
                break;
            case KeyCode.Left:
                edit.Step(-1, shift);
                break;
            case KeyCode.Right:
                edit.Step(1, shift);
                break;
            case KeyCode.Home:
                edit.MoveTo(0, shift);
                break;
            case KeyCode.End:
                edit.MoveTo(Text.Length, shift);
                break;
        }
        view.Refresh();
    }

    internal static void Reset()
    {
        Focused = null;
        FocusChanged = null;
    }

    protected internal override void OnCreate()
    {
        base.OnCreate();
        view.Refresh();
    }

    protected internal override void OnDisable() => Blur();

    protected internal override void OnUpdate()
    {
        if (IsFocused) view.Blink();
    }

    private void OnTouch(PointerEvent pointer)
    {
        if (!HitTest.Reaches(Object, pointer.Position)) Blur();
    }

    private void Change(Action change)
    {
        string before = Text;
        change();
        view.Refresh();
        // Listeners may set the text again; they are only told when it really changed.
        if (Text != before) OnChanged.Invoke(Text);
    }

    /// <summary>One line only, and no longer than allowed.</summary>
    private string Cut(string typed)
    {
        typed = new string([.. typed.Where(static letter => !char.IsControl(letter))]);
        if (Limit <= 0) return typed;
        int room = Limit - new StringInfo(Text).LengthInTextElements + new StringInfo(edit.Selected).LengthInTextElements;
        var info = new StringInfo(typed);
        return room >= info.LengthInTextElements ? typed : room <= 0 ? "" : info.SubstringByTextElements(0, room);
    }
}
