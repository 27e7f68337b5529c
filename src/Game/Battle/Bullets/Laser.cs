namespace Gridhold;

/// <summary>A beam that strikes all it covers twice a second. Its template says how long it burns.</summary>
public sealed class Laser : BulletBase
{
    private const float DAMAGE_INTERVAL = 0.5f;

    private readonly List<IBattleActor> struck = [];
    private LineRenderer lineRenderer = null!;
    private LaserView? view;
    private Vector2 direction;
    private float currentInterval;
    private SceneObject? launchPoint;
    private float startRotation;

    public Vector2 m_direction => direction;

    public void Create(BattleBulletArgs bulletAttrData, Vector2 targetPos, float range)
    {
        launchPoint = null;
        lineRenderer ??= GetComponent<LineRenderer>()!;
        view ??= GetComponent<LaserView>();
        direction = (targetPos - Position).Normalized();
        currentInterval = DAMAGE_INTERVAL;
        Begin(bulletAttrData);
        view?.Init(this, range);
    }

    /// <summary>Binds the beam to a launch point: it goes along and turns with it.</summary>
    public void Create(BattleBulletArgs bulletAttrData, Vector2 targetPos, float range, SceneObject? launchPoint)
    {
        Create(bulletAttrData, targetPos, range);
        this.launchPoint = launchPoint;
        startRotation = launchPoint?.Rotation ?? 0f;
    }

    public override void BattleUpdate()
    {
        currentInterval += GameTime.Delta;
        if (currentInterval < DAMAGE_INTERVAL || lineRenderer.Points.Count == 0) return;
        currentInterval = 0f;
        DetectEnemiesOnLine(Position, Object.ToWorld(lineRenderer.Points[^1]));
    }

    public override void BattleLateUpdate()
    {
        if (!Alive(launchPoint)) return;
        Position = launchPoint.Position;
        Object.Rotation = launchPoint.Rotation - startRotation;
    }

    private void DetectEnemiesOnLine(Vector2 start, Vector2 end)
    {
        // A hit may set off other beams, which ask the same questions, so the answer is copied first.
        struck.Clear();
        foreach (Collider? collider in BeamHits.Along(start, end, realEffectRange, battleBulletArgs.hitTeamType))
        {
            if (collider!.Object.GetComponent<IBattleActor>() is { } actor) struck.Add(actor);
        }
        foreach (IBattleActor actor in struck)
        {
            if (!CanHit(actor)) continue;
            PlayHitActorEffect(actor, 0f);
            Hit(actor, actor.GetHitPos(Position), direction);
        }
    }
}
