/*
 * Works out a construct's numbers for its level once, so that changes in battle need not touch the
 * shared row.
 */
namespace Gridhold;

/// <summary>The live values of one construct.</summary>
public struct ConstructDynamicArgs
{
    public ConstructArgs? constructArgs;
    public int constructLevel;
    public float currentHealth;
    public float currentShield;
    public float currentProduceSpeed;
    public float maxHealth;
    public float maxShield;
    public List<ProductionArgs> productionArgs;

    public ConstructDynamicArgs(ConstructArgs row, int level)
    {
        constructArgs = row;
        constructLevel = level;
        maxHealth = currentHealth = BattleFormula.GetUnitAttributeByLevel(new Vector2(row.healthMin, row.healthMax), level, row.maxLevel);
        maxShield = currentShield = BattleFormula.GetUnitAttributeByLevel(new Vector2(row.shieldMin, row.shieldMax), level, row.maxLevel);
        currentProduceSpeed = row.produceSpeed;
        // A new list of struct copies: adding or replacing productions here leaves the row's list
        // alone.
        productionArgs = [.. row.productionArgs];
    }

    /// <summary>
    /// Empty for a default struct, which has no row; otherwise the row's own list, so don't change
    /// it.
    /// </summary>
    public readonly List<string> gearList => constructArgs?.gearList ?? [];
}
