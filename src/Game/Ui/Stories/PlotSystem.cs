namespace Gridhold;

/// <summary>Plays dialogues. Without a page to show them they are over at once.</summary>
public sealed class PlotSystem : Singleton<PlotSystem>
{
    public void Init() { }

    public void OnTriggerPlot(string plotName, Action? onComplete) => onComplete?.Invoke();
}
