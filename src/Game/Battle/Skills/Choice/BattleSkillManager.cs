namespace Gridhold;

/// <summary>The skills of a run: three are offered at each level, and the chosen one works at once.</summary>
public sealed partial class BattleSkillManager : Component
{
    private const string BASIC = BattleData.BASIC;

    /// <summary>Builds the offers, halts the battle and lets the player choose.</summary>
    public void OnOpenSkillSelect()
    {
        List<string> offers = DrawOffers();
        BattleData.listSkillNameToSelect = offers;
        // There is nothing to choose, and nobody could close the popup.
        if (offers.Count == 0) return;
        BattleBehaviourManager.Instance.SetPause(true);
        PopupManager.Instance.OnPopup(new PopupBattleSkillArgs { target = "popup_battle_skill", listSkillName = offers });
    }

    /// <summary>Applies a skill and lets the battle go on.</summary>
    /// <param name="needADSkill">An offer of two more for an ad may follow.</param>
    public void OnSelectSkill(string skillName, bool needADSkill)
    {
        Log.Info($"=== BattleSystem: 选择技能 {skillName} ===");
        if (GearRows.Skill(skillName) is { } skill)
        {
            if (skill.targetGearName.Length == 0) TakeBasicSkill(skill);
            else TakeGearSkill(skill);
            BattleSystem.Instance.launchManager.ClearContinuous();
            BattleGridControl.Instance.StartBattle();
            if (needADSkill && !BattleData.IsFirstLevel && !BattleData.IsSandbox) BattleData.selectedSkillCount++;
            else needADSkill = false;
        }
        // Once the wave is decided, the gears only take the skill over.
        BattlePhase phase = BattleSystem.Instance.Phase;
        if (phase is not (BattlePhase.None or BattlePhase.Fight)) BattleGridControl.Instance.EndBattle();
        if (phase is BattlePhase.Fallen or BattlePhase.Settled) return;
        BattleHalt.Resume();
        if (needADSkill) GetADSkill(GameData.allSkill[skillName]);
    }

    /// <summary>The ad was watched: all that it offered is taken.</summary>
    public void OnSelectADSkill()
    {
        foreach (string skillName in BattleData.listSelectADSkill.ToArray()) OnSelectSkill(skillName, false);
    }

    private void TakeBasicSkill(SkillArgs skill)
    {
        BattleData.ListOf(BattleData.dictGearSkill, BASIC).Add(skill.skillName);
        BattleData.ListOf(BattleData.dictSelectSkill, BASIC).Add(skill.skillName);
        SetBasicSkill(skill);
        BattleData.dictGearSkill[BASIC].Remove(skill.skillNameToRemove);
        if (!skill.isRepeatable) BattleData.listBasicSkillPool.Remove(skill.skillName);
    }

    private static void TakeGearSkill(SkillArgs skill)
    {
        string gearName = skill.targetGearName;
        List<string> held = BattleData.ListOf(BattleData.dictGearSkill, gearName);
        held.Add(skill.skillName);
        BattleData.ListOf(BattleData.dictSelectSkill, GearUtil.GetBaseGearName(gearName)).Add(skill.skillName);
        if (skill.skillNameToRemove.Length > 0 && !held.Remove(skill.skillNameToRemove) && skill.skillQuality == SkillQuality.II)
        {
            OpenSuccessors(skill);
        }
        if (skill.isRepeatable) return;
        BattleData.ListOf(BattleData.dictGearSkillPool, gearName).Remove(skill.skillName);
        if (!BattleData.dictADGearSkill.TryGetValue(gearName, out List<string>? forAds))
        {
            Log.Error($"=== BattleSkillManager: 广告技能池中不存在武器技能 ==={gearName}");
            return;
        }
        if (!forAds.Remove(skill.skillName)) Log.Error($"=== BattleSkillManager: 广告技能池中不存在技能 ==={skill.skillName}");
        if (forAds.Count == 0) BattleData.dictADGearSkill.Remove(gearName);
    }

    /// <summary>A skill that an ad gave out of turn brings the rest of its chain into the ordinary offers.</summary>
    private static void OpenSuccessors(SkillArgs skill)
    {
        if (!BattleData.dictADGearSkill.TryGetValue(skill.targetGearName, out List<string>? forAds)) return;
        List<string> pool = BattleData.ListOf(BattleData.dictGearSkillPool, skill.targetGearName);
        string before = skill.skillNameToRemove;
        while (forAds.Find(name => GameData.allSkill[name].skillNameToRemove == before) is { } next)
        {
            if (!pool.Contains(next)) pool.Add(next);
            before = next;
        }
    }

    /// <summary>A first step is open to all; a further one to those who hold the step before.</summary>
    public static bool IsAvailable(string skillName) =>
        GameData.allSkill.TryGetValue(skillName, out SkillArgs? skill)
        && (skill.skillNameToRemove.Length == 0 || IsHeld(skill.targetGearName.Length == 0 ? BASIC : skill.targetGearName, skill.skillNameToRemove));

    private static bool IsHeld(string holder, string skillName) =>
        BattleData.dictGearSkill.TryGetValue(holder, out List<string>? held) && held.Contains(skillName);
}
