namespace Gridhold;

/// <summary>For the developers' tools.</summary>
public sealed partial class GearSystem
{
    public void OnDebugGetGear() => RewardSystem.Instance.OnReward(
        [.. GameData.AllGear[GearType.Gear].Keys.Select(static gearName => new RewardArgs { reward = ConstantItem.SHARD_GEAR_HEAD + gearName, num = 10000 })], RewardViewType.Overlay, null);

    /// <summary>Raises the shown gear to the highest level that its stars allow, for nothing.</summary>
    public void OnDebugUpgrade(Action? onSuccess)
    {
        UIGearItemArgs card = uiGearItemArgs;
        if (!userGear.dictGear.TryGetValue(card.gear.gearName, out UserGearArgs? saved))
        {
            TipManager.Instance.OnTip("Only gears that the player has can grow");
            return;
        }
        saved.level = MetaFormula.GetGearUpgradeNeedLevel(saved.star);
        ConfigGearData(card, saved);
        needSort = true;
        PowerSystem.Instance.ChangeGearPower(card.gear.gearName);
        onSuccess?.Invoke();
        EventManager.TriggerEvent(EventNameGear.EVENT_GEAR_INFO_LEVEL_CHANGE, card);
        ActionArgs.Raise(ActionType.GearUpgrade);
    }
}
