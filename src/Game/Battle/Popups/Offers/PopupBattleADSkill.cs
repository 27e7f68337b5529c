/*
 * Halts the battle while it offers extra skills, and grants them once the crew has helped. OnOpen
 * hides the cards and the close button and starts ShowCards, which waits for the title clip, fills
 * the cards and brings the button a second later. OnClickAll leads to TakeAll, which grants the
 * skills and plays the cards' selection view; the first card then calls Finish, which closes the
 * popup.
 */
using System.Collections;

namespace Gridhold;

/// <summary>Two more skills after a choice, both for one help of the crew.</summary>
public sealed class PopupBattleADSkill : PopupBase
{
    private const string TITLE_SHOW = "battle_popup_skill_title_show";
    private const string TITLE_IDLE = "battle_popup_skill_title_idle";

    [Authored] private readonly ClipPlayer animTitle = null!;
    [Authored] private readonly List<BattleSkillItem> listSkill = [];
    [Authored] private readonly SceneObject objClose = null!;
    [Authored] private readonly Label textCount = null!;

    private PopupBattleADSkillArgs args = new();
    /// <summary>
    /// Cards filled by ShowCards. On a new popup it is 0 until the title clip ends, and TakeAll
    /// then closes without waiting for any card.
    /// </summary>
    private int shown;

    public override void OnOpen<T>(T args)
    {
        objClose.Active = false;
        base.OnOpen(args);
        this.args = args as PopupBattleADSkillArgs ?? this.args;
        BattleHalt.Begin(this);
        textCount.Text = CrewHelp.Text;
        foreach (BattleSkillItem card in listSkill) card.Object.Active = false;
        AudioControl.Instance.PlaySFX("sfx_ui_battle_skill_ad_open", 1f);
        animTitle.Play(TITLE_SHOW);
        StartRoutine(ShowCards());
    }

    public void OnClickAll() => CrewHelp.Ask(AdType.BattleGetAllSkill, TakeAll);

    /// <summary>The button for this comes late, so that nobody closes the offer unseen.</summary>
    public override void OnClose()
    {
        base.OnClose();
        BattleHalt.End(this);
    }

    private IEnumerator ShowCards()
    {
        while (animTitle.IsPlaying) yield return null;
        animTitle.Play(TITLE_IDLE);
        // The smaller count wins, so neither list is read past its end: three names on two cards
        // show two.
        shown = Math.Min(args.listSkillName.Count, listSkill.Count);
        for (int i = 0; i < shown; i++) listSkill[i].OnInit(new BattleSkillItemArgs(args.listSkillName[i], i), false, null, null);
        yield return Pause.Real(1);
        objClose.Active = true;
    }

    private void TakeAll()
    {
        BattleSystem.Instance.skillManager.OnSelectADSkill();
        if (shown == 0)
        {
            OnClose();
            return;
        }
        ActingSystem.Instance.OnActing();
        // One card carries the callback, so Finish runs once and not once per card.
        for (int i = 0; i < shown; i++) listSkill[i].OnSelectView(i == 0 ? Finish : null);
    }

    private void Finish()
    {
        ActingSystem.Instance.StopActing();
        OnClose();
    }
}
