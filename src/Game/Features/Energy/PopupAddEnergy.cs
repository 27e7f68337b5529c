/*
 * Sells energy in two ways, each with its own daily limit kept in UserEnergy. Both check the
 * limit, then hand a callback to the ad or the gem payment. The callback raises the day's count
 * and calls Refill, which grants the energy, reports the purchase and closes the popup.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>More energy, for watching an ad or for gems.</summary>
public sealed class PopupAddEnergy : PopupBase
{
    private const int AdEnergy = 10;
    private const int GemEnergy = 15;
    private const int GemPrice = 90;

    [Authored] private readonly Label textAdEnergyRemain = null!;
    [Authored] private readonly Label textGemEnergyRemain = null!;

    private static UserEnergy User => GameData.userData.userEnergy;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        // Counted only on opening. Refill closes the popup, so the next opening shows the new
        // number.
        textAdEnergyRemain.Text = Remaining(EnergySystem.AD_ENERGY_DAILY_LIMIT - User.dailyAdEnergy);
        textGemEnergyRemain.Text = Remaining(EnergySystem.GEM_ENERGY_DAILY_LIMIT - User.dailyGemEnergy);
    }

    public void OnAdEnergy()
    {
        if (User.dailyAdEnergy >= EnergySystem.AD_ENERGY_DAILY_LIMIT)
        {
            TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("generic/daily_limit"));
            return;
        }
        AdsManager.Instance.OnVideoAdSkippable(GameData.allAd.dictAdData[AdType.MetaEnergyGet], () =>
        {
            // Counted in the callback and not at the click, so a click alone uses up none of the
            // day's ads.
            User.dailyAdEnergy++;
            Refill(AdEnergy);
        });
    }

    public void OnGemEnergy()
    {
        if (User.dailyGemEnergy >= EnergySystem.GEM_ENERGY_DAILY_LIMIT)
        {
            TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("tip/tip_purchase_limit"));
            return;
        }
        // The limit is checked before payment, so a player who has reached it loses no gems. The
        // count rises only once the 90 are paid.
        ItemSystem.Instance.UseItem(ConstantItem.GEM, GemPrice, () =>
        {
            User.dailyGemEnergy++;
            Refill(GemEnergy);
        }, null, "tip/tip_lack_item");
    }

    private static string Remaining(int count) =>
        LocalizationUtility.GetLocalization("dynamic/remaining_x", count.ToString(CultureInfo.InvariantCulture));

    private void Refill(int energy)
    {
        RewardSystem.Instance.OnReward([new RewardArgs { reward = ConstantItem.ENERGY, num = energy }], RewardViewType.Overlay, null);
        ActionArgs.Raise(ActionType.EnergyBuy);
        OnClose();
    }
}

public sealed class PopupAddEnergyArgs : PopupArgs;
