/*
 * Offers the crew's help for a request and, once Reward is called, closes itself before it runs
 * the request's callback.
 */
namespace Gridhold;

/// <summary>The crew's help in place of tokens.</summary>
public sealed class PopupBattleADFuncText : PopupBattleBase
{
    [Authored] private readonly Label textCoin = null!;
    [Authored] private readonly Label textCount = null!;

    private PopupBattleADFuncTextArgs args = new();

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        this.args = args as PopupBattleADFuncTextArgs ?? this.args;
        textCoin.Text = this.args.text;
        textCount.Text = CrewHelp.Text;
    }

    public void OnClickWatchAD() => CrewHelp.Ask(args.adType, Reward);

    private void Reward()
    {
        OnClose();
        // Only expansions are counted here. UIBattleMerge watches this counter and takes its
        // expand sign away at 2.
        if (args.adType == AdType.BattleTileExpand) BattleData.battleWaveExpandCount.Value += 1;
        args.onWatchAD?.Invoke();
    }
}
