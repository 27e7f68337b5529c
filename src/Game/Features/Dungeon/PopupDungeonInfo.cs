/*
 * Presents a dungeon's boss, trick and reward, and starts a fight or a sweep through
 * DungeonSystem. OnOpen stores the arguments and Refresh fills the view from them and the game
 * data. The buttons work on the same stored arguments.
 */
namespace Gridhold;

/// <summary>Who waits in a dungeon, what its trick is, and what a victory brings.</summary>
public sealed class PopupDungeonInfo : PopupBase
{
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly Label textDifficulty = null!;
    [Authored] private readonly Label textCount = null!;
    [Authored] private readonly Label textTrick = null!;
    [Authored] private readonly Label textTrickInfo = null!;
    [Authored] private readonly Image imgBoss = null!;
    [Authored] private readonly Image imgKey = null!;
    [Authored] private readonly SceneObject containerReward = null!;
    [Authored] private readonly ItemViewSlot objTemplate = null!;
    [Authored] private readonly SceneObject objBtnSweep = null!;

    private PopupDungeonInfoArgs args = new();

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        if (args is not PopupDungeonInfoArgs info) return;
        this.args = info;
        Refresh();
    }

    private void Refresh()
    {
        DungeonData dungeon = args.dungeonData;
        int level = DungeonSystem.Instance.GetLevel(dungeon.dungeonName);
        textName.Text = LocalizationUtility.GetLocalization(dungeon.displayName);
        textDifficulty.Text = LocalizationUtility.GetDynamicLevelText(level);
        // The dungeon's levelName must lead to a level, its bossName to a unit, and that unit
        // needs at least one ability, as the first one is read below.
        string boss = GameData.allLevel.dictLevelData[dungeon.levelName].bossName;
        GameAssetsManager.Instance.AssignIcon(boss, imgBoss);
        // What a boss does first is what it is known for.
        AbilityArg trick = GameData.allUnitAbility[GameData.AllUnit[boss].abilityList[0]];
        textTrick.Text = LocalizationUtility.GetLocalization(trick.displayName);
        textTrickInfo.Text = LocalizationUtility.GetLocalization(trick.contentKey);
        GameAssetsManager.Instance.AssignIcon(dungeon.costItemName, imgKey);
        RefreshCount();
        // Clears the slots of the last opening, or the rewards would pile up.
        containerReward.DestroyChildren();
        // Shows the reward of the next fight, while a sweep pays for the level below. In
        // dungeon_01 at level 5 this lists 12 energy and 11 gems; a sweep brings 11 and 11.
        foreach (RewardArgs reward in DungeonSystem.Instance.GetDungeonReward(dungeon.dungeonName, level)) objTemplate.Clone(containerReward).Init(reward.reward, reward.num);
        // Level 1 means no boss has been beaten yet; OnSweepDungeon refuses it too.
        objBtnSweep.Active = level > 1;
    }

    private void RefreshCount() => textCount.Text = Utility.FormatTextColor(ItemSystem.Instance.GetItemNum(args.dungeonData.costItemName), 1);

    /// <summary>
    /// OnClose runs only when the fight is under way. Without a key the popup stays open.
    /// </summary>
    private void OnClickPlay() => DungeonSystem.Instance.OnPlayDungeon(args.dungeonData, OnClose);

    private void OnClickSweep() => DungeonSystem.Instance.OnSweepDungeon(args.dungeonData, () =>
    {
        args.sweepCallback?.Invoke();
        RefreshCount();
    });
}
