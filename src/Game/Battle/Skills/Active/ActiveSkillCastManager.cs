/*
 * Runs the base's skills during a fight: it counts cooldowns down, checks a pressed button against
 * cooldown and mana, and turns the cast into a launch order. A cast goes from
 * OnCastActiveSkillByIndex to DoCast, either at once or, for ManualPosition, by way of the input
 * control and OnAim. The target manager holds the enemies and points found for each skill name,
 * and the virtual launcher supplies the object that fires. OnFightStart has to run before a skill
 * is aimed by hand, since it creates the input control.
 */
namespace Gridhold;

/// <summary>Cools down and casts the base's own skills.</summary>
public sealed class ActiveSkillCastManager : BattleBehaviour
{
    public const string VFX_CROSSHAIR = "vfx_battle_active_skill_crosshair";

    private ActiveSkillVirtualLauncher virtualLauncher = new();
    private ActiveSkillTargetManager targetManager = new();
    public ActiveSkillInputControl? inputControl;
    public bool isFighting;
    private float refreshCounter;

    /// <summary>
    /// Launchers, target lists and the input control are made anew, so a fight doesn't start with
    /// those of the last one.
    /// </summary>
    public void OnFightStart()
    {
        virtualLauncher.CleanUp();
        virtualLauncher = new ActiveSkillVirtualLauncher();
        targetManager = new ActiveSkillTargetManager();
        if (inputControl is not null) Object.Remove(inputControl);
        inputControl = AddComponent<ActiveSkillInputControl>();
        isFighting = true;
        if (BattleData.IsFirstLevel && BattleData.currentWave < 5) ModeBattleControl.OnHideSupportSkill();
        else ModeBattleControl.OnShowSupportSkill();
    }

    public void OnFightEnd()
    {
        virtualLauncher.CleanUp();
        isFighting = false;
    }

    /// <summary>
    /// Changes only the flag: cooldowns stop or go on, while launchers and targets stay as they
    /// are.
    /// </summary>
    public void OnSetFighting(bool isFighting) => this.isFighting = isFighting;

    public override void BattleUpdate()
    {
        if (!isFighting) return;
        // The counters may run below zero; a skill is ready at zero or less, so they need no
        // clamp.
        foreach (BattleActiveSkillData slot in BattleData.battleActiveSkillData) slot.cdCounter -= GameTime.Delta;
        // Cooldowns fall on every update, but listeners are told only about once a second.
        refreshCounter += GameTime.Delta;
        if (refreshCounter < 1f) return;
        refreshCounter = 0f;
        RefreshTimer();
    }

    public void RefreshTimer() =>
        EventManager.TriggerEvent(EventNameModeBattle.EVENT_BATTLE_ACTIVE_SKILL_UPDATE, new UIBattleFightArgs());

    /// <summary>The skill's button. A skill that is aimed by hand costs nothing until the aim is taken.</summary>
    public void OnCastActiveSkillByIndex(int index)
    {
        BattleActiveSkillData slot = BattleData.battleActiveSkillData[index];
        if (slot.cdCounter > 0f)
        {
            Tip("tip/tip_battle_skill_not_ready");
            return;
        }
        // Without a base the result is null, which counts as too little mana.
        if (BaseControl.Instance.BaseObject?.IsManaEnough(slot.manaCost) != true)
        {
            Tip("tip/tip_battle_skill_lack_mana");
            return;
        }
        ActiveSkillArgs row = GameData.allActiveSkill[slot.activeSkillName];
        // Has to come before either way of casting, because it creates the lists that the searches
        // fill.
        targetManager.AddTarget(row.activeSkillName);
        if (row.targetingType == ActiveSkillTargetingType.ManualPosition)
        {
            // Opening clears the callback, so the callback must be set after it. If the player
            // calls the aim off, OnAim never runs and neither mana nor cooldown is touched.
            inputControl!.OnOpenSkillCastUI();
            inputControl.OnSkillCastComplete(point => OnAim(slot, row, point));
            return;
        }
        StartCoolDown(slot, row);
        DoCast(row);
    }

    /// <summary>
    /// Pays the mana and fires. It checks nothing itself: the button's handler has tested cooldown
    /// and mana, and the caller has started the cooldown.
    /// </summary>
    public void DoCast(ActiveSkillArgs row)
    {
        BaseControl.Instance.BaseObject?.UseMana(row.manaCost);
        string name = row.activeSkillName;
        LaunchArgs launch = GameData.allLaunch[row.launchName];
        // The launcher must be in place before the search, as a DefaultLaunch skill looks for
        // enemies from its position.
        virtualLauncher.SetVirtualLauncher(name);
        FindTargets(row, launch);
        BattleLaunchArgs order = ActiveSkillLaunch.Build(row, launch, virtualLauncher.GetVirtualLauncher(name)!);
        List<IBattleActor> targets = targetManager.GetActiveTargetList(name);
        List<Vector2> points = targetManager.GetActiveTargetPosList(name);
        // The lesson shows a salvo that hits: its rockets follow the enemies.
        if (BattleData.IsFirstLevel && targets.Count > 0 && order.trajectoryType == TrajectoryType.MissilePos) order.templateData.battleGearArgs.trajectoryType = TrajectoryType.Missile;
        order.AssignTargets([.. targets]);
        order.AssignTargetPoses([.. points]);
        // The first point wins, then the first enemy, then a random place around the origin. A
        // DefaultLaunch skill gathers no points, so it summons at its first enemy if it found one.
        order.templateData.battleGearArgs.manualSummonPosition = points.Count > 0 ? points[0]
            : targets.Count > 0 ? targets[0].aimCenter
            : GeometryUtil.RandomPointInCircle(Vector2.Zero, 0f, row.targetingRange);
        BattleSystem.Instance.launchManager.AddLaunch(order)
            .OnPerLaunchComplete(shot => virtualLauncher.OnSuccessLaunch(name, shot, launch.vfxLaunch, launch.sfxLaunch));
    }

    private void OnAim(BattleActiveSkillData slot, ActiveSkillArgs row, Vector2 point)
    {
        targetManager.SetTargetByPos(row.activeSkillName, point, row.targetingRange, -1);
        targetManager.SetTargetPosList(row.activeSkillName, point, row.targetingRange, GameData.allLaunch[row.launchName].launchCount);
        StartCoolDown(slot, row);
        DoCast(row);
        VFXControl.Instance.OnCreateVFX(point, row.crosshairRange, VFX_CROSSHAIR, 0f);
    }

    /// <summary>
    /// ManualPosition has no case here, so the lists that OnAim has filled are kept.
    /// </summary>
    private void FindTargets(ActiveSkillArgs row, LaunchArgs launch)
    {
        string name = row.activeSkillName;
        switch (row.targetingType)
        {
            case ActiveSkillTargetingType.RandomPosition:
                targetManager.SetTargetByPos(name, Vector2.Zero, row.targetingRange, -1);
                targetManager.SetTargetPosList(name, Vector2.Zero, row.targetingRange, launch.launchCount);
                break;
            case ActiveSkillTargetingType.DefaultLaunch:
                // With 3 launches of 2 paths each, a launch that retargets asks for 6 enemies; one
                // that doesn't asks for 2 and keeps them.
                int shots = launch.isRetargetPerLaunchCount ? launch.launchCount : 1;
                targetManager.SetTargetByLaunch(
                    name, virtualLauncher.GetVirtualLaunchPoint(name), launch.range, launch.targetingType, shots * launch.launchPathNum);
                break;
        }
    }

    /// <summary>
    /// Raises the update event at once, so the button needn't wait for the next one-second tick.
    /// </summary>
    private void StartCoolDown(BattleActiveSkillData slot, ActiveSkillArgs row)
    {
        slot.cdCounter = row.coolDown;
        RefreshTimer();
    }

    private static void Tip(string key) => TipManager.Instance.OnTip(LocalizationUtility.GetLocalization(key));
}
