/*
 * Answers what units ask during a battle and passes their news on to other systems. Searches turn
 * a team into layers and a layer mask into a predicate, then leave the work to
 * BattleActorScanSystem. A boss's entrance takes two calls: OnBossEnter remembers him and opens
 * the popup, and OnIntroEnd later brings the camera to him.
 */
namespace Gridhold;

/// <summary>What units ask for and tell.</summary>
public sealed partial class UnitSystem
{
    private const float BOSS_CAMERA_SIZE = 18f;

    /// <summary>
    /// The boss of the latest OnBossEnter. He may be gone when the intro ends, so OnIntroEnd checks
    /// that he is alive.
    /// </summary>
    private UnitBase? announced;

    public static AbilityArg GetUnitAbility(string key) => GameData.allUnitAbility[key];

    public static UnitAudioArgs GetUnitAudioArgs(string key) => GameData.allUnitAudio[key];

    public static UnitVFXArgs GetUnitVFXArgs(string key) => GameData.allUnitVFX[key];

    public static Template GetUnitBodyTemplate(string name) => GameAssetsManager.Instance.GetUnitPrefab(name)!;

    /// <summary>
    /// Needs a base on the field. Where there may be none, ask GetBaseActor, which can answer null.
    /// </summary>
    public static Vector2 GetBaseCenter() => BaseControl.Instance.BaseObject!.position;

    public IBattleActor? GetBaseActor() => BaseControl.Exists ? BaseControl.Instance.BaseObject : null;

    /// <summary>Without a base, everyone makes for the middle of the map.</summary>
    public Vector2 GetClosetBasePointToUnit(UnitBase unit) =>
        GetBaseActor()?.GetClosestPointTo(unit.position) ?? Vector2.Zero;

    /// <summary>
    /// Without a base nothing happens. The direction handed on runs from the unit to the point it
    /// hits and has length 1: a unit at (0, 0) that hits (3, 0) gives (1, 0).
    /// </summary>
    public void DamageBase(AttackData attack, Vector2 unitPos)
    {
        if (GetBaseActor() is not { } baseActor) return;
        Vector2 hitPos = baseActor.GetHitPos(unitPos);
        baseActor.TakeDamage(attack, hitPos, (hitPos - unitPos).Normalized());
    }

    /// <summary>
    /// The team narrows the search to physics layers, and Wanted then drops actors that can't be
    /// tracked or are on the wrong layer. Use actor only when the result is true.
    /// </summary>
    public bool TryGetClosestActorInRange(
        out IBattleActor? actor,
        Vector2 center,
        float range,
        BattleActorTeamType targetingLayerType,
        ActorLayerMask searchLayerMask) =>
        BattleActorScanSystem.Instance.TryGetClosestActorInRange_Physics(
            out actor,
            center,
            range,
            BattleActorScanSystem.TeamToLayerMask(targetingLayerType),
            Wanted(searchLayerMask));

    /// <summary>
    /// Filters like TryGetClosestActorInRange, but makes no promise which of several actors comes
    /// back.
    /// </summary>
    public bool TryGetAnyActorInRange(
        out IBattleActor? actor,
        Vector2 center,
        float range,
        BattleActorTeamType targetingLayerType,
        ActorLayerMask searchLayerMask) =>
        BattleActorScanSystem.Instance.TryGetAnyActorInRange_Physics(
            out actor,
            center,
            range,
            BattleActorScanSystem.TeamToLayerMask(targetingLayerType),
            Wanted(searchLayerMask));

    /// <summary>
    /// Filters like the two searches above; what counts as lowest is decided by the scan system,
    /// not here.
    /// </summary>
    public bool TryGetLowestHPActorInRange(
        out IBattleActor? actor,
        Vector2 center,
        float range,
        BattleActorTeamType targetingLayerType,
        ActorLayerMask searchLayerMask) =>
        BattleActorScanSystem.Instance.TryGetMostUnhealthyActorInRange_Physics(
            out actor,
            center,
            range,
            BattleActorScanSystem.TeamToLayerMask(targetingLayerType),
            Wanted(searchLayerMask));

    /// <summary>
    /// Leaves out the hero, whom CreateUnitRaw doesn't register in a set.
    /// </summary>
    public int GetCurrentPlayerUnitCount() => playerUnitList.Count;

    public int GetCurrentEnemyCount() => enemyUnitList.Count;

    /// <summary>
    /// The live set, not a copy. Killing or creating enemies inside a foreach over it would make
    /// the enumerator throw; walk over ToArray there.
    /// </summary>
    public UnitSet GetEnemyList() => enemyUnitList;

    /// <summary>Ranged units push nothing when the configuration says so.</summary>
    public bool UseTriggerForRangeUnit() => unitViewConfig_SO.UseTriggerForRangeUnit;

    /// <summary>The colour that a body flashes in when it is hit.</summary>
    public Rgba GetHitFeedbackMat(bool isBoss)
    {
        // Comes first, so a boss keeps his own colour even in the opening.
        if (isBoss) return unitViewConfig_SO.boss_Hit;
        return BattleData.IsOpening ? unitViewConfig_SO.Level_0_Hit : unitViewConfig_SO.default_Hit;
    }

    /// <summary>
    /// The template must carry a UnitBulletBase. The bullet hangs under unitBulletRoot, which is
    /// how CleanUpBattleField finds and destroys it, and it has its row and attack before the
    /// caller gets it.
    /// </summary>
    public UnitBulletBase GetUnitBullet(Template template, AttackData bulletAttackData, BulletArgs bulletArgs)
    {
        var bullet = template.Instantiate(unitBulletRoot).GetComponent<UnitBulletBase>()!;
        bullet.bulletArgs = bulletArgs;
        bullet.bulletAttackData = bulletAttackData;
        return bullet;
    }

    public void CreateDeathDecal(string decalName, float decalScaleMultiplier, Vector2 position)
    {
        // An empty name stands for no decal.
        if (decalName.Length > 0) VFXControl.Instance.OnCreateVFX(position, decalScaleMultiplier, decalName, 0f);
    }

    public void ShowDamageOnHUD(DamageType damageType, float showingDamage, bool isCritic, UnitBase unit)
    {
        if (!HUD.Exists) return;
        // An elite or a boss must be seen through all that strikes him: his numbers rise from over his head.
        bool isLeader = unit.unitViewBasic.IsLeader;
        // A leader whose pivot is at (2, 3) gets his number at (2, 3.5), and targetPos is then the
        // fixed (0, 1) in place of his position.
        HUD.Instance.OnHudDamage(isLeader ? unit.unitViewBasic.GetHUDPivotPos() + new Vector2(0f, 0.5f) : unit.aimCenter, new AttackResultData
        {
            damageType = damageType,
            damage = showingDamage,
            isCritical = isCritic,
            targetPos = isLeader ? Vector2.UnitY : unit.position,
        });
    }

    public void ShowTriggerEffectOnHUD(Vector2 pos, TriggerAttackData trigger)
    {
        if (HUD.Exists) HUD.Instance.OnHudTriggerDamage(pos, trigger);
    }

    /// <summary>For the developers' tools: hides every body, also of units to come.</summary>
    public void DEBUG_SwitchAllRender(bool isOn)
    {
        // The flag is the reverse of isOn and serves bodies still to come; the loops switch those
        // already in the sets.
        UnitViewBasic.forceNoBody = !isOn;
        foreach (UnitBase unit in enemyUnitList) unit.SwitchBody(isOn);
        foreach (UnitBase unit in playerUnitList) unit.SwitchBody(isOn);
    }

    public void OnBossEnter(UnitBase boss)
    {
        announced = boss;
        // A boss without an entry is still announced, with an empty picture and sound.
        BossIntroInfo? intro = unitBossIntroInfo_SO.bossIntroInfos.Find(info => info.bossKey == boss.UnitKey);
        PopupManager.Instance.OnPopup(new BossIntroArg
        {
            target = "popup_battle_boss_intro",
            bossSprite = intro?.bossSprite ?? "",
            sfx_bossIntro = intro?.sfx_intro_key ?? "",
            bossName = LocalizationUtility.GetLocalization(boss.DisplayKey),
        });
    }

    public void OnIntroEnd()
    {
        CameraManager.Instance.OnBossIntroEnd();
        // If the boss died during the intro, the welcome is left out but the camera is still
        // resized.
        if (Alive(announced)) CameraManager.Instance.Welcome(announced.Object);
        CameraManager.Instance.ResizeBattleCamera(BOSS_CAMERA_SIZE, 0.5f);
    }

    /// <summary>
    /// Mask and layer can't be compared directly, as bit n stands for layer n: Land is layer 1 but
    /// mask 2, Air is layer 2 but mask 4. None, or a value outside the enum, finds nobody.
    /// </summary>
    private static Func<IBattleActor, bool> Wanted(ActorLayerMask mask) => mask switch
    {
        ActorLayerMask.Land => isOnLand,
        ActorLayerMask.Air => isInAir,
        ActorLayerMask.Both => isAnywhere,
        _ => isNowhere,
    };

    // One predicate each for good: hundreds of units search every second.
    private static readonly Func<IBattleActor, bool> isOnLand = actor => actor.isTrackable && actor.actorLayer == ActorLayer.Land;
    private static readonly Func<IBattleActor, bool> isInAir = actor => actor.isTrackable && actor.actorLayer == ActorLayer.Air;
    private static readonly Func<IBattleActor, bool> isAnywhere = actor => actor.isTrackable;
    private static readonly Func<IBattleActor, bool> isNowhere = _ => false;
}
