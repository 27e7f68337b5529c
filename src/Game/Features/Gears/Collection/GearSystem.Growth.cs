namespace Gridhold;

/// <summary>Unlocks, levels, stars and the gem boxes that come with them.</summary>
public sealed partial class GearSystem
{
    private const int BoxGems = 5;
    private const int StarOfThirdBox = 3;

    /// <summary>Unlocks the gear for its shards. A gear the player has already costs nothing again.</summary>
    public void UnlockGear(string gearName)
    {
        if (userGear.IsGearUnlocked(gearName) || !cards.TryGetValue(gearName, out UIGearItemArgs? card) || card.IsOwned) return;
        ItemSystem.Instance.UseItem(ConstantItem.SHARD_GEAR_HEAD + gearName, card.levelData.needCount, () =>
        {
            AddGear(card);
            EventManager.TriggerEvent(EventNameGear.EVENT_GEAR_UNLOCK_UI, new UIGearUnlockArgs { gearName = gearName });
        }, null, LackItem);
    }

    /// <summary>Gives a gear that was earned elsewhere; whoever gives it also shows it.</summary>
    public void GrantGear(string gearName)
    {
        if (!userGear.IsGearUnlocked(gearName) && cards.TryGetValue(gearName, out UIGearItemArgs? card)) AddGear(card);
        needSort = true;
    }

    public void OnUpgrade(Action? onSuccess)
    {
        UIGearItemArgs card = uiGearItemArgs;
        if (card.isBranch || !userGear.dictGear.TryGetValue(card.gear.gearName, out UserGearArgs? saved)) return;
        ItemSystem.Instance.UseItem(ConstantItem.SHARD_GEAR_HEAD + card.gear.gearName, card.levelData.needCount, () =>
        {
            card.levelData.level = ++saved.level;
            card.levelData.count -= card.levelData.needCount;
            card.levelData.needCount = MetaFormula.GetGearUpgradeShardNeeded(saved.level);
            needSort = true;
            PowerSystem.Instance.ChangeGearPower(card.gear.gearName);
            onSuccess?.Invoke();
            EventManager.TriggerEvent(EventNameGear.EVENT_GEAR_INFO_LEVEL_CHANGE, card);
            ActionArgs.Raise(ActionType.GearUpgrade);
        }, null, LackItem);
    }

    public void OnStarUp()
    {
        UIGearItemArgs card = uiGearItemArgs;
        if (card.isBranch || card.starData.isMaxStar || !userGear.dictGear.TryGetValue(card.gear.gearName, out UserGearArgs? saved)) return;
        ItemSystem.Instance.UseItem(ConstantItem.TOKEN_STAR, card.starData.needCount, () =>
        {
            saved.star++;
            if (saved.star == StarOfThirdBox) AddBox(card.gear.gearName, 2);
            SetStar(card.starData, saved.star);
            needSort = true;
            PowerSystem.Instance.ChangeGearTeamPower();
            EventManager.TriggerEvent(EventNameGear.EVENT_GEAR_INFO_STAR_CHANGE, card);
            ActionArgs.Raise(ActionType.GearUpgrade);
        }, null, LackItem);
    }

    /// <summary>Claims a gem box of the gear that the player looks at.</summary>
    public void OnClickBoxReward(int selectIndex, Action? onSuccess)
    {
        string gearName = uiGearItemArgs.gear.gearName;
        if (!userGear.dictVolatileData.TryGetValue(gearName, out List<int>? boxes) || !boxes.Remove(selectIndex)) return;
        if (boxes.Count == 0) userGear.dictVolatileData.Remove(gearName);
        RewardSystem.Instance.OnReward([new RewardArgs { reward = ConstantItem.GEM, num = BoxGems }], RewardViewType.Overlay, null);
        onSuccess?.Invoke();
        ActionArgs.Raise(ActionType.GearUpgrade);
    }

    public void OnOpenVideo(Action? onSuccess) => onSuccess?.Invoke();

    private void AddGear(UIGearItemArgs card)
    {
        string gearName = card.gear.gearName;
        userGear.OnUnlockGear(gearName);
        ConfigGearData(card, userGear.dictGear[gearName]);
        userGear.dictVolatileData[gearName] = [0, 1];
        if (unlockSlot < EventNameGear.MAX_GEAR_EQUIP)
        {
            unlockSlot++;
            card.isEquiped = true;
            userGear.listEquipGear.Add(gearName);
        }
        PowerSystem.Instance.ChangeGearPower(gearName);
        ActionArgs.Raise(ActionType.GearUpdate);
    }

    private static void AddBox(string gearName, int box)
    {
        if (!userGear.dictVolatileData.TryGetValue(gearName, out List<int>? boxes)) userGear.dictVolatileData[gearName] = boxes = [];
        boxes.Add(box);
    }
}
