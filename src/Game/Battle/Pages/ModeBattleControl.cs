namespace Gridhold;

/// <summary>Chooses the battle page on show: "merge", "fight" or "cast".</summary>
public static class ModeBattleControl
{
    public static void Init() { }

    /// <summary>Shows a page. Game time stands still while a skill is aimed.</summary>
    public static void OnOpen(string targetPage)
    {
        EventManager.TriggerEvent(EventNameModeBattle.EVENT_BATTLE_ONSELECT_UI, new UIModeBattleArgs { targetPage = targetPage });
        if (targetPage == "cast") Game.OnSlowDown();
        else Game.OnDefaultGameSpeed();
    }

    public static void OnCloseActive() => EventManager.TriggerEvent(EventNameModeBattle.EVENT_BATTLE_ONCLOSE_UI);

    public static void OnShowSupportSkill() => ShowSkills(true);

    public static void OnHideSupportSkill() => ShowSkills(false);

    private static void ShowSkills(bool isOn) =>
        EventManager.TriggerEvent(EventNameModeBattle.EVENT_BATTLE_ACTIVE_SKILL_SHOW, new UIBattleFightArgs { isActiveSkillOn = isOn });
}
