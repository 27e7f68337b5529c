/*
 * Reports the start, revival, win, failure and abandonment of a level to two receivers. Each
 * method first sends an event through client, which drops it while it has no address, and then
 * tells HVDEvent only if IsTold agrees. The small helpers below build the name and value pairs, so
 * both receivers get the same chapter and level key.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>The course of a level. The publisher only hears of those of the chapters.</summary>
public sealed partial class AnalyticsControl
{
    public void OnLogLevelStart(LevelType levelType, int levelIndexID, int chapterID, int levelID, string levelDifficulty)
    {
        client.Send("LEVEL START", Type(levelType), Chapter(chapterID), Level(levelID), Value(chapterID, levelID));
        // nameof turns the enum member into the text that is sent, so renaming a member of
        // HVCString changes the reported word.
        if (IsTold(levelType)) HVDEvent.Instance.onLvStart(levelIndexID, nameof(HVCString.main), levelDifficulty, Extras(chapterID, levelID));
    }

    public void OnLogLevelRevive(LevelType levelType, int chapterID, int levelID, int currentWave)
    {
        client.Send("LEVEL REVIVE", Type(levelType), Chapter(chapterID), Level(levelID), Wave(currentWave), Value(chapterID, levelID));
        if (!IsTold(levelType)) return;
        HVDEvent.Instance.onLvRevive(Extras(
            chapterID, levelID, ("lv_type", nameof(HVCString.lvRevive_video)), ("lv_node", nameof(HVCString.lvFailed_outLife)), ("lv_wave", currentWave)));
    }

    public void OnLogLevelWin(LevelType levelType, int chapterID, int levelID)
    {
        client.Send("LEVEL WIN", Type(levelType), Chapter(chapterID), Level(levelID), Value(chapterID, levelID));
        if (IsTold(levelType)) HVDEvent.Instance.onLvComplete(Extras(chapterID, levelID));
    }

    public void OnLogLevelFail(LevelType levelType, int chapterID, int levelID, int currentWave, int totalWave)
    {
        client.Send("LEVEL FAIL", Type(levelType), Chapter(chapterID), Level(levelID), Wave(currentWave), Value(chapterID, levelID));
        if (!IsTold(levelType)) return;
        // The share of waves reached, in percent and rounded up: wave 3 of 7 gives 42.86 and is
        // sent as 43. Without the cast to float the division would be between integers and give 0
        // for each wave before the last.
        int process = (int)MathF.Ceiling(currentWave / (float)totalWave * 100f);
        HVDEvent.Instance.onLvFailed(Extras(
            chapterID, levelID, ("lv_node", nameof(HVCString.lvFailed_outLife)), ("lv_process", process), ("lv_wave", currentWave)));
    }

    public void OnLogLevelQuit(LevelType levelType, int chapterID, int levelID, int currentWave)
    {
        // Unlike the other events, this one carries neither chapter_id nor value; the publisher
        // still gets the chapter inside lv_id.
        client.Send("LEVEL QUIT", Type(levelType), Level(levelID), Wave(currentWave));
        if (IsTold(levelType)) HVDEvent.Instance.onLvQuit(Extras(chapterID, levelID, ("lv_wave", currentWave)));
    }

    private static bool IsTold(LevelType levelType) => levelType == LevelType.Normal && IsOnline;

    private static (string, object) Type(LevelType type) => ("type", type.ToString());

    private static (string, object) Chapter(int id) => ("chapter_id", Text(id));

    private static (string, object) Level(int id) => ("level_id", Text(id));

    private static (string, object) Wave(int wave) => ("wave", Text(wave));

    private static (string, object) Value(int chapterID, int levelID) => ("value", Key(chapterID, levelID));

    /// <summary>
    /// Chapter 3, level 12 becomes "3_12". The separator keeps it apart from chapter 31, level 2.
    /// </summary>
    private static string Key(int chapterID, int levelID) => $"{Text(chapterID)}_{Text(levelID)}";

    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// Starts with lv_id and lays the further pairs over it. The indexer overwrites, so a repeated
    /// key keeps its last value instead of throwing.
    /// </summary>
    private static Dictionary<string, object> Extras(int chapterID, int levelID, params ReadOnlySpan<(string Key, object Value)> more)
    {
        var extras = new Dictionary<string, object> { ["lv_id"] = Key(chapterID, levelID) };
        foreach ((string key, object value) in more) extras[key] = value;
        return extras;
    }
}
