/*
 * Checks the story data against itself and against the templates, without playing it. Names in
 * sequences and levels are looked up in the collections of plots, lessons and sequences, and the
 * buttons that lessons point to are looked up in the template files. Offenders are gathered in a
 * list that must be empty, so a failure names them together.
 */
using System.Text.RegularExpressions;

namespace Gridhold.Tests;

public sealed class StoryContentTests : GameTest
{
    [Fact]
    public void Stories_name_only_what_exists()
    {
        HashSet<string> plots = [.. Assets.Get<PlotDataCollection>("all_plot")!.listPlotData.Select(static plot => plot.plotName)];
        HashSet<string> lessons = [.. Lessons().Select(static lesson => lesson.tutName)];
        HashSet<string> sequences = [.. Sequences().Select(static sequence => sequence.plotSeqID)];
        var missing = new List<string>();
        foreach (PlotSequenceItem item in Sequences().SelectMany(static sequence => sequence.listSequenceTaskItem))
        {
            if (item.seqItemType == PlotSequenceType.Plot && !plots.Contains(item.seqItemName)) missing.Add(item.seqItemName);
            if (item.seqItemType == PlotSequenceType.Tut && !lessons.Contains(item.seqItemName)) missing.Add(item.seqItemName);
        }
        foreach (LevelAssetData level in Assets.Get<LevelDataCollection>("all_level")!.listLevelData)
        {
            // A level may lack a list or leave a name empty, which means no story there; only
            // names that are filled in must exist.
            missing.AddRange(new[] { level.plotSeqID }.Concat(level.listWaveMergeSeqID ?? []).Concat(level.listWaveFightSeqID ?? [])
                .Where(name => !string.IsNullOrEmpty(name) && !sequences.Contains(name))!);
            missing.AddRange(new[] { level.plotName }.Concat(level.listWaveMergePlotName ?? []).Concat(level.listWaveFightPlotName ?? [])
                .Where(name => !string.IsNullOrEmpty(name) && !plots.Contains(name))!);
        }
        Assert.Empty(missing);
    }

    [Fact]
    public void Every_lesson_that_is_given_finds_its_buttons()
    {
        string templates = string.Join('\n', Content.Paths("templates").Select(File.ReadAllText));
        // Makes a pattern of each key, with placeholders standing for word characters: tab_{name}
        // becomes ^tab_\w+$ and so matches tab_talent.
        List<string> hooks = [.. Regex.Matches(templates, "btnEventKey=\"([^\"]+)\"").Select(static match => $"^{Regex.Replace(match.Groups[1].Value, @"\{\w+\}", @"\w+")}$")];
        // Plot names get in as well, which does no harm because only lesson names are compared
        // with the set.
        HashSet<string> given = [.. Sequences().SelectMany(static sequence => sequence.listSequenceTaskItem).Select(static item => item.seqItemName)];
        // Keys that need a search are left out, as they are not compared with the templates
        // literally.
        List<string> lost = [.. Lessons().Where(lesson => given.Contains(lesson.tutName)).SelectMany(static lesson => lesson.listAction)
            .Where(static step => step.tutActionType == TutActionType.BUTTON_ACTION).Select(static step => step.btnEventKey)
            .Where(key => !TutUtility.IsBtnEventKeyNeedSearch(key) && !hooks.Exists(hook => Regex.IsMatch(key, hook)))];
        // With hardly any names given, the list of lost keys would be empty and prove nothing.
        Assert.True(given.Count > 10);
        Assert.Empty(lost);
    }

    private static List<TutData> Lessons() => Assets.Get<TutDataCollection>("all_tut")!.listTutData;

    private static List<PlotSequenceData> Sequences() => Assets.Get<PlotSequenceDataCollection>("all_plot_seq")!.listSequenceTaskData;
}
