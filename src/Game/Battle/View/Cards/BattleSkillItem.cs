/*
 * Shows one skill with its icon and text and reports back when it is picked. OnInit fills and
 * shows the card and keeps the callback that OnExpand runs.
 */
namespace Gridhold;

/// <summary>A card with a skill to choose.</summary>
public sealed class BattleSkillItem : Component
{
    [Authored]
    public Image skillIcon = null!;

    [Authored]
    public Label textSkillInfo = null!;

    private Action? callBack;

    public BattleSkillItemArgs args { get; private set; } = new();

    public void OnInit(BattleSkillItemArgs args, bool isRoll, Action? rollDone, Action? callBack)
    {
        this.args = args;
        this.callBack = callBack;
        GameAssetsManager.Instance.AssignIcon(GearUtil.GetBattleSkillIconName(args.skillName), skillIcon);
        // The skill's name must be a key of GameData.allSkill.
        textSkillInfo.Text = GearUtil.GetGearSkillText(GameData.allSkill[args.skillName]);
        Object.Active = true;
        // The roll counts as done at once, and without a roll rollDone is not called.
        if (isRoll) rollDone?.Invoke();
    }

    public void OnExpand() => callBack?.Invoke();

    public void OnSelectView(Action? animeDone) => animeDone?.Invoke();

    public void OnFadeOut() => Object.Active = false;
}
