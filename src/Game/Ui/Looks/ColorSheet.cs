/*
 * Holds the game's colours as data and picks one by a type, a side or a count. ColorSheet is the
 * entry point: it answers for teams, power and attributes itself and passes rarity, damage and
 * health bar questions to its three nested groups. The choices by type have a default colour, so a
 * value without a case of its own still gets an answer. UtilityColor loads the sheet and is a way
 * to reach it.
 */
namespace Gridhold;

/// <summary>The colours that mean something in the game. The data asset "color_sheet".</summary>
public sealed class ColorSheet
{
    /// <summary>
    /// The nested groups start as empty objects, so the getters that pass through them don't meet
    /// null on a fresh sheet.
    /// </summary>
    public RarityColors rariyColors = new();
    public DamageColors damageColors = new();
    public Rgba criticDamageColor;
    public HealthBarColors healthBarColors = new();
    public Rgba FriendlyColor;
    public Rgba EnemyColor;
    public Rgba FriendlyTrailColor;
    public Rgba EnemyTrailColor;
    public Rgba powerOver;
    public Rgba powerUnder;
    /// <summary>
    /// Also the answer for any AttributeValueType without a case in GetAttributeValueColor.
    /// </summary>
    public Rgba attributeEnemyUnknown;
    public Rgba attributeEnemyVeryLow;
    public Rgba attributeEnemyLow;
    public Rgba attributeEnemyNormal;
    public Rgba attrubuteEnemyHigh;
    public Rgba attributeEnemyVeryHigh;

    public Rgba GetDamageColor(DamageType damageType) => damageColors.GetDamageColor(damageType);

    public Rgba GetCriticDamageColor() => criticDamageColor;

    public Rgba GetRarityColor(Rarity rarity) => rariyColors.GetRarityColor(rarity);

    /// <summary>The colour of a layer of health, by how many layers lie below it.</summary>
    public Rgba GetHealthBarColor(int healthBarCount) => healthBarColors.GetHealthBarColor(healthBarCount);

    public Rgba GetTeamColor(bool isPlayerSide) => isPlayerSide ? FriendlyColor : EnemyColor;

    public Rgba GetTeamTrailColor(bool isPlayerSide) => isPlayerSide ? FriendlyTrailColor : EnemyTrailColor;

    public Rgba GetPowerColor(bool isOver) => isOver ? powerOver : powerUnder;

    public Rgba GetAttributeValueColor(AttributeValueType attributeValueType) => attributeValueType switch
    {
        AttributeValueType.VeryLow => attributeEnemyVeryLow,
        AttributeValueType.Low => attributeEnemyLow,
        AttributeValueType.Normal => attributeEnemyNormal,
        AttributeValueType.High => attrubuteEnemyHigh,
        AttributeValueType.VeryHigh => attributeEnemyVeryHigh,
        _ => attributeEnemyUnknown,
    };
}

public sealed class RarityColors
{
    public Rgba colorRarityCommon;
    public Rgba colorRarityUncommon;
    public Rgba colorRarityRare;
    public Rgba colorRarityEpic;
    public Rgba colorRarityLegendary;
    public Rgba colorRarityMythic;
    public Rgba colorRarityArcane;

    /// <summary>
    /// Common has no case of its own and comes from the default, as does any value that isn't
    /// listed. A new rarity looks common until it gets a field and a case here.
    /// </summary>
    public Rgba GetRarityColor(Rarity rarity) => rarity switch
    {
        Rarity.Uncommon => colorRarityUncommon,
        Rarity.Rare => colorRarityRare,
        Rarity.Epic => colorRarityEpic,
        Rarity.Legendary => colorRarityLegendary,
        Rarity.Mythic => colorRarityMythic,
        Rarity.Arcane => colorRarityArcane,
        _ => colorRarityCommon,
    };
}

public sealed class DamageColors
{
    public Rgba colorDamagePhysical;
    public Rgba colorDamageCryo;
    public Rgba colorDamageElectro;
    public Rgba colorDamageThermal;
    public Rgba colorDamageBiochemical;

    /// <summary>
    /// Physical is the default, so a new damage type shows the physical colour until it gets a
    /// case.
    /// </summary>
    public Rgba GetDamageColor(DamageType damageType) => damageType switch
    {
        DamageType.Cryo => colorDamageCryo,
        DamageType.Electro => colorDamageElectro,
        DamageType.Thermal => colorDamageThermal,
        DamageType.Biochemical => colorDamageBiochemical,
        _ => colorDamagePhysical,
    };
}

public sealed class HealthBarColors
{
    /// <summary>
    /// Position 0 is for the last layer, which has none below it; higher layers follow in order.
    /// </summary>
    public Rgba[] healthCountToColors = [];

    /// <summary>
    /// Layers beyond the array share its last colour: with three colours, a count of 5 gives
    /// position 2, and a count of -1 gives position 0. The array needs at least one colour, because
    /// with none the upper bound is -1 and Math.Clamp throws.
    /// </summary>
    public Rgba GetHealthBarColor(int healthBarCount) =>
        healthCountToColors[Math.Clamp(healthBarCount, 0, healthCountToColors.Length - 1)];
}
