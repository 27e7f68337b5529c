namespace Gridhold;

/// <summary>The health of one fighter, over its head.</summary>
public sealed class PawnHealthBar : Component
{
    private const string TEMPLATE = "pawn_health_bar";
    private const float FILL_SECONDS = 0.15f;
    private static readonly Vector2 overhead = new(0f, 1.6f);

    /// <summary>Its scale is the share that is left.</summary>
    [Authored] private readonly SceneObject fill = null!;

    [Authored] private readonly SpriteRenderer imgFill = null!;

    private UnitBase unit = null!;

    /// <summary>It stands beside the unit, so that it neither turns nor hovers with it, and goes when the unit goes.</summary>
    public static void Show(UnitBase unit)
    {
        Template template = Assets.Get<Template>(TEMPLATE)!;
        template.Instantiate(UnitSystem.Instance.unitBulletRoot).GetComponent<PawnHealthBar>()!.Init(unit);
    }

    /// <summary>A unit may also leave without having died.</summary>
    protected override void OnUpdate()
    {
        if (!Alive(unit) || unit.isDead) Object.Destroy();
    }

    protected override void OnDestroy()
    {
        if (unit is not null) unit.OnUnitGetHit -= Refresh;
    }

    private void Init(UnitBase unit)
    {
        this.unit = unit;
        Object.Position = unit.Object.Position + overhead;
        PositionConstraint constraint = Object.GetOrAddComponent<PositionConstraint>();
        constraint.Source = unit.Object;
        constraint.TranslationOffset = overhead;
        imgFill.Color = UtilityColor.Instance.GetTeamColor(unit.IsPlayerSide);
        unit.OnUnitGetHit += Refresh;
    }

    private void Refresh()
    {
        Tween.Kill(fill);
        fill.TweenScale(new Vector2(Math.Clamp(unit.healthRatio, 0f, 1f), 1f), FILL_SECONDS).SetEase(Ease.OutQuad);
    }
}
