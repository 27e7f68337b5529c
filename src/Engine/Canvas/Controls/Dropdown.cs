namespace Gridhold.Engine;

/// <summary>A choice from a list that opens at a click.</summary>
public sealed class Dropdown : Control
{
    private readonly List<string> options = [];
    private int value;

    /// <summary>Shows the chosen option.</summary>
    [Authored(Optional = true)]
    public Label? Caption { get; set; }

    public IReadOnlyList<string> Options => options;

    public UIEvent<int> OnChanged { get; set; } = new();

    public int Value
    {
        get => value;
        set
        {
            int before = this.value;
            SetWithoutNotify(value);
            if (this.value != before) OnChanged.Invoke(this.value);
        }
    }

    public void SetWithoutNotify(int newValue)
    {
        value = Math.Clamp(newValue, 0, Math.Max(0, options.Count - 1));
        RefreshShownValue();
    }

    /// <summary>Takes all options off; the value becomes 0.</summary>
    public void ClearOptions()
    {
        options.Clear();
        value = 0;
        RefreshShownValue();
    }

    public void AddOptions(IEnumerable<string> texts)
    {
        options.AddRange(texts);
        RefreshShownValue();
    }

    public void RefreshShownValue()
    {
        if (Caption is not null) Caption.Text = value < options.Count ? options[value] : "";
    }
}
