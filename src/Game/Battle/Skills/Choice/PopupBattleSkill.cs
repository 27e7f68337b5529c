/*
 * Runs the skill choice as a chain of callbacks. OnOpen halts the battle and starts the title
 * routine, which then fills the cards; when the last one has rolled, OnRollDone expands them
 * together. A tap fades the other cards, and after the chosen card's animation the popup closes
 * and hands the skill name to BattleSkillManager. OnActing and StopActing bracket the opening and
 * the selection, BattleHalt.Begin and End the whole popup.
 */
using System.Collections;

namespace Gridhold;

/// <summary>
/// The choice at a new level: a title, three cards that roll like a slot machine, and the battle halted behind them.
/// </summary>
public sealed class PopupBattleSkill : PopupBase
{
    private const string TITLE_SHOW = "battle_popup_skill_title_show";
    private const string TITLE_IDLE = "battle_popup_skill_title_idle";
    private const string SFX_ROLL = "sfx_ui_battle_skill_roll";

    /// <summary>
    /// White rather than black, so that a tween to or from Rgba.White changes only the alpha.
    /// </summary>
    private static readonly Rgba Hidden = Rgba.White.WithAlpha(0f);

    [Authored] private readonly ClipPlayer animTitle = null!;
    [Authored] private readonly List<BattleSkillItem> listSkill = [];
    [Authored] private readonly Image imgBG = null!;
    [Authored] private readonly SceneObject objInfo = null!;
    [Authored] private readonly SceneObject objBtnShow = null!;

    private int rollDoneCount;
    private int count;
    private PopupBattleSkillArgs? args;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        this.args = args as PopupBattleSkillArgs;
        BattleHalt.Begin(this);
        foreach (BattleSkillItem card in listSkill) card.Object.Active = false;
        imgBG.Color = Hidden;
        animTitle.Play(TITLE_SHOW);
        StartRoutine(WaitForTitleAnimation());
        ActingSystem.Instance.OnActing();
        AudioControl.Instance.PlaySFX("sfx_ui_battle_skill_open", 1f);
        EventManager.TriggerEvent(
            EventNameAction.EVENT_ON_BATTLE_ACTION, new BattleActionArgs { battleAction = BattleActionType.OpenSkillSelect });
    }

    /// <summary>A tap on a card.</summary>
    public void OnSelectSkill(int index)
    {
        // True from level 3 on; the manager still drops the ad in the first level, in the sandbox
        // or for a skill without a row.
        bool needAD = BattleData.inGameLevel > 2;
        ActingSystem.Instance.OnActing();
        imgBG.TweenColor(Hidden, 0.5f).SetRealTime();
        for (int i = 0; i < count; i++)
        {
            if (i != index) listSkill[i].OnFadeOut();
        }
        listSkill[index].OnSelectView(() =>
        {
            // Closed before the skill is taken, so this popup's own halt has ended when the
            // manager resumes the battle. The card index also fits listSkillName, because the
            // cards are built in its order.
            OnClose();
            BattleSystem.Instance.skillManager.OnSelectSkill(args!.listSkillName[index], needAD);
        });
    }

    /// <summary>Whatever closes it, the player and the battle are free again.</summary>
    public override void OnClose()
    {
        ActingSystem.Instance.StopActing();
        base.OnClose();
        BattleHalt.End(this);
    }

    public void OnExpandDone() => objBtnShow.Active = true;

    public static void SetRecommendSkill(List<BattleSkillItemArgs> listSkillArgs)
    {
        if (listSkillArgs.Count == 0) return;
        var comparer = new ItemComparer();
        BattleSkillItemArgs best = listSkillArgs[0];
        foreach (BattleSkillItemArgs card in listSkillArgs)
        {
            // The strict comparison keeps the leftmost of equal cards. A scan instead of a sort
            // leaves the order alone, on which the index of a tap depends.
            if (comparer.Compare(card, best) < 0) best = card;
        }
        foreach (BattleSkillItemArgs card in listSkillArgs) card.isRecommend = card.skillName == best.skillName;
    }

    private IEnumerator WaitForTitleAnimation()
    {
        objBtnShow.Active = objInfo.Active = false;
        while (animTitle.IsPlaying) yield return null;
        animTitle.Play(TITLE_IDLE);
        List<BattleSkillItemArgs> cards = [];
        foreach (string skillName in args?.listSkillName ?? []) cards.Add(new BattleSkillItemArgs(skillName, cards.Count));
        SetRecommendSkill(cards);
        // Both counters must be set before the first OnInit, since OnRollDone compares them. With
        // no card the roll would never finish, but the manager opens no popup without offers.
        count = Math.Min(cards.Count, listSkill.Count);
        rollDoneCount = 0;
        StartRoutine(TimerTick.StartRealtime(0.2f, static () => AudioControl.Instance.PlaySFX(SFX_ROLL, 1f)));
        for (int i = 0; i < count; i++) listSkill[i].OnInit(cards[i], true, OnRollDone, i == count - 1 ? OnExpandDone : null);
    }

    private void OnRollDone()
    {
        if (++rollDoneCount != count) return;
        AudioControl.Instance.StopSFX(SFX_ROLL);
        AudioControl.Instance.PlaySFX("sfx_ui_battle_skill_blink", 1f);
        for (int i = 0; i < count; i++) listSkill[i].OnExpand();
        ActingSystem.Instance.StopActing();
        imgBG.TweenColor(Rgba.White, 0.5f).SetRealTime();
        objInfo.Active = true;
    }

    /// <summary>The better card comes first. Where two help the ship alike, gear skills beat all others.</summary>
    public sealed class ItemComparer : IComparer<BattleSkillItemArgs>
    {
        public static int GetSkillNameRank(string skillName) => skillName.Contains("basic", StringComparison.Ordinal) ? 1 : 2;

        public int Compare(BattleSkillItemArgs? x, BattleSkillItemArgs? y) => Rank(y!).CompareTo(Rank(x!));

        /// <summary>
        /// Compared from left to right, a later value counting only on a tie. A health skill on a
        /// ship below half health is worth 1 and beats a support gear's 0.05 despite its lower name
        /// rank; if both are worth 0, the gear wins by 2 to 1.
        /// </summary>
        private static (float, int, SkillQuality, Rarity, int, int) Rank(BattleSkillItemArgs card) =>
            (SkillAdvice.Worth(card.skillName), GetSkillNameRank(card.skillName), card.skillQuality, card.rarity, card.affectGearCount, card.currentStar);
    }
}
