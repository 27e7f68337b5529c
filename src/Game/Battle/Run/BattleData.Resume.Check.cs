/*
 * Decides whether a saved run can be resumed and trims names the game no longer knows.
 * InitUserBattleData first calls IsSound, which only reads and rejects the whole record at the
 * first broken rule, then DropUnknown, which edits the record in place. An unknown gear on the
 * board therefore costs the run, while an unknown gear weight or skill name is just removed.
 */
namespace Gridhold;

/// <summary>Looks a saved run over before it is taken up.</summary>
public static partial class BattleData
{
    /// <summary>A file that was damaged or edited must not break the board.</summary>
    private static bool IsSound(UserBattleData data)
    {
        BattleGridArgs[,]? cells = data.gridArgsData;
        if (cells is null || cells.GetLength(0) != BattleGridControl.GRID_WIDTH || cells.GetLength(1) != BattleGridControl.GRID_HEIGHT) return false;
        // Accepts waves 0 to totalWave - 1, so totalWave must already belong to the starting
        // level. The negated comparison also turns away NaN, which a plain "<= 0" test would let
        // through.
        if (data.currentWave < 0 || data.currentWave >= totalWave || !(data.baseHealthPercent > 0f)) return false;
        for (int x = 0; x < BattleGridControl.GRID_WIDTH; x++)
        {
            for (int y = 0; y < BattleGridControl.GRID_HEIGHT; y++)
            {
                if (cells[x, y] is not { } cell || (cell.x, cell.y) != (x, y)) return false;
            }
        }
        HashSet<(int X, int Y)> covered = [];
        // The bricks share one set, so an overlap between two of them shows. A run without bricks
        // passes.
        return (data.brickArgsData ?? []).All(entry =>
            entry.Value is { } brick && entry.Key == Utility.GetXYStringFormat(brick.x, brick.y) && IsSound(brick, covered));
    }

    private static bool IsSound(BattleBrickArgs brick, HashSet<(int X, int Y)> covered)
    {
        if (brick.level < 1 || brick.level > BattleUtil.GetDefaultMaxLevel()) return false;
        if (!GameData.AllGear.TryGetValue(brick.gearType, out Dictionary<string, GearArgs>? gears) || !gears.ContainsKey(brick.gearName ?? "")) return false;
        foreach ((int dx, int dy) in GearShapes.Cells(brick.shape))
        {
            (int x, int y) = (brick.x + dx, brick.y + dy);
            // A brick at (2, 3) with offset (1, 0) claims cell (3, 3); Add returns false if that
            // cell is already claimed.
            if (x is < 0 or >= BattleGridControl.GRID_WIDTH || y is < 0 or >= BattleGridControl.GRID_HEIGHT || !covered.Add((x, y))) return false;
        }
        return true;
    }

    /// <summary>An update may have taken gears and skills out of the game since the run was saved.</summary>
    private static void DropUnknown(UserBattleData data)
    {
        // In modern .NET, Dictionary.Remove leaves a running enumeration valid, so this lazy query
        // may go on while entries vanish; adding entries here would throw.
        foreach (string gearName in (data.dictBattleGearWeight ?? []).Keys.Where(static gearName => !IsGear(gearName))) data.dictBattleGearWeight!.Remove(gearName);
        if (!IsGear(Prefs.GetString(RUN_AD_GEAR))) Prefs.Delete(RUN_AD_GEAR);
        IEnumerable<List<string>?> skillLists = new[] { data.dictGearSkillPool, data.dictGearSkill, data.dictSelectSkill, data.dictADGearSkill }
            .SelectMany(static lists => lists?.Values.AsEnumerable<List<string>?>() ?? [])
            .Append(data.listBasicSkillPool).Append(data.listSkillNameToSelect);
        foreach (List<string>? skills in skillLists) skills?.RemoveAll(static skillName => !GameData.AllSkill.ContainsKey(skillName));
        // The ship's buttons then begin anew.
        if (data.battleActiveSkillData?.Exists(static skill => !GameData.AllActiveSkill.ContainsKey(skill.activeSkillName ?? "")) == true) data.battleActiveSkillData = null;
    }

    private static bool IsGear(string gearName) => GameData.AllGear.Values.Any(gears => gears.ContainsKey(gearName));
}
