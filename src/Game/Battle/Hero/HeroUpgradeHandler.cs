namespace Gridhold;

/// <summary>A unit that takes upgrades in the middle of a battle.</summary>
public interface IUpgradable
{
    HeroUpgradeArgs m_dynamicUpgradeArgs { get; }

    void HandleUpgrade(HeroUpgradeData upgradeData, Action<HeroUpgradeData>? callback);
}

/// <summary>The upgrades a hero has taken, the latest on top.</summary>
public sealed class HeroUpgradeHandler(IUpgradable self)
{
    public readonly Stack<HeroUpgradeData> upgrades = new();

    public void PushUpgrade(HeroUpgradeData upgrade, Action<HeroUpgradeData>? callback)
    {
        upgrades.Push(upgrade);
        self.HandleUpgrade(upgrade, callback);
    }
}
