/*
 * Fills a popup with the icon, name and description of one skill. The opener passes the skill's
 * name in PopupActiveSkillInfolArgs, and OnOpen looks up its row.
 */
namespace Gridhold;

/// <summary>What a skill of the base does.</summary>
public sealed class PopupActiveSkillInfo : PopupBase
{
    [Authored]
    public Image imgIcon = null!;

    [Authored]
    public Label textName = null!;

    [Authored]
    public Label textDescription = null!;

    public PopupActiveSkillInfolArgs? popupActiveSkillInfolArgs;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        popupActiveSkillInfolArgs = args as PopupActiveSkillInfolArgs;
        // With args of another type the popup still opens, but its icon and texts stay untouched.
        if (popupActiveSkillInfolArgs is not { } request) return;
        ActiveSkillArgs row = GameData.allActiveSkill[request.activeSkillName];
        GameAssetsManager.Instance.AssignIcon(row.activeSkillName, imgIcon);
        textName.Text = LocalizationUtility.GetLocalizationMapping(row.activeSkillDisplayName);
        textDescription.Text = LocalizationUtility.GetLocalization(row.activeSkillDescription);
    }
}

/// <summary>
/// The name has to be a key of GameData.allActiveSkill, as OnOpen reads the row without a check.
/// </summary>
public sealed class PopupActiveSkillInfolArgs : PopupArgs
{
    public string activeSkillName = "";
}
