namespace Gridhold;

/// <summary>The supply machine: three reels for some energy. What they will show is paid out before they begin to turn.</summary>
public sealed partial class SupplySystem : Singleton<SupplySystem>
{
    private const int SPIN_ENERGY = 10;

    private static readonly int[] listMultiplier = [1, 2, 3, 5];

    private readonly UISupplyArgs uiSupplyArgs = new();

    private int multiplierIndex;

    /// <summary>A spin is under way, until the player has closed its rewards.</summary>
    private bool isReward;

    private bool isSpeedUp;

    /// <summary>The pace at which rewards are counted out.</summary>
    public float waitTime { get; private set; } = 0.1f;

    public void Init() => SetMultiplier(0);

    public void Open() => OpenPage().Forget();

    public void OnClickRate()
    {
        if (isReward) return;
        SetMultiplier((multiplierIndex + 1) % listMultiplier.Length);
        EventManager.TriggerEvent(EventNameSupply.EVENT_SUPPLY_REFRESH_MULTIPLIER, uiSupplyArgs);
    }

    public void OnSpin()
    {
        if (!isReward) ItemSystem.Instance.UseItem(ConstantItem.ENERGY, uiSupplyArgs.coinNum, () => OnStartSlotMachine(false), null, "tip/tip_lack_item");
    }

    /// <param name="isAD">A gift of the crew: all reels show the same.</param>
    public void OnStartSlotMachine(bool isAD)
    {
        isReward = true;
        AudioControl.Instance.PlaySFX("sfx_ui_supply_start", 0.5f);
        uiSupplyArgs.listSelectIndex = GetSelectIndex(isAD);
        FillRewards();
        ActionArgs.Raise(ActionType.SupplyClaimed);
        ActionArgs.Raise(ActionType.UseEnergy, value: uiSupplyArgs.coinNum);
        // The reels take their time; what was paid for must outlive them. This saves.
        uiSupplyArgs.listRewardArgs = RewardSystem.Instance.OnReward(uiSupplyArgs.listRewardArgs, RewardViewType.None, null);
        EventManager.TriggerEvent(EventNameSupply.EVENT_SUPPLY_START_SLOT_MACHINE, uiSupplyArgs);
    }

    /// <summary>The last reel has stopped.</summary>
    public void OnStop() => EventManager.TriggerEvent(EventNameSupply.EVENT_SUPPLY_START_REWARD, uiSupplyArgs);

    /// <summary>The page has counted out what was won.</summary>
    public void OnOverReward() => RewardSystem.Instance.OnRewardDisplay([.. uiSupplyArgs.listRewardArgs], () =>
    {
        isReward = false;
        uiSupplyArgs.listRewardArgs.Clear();
        uiSupplyArgs.listRewardShowArgs.Clear();
        EventManager.TriggerEvent(EventNameSupply.EVENT_SUPPLY_CLOSE_REWARD);
    });

    public void OnCloseUI(Action? callback)
    {
        if (isReward) return;
        AudioControl.Instance.PlayBGM("bgm_lobby");
        callback?.Invoke();
    }

    public void OnClickSpeedUp(Action<bool>? callback)
    {
        isSpeedUp = !isSpeedUp;
        waitTime = isSpeedUp ? 0.05f : 0.1f;
        callback?.Invoke(isSpeedUp);
    }

    public bool CheckSpeedUp() => isSpeedUp;

    public void OnClickADClaim()
    {
        if (!isReward) OnStartSlotMachine(true);
    }

    private async Task OpenPage()
    {
        await UIMain.Instance.OpenUI("supply", UIPageType.Normal);
        HeaderControl.OnShowUIHideHub("ui_supply", ["energy"]);
        isReward = false;
        SetMultiplier(0);
        EventManager.TriggerEvent(EventNameSupply.EVENT_SUPPLY_INIT_UI, uiSupplyArgs);
        AudioControl.Instance.PlayBGM("bgm_supply");
        AudioControl.Instance.PlaySFX("sfx_ui_supply_open", 1f);
    }

    private void SetMultiplier(int index)
    {
        multiplierIndex = index;
        uiSupplyArgs.multiplier = listMultiplier[index];
        uiSupplyArgs.coinNum = uiSupplyArgs.multiplier * SPIN_ENERGY;
    }
}
