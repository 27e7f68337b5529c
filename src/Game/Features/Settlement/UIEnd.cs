/*
 * Presents a settled battle and turns the player's choice into one claim. EndSystem opens the page
 * and then raises the init event; OnInitUI resets what the last battle left behind, and the Fill
 * routine reveals rewards, advice and buttons in turn. The buttons end in Claim, which calls
 * EndSystem.OnClaim and closes the page. The number in shown ties a running ad to the battle it
 * was started for.
 */
using System.Collections;

namespace Gridhold;

/// <summary>The page after a battle. It can only be left by claiming what the battle has brought.</summary>
public sealed class UIEnd : UIBase
{
    private const float REVEAL_STEP = 0.1f;
    private const float CLAIM_DELAY = 1f;
    private const float REWARD_HEIGHT = 420f;
    private const float REWARD_ROW = 220f;
    private const float COUNT_SECONDS = 0.6f;

    [Authored] private readonly SceneObject objWin = null!;
    [Authored] private readonly SceneObject objLose = null!;
    [Authored] private readonly ItemViewSlot slotTemplate = null!;
    [Authored] private readonly SceneObject groupItem = null!;
    [Authored] private readonly SceneObject objBtnClaim = null!;
    [Authored] private readonly Label textClaim = null!;
    [Authored] private readonly SceneObject objBtnClaimAd = null!;
    [Authored] private readonly Label textAdvice = null!;
    [Authored] private readonly SceneObject scrollReward = null!;
    [Authored] private readonly SceneObject objBtnGears = null!;
    [Authored] private readonly EndBattleView viewBattle = null!;
    [Authored] private readonly EndDefeatView viewDefeat = null!;

    private AudioEndHandler audioHandler = null!;
    /// <summary>
    /// Kept so that a reveal still running can be stopped when the next battle is shown.
    /// </summary>
    private Routine? filling;
    /// <summary>
    /// True when EndDefeatView names the enemy that did the most damage; the general advice then
    /// stays away.
    /// </summary>
    private bool isExplained;

    /// <summary>With less than a merge for each wave, nothing else helps as much.</summary>
    private bool isMergeAdvised;

    /// <summary>Counts the battles shown, so that an ad that ends late doesn't claim the next one.</summary>
    private int shown;

    protected override void OnCreate()
    {
        EventManager.StartListening<UIEndArgs>(EndEventName.EVENT_END_INIT_UI, OnInitUI);
        audioHandler = GetComponent<AudioEndHandler>()!;
    }

    private void OnInitUI(UIEndArgs args)
    {
        shown++;
        objWin.Active = args.isWin;
        objLose.Active = !args.isWin;
        // Everything that Fill reveals later starts hidden, as the page may still be in the state
        // of the last battle.
        textAdvice.Object.Active = false;
        objBtnClaim.Active = objBtnClaimAd.Active = objBtnGears.Active = false;
        viewDefeat.Object.Active = false;
        scrollReward.Rect!.SizeDelta = new Vector2(scrollReward.Rect.SizeDelta.X, REWARD_HEIGHT);
        bool isShipLost = !args.isWin && Game.Instance.CurrentState == GameStates.Battle;
        // viewDefeat.Init runs only for a lost chapter battle. It returns false when no damage by
        // a known unit is recorded.
        isExplained = isShipLost && viewDefeat.Init();
        // Makes room for the explanation: 420 - (420 - 220) leaves a height of 220. The full
        // height is set above, so the cut doesn't add up from battle to battle.
        if (isExplained) scrollReward.Rect.SizeDelta -= new Vector2(0f, REWARD_HEIGHT - REWARD_ROW);
        // 4 merges by wave 5 bring the advice; 5 merges by wave 5 don't.
        isMergeAdvised = isShipLost && BattleData.mergeCount < BattleData.currentWave;
        bool isCrewFight = Game.Instance.CurrentState == GameStates.PawnBattle;
        textAdvice.Text = LocalizationUtility.GetLocalization(
            isCrewFight ? "page/end/advice_crew" : isMergeAdvised ? "page/end/advice_merge" : "page/end/advice");
        textClaim.Text = LocalizationUtility.GetLocalization(args.listRewardArgs.Count > 0 ? "generic/collect" : "generic/continue");
        viewBattle.Init();
        if (args.isWin) audioHandler.OnSFXVictory();
        else audioHandler.OnSFXDefeat();
        groupItem.DestroyChildren();
        // Otherwise the old routine would go on adding its slots to the emptied group.
        filling?.Stop();
        filling = StartRoutine(Fill(args));
    }

    /// <summary>The rewards come one by one, each after a longer breath, then the ways out.</summary>
    private IEnumerator Fill(UIEndArgs args)
    {
        float delay = 0f;
        foreach (RewardArgs reward in args.listRewardArgs)
        {
            ItemViewSlot slot = slotTemplate.Clone(groupItem);
            slot.Init(reward.reward, reward.num);
            Tween.Count(0, reward.num, COUNT_SECONDS, slot.SetNum).SetTarget(slot).SetRealTime();
            AudioControl.Instance.PlaySFX(GameData.allItem.dictItemData.GetValueOrDefault(reward.reward)?.sfxDrop);
            // The pauses grow by 0.1: three rewards wait 0.1, 0.2 and 0.3 seconds, 0.6 in all, and
            // the claim button follows one second later.
            delay += REVEAL_STEP;
            yield return Pause.Game(delay);
        }
        // A win shows no advice, since isMergeAdvised needs a lost ship. A lost pawn battle does,
        // as isExplained is false there.
        textAdvice.Object.Active = isMergeAdvised || (!args.isWin && !isExplained);
        // The offer to double comes up one CLAIM_DELAY before the plain claim.
        objBtnClaimAd.Active = args.canTakeAD;
        yield return Pause.Game(CLAIM_DELAY);
        objBtnClaim.Active = true;
        objBtnGears.Active = !args.isWin;
    }

    private void OnClaim() => Claim(1);

    private void OnClaimToGears()
    {
        // The claim has to leave the battle before the gears open. With returns false, the page
        // that the battle was started from doesn't open as well.
        Claim(1, returns: false);
        GearSystem.Instance.Open();
    }

    private void OnAdClaim()
    {
        // Remembers which battle the ad is for. If it starts at 3 and the player claims meanwhile,
        // shown is 4 when the ad ends, and the callback does nothing.
        int battle = shown;
        AdsManager.Instance.OnVideoAdSkippable(GameData.allAd.dictAdData[AdType.BattleEndBonus], () =>
        {
            if (battle == shown) Claim(2);
        });
    }

    private void Claim(int multiplier, bool returns = true)
    {
        // Raised before paying, so that an ad callback still on its way no longer matches.
        shown++;
        EndSystem.Instance.OnClaim(multiplier, returns);
        CloseUI();
    }
}
