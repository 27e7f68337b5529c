/*
 * Sends the level events that a played level would send, so that progress can be tried without
 * playing. The buttons go through Report, which sends one event, notes whether a level is running
 * and refreshes the controls, while the two text fields use Play to start and complete whole
 * levels in a row. NextLevel comes from the player's record, so the events sent here decide what
 * is offered next.
 */
using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>Reports levels as if they were played.</summary>
public sealed partial class HVUIGatekeeperSV
{
    /// <summary>A slip of the finger mustn't freeze the game.</summary>
    private const int MostLevels = 1000;

    [Authored] private readonly Button btnStart = null!;
    [Authored] private readonly List<Button> btnInLevel = [];
    [Authored] private readonly TextInput inputLevel = null!;
    [Authored] private readonly TextInput inputRepeat = null!;

    /// <summary>
    /// Start is usable only while this is false, and the buttons in btnInLevel only while it is
    /// true.
    /// </summary>
    private bool isInLevel;

    private static int NextLevel => HVDUserData.GetInstance().u_lv_max + 1;

    private void OnStartLevel() => Report(true, () => StartLevel(NextLevel));

    private void OnRevive() => Report(true, static () => HVDEvent.Instance.onLvRevive());

    private void OnFail() => Report(false, static () => HVDEvent.Instance.onLvFailed());

    private void OnComplete() => Report(false, static () => HVDEvent.Instance.onLvComplete());

    private void OnQuit() => Report(false, static () => HVDEvent.Instance.onLvQuit());

    /// <summary>Completes the level before the one that was typed, so that this is the next.</summary>
    private void OnLevelTyped(string text)
    {
        // Typing 8 starts and completes level 7. Below 2 there is no earlier level to complete, so
        // nothing is played and the refresh just puts the next level back into the field.
        if (HVUtil.ParseInt(text) is >= 2 and var level) Play(level - 1, 1);
        RefreshLevelButtons();
    }

    private void OnRepeatTyped(string text)
    {
        // NextLevel is read once, before the first event: with 5 next and 3 typed, levels 5, 6 and
        // 7 are played. Typing 5000 plays 1000 levels, and a negative number plays none.
        Play(NextLevel, Math.Clamp(HVUtil.ParseInt(text), 0, MostLevels));
        inputRepeat.Text = "";
        RefreshLevelButtons();
    }

    private void OnLevelLog()
    {
        List<string> tags = [nameof(Enum_Log.DynamicLevel)];
        HVUIGm.Instance.OpenErrorSV(HVUText.Instance.GetText(tags), tags);
    }

    private void Report(bool isInLevel, Action report)
    {
        // The event goes out before the refresh, which reads NextLevel from the record again.
        report();
        this.isInLevel = isInLevel;
        RefreshLevelButtons();
    }

    private void RefreshLevelButtons()
    {
        SetUsable(btnStart, !isInLevel);
        foreach (Button button in btnInLevel) SetUsable(button, isInLevel);
        inputLevel.Text = NextLevel.ToString(CultureInfo.InvariantCulture);
    }

    private static void Play(int first, int count)
    {
        for (int level = first; level < first + count; level++)
        {
            StartLevel(level);
            HVDEvent.Instance.onLvComplete();
        }
    }

    private static void StartLevel(int level) =>
        HVDEvent.Instance.onLvStart(level, SdkTexts.MainTopic, HVOPSLvList.Instance.GetLvSuffix(level).ToString(CultureInfo.InvariantCulture));
}
