namespace Gridhold;

public sealed class PopupBattleReviveArgs : PopupArgs;

/// <summary>The base has fallen. Once in a run the crew makes it stand again.</summary>
public sealed class PopupBattleRevive : PopupBase
{
    private bool isRevived;

    public void OnRevive() => CrewHelp.Ask(AdType.BattleEndRevive, Revive);

    public void OnQuit() => OnClose();

    /// <summary>Going away without a revive is a refusal: nothing else would end the battle.</summary>
    public override void OnClose()
    {
        base.OnClose();
        if (!isRevived && BattleSystem.Instance.Phase == BattlePhase.Fallen) EndSystem.Instance.OnOpen(new EndArgs());
    }

    private void Revive()
    {
        isRevived = true;
        BattleBehaviourManager.Instance.SetPause(false);
        OnClose();
        BattleSystem.Instance.OnRevive();
    }
}
