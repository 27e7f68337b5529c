/*
 * Connects the fight page to the battle's data. OnCreate listens for page events: OnInit writes
 * the present values and sets up the skill buttons, while OnRegister and OnUnregister switch the
 * live updates on and off. In between, the Show methods run whenever a value in BattleData
 * changes, and the base reports health and mana straight to battleBaseHealth. Skill cooldowns come
 * by their own event, not by subscription.
 */
namespace Gridhold;

/// <summary>The page of the fight: what is left of both sides, and the skills of the base.</summary>
public sealed partial class UIBattleFight : UIBase
{
    /// <summary>
    /// SkillView takes the buttons by child index, so transActiveSkill needs at least this many
    /// children, each with a BattleActiveSkillView.
    /// </summary>
    private const int SKILLS = 3;

    [Authored] private readonly SceneObject objMana = null!;
    [Authored] private readonly Label textChip = null!;
    [Authored] private readonly Label textLevel = null!;
    [Authored] private readonly SlicedBar barExp = null!;
    [Authored] private readonly Label textWave = null!;
    [Authored] private readonly Label textExp = null!;
    [Authored] private readonly Label textSpeed = null!;
    [Authored] private readonly BattleBaseHealth battleBaseHealth = null!;
    [Authored] private readonly SceneObject transActiveSkill = null!;
    [Authored] private readonly SceneObject objRedAlert = null!;

    protected override void OnCreate()
    {
        EventManager.StartListening<UIBattleFightArgs>(EventNameModeBattle.EVENT_BATTLE_FIGHT_INIT_UI, OnInit);
        EventManager.StartListening<UIBattleFightArgs>(EventNameModeBattle.EVENT_BATTLE_FIGHT_ON_REGISTER_EVENT_UI, OnRegister);
        EventManager.StartListening<UIBattleFightArgs>(EventNameModeBattle.EVENT_BATTLE_FIGHT_ON_UNREGISTER_EVENT_UI, OnUnregister);
        EventManager.StartListening<UIBattleFightArgs>(EventNameModeBattle.EVENT_BATTLE_ACTIVE_SKILL_SHOW, OnShowSkills);
        EventManager.StartListening<UIBattleFightArgs>(EventNameModeBattle.EVENT_BATTLE_ACTIVE_SKILL_UPDATE, OnUpdateSkills);
        EventManager.StartListening<EventArgs>(EventNameModeBattle.EVENT_BATTLE_ATTRIBUTE_UPDATE, OnBossEnter);
    }

    private void OnInit(UIBattleFightArgs args)
    {
        ShowWave(BattleData.currentWave);
        ShowExp(BattleData.inGameExp);
        ShowChip(BattleData.battleToken);
        // Also clears the maxima of an earlier boss, so that the next one sets its own.
        HideBoss();
        battleBaseHealth.Init();
        for (int i = 0; i < SKILLS; i++)
        {
            BattleActiveSkillView view = SkillView(i);
            // With two skills, the third button is hidden by SetLock.
            if (i < BattleData.battleActiveSkillData.Count) view.Init(BattleData.battleActiveSkillData[i]);
            else view.SetLock();
        }
        // The change of pages has set the time back to normal.
        Game.Instance.OnApplyGameSpeed();
        ShowSpeed();
    }

    private void OnPause() => BattleSystem.Instance.OnPause();

    private void OnChangeSpeed()
    {
        // Has to come before ShowSpeed, which reads the chosen speed from the user data.
        Game.Instance.OnChangeGameSpeed();
        ShowSpeed();
    }

    private void OnRegister(UIBattleFightArgs args)
    {
        objRedAlert.Active = false;
        BattleData.inGameExp.Subscribe(ShowExp);
        BattleData.currentWave.Subscribe(ShowWave);
        BattleData.battleToken.Subscribe(ShowChip);
        BattleData.enemyCount.Subscribe(ShowEnemyCount);
        BattleData.bossHealth.Subscribe(ShowBossHealth);
        BattleData.bossShield.Subscribe(ShowBossShield);
        // The base is optional, so the subscriptions that don't need it are made before this
        // return.
        if (BaseControl.Instance.BaseObject is not { } home) return;
        home.onHealthChange += battleBaseHealth.UpdateHealth;
        home.onManaChange += battleBaseHealth.UpdateMana;
    }

    /// <summary>
    /// Mirrors OnRegister; a subscription added there must be removed here too, or its handler
    /// would go on running after the page is unregistered.
    /// </summary>
    private void OnUnregister(UIBattleFightArgs args)
    {
        BattleData.inGameExp.Unsubscribe(ShowExp);
        BattleData.currentWave.Unsubscribe(ShowWave);
        BattleData.battleToken.Unsubscribe(ShowChip);
        BattleData.enemyCount.Unsubscribe(ShowEnemyCount);
        BattleData.bossHealth.Unsubscribe(ShowBossHealth);
        BattleData.bossShield.Unsubscribe(ShowBossShield);
        // The handlers come off the base that is current now, so it has to be the same one as in
        // OnRegister.
        if (BaseControl.Instance.BaseObject is not { } home) return;
        home.onHealthChange -= battleBaseHealth.UpdateHealth;
        home.onManaChange -= battleBaseHealth.UpdateMana;
    }

    /// <summary>
    /// The skill buttons and the mana display appear and vanish together.
    /// </summary>
    private void OnShowSkills(UIBattleFightArgs args) => transActiveSkill.Active = objMana.Active = args.isActiveSkillOn;

    private void OnUpdateSkills(UIBattleFightArgs args)
    {
        // Stops at the shorter of buttons and skills, so the buttons that SetLock has hidden get
        // no timer.
        for (int i = 0; i < SKILLS && i < BattleData.battleActiveSkillData.Count; i++) SkillView(i).RefreshTimer(BattleData.battleActiveSkillData[i]);
    }

    private BattleActiveSkillView SkillView(int index) => transActiveSkill.Children[index].GetComponent<BattleActiveSkillView>()!;

    /// <summary>
    /// Only the current wave is subscribed; the total is read anew at each call.
    /// </summary>
    private void ShowWave(int wave) =>
        textWave.Text = LocalizationUtility.GetLocalization("dynamic/wave_x_y", $"{wave}", $"{BattleData.totalWave}");

    private void ShowExp(int exp)
    {
        textLevel.SetNumber(BattleData.inGameLevel);
        // 30 of 120 points give 0.25 and the text "25%". The cast avoids integer division, and the
        // cap holds the bar at full when there are more points than the level needs.
        float share = MathF.Min(BattleData.inGameExp / (float)BattleFormula.GetInGameLevelExpNeeded(BattleData.inGameLevel), 1f);
        barExp.OnSetFill(share);
        textExp.SetPercent(share);
    }

    private void ShowChip(int chips) => textChip.SetNumber(chips);

    /// <summary>
    /// The labels differ from the names of the values: x2 reads "x1.5" and x3 reads "x2", while any
    /// other value reads "x1".
    /// </summary>
    private void ShowSpeed() => textSpeed.Text = GameData.userData.userMisc.gameSpeed switch
    {
        SpeedType.x2 => "x1.5",
        SpeedType.x3 => "x2",
        _ => "x1",
    };
}
