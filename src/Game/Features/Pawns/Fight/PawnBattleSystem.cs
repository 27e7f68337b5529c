/*
 * Leads a pawn battle from the empty field to the clean-up. BattlePrepare builds the surroundings
 * for PawnBattleData.battleType, InitBattleView places the units, BattleStart takes the price and
 * sets the teams moving, and OnTeamsMet drops the second camera. BattleEnd and BattleQuit both
 * clear the field. The arena background and the second camera exist only outside dungeons, so code
 * that uses them must ask for the type first.
 */
namespace Gridhold;

/// <summary>Battles between teams of pawns, or of pawns against the boss of a dungeon.</summary>
public sealed partial class PawnBattleSystem : Singleton<PawnBattleSystem>
{
    private const string LobbyBGM = "bgm_lobby";

    /// <summary>
    /// The defaults serve until Init has loaded the asset, and also if there is none.
    /// </summary>
    private PawnBattle_Config_SO pawnBattleConfig = new();
    private Template arena = null!;
    /// <summary>
    /// Null in a dungeon and after the clean-up.
    /// </summary>
    private ArenaBackground? arenaBackground;

    /// <summary>Looks at the enemy's side while the two teams are apart.</summary>
    private Camera? splitscreenCamera;

    public PawnBattleUnitControl unitControl { get; private set; } = null!;

    private static bool IsDungeon => PawnBattleData.battleType == PawnBattleType.Dungeon;

    /// <summary>
    /// Must finish before a battle is prepared: the arena template and unitControl are set only
    /// here. A missing template throws, while a missing config falls back to defaults.
    /// </summary>
    public async Task Init()
    {
        pawnBattleConfig = await GameAssets.GetScriptablesAsync<PawnBattle_Config_SO>("pawnbattle_config") ?? new PawnBattle_Config_SO();
        arena = await GameAssets.GetPrefabAsync("arena") ?? throw new InvalidOperationException("The template arena is missing");
        unitControl = AddComponent<PawnBattleUnitControl>();
        unitControl.Init();
    }

    /// <summary>Builds the field for the mode that is played.</summary>
    public void BattlePrepare()
    {
        GlobalBonusData.InitGlobalBattleBonus();
        // What the skills of the last chapter battle gave ends with it.
        BattleData.gearDamageBonus = BattleData.gearSpeedBonus = 0f;
        if (!IsDungeon)
        {
            arenaBackground = arena.Instantiate(Object).GetComponent<ArenaBackground>()!;
            splitscreenCamera = CameraManager.Instance.GetRenderCam();
            // The camera must look at the enemy's side before InitBattleView, which uses it to
            // place the enemies. The constraint then ties it to enemyCamPos, which travels when
            // the fight starts.
            splitscreenCamera.Object.Position = arenaBackground.enemyCamPos.Position;
            splitscreenCamera.Object.GetOrAddComponent<PositionConstraint>().Source = arenaBackground.enemyCamPos;
        }
        RaiseAction(ActionType.DungeonStart, ActionType.TowerStart, ActionType.ArenaStart, ActionType.ExploreStart);
        AudioControl.Instance.PlayBGM(pawnBattleConfig.GetPrepareBGM());
    }

    /// <summary>The formation stands on the screen: its places tell where the pawns go.</summary>
    public void InitBattleView(Dictionary<int, Vector2>? dictEnemyPosition, Dictionary<int, Vector2> dictPlayerPosition)
    {
        // Must come first: it replaces the positions with empty ones and sets counts and totals to
        // 0. The pawns come last, since they read the positions and add to the totals.
        PawnBattleData.Init();
        PawnBattleData.enemyPosition = dictEnemyPosition;
        PawnBattleData.playerPosition = dictPlayerPosition;
        unitControl.CreateBattlePawn();
    }

    /// <summary>Pays for the fight and starts it.</summary>
    /// <param name="action">Runs if it does start.</param>
    public void BattleStart(Action? action)
    {
        // A second press during the fight must not pay again.
        if (unitControl.isFighting) return;
        // Checked before the payment, so that an empty team costs nothing.
        if (uiPawnEditArgs.playerTeam.Count == 0)
        {
            TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("tip/tip_misc_no_wingman"));
            return;
        }
        // If the price can't be paid, nothing below happens and the formation stays as it is.
        if (!PayEntry()) return;
        AudioControl.Instance.PlayBGM(IsDungeon ? pawnBattleConfig.GetDungeonBGM() : pawnBattleConfig.GetArenaBGM());
        unitControl.OnPawnBattleStart(IsDungeon);
        BattleSummonManage.Instance.OnBattleStart();
        EventManager.TriggerEvent(EventNamePawnBattle.EVENT_PAWN_BATTLE_START_MOVE, new UIPawnBattleArgs());
        action?.Invoke();
        if (!IsDungeon)
        {
            // Lane and camera get the same curve and the same duration, which keeps them in step.
            arenaBackground!.BackgroundSpeedUp(GetPawnTravelCurve(), PawnBattleUnitControl.TRAVEL_SECONDS);
            CameraManager.Instance.OnStartArenaBattle(GetPawnTravelCurve(), PawnBattleUnitControl.TRAVEL_SECONDS);
        }
        // Comes last, when units, summons and cameras have had their orders.
        BattleBehaviourManager.Instance.SetPause(false);
    }

    /// <summary>The teams have met: one look at the world shows them both.</summary>
    public void OnTeamsMet()
    {
        // From here on PawnCamScreenToWorldPos can't be used, as it needs this camera.
        splitscreenCamera = null;
        CameraManager.Instance.CleanUpRenderCam();
    }

    public void BattleEnd()
    {
        CleanUpPawnBattleField();
        RaiseAction(ActionType.DungeonEnd, ActionType.TowerEnd, ActionType.ArenaEnd, ActionType.ExploreEnd);
        AudioControl.Instance.PlayBGM(LobbyBGM);
    }

    /// <summary>The player leaves without a fight.</summary>
    public void BattleQuit()
    {
        // Raises no end action and leaves what follows to LevelControl.
        CleanUpPawnBattleField();
        LevelControl.OnQuitPawnBattle();
    }

    /// <summary>
    /// Shared by the end of a fight and by leaving without one.
    /// </summary>
    public void CleanUpPawnBattleField()
    {
        // Without its field the formation would only be in the way.
        PopupManager.Instance.CloseByName(FORMATION_POPUP);
        unitControl.CleanUp();
        BattleSummonManage.Instance.OnCleanUpSummon();
        // Also needed when the player leaves before the teams have met and the second camera is
        // still there.
        OnTeamsMet();
        // There is no background after a dungeon, hence the test.
        if (Alive(arenaBackground)) arenaBackground.Object.Destroy();
        arenaBackground = null;
        CameraManager.Instance.OnExitPawnBattle();
        BattleSystem.Instance.launchManager.Clear();
    }

    public void PlayIntroSFX() => AudioControl.Instance.PlaySFX(pawnBattleConfig.GetIntroSFX());

    /// <summary>Somebody was hit, in whatever battle.</summary>
    public void UpdateHealth(bool isPlayerSide)
    {
        // Hits in other battles arrive here as well and must not touch the pawn health.
        if (!Game.Exists || Game.Instance.CurrentState != GameStates.PawnBattle) return;
        Subject<float> health = isPlayerSide ? PawnBattleData.playerHealth : PawnBattleData.enemyHealth;
        float now = isPlayerSide ? unitControl.GetPlayerUnitHealth() : unitControl.GetEnemyUnitHealth();
        // The side's health is added up anew and compared with the last value. From 0 to 500, when
        // the first number arrives, is no loss; from 500 to 420 is one.
        if (now < health.Value) unitControl.OnHealthLost();
        health.Value = now;
    }

    /// <summary>
    /// Works only outside dungeons, between BattlePrepare and OnTeamsMet.
    /// </summary>
    public Vector2 PawnCamScreenToWorldPos(Vector2 screenPos) => splitscreenCamera!.ScreenToWorld(screenPos);

    public Curve GetPawnTravelCurve() => pawnBattleConfig.GetPawnTravelCurve();

    private static bool PayEntry()
    {
        // A dungeon names its own item and the arena takes its token; the other types are free.
        string cost = PawnBattleData.battleType switch
        {
            PawnBattleType.Dungeon => PawnBattleData.dungeonArgs.costItemName,
            PawnBattleType.Arena => ConstantItem.TOKEN_PVP,
            _ => "",
        };
        if (cost.Length == 0) return true;
        bool isPaid = false;
        // The callback sets isPaid, and the value is read straight after the call. If the callback
        // has not run by then, the entry counts as unpaid and the fight does not start.
        ItemSystem.Instance.UseItem(cost, 1, () => isPaid = true, null, "tip/tip_lack_item");
        if (isPaid) EndSystem.Instance.OnEntryPaid(cost);
        return isPaid;
    }

    /// <summary>
    /// Picks the action that belongs to the battle type; a test battle raises none.
    /// </summary>
    private static void RaiseAction(ActionType dungeon, ActionType tower, ActionType arena, ActionType explore)
    {
        switch (PawnBattleData.battleType)
        {
            case PawnBattleType.Dungeon: ActionArgs.Raise(dungeon); break;
            case PawnBattleType.Tower: ActionArgs.Raise(tower); break;
            case PawnBattleType.Arena: ActionArgs.Raise(arena); break;
            case PawnBattleType.Explore: ActionArgs.Raise(explore); break;
        }
    }
}
