namespace Gridhold.Workshop;

/// <summary>Dungeons, the arena, the explore map, and the team that fights there.</summary>
public sealed partial class HomeHand
{
    /// <summary>The door that was opened last.</summary>
    private string dungeon = "";

    private static bool HasKey() =>
        GlobalFeatureData.CheckIsUnlock(FeatureType.Dungeon) && (Count(ConstantItem.KEY_DUNGEON_1) > 0 || Count(ConstantItem.KEY_DUNGEON_2) > 0);

    /// <summary>Where there is something to do now.</summary>
    private IEnumerable<FeatureType> SideModes()
    {
        if (HasKey()) yield return FeatureType.Dungeon;
        if (WantsTower()) yield return FeatureType.Tower;
        if (GlobalFeatureData.CheckIsUnlock(FeatureType.Arena) && Count(ConstantItem.TOKEN_PVP) > 0) yield return FeatureType.Arena;
        if (GlobalFeatureData.CheckIsUnlock(FeatureType.Explore)) yield return FeatureType.Explore;
        if (GlobalFeatureData.CheckIsUnlock(FeatureType.Ad_Gear) && AdGearSystem.Instance.OnCheckPin() > 0) yield return FeatureType.Ad_Gear;
        if (GlobalFeatureData.CheckIsUnlock(FeatureType.Ranking) && (RankingPinControl.GetPinActive(RankingType.Power) || RankingPinControl.GetPinActive(RankingType.Chapter))) yield return FeatureType.Ranking;
        // It costs no energy, so it fills the time until there is more.
        if (IsTired && WantsChallenge()) yield return FeatureType.Challenge;
    }

    /// <summary>The last places are below the others.</summary>
    private bool Enter(Bot bot, FeatureType mode)
    {
        Button? entrance = Scene.Current.FindAll<UIWorld>().SelectMany(static page => page.Object.GetComponentsInChildren<Button>())
            .FirstOrDefault(button => button.GetComponent<FeatureHandler>()?.feature == mode);
        if (entrance is null || tried.Contains(Key(entrance))) return false;
        if (!buttons.Contains(entrance)) bot.Reveal(entrance);
        return Once(bot, entrance);
    }

    /// <summary>Takes what the day has brought, then fights the weakest of those on offer, once between two battles of the campaign.</summary>
    private bool AtArena(Bot bot)
    {
        if (Tap(bot, "btnClaim")) return true;
        if (buttons.Find(static button => button.Object.Name == "btnReward" && HasActive(button, "objRewardReady")) is { } reward) return Tap(bot, reward);
        List<Button> fights = buttons.FindAll(static button => button.Object.Name == "btnFight");
        if (fights.Count == 0) return (Count(ConstantItem.TOKEN_PVP) > 0 && Once(bot, "btnPrepare")) || Tap(bot, "btnClose");
        return Tap(bot, fights.MinBy(static button => Power(button.Object.GetComponentInParent<ArenaViewPlayerSlot>()!)));

        static int Power(ArenaViewPlayerSlot slot) => int.Parse(slot.Object.GetComponentsInChildren<Label>().First(static label => label.Object.Name == "textPower").Text, System.Globalization.CultureInfo.InvariantCulture);
    }

    /// <summary>Scans every signal, sends the crew to the chests, fights each battle once, and asks for a new map when all is found.</summary>
    private bool AtExploreMap(Bot bot)
    {
        foreach (ExploreNodeView view in buttons.Select(static button => button.GetComponent<ExploreNodeView>()).OfType<ExploreNodeView>())
        {
            int index = view.Object.SiblingIndex;
            UserExploreData node = User.userExplore.listExplore[index];
            if (node.isCounting || !tried.Add($"signal {node.randomSeed} {node.isExplored} {node.isReadyToClaim}")) continue;
            bot.Tap(view);
            // A scan takes its time.
            bot.Wait(node.isExplored ? 0.6 : 2.6);
            return true;
        }
        return (User.userExplore.listExplore.TrueForAll(static node => node.isClear) && Tap(bot, "objRamain")) || Tap(bot, "btnClose");
    }

    private static bool HasActive(Button button, string part) => button.Object.Find(part) is { Active: true };

    /// <summary>Each boss once between two battles of the campaign.</summary>
    private bool AtDungeons(Bot bot)
    {
        Button? door = buttons.Find(button => button.GetComponent<DungeonSlotView>() is not null && !tried.Contains(Key(button)));
        // Behind each door is the same button.
        tried.RemoveWhere(static tapped => tapped.Contains("btnFight", StringComparison.Ordinal));
        if (!HasKey() || door is null) return Tap(bot, "btnClose");
        dungeon = "dungeon " + Key(door);
        return Once(bot, door);
    }

    /// <summary>A boss that was too strong lately is left alone, and the one below it swept.</summary>
    private bool AtDungeon(Bot bot)
    {
        if (!HasKey()) return Tap(bot, "btnClose");
        if (!IsWorthTrying(dungeon)) return Once(bot, "objBtnSweep") || Tap(bot, "btnClose");
        trials[dungeon] = PowerSystem.Instance.totalAllPower;
        return Tap(bot, "btnFight");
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
