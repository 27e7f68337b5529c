namespace Gridhold;

/// <summary>Starts lessons and stories at once.</summary>
public sealed class DebuggerPlot : Component
{
    [Authored] private readonly Dropdown dropdownTut = null!;
    [Authored] private readonly Dropdown dropdownPlot = null!;
    [Authored] private readonly Dropdown dropdownPlotSeq = null!;
    [Authored] private readonly Toggle triggerToggle = null!;
    [Authored] private readonly Toggle animationToggle = null!;

    public void Init()
    {
        dropdownTut.Fill(GameData.AllTutorial.Keys);
        dropdownPlot.Fill(GameData.AllPlot.Keys);
        dropdownPlotSeq.Fill(GameData.AllPlotSequence.Keys);
        triggerToggle.SetWithoutNotify(UnitBase.ForceColliderToTrigger);
        animationToggle.SetWithoutNotify(UnitBase.ForceNoAnimation);
    }

    private void OnDebugTut()
    {
        if (dropdownTut.Chosen() is not { } lesson) return;
        TutSystem.Instance.OnTriggerTut(lesson, null, true, null);
        Debugger.Instance.OnCloseDebug();
    }

    private void OnDebugPlot()
    {
        if (dropdownPlot.Chosen() is not { } plot) return;
        PlotSystem.Instance.OnTriggerPlot(plot, null);
        Debugger.Instance.OnCloseDebug();
    }

    private void OnDebugPlotSeq()
    {
        if (dropdownPlotSeq.Chosen() is { } sequence) SequenceTaskSystem.Instance.AddPlotSeq(sequence);
    }

    private void OnDebugEnterHome()
    {
        Debugger.Instance.OnCloseDebug();
        Game.Instance.OnChangeState(GameStates.Pause);
        Game.Instance.OnChangeState(GameStates.Home);
    }

    private void OnToggleTrigger() => UnitBase.ForceColliderToTrigger = triggerToggle.IsOn;

    private void OnToggleAnimation() => UnitBase.ForceNoAnimation = animationToggle.IsOn;
}
