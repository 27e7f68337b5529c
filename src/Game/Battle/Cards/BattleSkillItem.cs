/*
 * Runs a skill card from its setup to its choice. OnInit fills the card, hides its content and
 * either rolls a strip of icons or pops the content up at once. OnExpand plays the opening clip,
 * after which Reveal shows the content, unlocks the button and calls back. OnSelectView and
 * OnFadeOut are the two ways out, for a chosen card and for one that just fades. Args and callBack
 * are kept from OnInit for these later steps, so OnInit has to come first.
 */
using System.Collections;
using System.Text.RegularExpressions;

namespace Gridhold;

/// <summary>
/// A card with a skill: it rolls like a slot machine, opens, and shows the star that the choice brings. The battle stands
/// still behind it, so all its motion runs on real time.
/// </summary>
public sealed partial class BattleSkillItem : Component
{
    /// <summary>
    /// Cell 0 holds the card's own skill, cells 1 to 12 random ones, and the last two stay blank.
    /// </summary>
    private const int ROLL_CELLS = 15;
    private const int BLANK_CELLS = 2;
    private const string ON = "on";

    [Authored] private readonly ClipPlayer anim = null!;
    [Authored] private readonly CanvasGroup canvasGroup = null!;
    [Authored] private readonly Image imgFrame = null!;
    [Authored] private readonly Image skillIcon = null!;
    [Authored] private readonly Label textSkillInfo = null!;
    [Authored] private readonly Label textSkillTitle = null!;
    [Authored] private readonly SceneObject objRecommend = null!;
    [Authored] private readonly SceneObject objInfo = null!;
    [Authored] private readonly SceneObject objTitle = null!;
    [Authored] private readonly SceneObject objIcon = null!;
    [Authored] private readonly SceneObject objRoll = null!;
    [Authored] private readonly SceneObject transRoll = null!;
    [Authored] private readonly Image rollTemplate = null!;
    [Authored] private readonly SceneObject starTemplate = null!;
    [Authored] private readonly SceneObject starContent = null!;
    [Authored(Optional = true)] private readonly Button? button = null;

    private BattleSkillItemArgs args = new();
    private Action? callBack;

    /// <param name="rollDone">Called when the roll has stopped.</param>
    /// <param name="callBack">Called when the card has opened.</param>
    public void OnInit(BattleSkillItemArgs args, bool isRoll, Action? rollDone, Action? callBack)
    {
        this.args = args;
        this.callBack = callBack;
        SkillArgs skill = GameData.AllSkill[args.skillName];
        // An earlier OnSelectView or OnFadeOut leaves the group at 0.
        canvasGroup.Alpha = 1f;
        GameAssetsManager.Instance.AssignSpriteUI(Utility.GetSkillQualityFrameName(args.skillQuality), imgFrame);
        GameAssetsManager.Instance.AssignIcon(GearUtil.GetBattleSkillIconName(args.skillName), skillIcon);
        textSkillInfo.Text = Numbers().Replace(
            // A number keeps its sign of percent on its line.
            GearUtil.GetGearSkillText(skill).Replace(" %", "\u00a0%", StringComparison.Ordinal), "<color=#38ceff>$0</color>");
        string gearName = skill.targetGearName;
        textSkillTitle.Object.Active = gearName.Length > 0;
        if (gearName.Length > 0) textSkillTitle.Text = GearUtil.GetGearName(gearName, GearUtil.IsBranch(gearName));
        MakeStars();
        Object.Active = true;
        // Hides what was just filled in and locks the button, so nothing shows through the roll.
        Reset();
        if (isRoll) Roll(rollDone);
        else OnShowImmediate();
    }

    public void Reset()
    {
        if (button is not null) button.Interactable = false;
        Show(false);
        objRecommend.Active = objRoll.Active = false;
    }

    /// <summary>
    /// Shows the content only; the button, the recommendation and callBack wait for Reveal, which
    /// OnExpand starts.
    /// </summary>
    public void OnShowImmediate()
    {
        Object.LocalScale = Vector2.Zero;
        Object.TweenScale(1f, 0.25f).SetEase(Ease.OutBack).SetRealTime();
        Show(true);
    }

    public void OnExpand()
    {
        anim.Play("battle_popup_skill_expand");
        StartRoutine(Reveal());
    }

    /// <summary>The chosen card: a star flies into its place, and the card fades.</summary>
    public void OnSelectView(Action? animeDone)
    {
        AudioControl.Instance.PlaySFX("sfx_ui_battle_skill_select", 1f);
        // Stars count from 1 and children from 0, so star 2 is Children[1]. currentStar must lie
        // between 1 and maxStar.
        SceneObject star = starContent.Children[args.currentStar - 1];
        SceneObject light = star.Find(ON)!;
        Graphic glow = light.GetComponent<Graphic>()!;
        // The blink from MakeStars loops endlessly and would fight the fade on the same alpha.
        Tween.Kill(glow);
        glow.TweenAlpha(0f, 0.2f).SetEase(Ease.Linear).SetRealTime();

        SceneObject flyer = starTemplate.Clone(Object);
        flyer.Position = star.Position + new Vector2(0f, 100f);
        flyer.LocalScale = new Vector2(2f);
        flyer.Find(ON)!.Active = true;
        flyer.TweenScale(1f, 0.5f).SetEase(Ease.InBack).SetRealTime();
        flyer.TweenRotate(1080f, 0.5f).SetEase(Ease.OutSine).SetRealTime();
        flyer.TweenMove(star.Position, 0.5f).SetEase(Ease.OutSine).SetRealTime().OnComplete(() =>
        {
            flyer.Destroy();
            light.Active = true;
            Tween.Kill(glow);
            glow.TweenAlpha(1f, 0.2f).SetEase(Ease.Linear).SetRealTime();
            star.TweenScale(1.4f, 0.15f).SetEase(Ease.OutSine).SetRealTime()
                .OnComplete(() => star.TweenScale(1f, 0.15f).SetEase(Ease.InSine).SetRealTime());
            // The delay of 0.3 s lets the star swell and shrink, 0.15 s each, before the card
            // fades. With 0.5 s of flight before it and 0.5 s of fading after, animeDone comes
            // about 1.3 s after the call.
            canvasGroup.TweenAlpha(0f, 0.5f).SetDelay(0.3f).SetEase(Ease.Linear).SetRealTime().OnComplete(() => animeDone?.Invoke());
            AudioControl.Instance.PlaySFX("sfx_ui_pop_1", 1f);
        });
    }

    public void OnFadeOut()
    {
        Object.TweenScale(0.8f, 0.4f).SetEase(Ease.OutSine).SetRealTime();
        canvasGroup.TweenAlpha(0f, 0.5f).SetEase(Ease.Linear).SetRealTime();
    }

    /// <summary>
    /// \s also matches the no-break space that OnInit puts before the percent sign, so "+12.5 %" is
    /// coloured as one piece.
    /// </summary>
    [GeneratedRegex(@"[+-]?\s*\d+([.,]\d+)?\s*%?")]
    private static partial Regex Numbers();

    private void Show(bool isShown) => objInfo.Active = objIcon.Active = objTitle.Active = starContent.Active = isShown;

    /// <summary>
    /// Waits at least 0.2 s and until the clip has ended. The button works 0.1 s before callBack
    /// runs.
    /// </summary>
    private IEnumerator Reveal()
    {
        yield return Pause.Real(0.2);
        while (anim.IsPlaying) yield return null;
        objRecommend.Active = args.isRecommend;
        objRoll.Active = false;
        Show(true);
        if (button is not null) button.Interactable = true;
        yield return Pause.Real(0.1);
        callBack?.Invoke();
    }

    /// <summary>One star for each step of the skill; the one to be won blinks.</summary>
    private void MakeStars()
    {
        starContent.DestroyChildren();
        for (int i = 1; i <= args.maxStar; i++)
        {
            SceneObject light = starTemplate.Clone(starContent).Find(ON)!;
            // With currentStar 2 and maxStar 3, stars 1 and 2 are lit, star 2 blinks and star 3
            // stays dark.
            light.Active = i <= args.currentStar;
            if (i == args.currentStar)
            {
                light.GetComponent<Graphic>()!.TweenAlpha(0f, 1f).SetEase(Ease.InOutSine).SetLoops(-1, LoopKind.Yoyo).SetRealTime();
            }
        }
    }

    /// <summary>Skills run through the window until this one stops in it. Cards further right roll longer.</summary>
    private void Roll(Action? rollDone)
    {
        anim.Play("battle_popup_skill_roll");
        objRoll.Active = true;
        transRoll.DestroyChildren();
        List<string> all = [.. GameData.AllSkill.Keys];
        for (int i = 0; i < ROLL_CELLS; i++)
        {
            Image cell = rollTemplate.Clone(transRoll);
            // The other icons are only for looks and may repeat; cell 0 must be the real skill, as
            // the strip comes to rest there.
            if (i >= ROLL_CELLS - BLANK_CELLS) cell.Enabled = false;
            else GameAssetsManager.Instance.AssignIcon(GearUtil.GetBattleSkillIconName(i == 0 ? args.skillName : Rng.Looks.Pick(all)), cell);
        }
        // Fifteen cells need fourteen steps: the strip starts that far off and ends at zero.
        float way = rollTemplate.Object.Rect!.Height * (ROLL_CELLS - 1);
        transRoll.Rect!.AnchoredPosition = new Vector2(0f, way);
        // The card at index 0 rolls for 0.8 s, the one at index 2 for 1.4 s, each after a delay of
        // 0.2 s. So cards stop one by one, 0.3 s apart, and rollDone follows each stop.
        transRoll.TweenAnchored(Vector2.Zero, (args.index * 0.3f) + 0.8f).SetDelay(0.2f).SetEase(Ease.OutBack, 0.4f).SetRealTime().OnComplete(() =>
        {
            AudioControl.Instance.PlaySFX("sfx_ui_battle_skill_roll_done", 1f);
            rollDone?.Invoke();
        });
    }
}
