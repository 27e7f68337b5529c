/*
 * Moves the object toward target by at most speed times FixedStep per fixed update, and lands
 * exactly on it once the rest is no longer than a step.
 */
namespace Gridhold;

/// <summary>Walks its object to a destination in a straight line.</summary>
public sealed class UnitAgent_SetDest : BattleBehaviour
{
    public float speed = 1f;
    private Vector2 target;

    public void SetDestination(Vector2 targetPos) => target = targetPos;

    public override void BattleFixedUpdate()
    {
        Vector2 way = target - Object.Position;
        float step = speed * GameTime.FixedStep;
        Object.Position += way.Length() > step ? way.Normalized() * step : way;
    }

    protected override void OnStart()
    {
        // Replaces a destination set before OnStart, so SetDestination has to come after it.
        target = Object.Position;
        base.OnStart();
    }
}
