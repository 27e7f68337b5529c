namespace Gridhold;

/// <summary>Upgrades of which the hero gets one.</summary>
public sealed class PopupBattlePlayerUpgradeArgs : PopupArgs
{
    public const int UPGRADE_COUNT = 1;

    public HeroUpgradeData[] heroUpgradeDatas = [];
    public Action<int>? chooseCallback;
}
