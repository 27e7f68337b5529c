using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>One value of the player's record. It changes with each key.</summary>
public sealed class HVUIProfileRow : Component
{
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly TextInput inputValue = null!;

    private string name = "";
    private string shown = "";

    /// <param name="value">What to show of a computed value; none for a field, which can be changed.</param>
    public void Init(string name, string? value)
    {
        this.name = name;
        textName.Text = name;
        inputValue.Interactable = value is null;
        shown = value ?? Convert.ToString(HVDUserData.FindProfileField(name)?.GetValue(HVDUserData.GetInstance()), CultureInfo.InvariantCulture) ?? "";
        inputValue.Text = shown;
    }

    /// <summary>A text that is no value may be on its way to one, such as "-", so it stays until typing ends.</summary>
    private void OnChanged(string text)
    {
        if (inputValue.Interactable && text != shown && HVUtil.AmendUserData(name, text) is { } stored) shown = stored;
    }

    private void OnEndEdit(string text)
    {
        if (!inputValue.Interactable) return;
        if (HVUtil.AmendUserData(name, text) is null) Log.Info($"{text} is no value for {name}");
        inputValue.Text = shown;
    }
}
