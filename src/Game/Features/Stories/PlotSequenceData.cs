namespace Gridhold;

/// <summary>Conversations, tutorials and pages that follow each other.</summary>
public sealed class PlotSequenceData
{
    public string plotSeqID = "";

    /// <summary>Seconds before the first item.</summary>
    public float delay;

    /// <summary>It doesn't wait through a restart.</summary>
    public bool isDeleteOnRelease;

    public List<PlotSequenceItem> listSequenceTaskItem = [];
}

public sealed class PlotSequenceItem
{
    public PlotSequenceType seqItemType;

    /// <summary>The plot or the tutorial; the seconds of a delay.</summary>
    public string seqItemName = "";
}

public enum PlotSequenceType
{
    Plot = 1,
    Tut = 2,
    Delay = 3,
    PageProfileID = 4,
}

/// <summary>The data asset "all_plot_seq".</summary>
public sealed class PlotSequenceDataCollection
{
    public List<PlotSequenceData> listSequenceTaskData = [];
}

public sealed class AllPlotSequence
{
    public Dictionary<string, PlotSequenceData> dictPlotSeqData = [];

    public async Task Init() =>
        dictPlotSeqData = await DataCollection.Load<PlotSequenceDataCollection, string, PlotSequenceData>("all_plot_seq", all => all.listSequenceTaskData, row => row.plotSeqID);
}
