/*
 * Drives the sandbox page: fills its dropdowns, opens and closes the tool groups, and passes gear
 * and PvP choices to SandboxBattleSystem. Activate brings everything to its starting state,
 * including the skill lists of the other half of this class. Both halves share gearName, which
 * follows the dropdown but reaches the field only through OnBtnSelectGear or the way back from
 * PvP.
 */
namespace Gridhold;

/// <summary>The page of the sandbox battle: tools in five groups, of which one is open at most.</summary>
public sealed partial class UIModeSandboxBattle : UIMode
{
    [Authored] private readonly Dropdown dropDownGear = null!;
    [Authored] private readonly Dropdown dropDownSkillGear = null!;
    [Authored] private readonly Dropdown dropDownSkillGearClear = null!;
    [Authored] private readonly Dropdown dropDownSkillGeneric = null!;
    [Authored] private readonly Dropdown dropDownSkillGenericClear = null!;
    [Authored] private readonly Dropdown dropDownZone = null!;
    [Authored] private readonly Dropdown dropDownUnits = null!;
    [Authored] private readonly Label textTrial = null!;
    [Authored] private readonly SandboxBattleLevel groupWave = null!;
    [Authored] private readonly SceneObject groupZone = null!;
    [Authored] private readonly SceneObject groupSkill = null!;
    [Authored] private readonly SceneObject groupUnit = null!;
    [Authored] private readonly SceneObject groupGear = null!;
    [Authored] private readonly SceneObject subGroup = null!;

    private string gearName = "";
    /// <summary>
    /// True while units fight without a gear.
    /// </summary>
    private bool isPvP;
    private SceneObject? currentActiveGroup;

    public override void Activate()
    {
        // currentActiveGroup remembers one group at most, so a fresh start closes them all.
        foreach (SceneObject group in subGroup.Children) group.Active = false;
        currentActiveGroup = null;
        Object.Active = true;
        dropDownGear.Fill(GameData.AllGear[GearType.Gear].Keys.Concat(GameData.AllGear[GearType.GearBranch].Keys));
        // Called by hand so that gearName fits the new list; it is empty if nothing is chosen.
        OnDebugGearChanged();
        textTrial.Text = "Switch PvP";
        isPvP = false;
        FetchSkills();
        dropDownUnits.Fill(GameData.AllUnit.Keys);
        dropDownZone.Fill(GameData.allHitZone.Keys);
    }

    public void ToggleGroup(SceneObject group)
    {
        // Must be read before Reset, which forgets the current group. Otherwise a second press
        // would open the group again when it should close it.
        bool isOpen = group == currentActiveGroup;
        Reset();
        if (isOpen) return;
        group.Active = true;
        currentActiveGroup = group;
    }

    public void Reset()
    {
        if (currentActiveGroup is not null) currentActiveGroup.Active = false;
        currentActiveGroup = null;
    }

    private void OnBtnExit() => SandboxBattleSystem.Instance.OnSandboxBattleEnd();

    private void OnDebugGearChanged() => gearName = dropDownGear.Chosen() ?? "";

    private void OnBtnSelectGear()
    {
        // In PvP the gear object has been cleared away, and CreateGear needs one to set up.
        if (isPvP) return;
        SandboxBattleSystem.Instance.SelectGear(gearName);
        FetchGearSkills();
    }

    private void OnBtnPvP()
    {
        // The call and the label both need the state before the flip. From false, the gear is
        // cleared, the label becomes "Switch PvE" and isPvP turns true, so the label names the
        // mode that the next press leads to.
        SandboxBattleSystem.Instance.SelectPvP(isPvP, gearName);
        textTrial.Text = isPvP ? "Switch PvP" : "Switch PvE";
        isPvP = !isPvP;
    }

    private void OnShowGearGroup() => ToggleGroup(groupGear);

    private void OnShowSkillGroup() => ToggleGroup(groupSkill);

    private void OnShowUnitGroup() => ToggleGroup(groupUnit);

    private void OnShowZoneGroup() => ToggleGroup(groupZone);

    private void OnShowWaveGroup() => ToggleGroup(groupWave.Object);
}
