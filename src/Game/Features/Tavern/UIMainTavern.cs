/*
 * Switches one page between the counter and the research, of which one is active at a time. The
 * footer's tabs decide which: the first shows the counter, the other two show the same research
 * component for different pools. Once TavernSystem's init event arrives, the page plays its sound
 * and goes back to tab 0.
 */
namespace Gridhold;

/// <summary>The tavern: the counter with its three slots, and the research behind it.</summary>
public sealed class UIMainTavern : UIBase
{
    [Authored] private readonly UIBasicTavern basicTavern = null!;
    [Authored] private readonly UIResearchTavern researchTavern = null!;
    [Authored] private readonly FooterSub footerSub = null!;

    protected override void OnCreate()
    {
        footerSub.Init(OnClickBasic, OnClickConvention, OnClickLimit, null);
        EventManager.StartListening<EventArgs>(EventNameTavern.EVENT_TAVERN_INIT, OnInit);
    }

    private void OnInit(EventArgs? args)
    {
        AudioControl.Instance.PlaySFX("sfx_ui_tavern_open", 1f);
        footerSub.OnTab(0);
    }

    private void OnClickBasic() => Show(isResearch: false);

    private void OnClickConvention()
    {
        // The component is shared by both pools, so making it active isn't enough: TavernSystem
        // must also be told which pool to show, false for the lasting one and true for the
        // limited.
        Show(isResearch: true);
        TavernSystem.Instance.OnSwitchResearch(false);
    }

    private void OnClickLimit()
    {
        Show(isResearch: true);
        TavernSystem.Instance.OnSwitchResearch(true);
    }

    private void OnClick()
    {
        TavernSystem.Instance.OnCloseUI();
        CloseUI();
    }

    private void Show(bool isResearch)
    {
        basicTavern.Object.Active = !isResearch;
        researchTavern.Object.Active = isResearch;
    }
}
