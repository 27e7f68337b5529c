/*
 * Shows a skill's icon and passes its name to a click handler set by the owner. Until
 * InitClickAction is called, or after InitEmpty, a click does nothing.
 */
namespace Gridhold;

/// <summary>One skill of a base, shown outside of battles.</summary>
public sealed class ActiveSkillSlotView : Component
{
    [Authored]
    public Image imgIcon = null!;

    public Action<string>? onClickAction;
    private string activeSkillName = "";

    public void Init(string name)
    {
        activeSkillName = name;
        GameAssetsManager.Instance.AssignIcon(name, imgIcon);
    }

    public void InitEmpty() => onClickAction = null;

    public void InitClickAction(Action<string> action) => onClickAction = action;

    public void OnClick() => onClickAction?.Invoke(activeSkillName);
}
