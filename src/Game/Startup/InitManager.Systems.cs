/*
 * Puts the components that run the long game on one scene object, "[System]", and starts each of
 * them with Init as soon as it is added. OnSetupGameSystem awaits AddSystems only after the login
 * step has returned true, so the tables and the player's record have been through GameData.Init by
 * then. The order of the lines is the order of the start: a long row that isn't awaited, five
 * systems awaited one by one, then the global bonuses and what comes after them.
 */
namespace Gridhold;

/// <summary>The systems of the long game.</summary>
public sealed partial class InitManager
{
    /// <summary>Adds all systems. Later ones may use earlier ones.</summary>
    private static async Task AddSystems()
    {
        // Pairs with ReleaseSaves further down. A system added between the two starts while saves
        // are held, and one added below ReleaseSaves doesn't, so the place of a new line matters
        // in this respect too.
        GameData.HoldSaves();
        var system = new SceneObject("[System]");
        system.AddComponent<PinSystem>().Init();
        system.AddComponent<CheckInSystem>().Init();
        system.AddComponent<TutSystem>().Init();
        system.AddComponent<PlotSystem>().Init();
        system.AddComponent<PlotSequenceSystem>().Init();
        system.AddComponent<SequenceTaskSystem>().Init();
        system.AddComponent<FeatureSystem>().Init();
        system.AddComponent<ActingSystem>().Init();
        system.AddComponent<ItemSystem>().Init();
        system.AddComponent<RewardSystem>().Init();
        system.AddComponent<ChestSystem>().Init();
        system.AddComponent<ProfileSystem>().Init();
        system.AddComponent<AvatarSystem>().Init();
        system.AddComponent<PawnSystem>().Init();
        system.AddComponent<AgentSystem>().Init();
        system.AddComponent<RankingSystem>().Init();
        system.AddComponent<DungeonSystem>().Init();
        system.AddComponent<TowerSystem>().Init();
        system.AddComponent<ArenaSystem>().Init();
        system.AddComponent<ExploreSystem>().Init();
        system.AddComponent<SectorSystem>().Init();
        system.AddComponent<WarpSystem>().Init();
        system.AddComponent<MatchSystem>().Init();
        system.AddComponent<ChallengeSystem>().Init();
        system.AddComponent<RelicSystem>().Init();
        system.AddComponent<TaskSystem>().Init();
        system.AddComponent<AchievementSystem>().Init();
        system.AddComponent<TavernSystem>().Init();
        system.AddComponent<SupplySystem>().Init();
        system.AddComponent<EndSystem>().Init();
        system.AddComponent<BioSystem>().Init();
        system.AddComponent<PowerSystem>().Init();
        system.AddComponent<BattleBaseSystem>().Init();
        system.AddComponent<ChanceSystem>().Init();
        system.AddComponent<AFKSystem>().Init();
        system.AddComponent<VipSystem>().Init();
        system.AddComponent<AdGearSystem>().Init();
        system.AddComponent<MarketSystem>().Init();
        system.AddComponent<ShopSystem>().Init();
        system.AddComponent<PromoSystem>().Init();
        system.AddComponent<FundSystem>().Init();
        system.AddComponent<WormholeSystem>().Init();
        system.AddComponent<StoryboardSystem>().Init();
        system.AddComponent<ActivitySystem>().Init();
        // From here to WorldSystem, Init returns a task. Awaiting each one keeps the next system
        // from starting before it is done, and brings an exception back through AddSystems to the
        // catch in InitManager.Init.
        await system.AddComponent<LootSystem>().Init();
        await system.AddComponent<GearSystem>().Init();
        await system.AddComponent<LobbySystem>().Init();
        await system.AddComponent<TalentSystem>().Init();
        await system.AddComponent<WorldSystem>().Init();
        // The maximum of the energy depends on the bonuses.
        GlobalBonusData.InitGlobalBonus();
        system.AddComponent<EnergySystem>().Init();
        GameData.ReleaseSaves();
        system.AddComponent<TerminalSystem>().Init();
        system.AddComponent<MailSystem>().Init();
        system.AddComponent<ArchivesSystem>().Init();
        system.AddComponent<HandbookSystem>().Init();
        // Its tick handler asks ActingSystem, SequenceTaskSystem and TutSystem whether the moment
        // is quiet, so it has to start after them.
        system.AddComponent<NewDay>().Init();
    }
}
