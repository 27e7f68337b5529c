/*
 * Slides a gear offer in, drains its bar over ten seconds and slides it out again. OnOfferADGear
 * begins when the event names a gear, StartCountdown takes over once the slide has ended, and
 * SlideBack closes the offer when the time is up or OnAddADGear calls back. While isShowADGear is
 * set, further offers are ignored.
 */
namespace Gridhold;

/// <summary>The strong gear that the crew could fetch, for a short while.</summary>
public sealed partial class UIBattleMerge
{
    private const float OFFER_SECONDS = 10f;
    private const float OFFER_EDGE = 10f;

    [Authored] private readonly SceneObject objADGear = null!;
    [Authored] private readonly Image imgADGear = null!;
    [Authored] private readonly SlicedBar fillADGear = null!;

    private Vector2 rewardStartPosition;
    private bool isShowADGear;
    private string adGearName = "";
    private Tween countdown;

    private void OnOfferADGear(UIBattleMergeArgs args)
    {
        if (string.IsNullOrEmpty(args.adGearName) || isShowADGear) return;
        adGearName = args.adGearName;
        isShowADGear = true;
        // Counts how often this gear was offered; a name not yet in the dictionary starts from 0.
        BattleData.dictADGear[adGearName] = BattleData.dictADGear.GetValueOrDefault(adGearName) + 1;
        GameAssetsManager.Instance.AssignIcon($"gear_{adGearName}_3", imgADGear);
        Tween.Kill(objADGear);
        fillADGear.OnSetFill(1f);
        objADGear.TweenAnchored(rewardStartPosition with { X = OFFER_EDGE }, 1f).SetEase(Ease.OutSine).OnComplete(StartCountdown);
    }

    private void OnClickADGear() => CrewHelp.Ask(AdType.BattleGearAdvanced, () => BattleSystem.Instance.OnAddADGear(adGearName, SlideBack));

    private void StartCountdown()
    {
        countdown.Kill();
        countdown = Tween.Value(1f, 0f, OFFER_SECONDS, fillADGear.OnSetFill).SetEase(Ease.Linear).OnComplete(SlideBack);
    }

    private void SlideBack()
    {
        countdown.Kill();
        // Dropped before the slide out ends, so a new offer may come at once; it kills that slide
        // and turns the badge round.
        isShowADGear = false;
        Tween.Kill(objADGear);
        objADGear.TweenAnchored(rewardStartPosition, 1f).SetEase(Ease.OutSine);
    }

    private void HideADGear()
    {
        countdown.Kill();
        Tween.Kill(objADGear);
        isShowADGear = false;
        objADGear.Rect!.AnchoredPosition = rewardStartPosition;
        fillADGear.OnSetFill(1f);
    }
}
