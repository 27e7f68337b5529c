using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>One value of the player's record. It is changed when the developer has finished typing.</summary>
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

    private void OnEndEdit(string text)
    {
        if (!inputValue.Interactable) return;
        if (HVDUserData.GetInstance().AmendUserData(name, text) is { } stored) shown = stored;
        else Log.Info($"{text} is no value for {name}");
        inputValue.Text = shown;
    }
}
