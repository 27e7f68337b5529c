/*
 * Moves the leaderboards to a typed server day and hour, with a new random server seed if wanted.
 * Both handlers get their input from ReadTime, which logs what is wrong and gives null, and finish
 * in Jump.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>Shows the leaderboards as they will be on another day, or on another server.</summary>
public sealed class AgentDebug : DebuggerSharedMenu
{
    private const int MAX_DAY = 1000;
    private const int SEEDS = 10000;

    /// <summary>The server's age in days.</summary>
    [Authored] private readonly TextInput inputField1 = null!;

    /// <summary>The hour of that day.</summary>
    [Authored] private readonly TextInput inputField2 = null!;

    private void OnServerTimeJump()
    {
        if (ReadTime() is { } time) Jump(time.Day, time.Hour);
    }

    private void OnServerSeedChange()
    {
        // Read before the seed is touched, so that bad input leaves the seed as it was.
        if (ReadTime() is not { } time) return;
        AgentSystem.Instance.DebugChangeServerSeed(Rng.Rules.Range(0, SEEDS));
        Jump(time.Day, time.Hour);
    }

    /// <summary>
    /// The checks run in order, so only the first problem is logged. Hours 0 to 23 pass; 24 gives
    /// null.
    /// </summary>
    private (int Day, int Hour)? ReadTime()
    {
        if (!TryRead(inputField1, out int day)) Log.Error("Input day must be a number");
        else if (!TryRead(inputField2, out int hour)) Log.Error("Input hour must be a number");
        else if (hour is < 0 or > 23) Log.Error("Input hour must be between 0 and 24");
        else return (DebuggerControls.Bound(day, -MAX_DAY, MAX_DAY), hour);
        return null;
    }

    private static bool TryRead(TextInput input, out int number) =>
        int.TryParse(input.Text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out number);

    private static void Jump(int day, int hour)
    {
        // The growth is set before the agents refresh, and the UI comes last so that it shows the
        // result.
        AgentSystem.Instance.SetServerGrowth(day, hour);
        AgentSystem.Instance.RefreshAgent();
        RankingSystem.Instance.RefreshUI();
    }
}
