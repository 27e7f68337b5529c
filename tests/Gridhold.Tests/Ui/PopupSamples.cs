namespace Gridhold.Tests;

/// <summary>What popups and message boxes are opened with when they are only looked at.</summary>
internal static class PopupSamples
{
    private static readonly List<RewardArgs> rewards = [new() { reward = ConstantItem.COIN, num = 12000 }, new() { reward = ConstantItem.GEM, num = 50 }];

    /// <summary>The records that need something in them.</summary>
    private static readonly Dictionary<Type, Func<PopupArgs>> samples = new()
    {
        [typeof(PopupConfirm)] = static () => new PopupConfirmArgs { locKey = "popup/popup_change_language_content" },
        [typeof(PopupAccount)] = static () => PopupAccountArgs.Of(GameData.userData, GameData.userData),
        [typeof(PopupTip)] = static () => new PopupTipArgs { tipLocalKey = "msg/msg_delete_account" },
        [typeof(PopupBattleGearBranch)] = static () => new PopupBattleGearBranchArgs { gearOrigin = "101_gatling", gearBranch1 = "101_gatling_5_1", gearBranch2 = "101_gatling_5_2" },
        [typeof(PopupBattleGearInfo)] = static () => new PopupBattleGearInfoArgs { gearName = "102_missile", level = 2, gearType = GearType.Gear },
        [typeof(PopupBattleADFuncText)] = static () => new PopupBattleADFuncTextArgs { text = LocalizationUtility.GetLocalization("popup/battle/popup_battle_gear_refresh_info"), count = 1, maxCount = 1 },
        [typeof(PopupBattleRefreshChooseGear)] = static () => new PopupBattleRefreshChooseGearArgs { listGearName = ["202_drop_trooper", "108_flamethrower"], level = 2 },
        [typeof(PopupBattlePlayerUpgrade)] = static () => new PopupBattlePlayerUpgradeArgs { heroUpgradeDatas = [new HeroUpgradeData { displayName = "Attack Speed", upgradeLevel = 3 }] },
        [typeof(PopupBattleSkill)] = static () => new PopupBattleSkillArgs { listSkillName = ["skill_102_missile_01_1", "skill_basic_health_1", "skill_201_drone_02_1"] },
        [typeof(PopupBattleADSkill)] = static () => new PopupBattleADSkillArgs { listSkillName = ["skill_102_missile_01_1", "skill_basic_health_1"] },
        [typeof(PopupVideoInfo)] = static () => new PopupVideoInfoArgs { vedioName = "video_gear_101_gatling" },
        [typeof(BatchPopup)] = static () => new BatchPopupArgs { listPopupArgs = [new() { target = "popup_rate" }, new() { target = "popup_add_energy" }] },
        [typeof(PopupWallet)] = static () => new PopupWalletArgs { tokenList = [ConstantItem.ENERGY, ConstantItem.TOKEN_TAVERN] },
        [typeof(PopupBuyItem)] = static () => new PopupBuyItemArgs { rewardItemName = ConstantItem.TOKEN_TAVERN, costItemName = ConstantItem.COIN, costItemCount = 1000, limitCount = 99 },
        [typeof(PopupItemSelectInfo)] = static () => new PopupItemSelectInfoArgs { listItemViewSlotArgs = [new() { itemName = ConstantItem.COIN, num = 5 }] },
        [typeof(PopupBattleBaseUnlock)] = static () => new PopupBattleBaseUnlockArgs { battleBaseName = "battle_base_02" },
        [typeof(PopupIAPConfirm)] = static () => new PopupIAPConfirmArgs { textIapTitle = "Paket", iapData = GameData.allIap.dictIapData.Values.First(), listReward = rewards },
        [typeof(PopupActivityInfo)] = static () => new PopupActivityInfoArgs { title = LocalizationUtility.GetLocalization("event/rave_2"), info = LocalizationUtility.GetLocalization("event/rave_info", "") },
        [typeof(PopupGearViewInfo)] = static () => new PopupGearViewInfoArgs { uIGearItemArgs = GearSystem.Instance.uiGearItemArgs },
        [typeof(PopupGearViewEdit)] = static () => new PopupGearViewEditArgs { uiGearEditArgs = GearSystem.Instance.uiGearEditArgs },
        [typeof(PopupBattleBio)] = static () => new PopupBattleBioArgs { listBioName = ["unit_zreep_melee_1", "unit_zreep_boss_1"] },
        [typeof(PopupBattleBioInfo)] = static () => new PopupBattleBioInfoArgs { unitArgs = GameData.AllUnit.Values.First() },
        [typeof(PopupActiveSkillInfo)] = static () => new PopupActiveSkillInfolArgs { activeSkillName = "active_skill_base_02_01" },
        [typeof(PopupDungeonInfo)] = static () => new PopupDungeonInfoArgs { dungeonData = GameData.allDungeon.dictDungeonData["dungeon_01"] },
        [typeof(PopupExploreNodeInfo)] = static () => new PopupExploreNodeInfoArgs { rewards = rewards, exploreData = new() { nodeType = ExploreNodeType.Chest, searchTime = 1200 } },
        [typeof(PopupLevelInfo)] = static () => new PopupLevelInfoArgs { chapterID = 7, levelID = 5 },
        [typeof(PopupPawnInfo)] = static () => new PopupPawnInfoArgs { pawnArgs = new() { pawnData = GameData.allPawn.dictPawnData["pawn_202_drop_trooper"], levelArgs = new() { level = 37, needCount = 900, canUpgrade = true } } },
        [typeof(PopupFund)] = static () => new PopupFundArgs { fundArgs = FundSystem.Instance.Unlocked[0] },
        [typeof(PopupPromoCommon)] = static () => Promo("promo_gear_1"),
        [typeof(PopupPromoEndless)] = static () => Promo("promo_endless_1"),
        [typeof(PopupPawnEdit)] = static () => new PopupPawnEditArgs { uiPawnEditArgs = new UIPawnEditArgs { listPawn = [new() { pawnName = "pawn_101_gatling", level = 12, star = 2 }] } },
    };

    private static PopupPromoArgs Promo(string name)
    {
        GameData.userData.userPromo.dictPromo[name] = new() { endTime = -1 };
        if (PromoSystem.Instance.GetUnlockPromoName()[GameData.allPromo.dictPromoData[name].promoType].Count == 0) PromoSystem.Instance.Begin();
        return new() { promoNameList = [name] };
    }

    /// <summary>The popup's own record, by the name of its class with "Args" behind it, or a plain one.</summary>
    public static PopupArgs For(PopupBase popup, string address)
    {
        PopupArgs args;
        if (samples.TryGetValue(popup.GetType(), out Func<PopupArgs>? make)) args = make();
        else args = popup.GetType().Assembly.GetType($"{popup.GetType().FullName}Args") is { } type ? (PopupArgs)Activator.CreateInstance(type)! : new PopupArgs();
        args.target = address;
        return args;
    }

    public static MsgArgs For(MsgBase message, string address)
    {
        string text = LocalizationUtility.GetLocalization("msg/msg_delete_account");
        return message is MsgUpdate ? new MsgUpdateArgs { target = address, content = text } : new MsgArgs { target = address, content = text };
    }
}
