using System.Collections;

namespace Gridhold;

/// <summary>The page after a battle. It can only be left by claiming what the battle has brought.</summary>
public sealed class UIEnd : UIBase
{
    private const float REVEAL_STEP = 0.1f;
    private const float CLAIM_DELAY = 1f;
    private const float COUNT_SECONDS = 0.6f;

    [Authored] private readonly SceneObject objWin = null!;
    [Authored] private readonly SceneObject objLose = null!;
    [Authored] private readonly ItemViewSlot slotTemplate = null!;
    [Authored] private readonly SceneObject groupItem = null!;
    [Authored] private readonly SceneObject objBtnClaim = null!;
    [Authored] private readonly SceneObject objBtnClaimAd = null!;
    [Authored] private readonly SceneObject textAdvice = null!;
    [Authored] private readonly EndBattleView viewBattle = null!;

    private AudioEndHandler audioHandler = null!;
    private Routine? filling;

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
        textAdvice.Active = false;
        objBtnClaim.Active = objBtnClaimAd.Active = false;
        viewBattle.Init();
        if (args.isWin) audioHandler.OnSFXVictory();
        else audioHandler.OnSFXDefeat();
        groupItem.DestroyChildren();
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
            delay += REVEAL_STEP;
            yield return Pause.Game(delay);
        }
        textAdvice.Active = !args.isWin;
        objBtnClaimAd.Active = args.canTakeAD;
        yield return Pause.Game(CLAIM_DELAY);
        objBtnClaim.Active = true;
    }

    private void OnClaim() => Claim(1);

    private void OnAdClaim()
    {
        int battle = shown;
        AdsManager.Instance.OnVideoAdSkippable(GameData.allAd.dictAdData[AdType.BattleEndBonus], () =>
        {
            if (battle == shown) Claim(2);
        });
    }

    private void Claim(int multiplier)
    {
        shown++;
        EndSystem.Instance.OnClaim(multiplier);
        CloseUI();
    }
}
