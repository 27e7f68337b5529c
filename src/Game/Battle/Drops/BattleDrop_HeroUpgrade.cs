/*
 * Offers a choice of upgrades once a picker has stayed near for StayTime seconds. OnPickUp only
 * remembers the picker and shows a line to it; BattleUpdate counts the time, grows the object and
 * finally calls OnHandleBattleDrop. That opens the popup, whose callback gives the chosen upgrade
 * to the picker's unit.
 */
namespace Gridhold;

/// <summary>Supplies that a hero has to stand by for a while.</summary>
public sealed class BattleDrop_HeroUpgrade : BattleDropBase
{
    public float StayTime = 3f;

    private HeroUpgradeData[] heroUpgrades = [];
    private BattleDropPicker? picker;
    private LineRenderer? visualizer;
    private float stayTimer;
    /// <summary>
    /// Set when the time is full; from then on the picker is kept and the timer rests.
    /// </summary>
    private bool picked;

    public override BattleDropBase Init()
    {
        Object.LocalScale = new Vector2(0.35f);
        visualizer = AddComponent<LineRenderer>();
        visualizer.UseWorldSpace = true;
        // Two points have to exist from the start, because BattleUpdate writes to them by index.
        visualizer.Points.AddRange([Object.Position, Object.Position]);
        visualizer.Width = 0.1f;
        visualizer.Enabled = false;
        return base.Init();
    }

    public override void OnPickUp(BattleDropPicker? picker)
    {
        this.picker = picker;
        ShowLine(true);
    }

    public override void OnDiscard(BattleDropPicker picker)
    {
        ShowLine(false);
        // Once the supplies are won the picker must stay known, since the popup's callback needs
        // it even if the hero has walked off.
        if (!picked) this.picker = null;
    }

    public override void BattleUpdate()
    {
        if (picked || !Alive(picker)) return;
        // Leaving does not reset the timer: after 2 of 3 seconds, one more second on return is
        // enough.
        stayTimer += GameTime.Delta;
        // Grows from half to full size while the time runs; at 1.5 of 3 seconds the scale is 0.75.
        Object.LocalScale = new Vector2(0.5f + (0.5f * Math.Clamp(stayTimer / StayTime, 0f, 1f)));
        if (visualizer is not null)
        {
            visualizer.Points[0] = Object.Position;
            visualizer.Points[1] = picker.Object.Position;
        }
        if (stayTimer < StayTime) return;
        picked = true;
        EnableCollider(false);
        OnHandleBattleDrop();
    }

    public override void OnHandleBattleDrop()
    {
        base.OnHandleBattleDrop();
        // Kept in the field because the popup answers with an index into this array.
        heroUpgrades = BattleDropSystem.Instance.GetHeroUpgradesFromDeck(PopupBattlePlayerUpgradeArgs.UPGRADE_COUNT);
        PopupManager.Instance.OnPopup(new PopupBattlePlayerUpgradeArgs
        {
            target = "popup_battle_player_upgrade",
            heroUpgradeDatas = heroUpgrades,
            chooseCallback = OnSelectHeroUpgrade,
        });
    }

    private void OnSelectHeroUpgrade(int index)
    {
        // If the unit is gone by the time of the choice, the upgrade is dropped.
        if (Alive(picker?.self)) picker.self.heroUpgradeHandler.PushUpgrade(heroUpgrades[index], BattleDropSystem.Instance.OnPickUpgradeUpdate);
        heroUpgrades = [];
    }

    private void ShowLine(bool isShown)
    {
        if (visualizer is not null) visualizer.Enabled = isShown;
    }
}
