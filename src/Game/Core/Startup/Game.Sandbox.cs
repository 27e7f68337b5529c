namespace Gridhold;

/// <summary>The developers' battle, which runs beside the states.</summary>
public sealed partial class Game
{
    public void OnDebugBattle()
    {
        UIMain.Instance.OnModeUI("sandbox_battle");
        HeaderControl.OnHide();
        FooterControl.OnHide();
    }

    public void OnDebugBattleExit()
    {
        HeaderControl.OnShow();
        FooterControl.OnShow();
        Home_Enter();
    }
}
