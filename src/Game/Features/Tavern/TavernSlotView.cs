/*
 * Draws one tavern slot and plays its animations. Init lays everything out at once; ChangeSlot
 * only stores the new slot and starts the turn, and OnChangeAnimationEnd then calls Init to draw
 * it. ChangeNum counts the offered shards to another ratio, while OnAnimationGainShard runs
 * granted shards into the player's bar. The bar is measured against need, which Init sets, so Init
 * has to come before the gain.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>A slot on the counter: the gear, its shards, and how far the player's own are.</summary>
public sealed class TavernSlotView : Component
{
    private const float COUNT_SECONDS = 0.5f;
    private const float GAIN_SECONDS = 1f;

    [Authored] private readonly Image imgItem = null!;
    [Authored] private readonly Image imgShard = null!;
    [Authored] private readonly Image imgHaveShard = null!;
    [Authored] private readonly Image imgLight = null!;
    [Authored] private readonly Image imgBase = null!;
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly Label textShardNum = null!;
    [Authored] private readonly Label textBar = null!;
    [Authored] private readonly SceneObject objGot = null!;
    [Authored] private readonly SceneObject objNew = null!;
    [Authored] private readonly SceneObject objShard = null!;
    [Authored] private readonly SceneObject objDim = null!;
    [Authored] private readonly SlicedBar imgBar = null!;
    [Authored] private readonly Animator animator = null!;
    [Authored] private readonly ParticleSystem burst = null!;

    private TavernSlot slotArgs = new();
    private int ratio = 1;
    /// <summary>
    /// Shards for the next step: to unlock a new gear, or to raise one the player owns.
    /// </summary>
    private int need;
    /// <summary>
    /// Kept so that Init or a newer count can stop the one still running.
    /// </summary>
    private Tween valueTween;

    /// <summary>The slot stands there, open to be summoned.</summary>
    public Action? callback { get; set; }

    /// <summary>
    /// Worked out on each read, so it follows the ratio and the bonus.
    /// </summary>
    private int Shards => GetShards(ratio);

    private int Held => ItemSystem.Instance.GetItemNum(ConstantItem.SHARD_GEAR_HEAD + slotArgs.itemName);

    public void Init(TavernSlot slot, int ratio)
    {
        (slotArgs, this.ratio) = (slot, ratio);
        // A count still running would write its old numbers over the new slot's. Its closing step,
        // which shrinks the text, is lost with it, so the scale is set back by hand.
        valueTween.Kill();
        textShardNum.Object.LocalScale = Vector2.One;
        string rarity = slot.rarity.ToString().ToLowerInvariant();
        ShowNumber(Shards);
        textName.Text = GearUtil.GetGearName(slot.itemName, false);
        GameAssetsManager.Instance.AssignIcon("gear_set_" + slot.itemName, imgItem);
        GameAssetsManager.Instance.AssignIcon("shared_shard_" + rarity, imgShard);
        GameAssetsManager.Instance.AssignIcon("shared_shard_" + rarity, imgHaveShard);
        GameAssetsManager.Instance.AssignSpriteUI("ui_tavern_fx_glow_" + rarity, imgLight);
        GameAssetsManager.Instance.AssignSpriteUI(Utility.GetRarityFrameName(slot.rarity), imgBase);
        burst.Color = UtilityColor.Instance.GetRarityColor(slot.rarity);
        objGot.Active = slot.isReceived;
        objShard.Active = !slot.isReceived;
        objNew.Active = slot.isNew;
        // Level 1 steps in for a gear that isn't in the dictionary; the level matters only if the
        // slot isn't new.
        int level = GameData.userData.userGear.dictGear.GetValueOrDefault(slot.itemName)?.level ?? 1;
        need = slot.isNew ? MetaFormula.GetUnlockNeedCount(slot.rarity) : MetaFormula.GetGearUpgradeShardNeeded(level);
        ShowHeld(Held);
        imgBar.OnSetFill(Share(Held));
    }

    /// <summary>Turns over to another gear.</summary>
    public void ChangeSlot(TavernSlot slot, int ratio)
    {
        // An inactive object plays no animation, so the end of the turn would not come and the
        // slot would keep its old look.
        if (!Object.ActiveInHierarchy)
        {
            Init(slot, ratio);
            return;
        }
        (slotArgs, this.ratio) = (slot, ratio);
        // Hidden during the turn; Init decides on them again for the new gear.
        objGot.Active = objNew.Active = objShard.Active = false;
        animator.SetTrigger("OnChange");
        SetClosed();
    }

    /// <summary>
    /// Copies isReceived to the animator, so it has to be called again after that flag changes.
    /// </summary>
    public void SetClosed() => animator.SetBool("IsClose", slotArgs.isReceived);

    /// <summary>Counts to the shards of another ratio.</summary>
    public void ChangeNum(int newRatio)
    {
        // Read before the ratio changes, since Shards depends on it. With 4 shards and no bonus,
        // going from ratio 1 to 3 counts from 4 to 12.
        int from = Shards;
        ratio = newRatio;
        if (from != Shards) StartValueAnimation(Shards, from);
    }

    /// <summary>One slot in the light, or all.</summary>
    public void LightUp(bool isOn)
    {
        objDim.Active = !isOn;
        imgLight.Object.Active = isOn;
    }

    /// <summary>The light has stopped here.</summary>
    public void OnClaimFX()
    {
        UtilityHaptic.Haptic(HapticTypes.Selection);
        objGot.Active = true;
        objShard.Active = false;
        burst.Play();
        imgItem.Object.TweenPunchScale(new Vector2(0.35f), 0.6f);
    }

    /// <summary>The shards, already granted, run into the bar.</summary>
    public void OnAnimationGainShard(int rewardNum, Action onDone)
    {
        // The start is worked back from the new total: 30 held after a gain of 12 counts from 18
        // to 30.
        int end = Held;
        int start = end - rewardNum;
        animator.SetTrigger("OnClose");
        imgBar.OnSetFill(Share(end), GAIN_SECONDS);
        Tween.Count(0, rewardNum, GAIN_SECONDS, gained => ShowHeld(start + gained)).SetEase(Ease.Linear).SetTarget(this).OnComplete(onDone);
    }

    /// <summary>
    /// The bonus is added once and not multiplied: bonus 2, ratio 3 and 5 shards make 17. The cast
    /// drops a fraction of the bonus.
    /// </summary>
    private int GetShards(int ratio) => (int)GlobalBonusData.tavernCountBonus + (ratio * slotArgs.shardNum);

    /// <summary>
    /// Stays at 1 when more is held than needed, such as 15 of 10.
    /// </summary>
    private float Share(int held) => Math.Clamp((float)held / need, 0f, 1f);

    private void ShowNumber(int shards) => textShardNum.Text = string.Create(CultureInfo.InvariantCulture, $"X {shards}");

    private void ShowHeld(int held) => textBar.Text = string.Create(CultureInfo.InvariantCulture, $"{held}/{need}");

    private void StartValueAnimation(int newValue, int currentValue)
    {
        valueTween.Kill();
        SceneObject text = textShardNum.Object;
        text.TweenScale(1.5f, COUNT_SECONDS).SetEase(Ease.OutBack);
        // The text grows during the count and shrinks back only once the count completes.
        valueTween = Tween.Count(currentValue, newValue, COUNT_SECONDS, ShowNumber).SetTarget(this)
            .OnComplete(() => text.TweenScale(1f, COUNT_SECONDS).SetEase(Ease.OutBack));
    }

    private void OnShowAnimationEnd() => callback?.Invoke();

    private void OnChangeAnimationEnd() => Init(slotArgs, ratio);
}
