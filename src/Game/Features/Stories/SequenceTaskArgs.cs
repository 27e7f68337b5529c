using Newtonsoft.Json;

namespace Gridhold;

/// <summary>One thing that waits to be shown on the home screen. Saved with the player.</summary>
public sealed class SequenceTaskArgs
{
    public SequenceTaskType seqTaskType;

    /// <summary>The plot sequence, or the plot.</summary>
    public string? plotSeqID;

    public string? className;
    public string? methodName;
    public string? popupName;
    public FeatureType unlockFeatureType;

    /// <summary>How much of the story has been told and paid. The file has it only while a story is under way.</summary>
    [JsonProperty(DefaultValueHandling = DefaultValueHandling.Ignore)]
    public int toldItems;
}

public enum SequenceTaskType
{
    PlotSequence = 0,
    Plot = 1,
    Feature = 2,
    Popup = 3,
    Function = 901,
}
