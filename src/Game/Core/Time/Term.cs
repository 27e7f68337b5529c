using System.Globalization;
using Newtonsoft.Json;

namespace Gridhold;

/// <summary>
/// What runs until a saved end, such as an event or a fund. A clock that is behind would let it run for years, and one that
/// is ahead would take it from the player. So it never has longer than it ever can, what has ended stays at hand, and once
/// the clock is right again everything is as it was.
/// </summary>
/// <param name="longest">Seconds that it can last.</param>
public sealed class Term(string name, int longest)
{
    private readonly string key = string.Create(CultureInfo.InvariantCulture, $"term_{name}_{GameData.userData.userAccount.userID}");

    private static long Now => TimeManager.Instance.GetCurrentTimeSpan();

    /// <summary>The end as it counts by today's clock.</summary>
    public int Fit(int end)
    {
        Memory memory = Read();
        int planned = PlannedEnd(memory, end);
        if (planned - Now <= longest) return planned;
        if (planned != end && end - Now <= longest) return end;
        (memory.planned, memory.shortened) = (planned, (int)(Now + longest));
        Write(memory);
        return memory.shortened;
    }

    /// <summary>Remembers what has ended by today's clock.</summary>
    public void Keep(int end, object run)
    {
        // Ends have no room for this year, so nothing has run.
        if (end == int.MaxValue) return;
        Memory memory = Read();
        (memory.keptEnd, memory.kept) = (PlannedEnd(memory, end), SaveFormat.WriteCompact(run));
        Write(memory);
    }

    /// <summary>What ended too early, once the clock has gone back to its time; otherwise nothing.</summary>
    /// <param name="end">When that ends which runs now. Of two whose time it could be, the earlier one is meant.</param>
    public T? TakeBack<T>(int end) where T : class
    {
        Memory memory = Read();
        if (memory.kept is not { } kept || memory.keptEnd <= Now || memory.keptEnd - Now > longest || (end > Now && end <= memory.keptEnd)) return null;
        memory.kept = null;
        Write(memory);
        return SaveFormat.Read<T>(kept);
    }

    private static int PlannedEnd(Memory memory, int end) => end == memory.shortened ? memory.planned : end;

    private Memory Read()
    {
        try
        {
            return SaveFormat.Read<Memory>(Prefs.GetString(key)) ?? new();
        }
        catch (JsonException exception)
        {
            Log.Warning($"=== Term: {key} can't be read: {exception.Message} ===");
            return new();
        }
    }

    private void Write(Memory memory) => Prefs.SetString(key, SaveFormat.WriteCompact(memory));

    private sealed class Memory
    {
        /// <summary>The end before it was shortened, and after.</summary>
        public int planned;
        public int shortened;

        public int keptEnd;
        public string? kept;
    }
}
