/*
 * Looks up one level's data and lays it out as a popup. OnOpen turns the chapter and level numbers
 * into a key, finds the LevelAssetData and hands it to Fill, which rebuilds the reward, enemy and
 * gear lists. While the popup is open it listens for the gear refresh event, so the gear slots
 * redraw when that event comes; OnClose stops the listening.
 */
namespace Gridhold;

/// <summary>What waits in a level, and which gears help. From the player's own level the way leads on into battle.</summary>
public sealed class PopupLevelInfo : PopupBase
{
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly SceneObject containerReward = null!;
    [Authored] private readonly SceneObject containerUnit = null!;
    [Authored] private readonly SceneObject containerGear = null!;
    [Authored] private readonly ScrollView scrollReward = null!;
    [Authored] private readonly ScrollView scrollUnit = null!;
    [Authored] private readonly ScrollView scrollGear = null!;
    [Authored] private readonly ItemViewSlot itemTemplate = null!;
    [Authored] private readonly UnitViewSlot unitTemplate = null!;
    [Authored] private readonly GearViewSlot gearTemplate = null!;
    [Authored] private readonly SceneObject objEdit = null!;
    [Authored] private readonly SceneObject objBattle = null!;

    /// <summary>
    /// Kept after OnOpen because Fill and the battle button read the numbers again.
    /// </summary>
    private PopupLevelInfoArgs args = new();

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        EventManager.StartListening<UIGearArgs>(EventNameGear.EVENT_GEAR_REFRESH_UI, OnRefresh);
        // Arguments of another type, or null, become a fresh object with chapter 0 and level 0,
        // whose key is "level_normal_000_00".
        this.args = args as PopupLevelInfoArgs ?? new();
        string key = UtilityParse.GetLevelName(this.args.chapterID, this.args.levelID, LevelType.Normal);
        if (GameData.allLevel.dictLevelData.TryGetValue(key, out LevelAssetData? level)) Fill(level);
        else Log.Error($"关卡不存在: {key}");
    }

    public override void OnClose()
    {
        EventManager.StopListening<UIGearArgs>(EventNameGear.EVENT_GEAR_REFRESH_UI, OnRefresh);
        base.OnClose();
    }

    private void Fill(LevelAssetData level)
    {
        textName.Text = $"{args.chapterID} - {args.levelID}";
        containerReward.DestroyChildren();
        containerUnit.DestroyChildren();
        containerGear.DestroyChildren();
        // How much of it there will be, the battle decides.
        foreach (string item in (string[])[ConstantItem.COIN, ConstantItem.GEM]) itemTemplate.Clone(containerReward).Init(item, 0);
        List<string> recommended = [];
        // A boss is listed only if it has a name and the level has enough waves to reach
        // BATTLE_BOSS_WAVE.
        bool hasBoss = level.bossName.Length > 0 && level.totalWave >= EventNameModeBattle.BATTLE_BOSS_WAVE;
        string[] bosses = hasBoss ? [level.bossName] : [];
        // The boss goes first, so its gears lead the recommendations. Of an enemy entry only the
        // part before the first '&' is the unit's name: "a&b" gives "a".
        foreach (string unitName in bosses.Concat(level.enemyUnitNameList.Select(static enemy => enemy.Split('&')[0])))
        {
            unitTemplate.Clone(containerUnit).Init(unitName);
            // Keeps the order of first mention and drops repeats: [A, B] followed by [B, C] ends
            // as A, B, C.
            recommended.AddRange(GameData.AllUnit[unitName].recommendedGearNameList.Where(gear => !recommended.Contains(gear)));
        }
        foreach (string gearName in recommended) gearTemplate.Clone(containerGear).Init(gearName);
        // Both buttons appear only when chapter and level both match the current ones in GameData.
        objBattle.Active = objEdit.Active = (args.chapterID, args.levelID) == (GameData.ChapterID, GameData.LevelID);
        foreach (ScrollView scroll in (ScrollView[])[scrollReward, scrollUnit, scrollGear]) scroll.TweenScroll(Vector2.UnitY, 0.3f);
    }

    /// <summary>The team may have been edited from here.</summary>
    private void OnRefresh(UIGearArgs gears)
    {
        foreach (GearViewSlot slot in containerGear.GetComponentsInChildren<GearViewSlot>()) slot.Refresh();
    }

    private void OnClickEdit() => GearSystem.Instance.OnClickEdit();

    private void OnClickBattle()
    {
        // SectorSystem's OnClose is handed over as a callback here, not called.
        LevelControl.OnPlayLevel(LevelType.Normal, args.chapterID, args.levelID, ChapterMode.Normal, SectorSystem.Instance.OnClose);
        OnClose();
    }
}
