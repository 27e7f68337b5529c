/*
 * Carries a conversation's line and scene kind, or its reward, from PlotSystem to UIPlot.
 */
namespace Gridhold;

public sealed class UIPlotArgs : UIBaseArgs
{
    public PlotItem currentPlotItem = new();
    public PlotSceneType sceneType;
}

public sealed class UIPlotLobbyRewardArgs : UIBaseArgs
{
    public string rewardName = "";
    public int rewardNum;
}
