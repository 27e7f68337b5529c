/*
 * Runs the research tab, where Research.isLimit tells which pool is open. InitResearchData has to
 * load the limited pool before its time is shown or gears are drawn from it. OnResearch settles
 * the price, GetReward draws and grants, and OnSwitchResearch copies the saved counters from
 * userTavern into the arguments and sends them to the page. A wish takes two steps: OnSelect works
 * out whether it is allowed and what is on offer, and OnSelectGear relies on that result.
 */
namespace Gridhold;

/// <summary>Research: draws from a lasting and a limited pool, every so often tripled, and a wish for the patient.</summary>
public sealed partial class TavernSystem
{
    private const string LIMIT_TAVERN = "tavern_test";
    private const int WISH_COST = 100;

    private UIReserchTavernArgs Research => uiTavernArgs.researchArgs;

    /// <summary>Fills the research tab with one of the pools.</summary>
    public void OnSwitchResearch(bool isLimit)
    {
        Research.isLimit = isLimit;
        // Asked for the lasting pool too; the call also renews an end time that has run out.
        Research.remainSec = GetLimitSeconds();
        (Research.researchCount, Research.researchSelectCount, Research.isAD) = isLimit
            ? (userTavern.limitCount, userTavern.limitSelectCount, userTavern.limitAD == 1)
            : (userTavern.conCount, userTavern.conSelectCount, userTavern.conventionAD == 1);
        EventManager.TriggerEvent(EventNameTavern.EVENT_RESEARCH_TAVERN_REFRESH_UI, Research);
    }

    /// <summary>One draw or ten. The first single draw of a day is free.</summary>
    public void OnResearch(int count)
    {
        // Research.isAD was copied from the saved flag by OnSwitchResearch. GetReward ends with
        // that call, so the next single draw is charged.
        if (count == 1 && !Research.isAD)
        {
            if (Research.isLimit) userTavern.limitAD = 1;
            else userTavern.conventionAD = 1;
            GetReward(1);
            return;
        }
        // Any count but 1 costs the price of ten, so callers should pass only 1 or 10.
        int cost = (Research.isLimit, count) switch
        {
            (true, 1) => TavernUtil.limitOneCost,
            (true, _) => TavernUtil.limitTenCost,
            (false, 1) => TavernUtil.conventionOneCost,
            (false, _) => TavernUtil.conventionTenCost,
        };
        // The draws wait in the callback, so nothing is rolled or counted unless UseItem invokes
        // it.
        ItemSystem.Instance.UseItem(ConstantItem.GEM, cost, () => GetReward(count), null, LackTip);
    }

    /// <summary>Shows what can be wished for.</summary>
    public void OnSelect()
    {
        UITavernWishArgs wish = uiTavernArgs.wishArgs;
        wish.selectCount = Research.isLimit ? Research.tavernArgs.selfSelectTimes : TavernUtil.conventionSelectCount;
        wish.canSelect = Research.researchSelectCount >= wish.selectCount;
        // The limited pool offers its Arcane gears and the lasting pool its Legendary ones, so
        // these rarities must be present in the dictionaries.
        wish.gearArgsList = Research.isLimit ? TavernUtil.limitProbGearDict[Rarity.Arcane] : TavernUtil.probGearDict[Rarity.Legendary];
        EventManager.TriggerEvent(EventNameTavern.EVENT_RESEARCH_TAVERN_SELECT_UI, wish);
    }

    /// <summary>Fulfils a wish; nothing happens without a choice or enough points.</summary>
    public void OnSelectGear(int selectIndex, Action? action)
    {
        UITavernWishArgs wish = uiTavernArgs.wishArgs;
        if (selectIndex < 0 || !wish.canSelect) return;
        // Cleared before the reward, so a second call stops at the check above until OnSelect has
        // counted the points again.
        wish.canSelect = false;
        // Subtracts instead of clearing: 130 points leave 30 towards the next wish.
        if (Research.isLimit) userTavern.limitSelectCount -= WISH_COST;
        else userTavern.conSelectCount -= WISH_COST;
        string shard = ConstantItem.SHARD_GEAR_HEAD + wish.gearArgsList[selectIndex].gearName;
        RewardSystem.Instance.OnReward([new() { reward = shard, num = 100 }], RewardViewType.Overlay, null);
        OnSwitchResearch(Research.isLimit);
        action?.Invoke();
    }

    public void OnPreview(bool isBasic)
    {
        // The basic preview ignores the open tab and shows the same gears as the lasting pool,
        // with its own chances.
        bool isLimit = !isBasic && Research.isLimit;
        PopupManager.Instance.OnPopup(new PopupGearRateArgs
        {
            target = "popup_gear_rate",
            probDict = TavernUtil.GetTrueChances(isBasic ? TavernUtil.baseProbDict : isLimit ? TavernUtil.limitProbDict : TavernUtil.conventionProbDict),
            probItemDict = GetRatePreviewItemArgs(isLimit ? TavernUtil.limitProbGearDict : TavernUtil.probGearDict),
            action = OnClickWishItem,
        });
    }

    private static Dictionary<Rarity, List<GearRateItemArgs>> GetRatePreviewItemArgs(Dictionary<Rarity, List<GearArgs>> gears) =>
        gears.ToDictionary(static list => list.Key, static list => list.Value.ConvertAll(static gear => new GearRateItemArgs
        {
            itemName = gear.gearName,
            iconName = $"gear_{gear.gearName}_1",
            damageType = gear.damageType.ToString().ToLowerInvariant(),
            displayName = GearUtil.GetGearName(gear.gearName, false),
        }));

    private void InitResearchData()
    {
        Research.tavernArgs = GameData.allTavern[LIMIT_TAVERN];
        TavernUtil.InitLimitProb(Research.tavernArgs.gearNamePool);
    }

    private void GetReward(int count)
    {
        // Read once, so that the draws and the refresh at the end belong to the same pool.
        bool isLimit = Research.isLimit;
        List<RewardArgs> rewards = [];
        for (int i = 0; i < count; i++) rewards.Add(Draw(isLimit));
        RewardSystem.Instance.OnReward(rewards, RewardViewType.Overlay, null);
        OnSwitchResearch(isLimit);
    }

    private RewardArgs Draw(bool isLimit)
    {
        // The rarity comes first, because both the number of shards and the list of gears depend
        // on it.
        Rarity rarity = TavernUtil.GetRarity(isLimit ? TavernUtil.limitProbDict : TavernUtil.conventionProbDict, Rng.Rules.Value());
        int num = TavernUtil.Roll(TavernUtil.GetResearchShards(rarity));
        GearArgs gear = Rng.Rules.Pick((isLimit ? TavernUtil.limitProbGearDict : TavernUtil.probGearDict)[rarity]);
        // Counted per draw, so the guarantee can fall in the middle of a ten-draw, and only that
        // draw is tripled.
        bool isTripled = isLimit
            ? Count(ref userTavern.limitCount, ref userTavern.limitSelectCount, Research.tavernArgs.guaranteeTimes)
            : Count(ref userTavern.conCount, ref userTavern.conSelectCount, TavernUtil.conventionGuaranteeCount);
        return new RewardArgs { reward = ConstantItem.SHARD_GEAR_HEAD + gear.gearName, num = isTripled ? num * 3 : num, isShard = true };
    }

    /// <summary>
    /// Works on the saved counters of either pool through the references. With a guarantee of 10,
    /// nine draws return false and the tenth returns true and starts again at zero. The wish points
    /// rise with each draw and are not reset here.
    /// </summary>
    private static bool Count(ref int draws, ref int wishPoints, int guarantee)
    {
        wishPoints++;
        if (++draws < guarantee) return false;
        draws = 0;
        return true;
    }

    /// <summary>When the limited pool's time is up, the next one begins with the same prizes.</summary>
    private int GetLimitSeconds()
    {
        long now = TimeManager.Instance.GetCurrentTimeSpan();
        // The duration is in days, hence the factor of 86400 below: 7 days make 604800 seconds.
        int days = Research.tavernArgs.duration;
        userTavern.limitEndTime = new Term("research", days * 86400).Fit(userTavern.limitEndTime);
        if (userTavern.limitEndTime <= now) userTavern.limitEndTime = TimeManager.Instance.GetSecondUntilNextInterval(days);
        return (int)(userTavern.limitEndTime - now);
    }
}
