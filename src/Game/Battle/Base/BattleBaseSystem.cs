/*
 * Keeps the unlocked bases and the equipped one in the user data. Init gives a player without
 * bases the default one, OnUnlockBase adds a base, and OnSelectBase equips a base only if it is on
 * the list. Unlocking does not equip.
 */
namespace Gridhold;

/// <summary>The bases a player owns, and the one that fights.</summary>
public sealed class BattleBaseSystem : Singleton<BattleBaseSystem>
{
    public const string BASE_NAME_DEFAULT = "battle_base_01";

    private static UserBattleBase UserBattleBase => GameData.userData.userBattleBase;

    public void Init()
    {
        if (UserBattleBase.listUnlockedBase.Count == 0)
        {
            UserBattleBase.listUnlockedBase.Add(BASE_NAME_DEFAULT);
            UserBattleBase.equippedBase = BASE_NAME_DEFAULT;
        }
        // Covers user data that lists bases but names none as equipped.
        if (string.IsNullOrEmpty(UserBattleBase.equippedBase)) UserBattleBase.equippedBase = BASE_NAME_DEFAULT;
    }

    public void OnUnlockBase(string baseName)
    {
        // Returns before UseItem, so an owned base is not paid for again.
        if (UserBattleBase.listUnlockedBase.Contains(baseName)) return;
        BattleBaseArgs row = GameData.AllBattleBase[baseName];
        if (string.IsNullOrEmpty(row.unlockItemName)) Unlock();
        else ItemSystem.Instance.UseItem(row.unlockItemName, row.unlockCost, Unlock, null, "tip/tip_lack_item");

        // Records the base before the popup and the event, so whoever reacts to them finds it
        // owned.
        void Unlock()
        {
            UserBattleBase.listUnlockedBase.Add(baseName);
            PopupManager.Instance.OnPopup(new PopupBattleBaseUnlockArgs { target = "popup_battle_base_unlock", battleBaseName = baseName });
            EventManager.TriggerEvent(EventNameAction.EVENT_ON_ACTION, new ActionArgs { action = ActionType.BattleBaseUnlock });
        }
    }

    public void OnSelectBase(string baseName)
    {
        if (UserBattleBase.listUnlockedBase.Contains(baseName)) UserBattleBase.equippedBase = baseName;
    }
}
