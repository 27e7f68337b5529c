namespace Gridhold;

/// <summary>
/// The test battle: one gear on the field of any level, with any skills, against whatever is called. It runs in front of the
/// home screen, in programs started for it, and leaves nothing behind.
/// </summary>
public sealed class SandboxBattleSystem : Singleton<SandboxBattleSystem>
{
    public SandboxBattleView sandboxBattleView { get; private set; } = null!;

    public void Init()
    {
        sandboxBattleView = AddComponent<SandboxBattleView>();
        sandboxBattleView.Init();
    }

    public void OnSandboxBattleStart()
    {
        BattleData.IsSandbox = true;
        UIBackgroundControl.OnHideUIBackground();
        BattleBehaviourManager.Instance.SetPause(false);
        StartRun();
        SandboxBattleLevel.Instance.Init();
        sandboxBattleView.Create();
        EventManager.StartListening<BattleActionArgs>(EventNameAction.EVENT_ON_BATTLE_ACTION, OnBattleAction);
        // A chest may have taught the gear something.
        EventManager.StartListening<EventArgs>(GPTriggerEventName.EVENT_UI_CLOSED, OnClosed);
    }

    public void OnSandboxBattleEnd()
    {
        EventManager.StopListening<BattleActionArgs>(EventNameAction.EVENT_ON_BATTLE_ACTION, OnBattleAction);
        EventManager.StopListening<EventArgs>(GPTriggerEventName.EVENT_UI_CLOSED, OnClosed);
        UIBackgroundControl.OnShowUIBackground();
        SandboxBattleLevel.Instance.Leave();
        sandboxBattleView.Clear();
        // Bonuses and counts first: whoever hears of the end must find none.
        BattleData.Init();
        BattleSystem.Instance.BattleEnd();
        MapControl.Instance.Clear();
        BattleData.IsSandbox = false;
        Game.Instance.OnDebugBattleExit();
    }

    /// <summary>Begins a new run with the gear, and the skills that it always has.</summary>
    public void SelectGear(string gearName)
    {
        StartRun();
        List<string> skills = BattleData.ListOf(BattleData.dictGearSkill, gearName);
        if (GearUtil.IsBranch(gearName))
        {
            string baseName = GearUtil.GetBaseGearName(gearName);
            AddOwnSkills(baseName, skills);
            // A branch also has what its gear has: in both lists it would count twice.
            BattleData.dictGearSkill[baseName] = [];
        }
        AddOwnSkills(gearName, skills);
        sandboxBattleView.CreateGear(gearName);
    }

    /// <param name="isPvP">The state before the switch: from a fight of units alone the gear comes back.</param>
    public void SelectPvP(bool isPvP, string gearName)
    {
        UnitSystem.Instance.KillAllUnits();
        if (!isPvP)
        {
            sandboxBattleView.Clear();
            return;
        }
        sandboxBattleView.Create();
        SelectGear(gearName);
    }

    public void SelectSkill(string gearName, string skillName)
    {
        SkillArgs skill = GameData.AllSkill[skillName];
        if (skill.targetGearName.Length == 0)
        {
            BattleData.dictGearSkill[BattleData.BASIC].Add(skillName);
            SetBasicSkill(skill);
        }
        else
        {
            List<string> skills = BattleData.ListOf(BattleData.dictGearSkill, skill.targetGearName);
            skills.Add(skillName);
            if (skill.skillNameToRemove.Length > 0)
            {
                Log.Info($"删除技能:{skill.skillNameToRemove}");
                skills.Remove(skill.skillNameToRemove);
            }
        }
        Log.Info($"技能选择:{skillName}");
        sandboxBattleView.SelectSkill();
    }

    public void SetBasicSkill(SkillArgs skill) => BattleSystem.Instance.skillManager.SetBasicSkill(skill);

    public void ClearSkill(bool isBase)
    {
        if (isBase)
        {
            BattleData.dictGearSkill[BattleData.BASIC].Clear();
            BattleData.InitBattleData();
        }
        else
        {
            foreach ((string gearName, List<string> skills) in BattleData.dictGearSkill)
            {
                if (gearName != BattleData.BASIC) skills.Clear();
            }
        }
        sandboxBattleView.SelectSkill();
    }

    public void CreateZone(string zoneKey, Vector2 position, float damage) => HitZoneEffectSystem.Instance.OnZone(
        GameData.allHitZone[zoneKey], position, damage, "Sandbox Zone " + zoneKey, BattleActorTeamType.OpponentSide, ActorLayerMask.Both);

    private void OnClosed(EventArgs args) => sandboxBattleView.SelectSkill();

    private static void StartRun()
    {
        BattleData.Init();
        BattleData.InitDamageStats();
    }

    private static void AddOwnSkills(string gearName, List<string> skills)
    {
        foreach (SkillArgs skill in GameData.AllSkill.Values)
        {
            if (!skill.isAutoLoad || skill.targetGearName != gearName || skills.Contains(skill.skillName)) continue;
            Log.Info($"初始化武器的基础技能:{skill.skillName}");
            skills.Add(skill.skillName);
        }
    }

    /// <summary>The ship can't be lost here. It stands up again, so that the next can be tried on it.</summary>
    private static void OnBattleAction(BattleActionArgs args)
    {
        if (args.battleAction == BattleActionType.PlayerDead) BaseControl.Instance.BaseObject?.Revive();
    }
}
