/*
 * Plays the draw of a chest whose winners are already fixed in the args, so skipping changes only
 * the show. OnOpen sets Selecting and starts Spin, which runs the light once for each winner. The
 * end of Spin or a double tap calls EnterRewarding, which makes copies of the winning slots, and
 * OnUpdate moves them to the panel while the state is Rewarding. ShowResult then fills the panel
 * and sets Pending, in which a tap calls TakeSkills.
 */
using System.Collections;

namespace Gridhold;

/// <summary>
/// The wheel of a chest: a light runs round twelve skills and stops at one to three of them, which fly into a panel and are
/// taken with a tap. All is drawn before it opens.
/// </summary>
public sealed class PopupBattleChestboxReward : PopupBase
{
    private const float REWARD_DURATION = 2f;
    private const float DOUBLECLICK_THRESHOLD = 0.5f;
    private const float STEP_SECONDS = 0.06f;
    private const float SLOWER = 0.02f;
    private const int SLOW_STEPS = 10;
    private const int ROUNDS = 4;

    [Authored] private readonly List<UI_ChestboxRewardSlot> listReward = [];
    [Authored] private readonly ColumnLayout container = null!;
    [Authored] private readonly SceneObject tab = null!;
    [Authored] private readonly SceneObject objText = null!;

    /// <summary>
    /// Winners the light has already reached. Light passes over them, so a later round does not put
    /// them out.
    /// </summary>
    private readonly List<int> rewardIndex = [];
    private readonly List<SceneObject> icons = [];
    /// <summary>
    /// Where the copies fly to, filled by EnterRewarding. OnUpdate reads it from the end, so with
    /// three winners the first copy goes to pos[2].
    /// </summary>
    private readonly List<Vector2> pos = [];
    private PopupBattleChestboxRewardArgs arg = new();
    private Routine? spin;
    private bool canSkip;
    private float stateTimer;
    /// <summary>
    /// The lowest value makes the gap before the first tap huge, so one tap alone is never a
    /// double.
    /// </summary>
    private double lastClickTime = double.MinValue;

    public enum RewardState
    {
        Pending = 0,
        Selecting = 1,
        Rewarding = 2,
    }

    public RewardState rewardState { get; private set; }

    public override void OnOpen<T>(T args)
    {
        BattleHalt.Begin(this);
        base.OnOpen(args);
        arg = args as PopupBattleChestboxRewardArgs ?? arg;
        tab.Active = objText.Active = canSkip = false;
        for (int i = 0; i < listReward.Count && i < arg.skillArgs.Length; i++)
        {
            listReward[i].HideHighLight();
            listReward[i].Init(Frame(arg.skillArgs[i]), GearUtil.GetBattleSkillIconName(arg.skillArgs[i].skillName));
        }
        // Taps do nothing in the first second, since OnClick returns while canSkip is false.
        StartRoutine(TimerTick.Start(1f, () => objText.Active = canSkip = true));
        rewardState = RewardState.Selecting;
        spin = StartRoutine(Spin());
    }

    /// <summary>A double tap ends the spin; once the skills lie there, a tap takes them.</summary>
    public void OnClick()
    {
        if (!canSkip || rewardState == RewardState.Rewarding) return;
        if (rewardState == RewardState.Pending)
        {
            TakeSkills();
            return;
        }
        bool isDouble = GameTime.Now - lastClickTime <= DOUBLECLICK_THRESHOLD;
        // Stored for each tap while the light runs, so the next one is measured against the latest
        // and not the first.
        lastClickTime = GameTime.Now;
        if (isDouble) EnterRewarding();
    }

    public override void OnClose()
    {
        // The light must not run on, nor call EnterRewarding, once the popup is closing.
        spin?.Stop();
        base.OnClose();
        BattleHalt.End(this);
    }

    protected override void OnUpdate()
    {
        if (rewardState != RewardState.Rewarding) return;
        stateTimer += GameTime.Delta;
        float share = Math.Clamp(stateTimer / REWARD_DURATION, 0f, 1f);
        // The start is the copy's present position, so the moves add up: at one second share is
        // 0.5 and a single frame covers half of what is left. At share 1 each copy lands exactly
        // on its target.
        for (int i = 0; i < icons.Count; i++) icons[i].Position = Vector2.Lerp(icons[i].Position, pos[icons.Count - 1 - i], share);
        if (share >= 1f) ShowResult();
    }

    private static string Frame(SkillArgs skill) => "ui_skill_frame_" + skill.rarity.ToString().ToLowerInvariant();

    private IEnumerator Spin()
    {
        yield return null;
        foreach (int won in arg.indexs)
        {
            // Four full rounds and then on to the winner. With twelve slots and winner 5 that is 5
            // + 48 = 53 steps, and 53 % 12 lights slot 5 last.
            int steps = won + (ROUNDS * listReward.Count);
            double interval = STEP_SECONDS;
            for (int step = 1; step <= steps; step++)
            {
                // A double tap has moved the state on, and EnterRewarding has already marked the
                // winners.
                if (rewardState != RewardState.Selecting) yield break;
                // The last eleven steps slow down. With 53 steps this begins at step 43, and the
                // wait grows from 0.06 to 0.28 seconds.
                if (steps - step <= SLOW_STEPS) interval += SLOWER;
                yield return Pause.Game(interval);
                Light(step % listReward.Count);
            }
            rewardIndex.Add(won);
            listReward[won].Choose();
        }
        yield return Pause.Game(0.3);
        // A double tap during the pause has already entered Rewarding; a second call would add the
        // copies and targets twice.
        if (rewardState == RewardState.Selecting) EnterRewarding();
    }

    private void Light(int index)
    {
        if (rewardState != RewardState.Selecting) return;
        for (int i = 0; i < listReward.Count; i++)
        {
            if (!rewardIndex.Contains(i)) listReward[i].SwitchHighLight(i == index);
        }
    }

    /// <summary>
    /// Reached from Spin or from a double tap, so it may not rely on how far the light has come: it
    /// closes or chooses each slot from arg.indexs alone. Copies are added in slot order, not in
    /// the order of the draw.
    /// </summary>
    private void EnterRewarding()
    {
        int count = arg.indexs.Count;
        for (int i = 0; i < container.Object.Children.Count; i++) container.Object.Children[i].Active = i < count;
        for (int i = 0; i < listReward.Count; i++)
        {
            if (!arg.indexs.Contains(i))
            {
                listReward[i].Close();
                continue;
            }
            listReward[i].Choose();
            // The copy flies while the slot keeps its place on the wheel. It takes the slot's
            // position as its start.
            SceneObject copy = listReward[i].Object.Clone(Object);
            copy.GetComponent<UI_ChestboxRewardSlot>()!.Init(Frame(arg.skillArgs[i]), GearUtil.GetBattleSkillIconName(arg.skillArgs[i].skillName));
            copy.Position = listReward[i].Object.Position;
            icons.Add(copy);
        }
        Vector2 middle = container.Object.Position;
        // The distance between two rows of the panel. With a height of 100 and a spacing of 20 it
        // is 120, so two copies end 60 to either side of the middle and three at the middle and
        // 120 to either side.
        var row = new Vector2(0f, container.Object.Children[0].Rect!.Height + container.Spacing);
        pos.AddRange(count switch
        {
            1 => [middle],
            2 => [middle - (row / 2f), middle + (row / 2f)],
            _ => [middle, middle - row, middle + row],
        });
        stateTimer = 0f;
        rewardState = RewardState.Rewarding;
    }

    private void ShowResult()
    {
        foreach (SceneObject copy in icons) copy.Destroy();
        icons.Clear();
        tab.Active = true;
        objText.Active = false;
        for (int i = 0; i < arg.indexs.Count; i++)
        {
            // arg.indexs holds slot numbers, so the skill is found through it, while the panel's
            // row is simply the i-th.
            SkillArgs skill = arg.skillArgs[arg.indexs[i]];
            SceneObject row = container.Object.Children[i];
            GameAssetsManager.Instance.AssignSpriteUI(Frame(skill), row.Find("image")!.GetComponent<Image>()!);
            GameAssetsManager.Instance.AssignIcon(GearUtil.GetBattleSkillIconName(skill.skillName), row.Find("image/image")!.GetComponent<Image>()!);
            row.Find("text")!.GetComponent<Label>()!.Text = GearUtil.GetGearSkillText(skill);
        }
        rewardState = RewardState.Pending;
    }

    /// <summary>Only the last skill may lead to an offer of more, or several would open at once.</summary>
    private void TakeSkills()
    {
        // Cleared first, so another tap cannot take the skills again. Closing comes before
        // granting, so this popup's halt has ended when the last skill leads to an offer.
        canSkip = false;
        OnClose();
        for (int i = 0; i < arg.indexs.Count; i++)
        {
            BattleSystem.Instance.skillManager.OnSelectSkill(arg.skillArgs[arg.indexs[i]].skillName, i == arg.indexs.Count - 1);
        }
    }
}
