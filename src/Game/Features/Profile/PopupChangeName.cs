using System.Globalization;

namespace Gridhold;

public sealed class PopupChangeNameArgs : PopupArgs
{
    /// <summary>The name to begin with; the player's own if empty.</summary>
    public string userName = "";

    public Action<string>? onConfirm;
}

/// <summary>A line for the player's name. It takes as much as fits on the player's pass.</summary>
public sealed class PopupChangeName : PopupBase
{
    private const int MAX_LETTERS = 16;

    [Authored] private readonly TextInput inputField = null!;
    [Authored] private readonly Label typed = null!;

    private PopupChangeNameArgs? args;

    /// <summary>The widest name, in pixels.</summary>
    public float maxWidth { get; set; } = 500f;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        this.args = args as PopupChangeNameArgs;
        inputField.Text = this.args is { userName.Length: > 0 } named ? named.userName : GameData.userData.userProfile.userName ?? "";
        inputField.Focus();
    }

    private void OnInputValueChanged()
    {
        string text = inputField.Text;
        int[] letters = StringInfo.ParseCombiningCharacters(text);
        int count = Math.Min(letters.Length, MAX_LETTERS);
        while (count > 0 && Width(Cut(count)) > maxWidth) count--;
        if (count < letters.Length) inputField.Text = Cut(count);

        // Whole letters only: half of one would be stored for ever.
        string Cut(int count) => count < letters.Length ? text[..letters[count]] : text;
    }

    private float Width(string text)
    {
        string before = typed.Text;
        typed.Text = text;
        float width = typed.PreferredWidth;
        typed.Text = before;
        return width;
    }

    private bool CheckNameLegal() => inputField.Text.Length > 0;

    private void OnConfirm()
    {
        if (!CheckNameLegal()) return;
        args?.onConfirm?.Invoke(inputField.Text);
        OnClose();
    }
}
