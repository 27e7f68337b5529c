namespace Gridhold;

/// <summary>Which gear the player looks at, and the way to its neighbours and branches.</summary>
public sealed partial class GearSystem
{
    /// <summary>The place of the shown gear in the list that the arrows walk.</summary>
    public int infoIndex { get; private set; }

    /// <summary>The popup was opened from the team, so the arrows walk the team.</summary>
    public bool clickEquiped { get; private set; }

    /// <summary>A gear that can be unlocked is; any other opens.</summary>
    public void OnClickGear(UIGearItemArgs gearArgs)
    {
        if (!gearArgs.IsOwned && gearArgs.levelData.count >= gearArgs.levelData.needCount)
        {
            UnlockGear(gearArgs.gear.gearName);
            editChange = needSort = true;
            RefreshUI(true);
            return;
        }
        OpenPopupInfo(gearArgs);
    }

    public void OnClickGearInfo(string gearName)
    {
        if (cards.TryGetValue(gearName, out UIGearItemArgs? card)) OpenPopupInfo(card);
    }

    public void OnCLickEquiped(string gearName)
    {
        if (!cards.TryGetValue(gearName, out UIGearItemArgs? card)) return;
        Open(card, fromTeam: true, uiGearArgs.listEquipGears.FindIndex(slot => slot.gearName == gearName));
    }

    public void OpenPopupInfo(UIGearItemArgs gearArgs) => Open(gearArgs, fromTeam: false, uiGearArgs.listGears.IndexOf(gearArgs));

    public void OnClickInfoLeft() => Step(-1);

    public void OnClickInfoRight() => Step(1);

    public void OnClickBranch(string gearName)
    {
        if (!GameData.AllGear[GearType.GearBranch].TryGetValue(gearName, out GearArgs? branch)) return;
        Look(new UIGearItemArgs
        {
            gear = branch,
            isBranch = true,
            levelData = uiGearItemArgs.levelData,
            starData = uiGearItemArgs.starData,
            listSkill = SkillsOf(gearName),
        });
    }

    /// <summary>From a branch the way leads back to its gear; from there, out.</summary>
    public void OnCloseInfo(Action? onSuccess)
    {
        if (uiGearItemArgs.isBranch)
        {
            Look(cards[GearUtil.GetBaseGearName(uiGearItemArgs.gear.gearName)]);
            return;
        }
        RefreshUI(true);
        onSuccess?.Invoke();
    }

    private void Open(UIGearItemArgs card, bool fromTeam, int index)
    {
        clickEquiped = fromTeam;
        infoIndex = Math.Max(0, index);
        uiGearItemArgs = card;
        card.levelData.count = ShardsOf(card.gear.gearName);
        PopupManager.Instance.OnPopup(new PopupGearViewInfoArgs { target = "popup_gear_info", uIGearItemArgs = card });
    }

    private void Step(int by)
    {
        int count = clickEquiped ? uiGearArgs.listEquipGears.Count : uiGearArgs.listGears.Count;
        infoIndex = (infoIndex + by + count) % count;
        Look(clickEquiped ? cards[uiGearArgs.listEquipGears[infoIndex].gearName] : uiGearArgs.listGears[infoIndex]);
    }

    private void Look(UIGearItemArgs card)
    {
        uiGearItemArgs = card;
        EventManager.TriggerEvent(EventNameGear.EVENT_GEAR_INFO_REFRESH_UI, card);
    }
}
