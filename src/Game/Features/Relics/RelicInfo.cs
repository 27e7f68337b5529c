/*
 * Fills the panel for one relic and passes its buttons on. Init keeps the slot args and draws what
 * stays the same, then RefreshStar draws what depends on stars and shards. A click on star up goes
 * to RelicSystem, which spends the shards, changes the args and raises an event; UIRelic answers
 * it with OnStarUp. Init must therefore come before any of the other methods.
 */
namespace Gridhold;

/// <summary>A closer look at a relic: what it does, what the next star brings, and the button for it.</summary>
public sealed class RelicInfo : Component
{
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly Label textRarity = null!;
    [Authored] private readonly Label textAttr = null!;
    [Authored] private readonly Label textAttrValue = null!;
    [Authored] private readonly Label textNextValue = null!;
    [Authored] private readonly Label textDetail = null!;
    [Authored] private readonly Label textShardCount = null!;
    [Authored] private readonly Label textStar = null!;
    [Authored] private readonly Label textNextStar = null!;
    [Authored] private readonly Image imgBg = null!;
    [Authored] private readonly Image imgIcon = null!;
    [Authored] private readonly Image imgShard = null!;
    [Authored] private readonly SceneObject objAction = null!;
    [Authored] private readonly SceneObject objFind = null!;
    [Authored] private readonly SceneObject objShards = null!;
    [Authored] private readonly SceneObject objNextAttr = null!;
    [Authored] private readonly SlicedBar fillBar = null!;
    [Authored] private readonly RelicStar relicStar = null!;
    [Authored] private readonly ParticleSystem burst = null!;

    /// <summary>
    /// The very object RelicSystem keeps in its lists, not a copy. SetStar changes it in place, so
    /// OnStarUp finds the new star and counts here without another Init.
    /// </summary>
    private RelicSlotViewArgs slotArgs = null!;

    public void Init(RelicSlotViewArgs args)
    {
        slotArgs = args;
        RelicData relic = args.relicData;
        textName.Text = LocalizationUtility.GetLocalization(relic.displayName);
        textRarity.Text = GearLooks.RarityText(relic.rarity);
        textRarity.Color = burst.Color = UtilityColor.Instance.GetRarityColor(relic.rarity);
        textDetail.Text = LocalizationUtility.GetLocalization(relic.description);
        textAttr.Text = RelicLooks.Effect(relic);
        GameAssetsManager.Instance.AssignSpriteUI(RelicLooks.Slot(relic.rarity), imgBg);
        GameAssetsManager.Instance.AssignIcon(relic.relicName, imgIcon);
        GameAssetsManager.Instance.AssignIcon(relic.relicName, imgShard);
        RefreshStar();
    }

    public void OnStarUp()
    {
        RefreshStar();
        AudioControl.Instance.PlaySFX("sfx_ui_starup");
        burst.Play();
        // A punch still running is brought to its end first, so quick star-ups don't start the
        // next one from a half-changed scale.
        Tween.Kill(imgBg.Object, complete: true);
        imgBg.Object.TweenPunchScale(0.2f, 0.5f);
    }

    private void RefreshStar()
    {
        // A locked relic has star -1. It is drawn with 0 stars, and the next value is then that of
        // star 1, the star an unlock gives.
        int star = Math.Max(0, slotArgs.star);
        bool isFull = star >= EventNameRelic.RELIC_STAR_MAX;
        relicStar.Init(star);
        RefreshAttrValue(star, textAttrValue, textStar);
        objNextAttr.Active = objShards.Active = !isFull;
        objAction.Active = !isFull && !slotArgs.isLocked && slotArgs.isReady;
        // Shown whenever shards are short, locked or not. A locked relic with enough shards gets
        // neither button, as it is unlocked from its card.
        objFind.Active = !isFull && !slotArgs.isReady;
        // There is no star after the last, so next value, shard count and bar are left alone.
        if (isFull) return;
        RefreshAttrValue(star + 1, textNextValue, textNextStar);
        textShardCount.Text = Utility.FormatTextColor(slotArgs.count, slotArgs.needCount);
        // The cast keeps the fraction: 30 of 40 shards gives 0.75, where whole division would give
        // 0. More shards than needed still fill the bar just once.
        fillBar.OnSetFill(Math.Min(1f, (float)slotArgs.count / slotArgs.needCount));
    }

    private void RefreshAttrValue(int star, Label value, Label stars)
    {
        stars.Text = $"x{star}";
        value.Text = RelicLooks.Value(slotArgs.relicData, star);
    }

    private void OnClickStarUp() => RelicSystem.Instance.OnClickStarUp(slotArgs);

    private void OnFind() => Object.GetComponentInParent<UIRelic>()!.OnFind();

    /// <summary>
    /// RelicSystem holds back sorting after a star-up until this call, so that the cards don't
    /// change places behind the open panel.
    /// </summary>
    private void OnClose()
    {
        Object.Active = false;
        RelicSystem.Instance.OnCloseInfo();
    }
}
