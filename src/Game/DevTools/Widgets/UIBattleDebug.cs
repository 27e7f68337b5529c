/*
 * Enabling the widget fills the gear list and gathers the skills that may be offered. Choosing a
 * gear then opens the skill popup with those it lacks. The switches live in the shared battle
 * data, and the labels are redrawn from there after each flip.
 */
namespace Gridhold;

/// <summary>Developers' tools for a running fight.</summary>
public sealed class UIBattleDebug : DebuggerSharedMenu
{
    private const int MAX_LEVEL = 999;
    private const int OFFERED = 3;

    [Authored] private readonly Dropdown dropGear = null!;
    [Authored] private readonly Label textInvincible = null!;
    [Authored] private readonly Label textSkillPopup = null!;
    private readonly List<SkillArgs> gearSkillNameList = [];

    public void Init()
    {
        dropGear.Fill(GameData.AllGear[GearType.Gear].Keys.Concat(GameData.AllGear[GearType.GearBranch].Keys));
        ShowSwitches();
        gearSkillNameList.Clear();
        // Leaves skills that name a gear and have both flags off; OnSelectSkill draws its offers
        // from this list.
        gearSkillNameList.AddRange(GameData.allSkill.Values.Where(static skill => skill is { targetGearName.Length: > 0, isAutoLoad: false, isLaunchSpore: false }));
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        // The base call may just have hidden the object, and then there is nothing to fill.
        if (Object.Active) Init();
    }

    private void OnSelectSkill()
    {
        if (dropGear.Chosen() is not { } gear) return;
        // A gear without an entry gets an empty list, stored in the dictionary, so that the filter
        // below can test it.
        if (!BattleData.dictGearSkill.TryGetValue(gear, out List<string>? owned)) BattleData.dictGearSkill[gear] = owned = [];
        // Takes the first three unowned skills in list order: of five with the first owned, it
        // offers the second to the fourth.
        List<string> offered = [.. gearSkillNameList.Where(skill => skill.targetGearName == gear && !owned.Contains(skill.skillName)).Select(static skill => skill.skillName).Take(OFFERED)];
        if (offered.Count == 0)
        {
            TipManager.Instance.OnTip("this skill is empty");
            return;
        }
        // Pauses after the empty case has returned, so that the fight does not stop without a
        // popup to show.
        BattleBehaviourManager.Instance.SetPause(true);
        PopupManager.Instance.OnPopup(new PopupBattleSkillArgs { target = "popup_battle_skill", listSkillName = offered });
    }

    private void OnDebugMaxLevel() => BattleData.inGameLevel.Value = MAX_LEVEL;

    private void OnDebugSpawnEnemy() => BattleSystem.Instance.OnDebugSpawnEnemy();

    private void OnDebugSkillPopup()
    {
        BattleData.popupSkillUI = !BattleData.popupSkillUI;
        ShowSwitches();
    }

    private void OnDebugInvincible()
    {
        BattleData.isInvincible = !BattleData.isInvincible;
        ShowSwitches();
    }

    private void OnClose() => Object.Active = false;

    private void ShowSwitches()
    {
        textSkillPopup.Text = "技能弹窗:" + (BattleData.popupSkillUI ? "开" : "关");
        textInvincible.Text = "无敌:" + (BattleData.isInvincible ? "开" : "关");
    }
}
