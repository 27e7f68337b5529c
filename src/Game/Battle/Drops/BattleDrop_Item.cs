/*
 * Waits pickDelay seconds, then picks itself up and adds its item to the run's rewards.
 * SetItemType must name the item before that.
 */
namespace Gridhold;

/// <summary>An item that collects itself after a moment.</summary>
public sealed class BattleDrop_Item : BattleDropBase
{
    public string itemKey = "";
    public float pickDelay = 1f;
    private float pickTimer;

    public void SetItemType(string itemKey) => this.itemKey = itemKey;

    public override void BattleUpdate()
    {
        if (isPicked) return;
        pickTimer += GameTime.Delta;
        // No picker is involved, hence null; isPicked stops the timer once the drop is taken.
        if (pickTimer > pickDelay) OnPickUp(null);
    }

    public override void OnHandleBattleDrop()
    {
        base.OnHandleBattleDrop();
        BattleDropSystem.Instance.AddItemToData(itemKey, BattleFormula.GetItemMultiplier(itemKey));
    }
}
