namespace Gridhold;

/// <summary>Plays story sequences. Without pages to show them they are over at once.</summary>
public sealed class PlotSequenceSystem : Singleton<PlotSequenceSystem>
{
    public void Init() { }

    public void OnStartPlotSeq(string plotSeqID, Action? onComplete) => onComplete?.Invoke();
}
