/*
 * Puts units, a pair of fighters and a construct onto the sandbox field. The handlers take level
 * and count from text fields or use fixed values, choose a position, often through Ring, and units
 * end in one of the two Create overloads, which call UnitSystem. Where a number is typed, TryRead
 * caps it and reports text that is no number, and the handler then stops without creating
 * anything.
 */
namespace Gridhold;

/// <summary>Calls units of both sides onto the field of the sandbox.</summary>
public sealed class SandboxBattleUnit : Component
{
    public const string DEBUG_ENEMY_NAME = "unit_zreep_melee_1";
    public const string DEBUG_BOSS_NAME = "unit_zreep_boss_1";
    public const string DEBUG_SOLDIER_NAME = "unit_minion_soldier_range_1";
    public const string DEBUG_DRONE_NAME = "unit_minion_drone_range_5_1";
    public const string DEBUG_CONSTRUCT = "construct_landingpod_1";

    /// <summary>
    /// The cap for one press: 500 typed becomes 200, with a warning in the log.
    /// </summary>
    private const int MAX_UNITS = 200;
    private const int MAX_LEVEL = 1000;

    /// <summary>For the two that fight each other, it holds a unit's name.</summary>
    [Authored] private readonly TextInput levelInputField = null!;
    [Authored] private readonly TextInput countField = null!;
    [Authored] private readonly Dropdown unitDropdown = null!;

    /// <summary>The chosen unit as often as typed; of elites and bosses always one.</summary>
    public void OnClickCreateUnit(bool isEnemy)
    {
        if (unitDropdown.Chosen() is not { } unitName) return;
        // The count must be readable even for a boss or an elite, which ignores it. Evaluation
        // stops at the first refusal, so of two bad fields only the level is reported.
        if (!levelInputField.TryRead(MAX_LEVEL, out int level) || !countField.TryRead(MAX_UNITS, out int count)) return;
        if (GameData.AllUnit[unitName].unitType is UnitType.PVE_Boss or UnitType.PVE_Elite)
        {
            Create(unitName, new Vector2(0f, Rng.Rules.Range(5f, 6f)), isEnemy, level);
            return;
        }
        // TryRead has no lower bound, so a count of zero or less gets this far and creates
        // nothing. Each unit draws its own spot.
        for (int i = 0; i < count; i++) Create(unitName, Ring(8f, 10f), isEnemy, level);
    }

    public void OnClickCreateUnit(string unitName) => Create(unitName, Ring(5f, 6f), true, 1);

    public void OnClickCreateEnemy()
    {
        for (int i = 0; i < 10; i++) Create(DEBUG_ENEMY_NAME, Ring(6f, 7f), true, 1);
    }

    /// <summary>
    /// Without isEnemy the third argument is the level, which picks the shorter Create and leaves
    /// the side to UnitSystem.
    /// </summary>
    public void OnClickCreateEnemyGroup() => Create(DEBUG_BOSS_NAME, Ring(12f, 15f), 1);

    public void OnClickCreateSoldier() => Create(DEBUG_SOLDIER_NAME, Ring(5f, 6f), 1);

    public void OnClickCreateDrone() => Create(DEBUG_DRONE_NAME, Vector2.Zero, 5);

    /// <summary>
    /// The two fighters start 12 units apart, this one below the middle and the opponent above it.
    /// </summary>
    public void OnClickCreatePVP_Friend() => CreateFighter(new Vector2(0f, -6f), false);

    public void OnClickCreatePVP_Opponent() => CreateFighter(new Vector2(0f, 6f), true);

    public void OnClickCreatePlayerConstruct()
    {
        // Here the field must hold a number, so a unit name left in it for the fighters is
        // refused.
        if (!levelInputField.TryRead(MAX_LEVEL, out int level)) return;
        ConstructSystem.Instance.CreateConstruct(DEBUG_CONSTRUCT, level, Vector2.Zero, BattleActorTeamType.PlayerSide, true, "");
    }

    public void OnClickKillAllUnit() => UnitSystem.Instance.KillAllUnits();

    public void OnClickInputSwitchButton() => UnitSystem.Instance.SwitchControl();

    private void CreateFighter(Vector2 position, bool isEnemy)
    {
        // Trimmed because the lookup needs the exact key. An unknown name ends in a warning, and
        // nothing is created.
        string unitName = levelInputField.Text.Trim();
        if (GameData.AllUnit.ContainsKey(unitName)) Create(unitName, position, isEnemy, 1);
        else Log.Warning($"{unitName} 单位未找到");
    }

    private static Vector2 Ring(float nearest, float farthest) => GeometryUtil.RandomPointInCircle(Vector2.Zero, nearest, farthest);

    private static void Create(string unitName, Vector2 position, int level) => UnitSystem.Instance.CreateUnit(unitName, position, level, true, "", true);

    private static void Create(string unitName, Vector2 position, bool isEnemy, int level) =>
        UnitSystem.Instance.CreateUnit(unitName, position, isEnemy, level, true, "", true);
}
