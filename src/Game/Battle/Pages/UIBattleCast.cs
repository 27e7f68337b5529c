/*
 * Keeps the arguments of the latest cast event, so that a cancel can call back whoever started the
 * aiming; without arguments or callback, cancelling does nothing.
 */
namespace Gridhold;

/// <summary>Aiming a skill, while the battle stands still.</summary>
public sealed class UIBattleCast : UIBase
{
    private UIBattleCastArgs? args;

    protected override void OnCreate() => EventManager.StartListening<UIBattleCastArgs>(EventNameModeBattle.EVENT_BATTLE_CAST_INIT_UI, OnInit);

    private void OnInit(UIBattleCastArgs args)
    {
        this.args = args;
        AudioControl.Instance.PlaySFX("sfx_ui_activeskill_open", 1f);
    }

    private void OnCancel() => args?.onCancel?.Invoke();
}
