namespace Gridhold.Workshop;

/// <summary>
/// Finds its way outside battles as a sensible new player would: reads what is in front, follows the red dots, takes what
/// is offered, makes the gears stronger, and goes on to the next level. Like the hand in battles it only taps.
/// </summary>
public sealed partial class HomeHand
{
    private const int TIRED_LOOKS = 6;

    /// <summary>Seconds after which it's worth looking after the patrol.</summary>
    private const int PATROL = 3 * 3600;

    /// <summary>What didn't help is left alone until the next battle.</summary>
    private readonly HashSet<string> tried = [];

    private List<Button> buttons = [];

    /// <summary>How often the map was left for lack of energy.</summary>
    private int tiredLooks;

    /// <summary>More energy is needed for the next level.</summary>
    public bool IsTired { get; set; }

    /// <summary>There is something to do that takes no energy.</summary>
    public bool HasPlans => tiredLooks < TIRED_LOOKS && WantsChallenge();

    /// <summary>Accepts the help of the crew. Without, the way is longer.</summary>
    private bool TakesHelp { get; set; }

    private static UserData User => GameData.userData;

    /// <summary>Does the next thing at home. False when nothing can be touched.</summary>
    public bool Act(Bot bot)
    {
        TakesHelp = !bot.IsAlone;
        buttons = Player.Reachable<Button>();
        if (buttons.Count == 0) return false;
        // A lesson leaves one button free.
        if (TutSystem.Instance.currentTutName is not null) return TapAny(bot);
        string page = FrontPage();
        return page switch
        {
            "" => Game.Instance.CurrentState == GameStates.Home && AtLobby(bot),
            "ui_sector" => AtMap(bot),
            "popup_gear_info" => AtGear(bot),
            "popup_gear_edit" => AtTeam(bot),
            "ui_tavern" => AtTavern(bot),
            "ui_relic" => AtRelics(bot),
            "ui_shop" => TakeGifts(bot) || BuyOffer(bot) || (WantsStall() && Once(bot, "entrance_market")) || Tap(bot, "btnClose"),
            "ui_market" => TakeGifts(bot) || BuyStall(bot) || Tap(bot, "btnClose"),
            "ui_fund" => TakeGifts(bot) || Tap(bot, "btnClose"),
            "popup_fund" => Tap(bot, "objBtnClaim") || Tap(bot, "btnClose"),
            "ui_supply" => Once(bot, "btnStart") || Tap(bot, "btnClose"),
            "ui_ad_gear" => Tap(bot, "btnClaim") || Once(bot, "btnAds") || Tap(bot, "btnClose"),
            "popup_battle_resume" or "popup_tip" => Tap(bot, buttons[^1]),
            "popup_ad_ticket" => Tap(bot, "/ticket"),
            "popup_battle_revive" => Tap(bot, TakesHelp ? buttons[^1] : buttons[0]),
            "popup_battle_ad_skill" => Tap(bot, buttons.Find(button => button.Object.Name == "objClose" != TakesHelp)),
            "popup_add_energy" => AtEnergy(bot),
            "popup_buy_item" => Tap(bot, "btnBuy") || Tap(bot, "btnClose"),
            "ui_end" => (TakesHelp && Tap(bot, "objBtnClaimAd")) || Tap(bot, buttons.Find(static button => button.Object.Name == "objBtnClaim")),
            "ui_task" => Tap(bot, "objBtnClaim") || Tap(bot, "btnClaim") || TakeGifts(bot) || Tap(bot, "btnClose"),
            "ui_check_in" => Tap(bot, "btnClaim") || Tap(bot, "btnClose"),
            "ui_challenge" => AtChallenges(bot),
            "ui_tower" => AtTower(bot),
            "ui_ranking" => Once(bot, "btnReward") || Tap(bot, "btnClose"),
            "popup_rank_reward" => Tap(bot, "btnClaim") || TakeGifts(bot) || Tap(bot, "btnClose"),
            "ui_dungeon" => AtDungeons(bot),
            "popup_dungeon_info" => AtDungeon(bot),
            "ui_arena" => AtArena(bot),
            "ui_explore" => AtExploreMap(bot),
            "popup_explore_node_info" => Tap(bot, "btnConfirm"),
            "popup_pawn_edit" => AtFormation(bot),
            "popup_battle_bio" => Tap(bot, "popup_battle_bio/"),
            "ui_terminal" or "ui_handbook" or "ui_archives" => TakeGifts(bot) || Tap(bot, "btnClose"),
            "ui_mail" => Tap(bot, "objBtnReceive") || Tap(bot, "objBtnDefine") || Tap(bot, "btnReceiveAll") || Tap(bot, "btnClose"),
            "ui_rave_party" => AtParty(bot),
            "popup_activity_exchange" => AtExchange(bot),
            "popup_activity_task" or "popup_activity_pack" => Tap(bot, "btnClaim") || Tap(bot, "objClaim") || Tap(bot, "btnClose"),
            "ui_afk" => Once(bot, "btnClaim") || Tap(bot, "btnClose"),
            _ => Tap(bot, "objBtnConfirm") || Tap(bot, "btnClose") || TapAny(bot),
        };
    }

    /// <summary>After a battle everything is worth another look.</summary>
    public void Refresh() => tried.Clear();

    /// <summary>Hours later, with new energy.</summary>
    public void ComeBack()
    {
        Refresh();
        IsTired = false;
        challenges = tiredLooks = 0;
    }

    /// <summary>The page on top that can be touched; none where only the home pages are.</summary>
    private string FrontPage()
    {
        foreach (SceneObject group in (SceneObject[])[UIMain.Instance.groupPopup, UIMain.Instance.groupOverlay, UIMain.Instance.groupActive])
        {
            for (int i = group.Children.Count - 1; i >= 0; i--)
            {
                string path = group.Children[i].Path;
                if (buttons.Exists(button => button.Object.Path.StartsWith(path, StringComparison.Ordinal))) return group.Children[i].Name;
            }
        }
        return "";
    }

    private bool AtLobby(Bot bot)
    {
        if (IsThere("ui_mode_home_gear"))
        {
            // A new gear or star is shown off.
            if (buttons.TrueForAll(static button => button.Object.GetComponentInParent<GearItem>() is null && !button.Object.Path.Contains("tab_", StringComparison.Ordinal))) return TapAny(bot);
            if (buttons.Find(button => button.GetComponent<GearItem>() is not null && HasDot(button) && !tried.Contains(Key(button))) is { } card) return Once(bot, card);
            return (HasNewGear() && Once(bot, "ui_mode_home_gear/panel/button")) || Tap(bot, "tab_lobby");
        }
        if (IsThere("ui_mode_home_talent")) return AtTalents(bot);
        if (IsThere("ui_mode_home_loot")) return AtLoot(bot);
        if (IsThere("ui_mode_home_world") && SideModes().Any(mode => Enter(bot, mode))) return true;
        if (!IsThere("ui_mode_home_lobby")) return Tap(bot, "tab_lobby");
        if ((CanSummon() || WantsToken()) && Tap(bot, "entrance_tavern")) return true;
        if (buttons.Find(button => HasDot(button) && !tried.Contains(Key(button))) is { } dot) return Once(bot, dot);
        // Energy beyond a full bar would be lost.
        if (EnergySystem.Instance.GetCurrentEnergy() >= EnergySystem.Instance.GetUserMaxEnergy() && Once(bot, "objBottom")) return true;
        if (SideModes().Any(mode => tried.Add($"on the way to {mode}")) && Tap(bot, "tab_world")) return true;
        if ((WantsOffer() || WantsStall()) && Once(bot, "entrance_shop")) return true;
        return Tap(bot, "objBtnWarp") || Tap(bot, "objBtnPlay");
    }

    /// <summary>Coins become talents as long as they last.</summary>
    private bool AtTalents(Bot bot) =>
        Tap(bot, buttons.Find(static button => button.Object.Name == "objCostFooter" && HasDot(button))) || Tap(bot, "tab_lobby") || TapAny(bot);

    private bool AtMap(Bot bot)
    {
        if (buttons.Find(static button => button.GetComponent<SectorChestSlotView>() is not null && HasDot(button)) is { } chest) return Tap(bot, chest);
        if (User.userAFK.userAFKArgs.afkTime > PATROL && Once(bot, "btnPatrol")) return true;
        if (Tap(bot, "objWarp")) return true;
        IsTired = EnergySystem.Instance.GetCurrentEnergy() < UISector.LEVEL_ENERGY;
        // What takes no energy is worth another look, too.
        if (IsTired && !CanRefill() && tiredLooks++ < TIRED_LOOKS) Refresh();
        return IsTired && !CanRefill() ? Tap(bot, "btnClose") : Tap(bot, "objPlay");
    }

    private bool AtGear(Bot bot)
    {
        UIGearItemArgs card = GearSystem.Instance.uiGearItemArgs;
        if (card.levelData.level > 0 && card.levelData.count >= card.levelData.needCount && Tap(bot, "objLevelUp")) return true;
        if (Tap(bot, "objLevelCap")) return true;
        if (User.userItem.userItemDict.GetValueOrDefault(ConstantItem.TOKEN_STAR) >= card.starData.needCount && Tap(bot, "objStarUp")) return true;
        return Tap(bot, "btnClose") || TapAny(bot);
    }

    /// <summary>Opens all crates and takes the milestones, then looks after the relics.</summary>
    private bool AtLoot(Bot bot) =>
        Tap(bot, buttons.Find(static button => button.Object.Name is "objChest" or "objBtnOpen"))
        || Tap(bot, buttons.Find(static button => button.GetComponent<LootSlot>() is not null && HasDot(button)))
        || (buttons.Find(static button => button.GetComponent<PinButtonHandler>()?.pinNodeData == RelicPinHandler.RELIC_PIN_ID && HasDot(button)) is { } relics && Once(bot, relics))
        || Tap(bot, "tab_lobby");

    private bool AtRelics(Bot bot) =>
        Tap(bot, "objAction")
        || Tap(bot, buttons.Find(static button => button.GetComponent<RelicSlot>() is not null && HasDot(button)))
        || Tap(bot, "btnClose");

    /// <summary>Every key opens a tile.</summary>
    private bool AtParty(Bot bot) =>
        (Count(RavePartyActivity.KEY) > 0 && Tap(bot, buttons.Find(static button => button.GetComponent<RavePartySlot>() is not null && button.Object.Find("objLock")!.Active)))
        || Tap(bot, buttons.Find(static button => button.Object.Name == "objNextReward" && button.Object.Find("objNextGlow")!.Active))
        || TakeGifts(bot) || (WantsExchange() && Tap(bot, buttons.FindAll(static button => button.Object.Path.Contains("ui_rave_party/row", StringComparison.Ordinal)).ElementAtOrDefault(1))) || Tap(bot, "btnClose");

    private bool AtTeam(Bot bot) => Once(bot, "btnStrongest") || Tap(bot, "btnSave") || Tap(bot, "btnClose");

    /// <summary>Tokens go to the counter, gems into research.</summary>
    private bool AtTavern(Bot bot)
    {
        bool isForCounter = Count(ConstantItem.TOKEN_TAVERN) > 0 || WantsToken();
        if (!isForCounter && !CanSummon()) return Tap(bot, "btnClose");
        string button = isForCounter ? User.userTavern.recruitStage == 0 ? "objSummon" : "objGiveUp"
            : Count(ConstantItem.GEM) >= TavernUtil.conventionTenCost ? "drawTen" : "drawOne";
        bool isAtCounter = Find("researchTavern") is null;
        if (isAtCounter != isForCounter && buttons.FindAll(static tab => tab.Object.Path.Contains("footerSub", StringComparison.Ordinal)) is [var counter, var research, ..]) return Tap(bot, isForCounter ? counter : research);
        if (!Tap(bot, button)) bot.Wait(0.5);
        return true;
    }

    /// <summary>What costs nothing has a dot, and so has the tab that leads there.</summary>
    private bool TakeGifts(Bot bot) => buttons.Find(button => HasDot(button) && !tried.Contains(Key(button))) is { } gift && Once(bot, gift);

    private static bool CanSummon() =>
        GlobalFeatureData.CheckIsUnlock(FeatureType.Tavern)
        && (Count(ConstantItem.TOKEN_TAVERN) > 0 || User.userTavern.conventionAD == 0 || Count(ConstantItem.GEM) >= TavernUtil.conventionTenCost);

    /// <summary>Some gear is at home that is stronger than one of the team.</summary>
    private static bool HasNewGear()
    {
        int weakest = User.userGear.listEquipGear.Min(PowerSystem.Instance.GetGearPower);
        return User.userGear.dictGear.Keys.Any(gear => !User.userGear.listEquipGear.Contains(gear) && PowerSystem.Instance.GetGearPower(gear) > weakest);
    }

    private bool IsThere(string page) => buttons.Exists(button => button.Object.Path.Contains(page, StringComparison.Ordinal));

    /// <summary>Many cards share a path.</summary>
    private static string Key(Button button) => $"{button.Object.Path} {button.Object.SiblingIndex}";

    private static int Count(string item) => User.userItem.userItemDict.GetValueOrDefault(item);

    private static bool HasDot(Button button) => button.Object.Children.Any(HasDot);

    private static bool HasDot(SceneObject part) =>
        part.Active && (part.Name.Contains("pin", StringComparison.OrdinalIgnoreCase) || part.Children.Any(HasDot));

    private bool Once(Bot bot, string path) => Find(path) is { } button && Once(bot, button);

    private bool Once(Bot bot, Button button) => tried.Add(Key(button)) && Tap(bot, button);

    private bool Tap(Bot bot, string path) => Find(path) is { } button && Tap(bot, button);

    private Button? Find(string path) => buttons.Find(button => button.Object.Path.Contains(path, StringComparison.Ordinal));

    private static bool Tap(Bot bot, Button? button)
    {
        if (button is null) return false;
        bot.Tap(button);
        bot.Wait(0.6);
        return true;
    }

    private static bool TapAny(Bot bot)
    {
        bot.TapSomething();
        return true;
    }
}
