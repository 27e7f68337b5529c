/*
 * Runs a developer screen whose clock text and ad buttons are redrawn once a second. Enabling it
 * copies the debug flag of HVUTime into the toggle, redraws the level buttons and starts the
 * refresh routine. OnDeviceTime writes to that same shared flag, then redraws the clock at once.
 */
using System.Collections;

namespace Gridhold.PublisherSdk;

/// <summary>Lets a developer ask the live operations as the game does, and change the time, levels and ads that they look at.</summary>
public sealed partial class HVUIGatekeeperSV : Component
{
    [Authored] private readonly Label textTime = null!;
    [Authored] private readonly Toggle toggleDeviceTime = null!;

    protected override void OnCreate()
    {
        choiceMode.Options = ["One item", "Numbered places", "Items it names", "Pop-ups"];
        toggleShow.IsOn = toggleTake.IsOn = toggleDetails.IsOn = true;
    }

    protected override void OnEnable()
    {
        // Set without raising the change event, since the flag is only being shown here, not
        // changed.
        toggleDeviceTime.SetWithoutNotify(HVUTime.Instance.m_IsDebug);
        RefreshLevelButtons();
        StartRoutine(IECheckNetwork());
    }

    /// <summary>Keeps the clocks and the ads up to date.</summary>
    private IEnumerator IECheckNetwork()
    {
        while (true)
        {
            RefreshTimeTexts();
            RefreshAdButtons();
            // Counts real time, so the refresh goes on while the game stands still.
            yield return Pause.Real(1);
        }
    }

    private void OnClickClose() => Object.Active = false;

    private void OnDeviceTime(bool isDevice)
    {
        HVUTime.Instance.m_IsDebug = isDevice;
        RefreshTimeTexts();
    }

    private static void SetUsable(Button button, bool isUsable)
    {
        button.Interactable = isUsable;
        button.Object.GetOrAddComponent<CanvasGroup>().Alpha = isUsable ? 1f : 0.4f;
    }

    private void RefreshTimeTexts()
    {
        long utc = HVUTime.Instance.GetUTCTime();
        string source = HVUTime.Instance.IsTest() ? "Device clock" : utc > 0 ? "Network time" : "No time yet";
        // Without a time above 0 only the source is shown, which may still be the device clock.
        textTime.Text = utc <= 0 ? source
            : $"{source}\nHere {HVUTime.TimestampToDateString(HVUTime.Instance.GetLocalTime())}\nUTC {HVUTime.TimestampToDateString(utc)}";
    }
}
