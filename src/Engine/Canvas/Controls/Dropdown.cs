namespace Gridhold.Engine;

/// <summary>A choice from a list that opens at a click and closes with the next touch.</summary>
public sealed class Dropdown : Control, IPointerClick
{
    private readonly List<string> options = [];
    private int value;

    /// <summary>Shows the chosen option.</summary>
    [Authored(Optional = true)]
    public Label? Caption { get; set; }

    /// <summary>Switched on while the choice is open. Give it a canvas that overrides its order, or others cover it.</summary>
    [Authored(Optional = true)]
    public SceneObject? Choices { get; set; }

    /// <summary>A button with a label, copied for each option into its parent.</summary>
    [Authored(Optional = true)]
    public SceneObject? Choice { get; set; }

    public IReadOnlyList<string> Options
    {
        get => options;
        set
        {
            options.Clear();
            AddOptions(value);
        }
    }

    public UIEvent<int> OnChanged { get; set; } = new();

    public bool IsOpen => Choices?.Active == true;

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

    public void Open()
    {
        if (IsOpen || Choices is null || Choice is null) return;
        Choice.Active = false;
        Choices.Active = true;
        foreach (SceneObject old in Choice.Parent!.Children.ToArray())
        {
            if (old != Choice) old.Destroy();
        }
        for (int i = 0; i < options.Count; i++)
        {
            int index = i;
            SceneObject row = Choice.Clone(Choice.Parent);
            row.GetComponentInChildren<Label>()!.Text = options[i];
            row.GetComponent<Button>()!.OnClick.Add(() =>
            {
                Close();
                Value = index;
            });
        }
        UILayout.ForceRebuild(Choices);
        Pointer.Began += OnTouch;
    }

    public void Close()
    {
        if (!IsOpen) return;
        Choices!.Active = false;
        Pointer.Began -= OnTouch;
    }

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (!CanAct) return;
        if (IsOpen) Close();
        else Open();
    }

    protected internal override void OnCreate()
    {
        base.OnCreate();
        if (Choices is not null) Choices.Active = false;
        RefreshShownValue();
    }

    protected internal override void OnDisable() => Close();

    private void OnTouch(PointerEvent pointer)
    {
        if (!HitTest.Reaches(Object, pointer.Position)) Close();
    }
}
