/*
 * Creates, registers and clears away the constructs of both sides, each in the list that its layer
 * points to. CreateConstruct builds a body and registers it; a broken construct comes back through
 * RemoveConstruct, which has it clean itself up. Battle and game events clear the rest: the end of
 * a wave leaves new ruins, while the start or end of a level leaves none. Ruins made by a
 * construct's CleanUp arrive through KeepRuin and wait here for the next clearing.
 */
namespace Gridhold;

/// <summary>The buildings of both sides. They stand until the wave is over.</summary>
public sealed class ConstructSystem : Singleton<ConstructSystem>
{
    private readonly List<SceneObject> ruins = [];

    public readonly List<ConstructBase> playerConstructs = [];
    public readonly List<ConstructBase> enemyConstructs = [];

    public void Init()
    {
        playerConstructs.Clear();
        enemyConstructs.Clear();
    }

    public ConstructBase CreateConstruct(
        string constructKey,
        int constructLevel,
        Vector2 worldPos,
        bool isEnemy,
        bool autoActivate,
        string damageStatsName)
    {
        BattleActorTeamType teamType = IBattleActor.PlayerSideToTeamType(!isEnemy);
        return CreateConstruct(constructKey, constructLevel, worldPos, teamType, autoActivate, damageStatsName);
    }

    public ConstructBase CreateConstruct(
        string constructKey,
        int constructLevel,
        Vector2 worldPos,
        BattleActorTeamType teamType,
        bool autoActivate,
        string damageStatsName)
    {
        ConstructArgs row = GameData.allConstruct[constructKey];
        SceneObject body = GameAssetsManager.Instance.GetConstructPrefab(row._body)!.Instantiate(Object);
        body.Position = worldPos;
        // Goes before Init, since the layer decides the side that gear handlers and
        // RegisterConstruct read.
        body.Layer = teamType == BattleActorTeamType.PlayerSide ? UnitService.FriendlyLayer : UnitService.EnemyLayer;
        // The body may bring a kind of its own, such as Construct_LandingPod; a plain construct is
        // added only if it has none.
        ConstructBase construct = body.GetComponent<ConstructBase>() ?? body.AddComponent<ConstructBase>();
        construct.Init(row, constructLevel, damageStatsName);
        RegisterConstruct(construct);
        if (autoActivate) construct.SwitchConstruct(true);
        return construct;
    }

    public void RegisterConstruct(ConstructBase construct)
    {
        List<ConstructBase> set = SideOf(construct);
        // A second call for the same construct changes nothing.
        if (!set.Contains(construct)) set.Add(construct);
    }

    public void RemoveConstruct(ConstructBase construct)
    {
        // The list is found by the layer, so the layer must not change while the construct is
        // registered.
        SideOf(construct).Remove(construct);
        construct.CleanUp();
    }

    public Template GetConstructRuin(string assetKey) => GameAssetsManager.Instance.GetConstructPrefab(assetKey)!;

    /// <summary>Ruins outlast their construct, but not the level.</summary>
    public void KeepRuin(SceneObject ruin) => ruins.Add(ruin);

    public void DebugOnCreateConstruct(ConstructBase construct)
    {
        // Registering needs only the layer, so it can come before DebugInit.
        RegisterConstruct(construct);
        construct.SwitchConstruct(true);
    }

    public void CleanUpHashSet(List<ConstructBase> set) => CleanUp(set, true);

    protected override void OnCreate()
    {
        base.OnCreate();
        EventManager.StartListening<BattleActionArgs>(EventNameAction.EVENT_ON_BATTLE_ACTION, OnBattleAction);
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);
    }

    private List<ConstructBase> SideOf(ConstructBase construct) =>
        construct.IsPlayerSide ? playerConstructs : enemyConstructs;

    private static void CleanUp(List<ConstructBase> set, bool isLeavingRuins)
    {
        // Runs over a copy, because destroying a construct can raise an event whose listeners may
        // change the list. A construct's own CleanUp doesn't take it off the list, so the list is
        // emptied afterwards.
        foreach (ConstructBase construct in set.ToArray()) construct.CleanUp(isLeavingRuins);
        set.Clear();
    }

    private void CleanUp(bool isLeavingRuins)
    {
        CleanUp(playerConstructs, isLeavingRuins);
        CleanUp(enemyConstructs, isLeavingRuins);
    }

    private void ClearRuins()
    {
        foreach (SceneObject ruin in ruins) ruin.Destroy();
        ruins.Clear();
    }

    private void OnBattleAction(BattleActionArgs args)
    {
        if (args.battleAction != BattleActionType.WaveEnd) return;
        // Ruins of one wave are enough to walk among.
        ClearRuins();
        // Comes after ClearRuins, or the ruins made now would be destroyed at once.
        CleanUp(true);
    }

    private void OnAction(ActionArgs args)
    {
        switch (args.action)
        {
            case ActionType.LevelStart:
            case ActionType.LevelEnd:
            case ActionType.DungeonEnd:
            case ActionType.ArenaEnd:
            case ActionType.TowerEnd:
            case ActionType.ExploreEnd:
                CleanUp(false);
                ClearRuins();
                break;
        }
    }
}
