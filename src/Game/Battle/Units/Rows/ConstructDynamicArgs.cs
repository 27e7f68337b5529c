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
        maxHealth = currentHealth = AtLevel(new Vector2(row.healthMin, row.healthMax), level, row);
        maxShield = currentShield = AtLevel(new Vector2(row.shieldMin, row.shieldMax), level, row);
        currentProduceSpeed = row.produceSpeed;
        productionArgs = [.. row.productionArgs];
    }

    public readonly List<string> gearList => constructArgs?.gearList ?? [];

    private static float AtLevel(Vector2 minmax, int level, ConstructArgs row) =>
        row.maxLevel > 1 ? BattleFormula.GetUnitAttributeByLevel(minmax, level, row.maxLevel) : minmax.X;
}
