using System.Collections;

namespace Gridhold;

/// <summary>A summon as the player sees it: a light runs over the open slots, slows, and stays.</summary>
public sealed partial class UIBasicTavern
{
    private const int FLASHES = 13;
    private const int SLOW_FROM = 8;

    /// <summary>The next summon may cost gems where this one cost a token: nobody pays before the price can be read.</summary>
    private const double SECONDS_TO_READ_PRICE = 1;

    private double priceShownAt = double.MinValue;

    private bool IsPriceRead => GameTime.RealNow - priceShownAt >= SECONDS_TO_READ_PRICE;

    private void OnSummon(UITavernSummonArgs args)
    {
        objGiveUp.Active = objSummon.Active = false;
        ActingSystem.Instance.OnActing();
        StartRoutine(Summon(args));
    }

    private IEnumerator Summon(UITavernSummonArgs args)
    {
        TavernSlotView result = tavernSlotViews[args.resultSlotID];
        if (!args.isSkip && !isSkipAnimation)
        {
            AudioControl.Instance.PlaySFX("sfx_ui_tavern_run", 1f);
            List<int> open = args.activeSlotList;
            // The step after the last flash is the result.
            int place = open.IndexOf(args.resultSlotID) + open.Count - (FLASHES % open.Count);
            double seconds = 0.05;
            for (int flash = 0; flash < FLASHES; flash++, place++)
            {
                LightUp(tavernSlotViews[open[place % open.Count]]);
                if (flash >= SLOW_FROM) seconds += 0.02;
                if (flash == FLASHES - 1) seconds += 0.35;
                yield return Pause.Game(seconds);
            }
        }
        LightUp(result);
        AudioControl.Instance.PlaySFX("sfx_ui_tavern_hit", 1f);
        result.OnClaimFX();
        yield return Pause.Game(1);
        result.OnAnimationGainShard(args.rewardNum, StopActing);
    }

    private void StopActing()
    {
        LightUp(null);
        objSummon.Active = true;
        priceShownAt = GameTime.RealNow;
        isSkipAnimation = false;
        ActingSystem.Instance.StopActing();
        TavernSystem.Instance.OnDoneSummon();
    }

    /// <summary>Leaves one slot in the light, or all.</summary>
    private void LightUp(TavernSlotView? only)
    {
        foreach (TavernSlotView view in tavernSlotViews) view.LightUp(only is null || view == only);
    }
}
