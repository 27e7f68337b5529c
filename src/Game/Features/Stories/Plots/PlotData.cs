/*
 * Describes conversations as loaded from the data asset, keyed by plotName. PlotSystem walks
 * listPlotItem in order and then grants the reward, if one is named.
 */
namespace Gridhold;

/// <summary>A conversation.</summary>
public sealed class PlotData
{
    public string plotName = "";
    public int totalStep;
    public PlotSceneType sceneType;
    public List<PlotItem> listPlotItem = [];

    /// <summary>
    /// Empty means no reward, and the conversation ends right after its last line.
    /// </summary>
    [Ref(typeof(ItemData))]
    public string rewardName = "";

    public int rewardNum;
}

/// <summary>A line of a conversation.</summary>
public sealed class PlotItem
{
    /// <summary>The speaker; empty for the player.</summary>
    [Ref(typeof(AvatarData))]
    public string avatarNPC = "";

    /// <summary>
    /// Only the lobby's log looks at this; the battle views show dialogKey whatever the type.
    /// </summary>
    public PlotLobbyDialogType dialogType;

    /// <summary>The sprite of an image.</summary>
    [SpriteRef]
    public string picture = "";

    [TextRef]
    public string dialogKey = "";

    /// <summary>
    /// For an option, the chosen one of the two keys is written to the log in place of dialogKey.
    /// </summary>
    [TextRef]
    public string optionKey1 = "";

    [TextRef]
    public string optionKey2 = "";
}

public enum PlotSceneType
{
    Lobby = 0,
    Battle = 1,
    BattleBubble = 2,
}

public enum PlotLobbyDialogType
{
    Dialog = 0,
    Option = 1,
    Image = 2,
}

/// <summary>The data asset "all_plot".</summary>
public sealed class PlotDataCollection
{
    public List<PlotData> listPlotData = [];
}

public sealed class AllPlot
{
    public Dictionary<string, PlotData> dictPlotData = [];

    public async Task Init() =>
        dictPlotData = await DataCollection.Load<PlotDataCollection, string, PlotData>("all_plot", all => all.listPlotData, row => row.plotName);
}
