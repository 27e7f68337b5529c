/*
 * Halts the battle and lists the skills selected in this run. OnOpen walks through
 * BattleData.dictSelectSkill, puts the basic skills into tiles and each gear with skills into the
 * next free slot, then lets ScrollUp show the top. OnResume just closes; OnQuit asks first, then
 * closes and opens the end as a manual quit.
 */
using System.Collections;

namespace Gridhold;

/// <summary>The battle at rest: the skills of the run, and the two ways on.</summary>
public sealed class PopupBattlePause : PopupBattleBase
{
    private const string BASIC = BattleData.BASIC;

    [Authored] private readonly SceneObject rectBasic = null!;
    [Authored] private readonly SceneObject rectContent = null!;
    [Authored] private readonly ItemViewSlot objTemplate = null!;
    [Authored] private readonly List<BattlePauseGearSkillSlot> listGearSkillSlot = [];
    [Authored] private readonly ScrollView scrollRect = null!;
    [Authored] private readonly Label textNone = null!;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        BattleHalt.Begin(this);
        // Counts the slots in use. Gears with 2, 0 and 1 skills fill slots 0 and 1, and the later
        // slots are hidden below.
        int shown = 0;
        foreach ((string key, List<string> skillNames) in BattleData.dictSelectSkill)
        {
            if (key == BASIC)
            {
                // Tiles from an earlier opening would otherwise stand beside the new ones.
                rectBasic.DestroyChildren();
                rectBasic.Parent!.Active = BattleSkillTiles.Fill(skillNames, objTemplate, rectBasic) > 0;
            }
            else if (skillNames.Count > 0 && shown < listGearSkillSlot.Count)
            {
                listGearSkillSlot[shown].Object.Active = true;
                listGearSkillSlot[shown++].Init(key, skillNames);
            }
        }
        textNone.Object.Active = shown == 0 && !rectBasic.Parent!.Active;
        for (int i = shown; i < listGearSkillSlot.Count; i++) listGearSkillSlot[i].Object.Active = false;
        StartRoutine(ScrollUp());
    }

    public void OnResume() => OnClose();

    /// <summary>It stands beside the way on, and a battle is long.</summary>
    public void OnQuit() => PopupManager.Instance.OnPopup(new PopupConfirmArgs
    {
        target = "popup_confirm",
        locKey = "popup/battle/give_up_ask",
        onConfirm = () =>
        {
            // This ends the popup's own halt before the end opens.
            OnClose();
            EndSystem.Instance.OnOpen(new EndArgs { isManualQuit = true });
        },
    });

    public override void OnClose()
    {
        base.OnClose();
        BattleHalt.End(this);
    }

    private IEnumerator ScrollUp()
    {
        // The layout is rebuilt a frame later and before scrolling, since the position is a share
        // of the content's height; 1 is the top.
        yield return null;
        UILayout.ForceRebuild(rectContent);
        scrollRect.NormalizedPosition = new Vector2(0f, 1f);
    }
}
