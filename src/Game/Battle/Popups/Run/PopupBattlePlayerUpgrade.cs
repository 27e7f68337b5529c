/*
 * Halts the battle, shows the offered upgrades on buttons and reports the index of the chosen one
 * through the callback in the args, after closing.
 */
namespace Gridhold;

/// <summary>What the hero has found. The battle waits until the player takes it.</summary>
public sealed class PopupBattlePlayerUpgrade : PopupBase
{
    [Authored] private readonly List<UI_Btn_PlayerUpgrade> upgrade_btns = [];
    [Authored] private readonly CanvasGroup canvasGroup = null!;

    private PopupBattlePlayerUpgradeArgs? args;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        this.args = args as PopupBattlePlayerUpgradeArgs;
        BattleHalt.Begin(this);
        canvasGroup.Interactable = true;
        // With args of another type the comparison with null is false, so no button is filled.
        for (int i = 0; i < upgrade_btns.Count && i < this.args?.heroUpgradeDatas.Length; i++) upgrade_btns[i].Refresh(this.args.heroUpgradeDatas[i]);
    }

    public void OnChooseUpgrade(int index)
    {
        if (!canvasGroup.Interactable) return;
        // Serves as the mark that a choice was made: a second tap stops at the check above.
        canvasGroup.Interactable = false;
        OnClose();
        args?.chooseCallback?.Invoke(index);
    }

    public override void OnClose()
    {
        base.OnClose();
        BattleHalt.End(this);
    }
}
