/*
 * Shows one skill icon with a lock and reports touches to the action its owner has set. Init must
 * come before CheckUnlock, which asks about the stored skill name.
 */
namespace Gridhold;

/// <summary>A skill that the gear brings into battle from some level on.</summary>
public sealed class GearViewInfoSkill : Component
{
    [Authored] private readonly SceneObject objLock = null!;
    [Authored] private readonly Image imgIcon = null!;

    private Action<string, bool>? action;
    private string skillName = "";

    public void Init(string skillName)
    {
        // An empty name leaves the former skill and icon in place.
        if (skillName.Length == 0) return;
        this.skillName = skillName;
        GameAssetsManager.Instance.AssignIcon(GearUtil.GetSkillIconName(skillName), imgIcon);
    }

    public void SetClickAction(Action<string, bool> action) => this.action = action;

    public void SetActive(bool isOn) => Object.Active = isOn;

    public void SetLock(bool isOn) => objLock.Active = isOn;

    public void CheckUnlock(int level) => SetLock(!GearSystem.Instance.CheckSkillUnlock(skillName, level));

    /// <summary>
    /// Without an action a touch does nothing.
    /// </summary>
    private void OnClick() => action?.Invoke(skillName, objLock.Active);
}
