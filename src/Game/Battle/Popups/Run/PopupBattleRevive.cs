namespace Gridhold;

public sealed class PopupBattleReviveArgs : PopupArgs;

/// <summary>The base has fallen. Once in a run it can stand again, for an ad.</summary>
public sealed class PopupBattleRevive : PopupBase
{
    private bool isRevived;

    public void OnRevive() => AdsManager.Instance.OnVideoAdSkippable(GameData.allAd.dictAdData[AdType.BattleEndRevive], Revive, static () => { });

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
