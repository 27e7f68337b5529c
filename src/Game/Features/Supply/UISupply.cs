/*
 * Shows the supply machine and passes the player's clicks to SupplySystem, which decides and
 * answers with events. OnInitUI readies the reels before any spin. A spin starts them all, and
 * each one's stop callback releases the next, until the last hands over to SupplySystem.OnStop.
 * Price and result come from the UISupplyArgs that the events carry.
 */
namespace Gridhold;

/// <summary>The supply machine's page.</summary>
public sealed partial class UISupply : UIBase
{
    private const string RollSound = "sfx_ui_supply_roll";

    /// <summary>What can't be touched while the reels turn.</summary>
    private const float BusyAlpha = 0.5f;

    [Authored] private readonly Label textPopMultiplier = null!;
    [Authored] private readonly Label textCost = null!;
    [Authored] private readonly List<SupplySlot> listSlot = [];
    [Authored] private readonly CanvasGroup imgCost = null!;
    [Authored] private readonly CanvasGroup imgRate = null!;
    [Authored] private readonly SceneObject speedSelect = null!;
    [Authored] private readonly SceneObject objLucky = null!;
    [Authored] private readonly SceneObject objADPage = null!;
    [Authored] private readonly SceneObject objNotEnough = null!;

    /// <summary>
    /// The arguments last shown, kept so that an energy change can redraw the price; null until the
    /// first refresh, and item changes are ignored till then.
    /// </summary>
    private UISupplyArgs? price;
    /// <summary>
    /// Index of the reel that is due to stop next.
    /// </summary>
    private int slotMachineIndex;
    private bool isLucky;

    /// <summary>The first two reels are alike: the last one keeps the player waiting.</summary>
    private bool isSpecial;

    protected override void OnCreate()
    {
        EventManager.StartListening<UISupplyArgs>(EventNameSupply.EVENT_SUPPLY_INIT_UI, OnInitUI);
        EventManager.StartListening<UISupplyArgs>(EventNameSupply.EVENT_SUPPLY_REFRESH_MULTIPLIER, OnRefreshMultiplier);
        EventManager.StartListening<UISupplyArgs>(EventNameSupply.EVENT_SUPPLY_START_SLOT_MACHINE, OnStartSlotMachine);
        EventManager.StartListening<UISupplyArgs>(EventNameSupply.EVENT_SUPPLY_START_REWARD, OnStartReward);
        EventManager.StartListening<EventArgs>(EventNameSupply.EVENT_SUPPLY_CLOSE_REWARD, _ => OnCloseReward());
        EventManager.StartListening<UISupplyArgs>(EventNameSupply.EVENT_SUPPLY_SHOW_AD_PAGE, _ => objADPage.Active = true);
        EventManager.StartListening<ItemChangeArgs>(EventNameItem.EVENT_ON_ITEM_CHANGED, OnItemChanged);
    }

    private void OnInitUI(UISupplyArgs args)
    {
        objADPage.Active = false;
        speedSelect.Active = SupplySystem.Instance.CheckSpeedUp();
        // Init builds the reel that StartScroll needs, and registers the callback that chains the
        // stops.
        foreach (SupplySlot slot in listSlot) slot.Init(OnStopSlotMachine);
        // Clears slots, pieces and dimming that an earlier visit may have left.
        OnCloseReward();
        OnRefreshMultiplier(args);
    }

    /// <summary>More energy may have come while the page is open.</summary>
    private void OnItemChanged(ItemChangeArgs args)
    {
        if (price is not null && args.listItem.Contains(ConstantItem.ENERGY)) OnRefreshMultiplier(price);
    }

    private void OnRefreshMultiplier(UISupplyArgs args)
    {
        price = args;
        int energy = ItemSystem.Instance.GetItemNum(ConstantItem.ENERGY);
        textCost.Text = "-" + Utility.GetNumColor(args.coinNum, energy);
        objNotEnough.Active = energy < args.coinNum;
        textPopMultiplier.Text = $"x {args.multiplier}";
    }

    private void OnStartSlotMachine(UISupplyArgs args)
    {
        // The energy for a paid spin is already spent here, so the price is checked against what
        // remains.
        OnRefreshMultiplier(args);
        imgCost.Alpha = imgRate.Alpha = BusyAlpha;
        List<int> kinds = args.listSelectIndex;
        isSpecial = kinds[0] == kinds[1];
        isLucky = isSpecial && kinds[1] == kinds[2];
        slotMachineIndex = 0;
        // Only the first reel slows by itself, after half a second; -1 keeps the others at full
        // speed until OnStopSlotMachine releases them.
        for (int i = 0; i < listSlot.Count; i++) listSlot[i].StartScroll(kinds[i], i == 0 ? 0.5f : -1f);
        AudioControl.Instance.PlaySFX(RollSound, 1f);
    }

    /// <summary>Each reel that stops lets the next one stop.</summary>
    private void OnStopSlotMachine()
    {
        int last = listSlot.Count - 1;
        if (slotMachineIndex < last)
        {
            slotMachineIndex++;
            // A length of 0 drops the reel to its lowest speed at once, while 1 makes it brake
            // over a second before it looks for its icon.
            listSlot[slotMachineIndex].StartSlowScroll(slotMachineIndex == last && isSpecial ? 1f : 0f);
            return;
        }
        AudioControl.Instance.StopSFX(RollSound);
        objLucky.Active = isLucky;
        if (isLucky) AudioControl.Instance.PlaySFX("sfx_ui_supply_jackpot", 1f);
        SupplySystem.Instance.OnStop();
    }

    private void OnClickRate() => SupplySystem.Instance.OnClickRate();

    private void OnClickStart() => SupplySystem.Instance.OnSpin();

    private void OnClickSpeedUp() => SupplySystem.Instance.OnClickSpeedUp(isOn => speedSelect.Active = isOn);

    /// <summary>
    /// The callback runs only when no spin is under way, so neither the reels nor the page are
    /// reset before the rewards are closed.
    /// </summary>
    private void OnClickClose() => SupplySystem.Instance.OnCloseUI(() =>
    {
        foreach (SupplySlot slot in listSlot) slot.SetSlotPosition();
        CloseUI();
    });

    private void OnCloseADPage() => objADPage.Active = false;

    private void OnClickADClaim()
    {
        OnCloseADPage();
        SupplySystem.Instance.OnClickADClaim();
    }
}
