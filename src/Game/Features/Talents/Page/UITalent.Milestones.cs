/*
 * Carries an upgrade along the bar to its reward. RefreshUpgrade redraws the slots and sends a
 * token; when it lands, the bar moves a little and TalentSystem is told. RefreshFill then runs the
 * bar to its exact place and asks for a reward, and PlayTakeReward marks the milestones or, for a
 * new rank, slides new ones in. These steps share fillValue, which SetFill keeps in line with the
 * bar and the level mark. StopShow ends whatever is under way.
 */
using System.Collections;

namespace Gridhold;

/// <summary>The bar with the milestones of the rank: every upgrade flies there, and what is reached is celebrated.</summary>
public sealed partial class UITalent
{
    private const float FlySeconds = 0.3f;
    private const float FillSeconds = 0.5f;
    private const float SlideSeconds = 0.5f;

    /// <summary>The bar answers each token a little; the exact step follows after the last.</summary>
    private const float TokenFill = 0.02f;

    /// <summary>Where the milestones stand on the bar.</summary>
    private static readonly float[] stops = [0.33f, 0.66f, 1f];

    [Authored] private readonly SlicedBar fill = null!;
    [Authored] private readonly SceneObject objBar = null!;
    [Authored] private readonly SceneObject objHubLevel = null!;
    [Authored] private readonly SceneObject objUpgradeSlot = null!;
    [Authored] private readonly SceneObject objMask = null!;
    [Authored] private readonly List<TalentMilestoneReward> listMilestoneReward = [];

    /// <summary>
    /// The tokens in flight. A stopped FlyToken never reaches its own Destroy, so StopShow clears
    /// them from here.
    /// </summary>
    private readonly List<SceneObject> tokens = [];
    private float fillValue;
    /// <summary>
    /// True between OnActing and StopActing, so EndSlide can be called at any time and still stops
    /// the acting once for each slide.
    /// </summary>
    private bool isSliding;
    /// <summary>
    /// Kept so that a new fill can stop the old one; two at once would pull the bar to different
    /// places.
    /// </summary>
    private Routine? filling;

    /// <summary>The milestones stand on the bar at their own places, whatever lies between.</summary>
    private static float GetFill(int allLevel) => (allLevel - (GameData.userData.userTalent.advancedLevel * TalentUtil.RANK_LEVELS)) switch
    {
        10 => stops[0],
        20 => stops[1],
        var steps => Math.Clamp(steps / (float)TalentUtil.RANK_LEVELS, 0f, 1f),
    };

    private void InitMilestones(List<TalentRewardItemArgs> milestones)
    {
        // The markers set the count, so milestones and stops each need at least as many entries.
        for (int i = 0; i < listMilestoneReward.Count; i++)
        {
            listMilestoneReward[i].OnInitData(milestones[i], () => objMask.Active = true);
            Place(listMilestoneReward[i].Object, stops[i]);
        }
    }

    private void SetFill(float value)
    {
        // Tokens add their share without regard to the end of the bar: 0.99 and 0.02 more stays at
        // 1.
        fillValue = Math.Min(value, 1f);
        fill.OnSetFill(fillValue);
        Place(objHubLevel, fillValue);
    }

    /// <summary>
    /// The share is a part of the bar's width: on a bar 600 wide, 0.33 puts the mark at 198. Its
    /// height is kept.
    /// </summary>
    private void Place(SceneObject mark, float share) => mark.Rect!.AnchoredPosition = new Vector2(objBar.Rect!.Width * share, mark.Rect.AnchoredPosition.Y);

    private void RefreshUpgrade(UITalentItemArgs item)
    {
        TalentViewSlot slot = listTalentSlot[item.slotIndex];
        foreach (TalentViewSlot other in listTalentSlot)
        {
            // The args describe the raised talent only; the others just compare their price with
            // the coins that are left.
            if (other == slot) other.RefreshLevel(item);
            else other.RefreshCost();
        }
        VFXControl.Instance.OnUIVFX("vfx_ui_talent_tap", slot.Object.Rect!.WorldCenter);
        VFXControl.Instance.OnUIVFX("vfx_ui_talent_upgrade", iconBase.Object.Rect!.WorldCenter);
        StartRoutine(FlyToken(slot.TokenStart));
    }

    private IEnumerator FlyToken(Vector2 start)
    {
        SceneObject token = objUpgradeSlot.Clone(Object);
        tokens.Add(token);
        for (float time = 0f; time < FlySeconds; time += GameTime.Delta)
        {
            token.Position = Vector2.Lerp(start, textLevel.Object.Rect!.WorldCenter, time / FlySeconds);
            yield return null;
        }
        // Off the list before it is destroyed, so StopShow won't destroy it again.
        tokens.Remove(token);
        token.Destroy();
        SetFill(fillValue + TokenFill);
        TalentSystem.Instance.ChangeUpgradeCount();
    }

    private void RefreshFill(UITalentArgs args)
    {
        // The page still hears events while it is hidden; RefreshUI sets the bar outright when it
        // is set up again.
        if (!Object.ActiveInHierarchy) return;
        filling?.Stop();
        filling = StartRoutine(Fill(args.rewardArgs.allLevel));
    }

    private IEnumerator Fill(int allLevel)
    {
        textLevel.Text = Number(allLevel);
        float start = fillValue;
        // Counted from the start of the rank in the player's record: 10 levels in gives 0.33, the
        // first milestone's place.
        float target = GetFill(allLevel);
        for (float time = 0f; time < FillSeconds; time += GameTime.Delta)
        {
            SetFill(float.Lerp(start, target, time / FillSeconds));
            yield return null;
        }
        SetFill(target);
        // Asked only when the bar has arrived, so the reward doesn't show ahead of it.
        TalentSystem.Instance.TakeReward();
    }

    /// <summary>The milestone is the player's already; this only shows it.</summary>
    private void PlayTakeReward(UITalentArgs args)
    {
        if (!Object.ActiveInHierarchy) return;
        // A new rank replaces the milestones, so Slide redraws them and opens the reward view
        // itself at its end.
        if (args.rewardViewArgs!.isUp)
        {
            StartRoutine(Slide(args));
            return;
        }
        foreach (TalentMilestoneReward milestone in listMilestoneReward) milestone.RefreshTaken();
        if (args.rewardViewArgs.isSkill) talentRewardView.Refresh(args.rewardViewArgs);
    }

    /// <summary>The milestones of the old rank leave to the left, those of the new one come from the right.</summary>
    private IEnumerator Slide(UITalentArgs args)
    {
        ActingSystem.Instance.OnActing();
        isSliding = true;
        float start = fillValue;
        // A copy, because the places change each frame while stops must keep its values.
        float[] places = [.. stops];
        for (float time = 0f; time < SlideSeconds; time += GameTime.Delta)
        {
            SetFill(float.Lerp(start, GetFill(args.rewardArgs.allLevel), time / SlideSeconds));
            for (int i = 0; i < places.Length; i++)
            {
                // Two bar widths a second, so one whole width in the slide: a milestone at 0.33
                // reaches the left end after about 0.165 seconds, starts again at 1 with its new
                // data and ends near 0.33.
                places[i] -= 2f * GameTime.Delta;
                if (places[i] <= 0f)
                {
                    places[i] = 1f;
                    listMilestoneReward[i].OnInitData(args.rewardArgs.listMilestoneReward[i], () => objMask.Active = true);
                }
                Place(listMilestoneReward[i].Object, places[i]);
            }
            yield return null;
        }
        // Frames rarely add up to the exact time. This puts each milestone on its stop and gives
        // the new data to one that hasn't wrapped, as may happen to the one that began at 1.
        InitMilestones(args.rewardArgs.listMilestoneReward);
        RefreshTakeReward(args);
        EndSlide();
        talentRewardView.Refresh(args.rewardViewArgs!);
    }

    private void EndSlide()
    {
        // StopShow also runs when the page is disabled, and the system may be gone by then.
        if (isSliding && ActingSystem.Exists) ActingSystem.Instance.StopActing();
        isSliding = false;
    }

    /// <summary>The page closes or begins anew. Nothing is lost: what is reached waits in the player's record.</summary>
    private void StopShow()
    {
        // The routines stop first, so no FlyToken goes on moving a token that is destroyed below.
        StopAllRoutines();
        EndSlide();
        foreach (SceneObject token in tokens) token.Destroy();
        tokens.Clear();
    }

    private void OnClickMask()
    {
        objMask.Active = false;
        foreach (TalentMilestoneReward milestone in listMilestoneReward) milestone.HideBubble();
    }
}
