namespace Gridhold.Workshop;

/// <summary>Dungeons and the team that fights there.</summary>
public sealed partial class HomeHand
{
    private static bool HasKey() =>
        GlobalFeatureData.CheckIsUnlock(FeatureType.Dungeon) && (Count(ConstantItem.KEY_DUNGEON_1) > 0 || Count(ConstantItem.KEY_DUNGEON_2) > 0);

    /// <summary>Each boss once between two battles of the campaign.</summary>
    private bool AtDungeons(Bot bot)
    {
        Button? door = buttons.Find(button => button.GetComponent<DungeonSlotView>() is not null && !tried.Contains(Key(button)));
        // Behind each door is the same button.
        tried.RemoveWhere(static tapped => tapped.Contains("btnFight", StringComparison.Ordinal));
        return (HasKey() && door is not null && Once(bot, door)) || Tap(bot, "btnClose");
    }

    /// <summary>Fills the team before the first fight.</summary>
    private bool AtFormation(Bot bot)
    {
        UIPawnEditArgs team = PawnBattleSystem.Instance.uiPawnEditArgs;
        bool isFull = team.playerTeam.Count >= Math.Min(team.listPawn.Count, EventNamePawnBattle.EQUIP_SLOT_COUNT);
        if (Find("btnConfirm") is null) return Tap(bot, isFull ? "btnPlay" : "btnEdit");
        if (isFull) return Tap(bot, "btnConfirm");
        int next = team.listPawn.FindIndex(static pawn => !pawn.isSelected);
        return Tap(bot, buttons.Find(button => button.GetComponent<PawnEditSlot>() is not null && button.Object.SiblingIndex == next)) || Tap(bot, "btnClose");
    }
}
