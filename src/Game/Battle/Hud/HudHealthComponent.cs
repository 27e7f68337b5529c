/*
 * Follows one unit and shows its health as equal layers that peel off one by one. Init divides the
 * unit's health at that moment by the number of layers and subscribes to its events; from then on
 * the bar does not read that health again but adds up the damage of the hits. OnGetHitHealth turns
 * the sum into a fill share, and goes through InitFillAmount when a layer is used up. The object
 * is destroyed when the last layer goes, the unit dies, or a wave or the level ends.
 */
namespace Gridhold;

/// <summary>The health bar of an elite or a boss. A boss has ten layers, one under the other.</summary>
public sealed class HudHealthComponent : Component
{
    private const int BossLayers = 10;
    private const float FillTime = 0.1f;

    [Authored]
    public SpriteRenderer armorIcon = null!;

    /// <summary>What is left of the layer; its scale is the share.</summary>
    [Authored]
    public SpriteRenderer fillBg = null!;

    /// <summary>The layer below, or black.</summary>
    [Authored]
    public SpriteRenderer healthBg = null!;

    [Authored]
    public TextRenderer textHealth = null!;

    private UnitBase unit = null!;
    private float totalDamage;
    private float fillHealth;
    private float currentHealth;

    /// <summary>Layers of health that are left.</summary>
    public int healthCount { get; private set; }

    public void Init(UnitBase unit)
    {
        this.unit = unit;
        PositionConstraint constraint = Object.GetOrAddComponent<PositionConstraint>();
        constraint.Source = unit.Object;
        // Freezes the present distance to the unit, so the bar must be in its place before Init.
        constraint.TranslationOffset = Object.Position - unit.Object.Position;
        bool isBoss = unit.unitType == UnitType.PVE_Boss;
        healthCount = isBoss ? BossLayers : 1;
        fillHealth = unit.currentHealth / healthCount;
        textHealth.Text = isBoss ? $"x {BossLayers}" : "";
        armorIcon.Object.Active = unit.dynamicArgs.currentArmor > 0f;
        InitFillAmount();
        unit.OnUnitGetHitHealth += OnGetHitHealth;
        unit.OnUnitDie += OnUnitDie;
        EventManager.StartListening<BattleActionArgs>(EventNameAction.EVENT_ON_BATTLE_ACTION, OnBattleAction);
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);
    }

    protected override void OnDestroy()
    {
        Tween.Kill(fillBg.Object);
        // Unit is still null if the object is destroyed before Init ran.
        if (unit is null) return;
        unit.OnUnitGetHitHealth -= OnGetHitHealth;
        unit.OnUnitDie -= OnUnitDie;
    }

    private void InitFillAmount()
    {
        totalDamage = 0f;
        currentHealth = fillHealth;
        SetFill(1f);
        // Colour 0 belongs to the last layer: with 10 left the front takes 9 and the back 8.
        healthBg.Color = healthCount == 1 ? Rgba.Black : UtilityColor.Instance.GetHealthBarColor(healthCount - 2);
        fillBg.Color = UtilityColor.Instance.GetHealthBarColor(healthCount - 1);
    }

    /// <summary>One great hit can peel several layers.</summary>
    private void OnGetHitHealth(float damage)
    {
        totalDamage += damage;
        // With layers of 100 and 30 already lost, a hit of 250 makes 280: two layers go, 80 is
        // left over, and the third shows 0.2.
        while (currentHealth <= totalDamage)
        {
            healthCount--;
            if (healthCount <= 0)
            {
                Object.Destroy();
                return;
            }
            textHealth.Text = $"x {healthCount}";
            // Saved first, because InitFillAmount sets totalDamage to 0.
            float rest = totalDamage - currentHealth;
            InitFillAmount();
            totalDamage = rest;
        }
        SetFill(1f - (totalDamage / currentHealth));
    }

    private void SetFill(float share)
    {
        // Stops the running tween, or two quick hits would pull the scale to different shares.
        Tween.Kill(fillBg.Object);
        fillBg.Object.TweenScale(new Vector2(share, 1f), FillTime).SetEase(Ease.Linear);
    }

    private void OnUnitDie() => Object.Destroy();

    private void OnBattleAction(BattleActionArgs args)
    {
        if (args.battleAction == BattleActionType.WaveEnd) Object.Destroy();
    }

    private void OnAction(ActionArgs args)
    {
        if (args.action == ActionType.LevelEnd) Object.Destroy();
    }
}
