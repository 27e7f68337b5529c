namespace Gridhold;

/// <summary>The card of a unit. A battle behind it stands still.</summary>
public sealed class PopupBattleBioInfo : PopupBase
{
    [Authored] private readonly HandbookInfo handbookInfo = null!;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        if (Game.Instance.CurrentState == GameStates.Battle) BattleHalt.Begin(this);
        if (args is PopupBattleBioInfoArgs info) handbookInfo.Init(info.unitArgs);
    }

    public override void OnClose()
    {
        BattleHalt.End(this);
        base.OnClose();
    }
}
