/*
 * Shows one battle page at a time by moving it between two groups. Pages wait under groupInactive,
 * which is switched off and so hides them, and the selected one hangs under groupActive. Events
 * drive both OnSelect and OnClose, but only between Activate and Deactivate.
 */
namespace Gridhold;

/// <summary>The battle mode: shows one of its pages.</summary>
public sealed class UIModeBattle : UIMode
{
    [Authored] public SceneObject groupInactive = null!;
    [Authored] public SceneObject groupActive = null!;

    public SceneObject? selectedPage;

    public override void Activate()
    {
        Object.Active = true;
        EventManager.StartListening<UIModeBattleArgs>(EventNameModeBattle.EVENT_BATTLE_ONSELECT_UI, OnSelect);
        EventManager.StartListening<EventArgs>(EventNameModeBattle.EVENT_BATTLE_ONCLOSE_UI, OnClose);
        groupInactive.Active = false;
    }

    public override void Deactivate()
    {
        EventManager.StopListening<UIModeBattleArgs>(EventNameModeBattle.EVENT_BATTLE_ONSELECT_UI, OnSelect);
        EventManager.StopListening<EventArgs>(EventNameModeBattle.EVENT_BATTLE_ONCLOSE_UI, OnClose);
    }

    private void OnSelect(UIModeBattleArgs args)
    {
        string key = "ui_mode_battle_" + args.targetPage;
        Object.Active = true;
        if (selectedPage?.Name == key) return;
        // The old page goes back before the search, since Find looks only among the waiting pages.
        // If the name is unknown, no page is left selected and the error is logged.
        selectedPage?.SetParent(groupInactive);
        selectedPage = groupInactive.Find(key);
        if (selectedPage is null) Log.Error($"=== UIModeBattle: selected page is null, page name = {key}");
        else selectedPage.SetParent(groupActive);
    }

    private void OnClose(EventArgs args)
    {
        selectedPage?.SetParent(groupInactive);
        selectedPage = null;
    }
}
