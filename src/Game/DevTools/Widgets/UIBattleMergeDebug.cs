/*
 * Enabling the widget fills the lists from the player's team and the gear tables. The buttons then
 * put bricks into the shop, grant tokens and skills, change luck or jump to a wave. Each way of
 * adding a brick ends in Add, and both luck buttons end in ChangeLuck.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>Developers' tools between the waves.</summary>
public sealed class UIBattleMergeDebug : DebuggerSharedMenu
{
    private const int TOKENS = 500;
    private const int MIN_LUCK = -1;
    private const int MAX_LUCK = 3;

    [Authored] private readonly Dropdown dropdownGearBrick = null!;
    [Authored] private readonly Dropdown dropdownBrickLevel = null!;
    [Authored] private readonly Dropdown dropdownEquipGear = null!;
    [Authored] private readonly TextInput inputFieldWave = null!;
    [Authored] private readonly SceneObject objDebugMenu = null!;
    [Authored] private readonly SceneObject objExpand = null!;

    public void Init()
    {
        List<string> team = GameData.userData.userGear.listEquipGear;
        // The team comes first, then two suffixed names for each gear: a team of 2 gives 2 + 4 = 6
        // entries.
        dropdownEquipGear.Fill(team.Concat(team.SelectMany(static gear => new[] { gear + "_5_1", gear + "_5_2" })));
        dropdownGearBrick.Fill(GameData.AllGear[GearType.Gear].Keys.Concat(GameData.AllGear[GearType.BattleOnly].Keys));
        // The order matters: the level is taken as the position plus one, not parsed from the
        // text.
        dropdownBrickLevel.Fill(["1", "2", "3", "4"]);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        // The base call may have hidden the object; the lists are filled only if it stayed active.
        if (Object.Active) Init();
    }

    private void OnDebugGetTileBrick()
    {
        // Set before the refresh, so that the refresh runs with the new rate.
        BattleData.expandedBrickRate = 1f;
        BattleSystem.Instance.OnRefreshBrick(false);
    }

    private void OnDebugAddGearBrickToShop() => AddRandom(GearType.Gear);

    private void OnDebugAddTileBrickToShop() => AddRandom(GearType.Tile);

    private void OnAddCustomBrickToShop()
    {
        // The list mixes two tables, so the type is told from the name: a leading 9 means
        // BattleOnly. Position 0 of the level list gives level 1.
        if (dropdownGearBrick.Chosen() is { } gear) Add(gear, gear.StartsWith('9') ? GearType.BattleOnly : GearType.Gear, dropdownBrickLevel.Value + 1);
    }

    private void OnDebugGetChip() => BattleData.AddBattleToken(TOKENS);

    private void OnDebugGetAllSkill()
    {
        if (dropdownEquipGear.Chosen() is not { } gear) return;
        // The three entries of the gear are replaced by empty lists before its skills are selected
        // one by one, so that a second press starts afresh.
        BattleData.dictGearSkill[gear] = [];
        BattleData.dictSelectSkill[gear] = [];
        BattleData.dictGearSkillPool[gear] = [];
        foreach (SkillArgs skill in GameData.allSkill.Values.Where(skill => skill.targetGearName == gear)) BattleSystem.Instance.skillManager.OnSelectSkill(skill.skillName, false);
    }

    private void IncreaseLuck() => ChangeLuck(1);

    private void DecreaseLuck() => ChangeLuck(-1);

    private void OnDebugWaveJump()
    {
        // NumberStyles.None takes digits alone, so an empty field, "-1" or " 3" fails to parse.
        // With 20 waves, 1 to 20 pass, while 0 and 21 end in the tip.
        if (!int.TryParse(inputFieldWave.Text, NumberStyles.None, CultureInfo.InvariantCulture, out int wave) || wave < 1 || wave > BattleData.totalWave)
        {
            TipManager.Instance.OnTip("波次超出范围");
            return;
        }
        BattleSystem.Instance.OnDebugWaveJump(wave);
    }

    private void OnDebugOpen() => objDebugMenu.Active = true;

    private void OnDebugClose() => objDebugMenu.Active = false;

    private void OnDebugChangeExpand() => objExpand.Active = !objExpand.Active;

    private static void ChangeLuck(int step)
    {
        UserStats stats = GameData.userData.userStats;
        // Stays within -1 and 3: a step up from 3 leaves 3. The result is stored before the
        // chances are refreshed.
        stats.luck = Math.Clamp(stats.luck + step, MIN_LUCK, MAX_LUCK);
        ChanceSystem.Instance.RefreshLuck();
        TipManager.Instance.OnTip($"当前幸运值为{stats.luck}");
    }

    private static void AddRandom(GearType type)
    {
        string[] gears = [.. GameData.AllGear[type].Keys];
        // Picks one name among the keys of the type and adds it at level 1.
        Add(gears[Rng.Rules.Range(0, gears.Length)], type, 1);
    }

    private static void Add(string gear, GearType type, int level) =>
        BattleBrickShopControl.Instance.OnAddBrickToShop(new() { gearName = gear, gearType = type, level = level, needAd = false });
}
