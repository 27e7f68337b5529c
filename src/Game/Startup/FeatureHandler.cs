/*
 * Maps each supported feature to the action that opens it. A button press goes through OnFeature,
 * which filters out multi-touch, and then through the static Open, which looks the action up. Code
 * that calls Open directly skips the touch check.
 */
namespace Gridhold;

/// <summary>The button of a feature: opens its page.</summary>
public sealed class FeatureHandler : Component
{
    /// <summary>
    /// Each action reads Instance when it runs, not when the table is built. The table is static
    /// and outlives a restart, so it must not hold on to a system itself.
    /// </summary>
    private static readonly Dictionary<FeatureType, Action> featureActions = new()
    {
        [FeatureType.Terminal] = () => TerminalSystem.Instance.Open(),
        [FeatureType.Lobby] = () => LobbySystem.Instance.Open(),
        [FeatureType.Loot] = () => LootSystem.Instance.Open(false),
        [FeatureType.Gear] = () => GearSystem.Instance.Open(),
        [FeatureType.Talent] = () => TalentSystem.Instance.Open(),
        [FeatureType.Sector] = () => SectorSystem.Instance.Open(),
        [FeatureType.Equip] = () =>
        {
            // Exists is asked first, so that a missing system leads to the tip.
            if (EquipSystem.Exists) EquipSystem.Instance.Open();
            else TipManager.Instance.OnComingSoon();
        },
        [FeatureType.Profile] = () => ProfileSystem.Instance.Open(),
        [FeatureType.Challenge] = () => ChallengeSystem.Instance.Open(),
        [FeatureType.Shop] = () => ShopSystem.Instance.Open(),
        [FeatureType.Relic] = () => RelicSystem.Instance.Open(),
        [FeatureType.Task] = () => TaskSystem.Instance.Open(),
        [FeatureType.Tavern] = () => TavernSystem.Instance.Open(),
        [FeatureType.Travel] = () => SupplySystem.Instance.Open(),
        [FeatureType.World] = () => WorldSystem.Instance.Open(),
        [FeatureType.Dungeon] = () => DungeonSystem.Instance.Open(-1).Forget(),
        [FeatureType.Tower] = () => TowerSystem.Instance.Open(),
        [FeatureType.Arena] = () => ArenaSystem.Instance.Open(),
        [FeatureType.Explore] = () => ExploreSystem.Instance.Open(),
        [FeatureType.Ranking] = () => RankingSystem.Instance.Open(),
        [FeatureType.Ad_Gear] = () => AdGearSystem.Instance.Open(),
        [FeatureType.Market] = () => MarketSystem.Instance.Open(),
        [FeatureType.Fund] = () => FundSystem.Instance.Open(),
        [FeatureType.Check_In] = () => CheckInSystem.Instance.Open(),
    };

    public FeatureType feature;

    /// <summary>
    /// Tells only that an entry exists: Equip counts even while its action would just show the tip.
    /// </summary>
    public static bool HasAction(FeatureType feature) => featureActions.ContainsKey(feature);

    /// <summary>
    /// A feature without an entry leaves a warning in the log and throws nothing.
    /// </summary>
    public static void Open(FeatureType feature)
    {
        if (featureActions.TryGetValue(feature, out Action? open)) open();
        else Log.Warning("Feature not implemented");
    }

    public void OnFeature()
    {
        // With two or more fingers down the press is only logged, so one touch opens the page and
        // two open none.
        if (Pointer.TouchCount >= 2) Log.Info("=== OnFeature Return === ");
        else Open(feature);
    }
}
