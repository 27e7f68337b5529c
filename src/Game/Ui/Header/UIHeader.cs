/*
 * Keeps the player's name, avatar, power and item counts on screen in step with events. OnCreate
 * maps the hubs by name, hides them and subscribes the handlers; after that the events drive the
 * updates, and two further methods open the wallet and energy popups. A page picks its hubs
 * through OnShowHideHub, while changed counts arrive at OnRefreshItemNumDisplay, which animates
 * them or writes them at once. Energy goes through RefreshEnergy instead, because it is shown
 * against a maximum and with a recovery timer.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>The header's view. It listens for as long as the game runs.</summary>
public sealed class UIHeader : Singleton<UIHeader>
{
    /// <summary>
    /// A count waits 0.3 seconds and then runs for 1 second, so the final number stands after about
    /// 1.3 seconds.
    /// </summary>
    private const float CountDelay = 0.3f;
    private const float CountSeconds = 1f;

    [Authored] private readonly Label textUserName = null!;
    [Authored] private readonly AvatarSlotView avatarSlotView = null!;
    [Authored] private readonly Label textPower = null!;
    [Authored] private readonly Label textCoin = null!;
    [Authored] private readonly Label textGem = null!;
    [Authored] private readonly Label textTrophy = null!;
    [Authored] private readonly Label textEnergy = null!;
    [Authored] private readonly Label textPvp = null!;
    [Authored] private readonly Label textTavern = null!;
    [Authored] private readonly SceneObject objHubProfile = null!;
    [Authored] private readonly SceneObject objHubCoin = null!;
    [Authored] private readonly SceneObject objHubGem = null!;
    [Authored] private readonly SceneObject objHubEnergy = null!;
    [Authored] private readonly SceneObject objHubPvp = null!;
    [Authored] private readonly SceneObject objHubTavern = null!;
    [Authored] private readonly SceneObject objHubWallet = null!;
    [Authored] private readonly SceneObject objHubEnergyTimer = null!;
    [Authored] private readonly TextTimerHandler textEnergyTimerHandler = null!;

    /// <summary>
    /// The keys are the names that listShowHub may hold. The energy timer is not among them,
    /// because RefreshEnergy alone switches it.
    /// </summary>
    private Dictionary<string, SceneObject> mapHideHub = [];

    protected override void OnCreate()
    {
        base.OnCreate();
        // Filled here because a field initialiser can't read the other instance fields. It must
        // come before HideHubs, which walks over these values.
        mapHideHub = new()
        {
            ["profile"] = objHubProfile,
            ["coin"] = objHubCoin,
            ["gem"] = objHubGem,
            ["energy"] = objHubEnergy,
            ["pvp"] = objHubPvp,
            ["tavern"] = objHubTavern,
            ["wallet"] = objHubWallet,
        };
        // The first page says what it wants to see.
        HideHubs();
        EventManager.StartListening<UIHeaderItemNumArgs>(EventNameHeader.EVENT_HEADER_UPDATE_ITEM_NUM_UI, OnRefreshItemNumDisplay);
        EventManager.StartListening<UIHeaderArgs>(EventNameHeader.EVENT_HEADER_SHOW_UI, OnShowHeader);
        EventManager.StartListening<UIHeaderArgs>(EventNameHeader.EVENT_HEADER_HIDE_UI, OnHideHeader);
        EventManager.StartListening<UIHeaderArgs>(EventNameHeader.EVENT_HEADER_REFRESH_PROFILE, OnRefreshProfile);
        EventManager.StartListening<UIHeaderShowHeaderArgs>(EventNameHeader.EVENT_HEADER_SHOW_HIDE_HUB_UI, OnShowHideHub);
        EventManager.StartListening<UIHeaderArgs>(EventNameHeader.EVENT_HEADER_REFRESH_POWER, OnRefreshPower);
    }

    private void OnOpenWallet() => PopupManager.Instance.OnPopup(new PopupWalletArgs
    {
        target = "popup_wallet",
        tokenList = [ConstantItem.ENERGY, ConstantItem.TOKEN_TAVERN, ConstantItem.TOKEN_TICKET_AD, ConstantItem.TOKEN_STAR],
    });

    private void OnAddEnergy() => EnergySystem.Instance.OnPopupAddEnergy();

    private void OnShowHeader(UIHeaderArgs args)
    {
        // Hiding switches off the object but leaves the subscriptions in place, so this event can
        // still bring the header back. Energy is read anew from EnergySystem, so the text doesn't
        // depend on what was written before.
        Object.Active = true;
        RefreshEnergy(EnergySystem.Instance.GetCurrentEnergy());
    }

    private void OnHideHeader(UIHeaderArgs args) => Object.Active = false;

    private void OnRefreshProfile(UIHeaderArgs args)
    {
        UserProfile profile = GameData.userData.userProfile;
        textUserName.Text = profile.userName ?? "";
        // An avatar that isn't in the table leaves the slot as it was. The fallback for null is
        // needed because a dictionary lookup throws on a null key.
        if (GameData.allAvatar.dictAvatarData.TryGetValue(profile.userAvatar ?? "", out AvatarData? avatar)) avatarSlotView.InitStatic(avatar);
    }

    private void OnRefreshPower(UIHeaderArgs args) => textPower.SetNumber(args.power);

    private void OnShowHideHub(UIHeaderShowHeaderArgs args)
    {
        // Each request replaces the one before: hubs that are not in the new list go dark, and a
        // null or empty list leaves them all hidden.
        HideHubs();
        if (args.listShowHub is null) return;
        foreach (string name in args.listShowHub)
        {
            // An unknown name is logged and passed over, so the rest of the list still shows.
            if (mapHideHub.TryGetValue(name, out SceneObject? hub)) hub.Active = true;
            else Log.Error($"=== UIHeader: there is no hub {name} ===");
        }
        if (args.listShowHub.Contains("energy")) RefreshEnergy(EnergySystem.Instance.GetCurrentEnergy());
    }

    private void HideHubs()
    {
        foreach (SceneObject hub in mapHideHub.Values) hub.Active = false;
    }

    private void OnRefreshItemNumDisplay(UIHeaderItemNumArgs args)
    {
        // Only endValue matters for energy: it is written at once, even when an animation is asked
        // for.
        if (args.itemName == ConstantItem.ENERGY)
        {
            RefreshEnergy(args.endValue);
            return;
        }
        Label? text = args.itemName switch
        {
            ConstantItem.COIN => textCoin,
            ConstantItem.GEM => textGem,
            ConstantItem.TOKEN_TROPHY => textTrophy,
            ConstantItem.TOKEN_PVP => textPvp,
            ConstantItem.TOKEN_TAVERN => textTavern,
            _ => null,
        };
        // Items without a label here are ignored without a log, so a sender needn't know which
        // items the header shows.
        if (text is null) return;
        // A newer change takes over from one that still counts.
        Tween.Kill(text);
        // Both branches need the earlier count to be gone, or its next step would write over the
        // new number.
        if (args.isPlayAnimation) OnPlayCountAnimation(text, args.startValue, args.endValue);
        else text.SetNumber(args.endValue);
    }

    private static void OnPlayCountAnimation(Label text, int startValue, int endValue)
    {
        // The start value is written now because the count begins only after the delay; until then
        // the label would show whatever it held before.
        text.SetNumber(startValue);
        // SetTarget ties the count to its label, which is how Tween.Kill finds it when a newer
        // change arrives.
        Tween.Count(startValue, endValue, CountSeconds, value => text.SetNumber(value))
            .SetDelay(CountDelay).SetEase(Ease.Linear).SetTarget(text).SetRealTime();
    }

    private void RefreshEnergy(int energy)
    {
        int max = EnergySystem.Instance.GetUserMaxEnergy();
        textEnergy.Text = string.Create(CultureInfo.InvariantCulture, $"{energy}/{max}");
        // The timer shows only below the maximum. At 30/30 or 35/30 it is hidden and no countdown
        // is started.
        objHubEnergyTimer.Active = energy < max;
        // The countdown gets what is left of the current recovery step. If a step took 600 and
        // energyTimer stood at 45, it would start from 555.
        if (energy < max) textEnergyTimerHandler.OnCount(EnergySystem.ENERGY_RECOVER_TIME - (int)GameData.userData.userEnergy.energyTimer, 0, "", null);
    }
}
