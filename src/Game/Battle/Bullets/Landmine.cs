/*
 * Throws a mine along a curve and arms it on landing. Create counts it on its map node and
 * switches the collider off, BattleUpdate moves it, BattleLateUpdate arms it after flightTime, and
 * OnContact spends it. OnDisable gives the count back to the node.
 */
namespace Gridhold;

/// <summary>Thrown onto free ground, where it waits for the first to step on it.</summary>
public sealed class Landmine : BulletBase
{
    private const float rotateCycle = 2f;

    private CircleCollider? circleCollider;
    private LandmineView? view;
    private Vector2 startPosition;
    private Vector2 targetPosition;
    private float flightTime;
    private float elapsedTime;
    private bool isSet;
    private NodeArgs? ground;

    public void Create(BattleBulletArgs bulletAttrData, Vector2 targetPos)
    {
        startPosition = Position;
        targetPosition = targetPos;
        elapsedTime = 0f;
        isSet = false;
        // The node is counted at the throw, not at the landing, so a mine still in the air already
        // shows in mineCount. A point without a node is allowed and counts nowhere.
        ground = MapNodeControl.Instance.GetNodeFromWorldPos(targetPos);
        if (ground is not null) ground.mineCount++;
        Begin(bulletAttrData);
        circleCollider ??= GetComponent<CircleCollider>();
        view ??= GetComponent<LandmineView>();
        if (circleCollider is not null) circleCollider.Enabled = false;
        view?.OnFly();
        // A throw over 6 units at speed 3 takes 2 seconds. Without speed the time is 0, which
        // BattleUpdate takes as arrived, so the mine is set down at once.
        flightTime = battleBulletArgs.speed > 0f ? Vector2.Distance(startPosition, targetPosition) / battleBulletArgs.speed : 0f;
        if (battleBulletArgs.speed <= 0f) Log.Error($"Landmine {Object.Name} of {battleBulletArgs.damageStatsName} has no speed");
    }

    /// <summary>
    /// Blends twice towards a control point 2 units above the middle. Halfway the curve is only 1
    /// unit above the straight line, since the control point has half the weight there.
    /// </summary>
    public static Vector2 CalculateParabolaPosition(Vector2 start, Vector2 target, float t)
    {
        t = Math.Clamp(t, 0f, 1f);
        Vector2 control = ((start + target) / 2f) + new Vector2(0f, 2f);
        return Vector2.Lerp(Vector2.Lerp(start, control, t), Vector2.Lerp(control, target, t), t);
    }

    public override void BattleUpdate()
    {
        if (isSet) return;
        elapsedTime += GameTime.Delta;
        float t = flightTime > 0f ? Math.Clamp(elapsedTime / flightTime, 0f, 1f) : 1f;
        Position = CalculateParabolaPosition(startPosition, targetPosition, t);
        Object.Rotation = Easing.Evaluate(Ease.OutQuad, t) * rotateCycle * 360f;
    }

    public override void BattleLateUpdate()
    {
        if (isSet || elapsedTime < flightTime) return;
        isSet = true;
        if (circleCollider is not null) circleCollider.Enabled = true;
        view?.OnSet();
    }

    protected override void OnDisable()
    {
        if (ground is not null) ground.mineCount--;
        // Forgotten once given back, so that being disabled again can't lower the count twice.
        ground = null;
    }

    protected override void OnContact(IBattleActor actor)
    {
        if (!isSet || isHit || !CanHit(actor) || !actor.CanBeHitUniqueBullet(battleBulletArgs.uniqueID)) return;
        isHit = true;
        Vector2 position = Position;
        Finish();
        HitPoint(position);
        PlayHitPosEffect(position, 0f);
    }
}
