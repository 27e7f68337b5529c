using System.Diagnostics.CodeAnalysis;

namespace Gridhold;

/// <summary>
/// Rows by name for all that builds a gear's values. A name that is missing is reported once and left out: a slip in a table
/// must not stop a fight half-way through the bricks.
/// </summary>
public static class GearRows
{
    private static readonly HashSet<string> reported = [];

    public static GearArgs? Gear(GearType type, string name) =>
        GameData.allGear.TryGetValue(type, out Dictionary<string, GearArgs>? rows) ? Find(rows, name, "gear") : null;

    public static LaunchArgs? Launch(string name) => Find(GameData.allLaunch, name, "launch");

    public static BulletArgs? Bullet(string name) => Find(GameData.allBullet, name, "bullet");

    public static HitArgs? Hit(string name) => Find(GameData.allHit, name, "hit");

    public static SkillArgs? Skill(string name) => Find(GameData.allSkill, name, "skill");

    public static BagSkillArgs? BagSkill(string name) => Find(GameData.allBagSkill, name, "bag skill");

    public static ModiferArgs? Modifer(string name) => Find(GameData.allModifer, name, "modifier");

    public static LaunchModiferArgs? LaunchModifer(string name) => Find(GameData.allLaunchModifer, name, "launch modifier");

    public static SummonModifierArgs? SummonModifier(string name) => Find(GameData.allSummonModifier, name, "summon modifier");

    public static LaunchSporeData? LaunchSpore(string name) => Find(GameData.allLaunchSpore.dictLaunchSporeData, name, "launch spore");

    /// <summary>The names of the skills that the run has given a gear.</summary>
    public static bool TryGetSkills(string gearName, [NotNullWhen(true)] out List<string>? skills) =>
        BattleData.dictGearSkill.TryGetValue(gearName, out skills);

    /// <summary>Adds what a gear's skills give its summons.</summary>
    public static void AddSummonModifiers(string gearName, List<SummonModifierArgs> modifiers)
    {
        if (!TryGetSkills(gearName, out List<string>? skills)) return;
        foreach (string skillName in skills)
        {
            if (Skill(skillName) is not { } skill) continue;
            foreach (string name in skill.listSummonModifierName)
            {
                if (SummonModifier(name) is { } modifier) modifiers.Add(modifier);
            }
        }
    }

    private static T? Find<T>(Dictionary<string, T> rows, string name, string what) where T : class
    {
        if (rows.TryGetValue(name, out T? row)) return row;
        if (reported.Add($"{what} {name}")) Log.Error($"No {what} is named \"{name}\"");
        return null;
    }
}
