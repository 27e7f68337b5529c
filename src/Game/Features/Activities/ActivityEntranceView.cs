/*
 * Init ties the button to an event and labels it; a press opens that event by name.
 */
namespace Gridhold;

/// <summary>The button of an event.</summary>
public sealed class ActivityEntranceView : Component
{
    [Authored] private readonly Label textName = null!;

    private string activityName = "";

    public void Init(string activityName)
    {
        this.activityName = activityName;
        // An unknown name leaves the label as it was, though a press still passes the name on.
        if (GameData.allActivity.dictActivityData.TryGetValue(activityName, out ActivityData? row)) textName.Text = LocalizationUtility.GetLocalization(row.displayName);
    }

    private void OnClick() => ActivitySystem.Instance.OnPopupActivity(activityName);
}
