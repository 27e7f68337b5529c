/*
 * Deals its actor an instant-kill attack on each update after killInSec seconds of unpaused
 * battle.
 */
namespace Gridhold;

public sealed class AutoKill : BattleBehaviour
{
    public float killInSec = 5f;
    private float timer;

    public override void BattleUpdate()
    {
        timer += GameTime.Delta;
        if (killInSec < timer) GetComponent<IBattleActor>()?.TakeDamage(AttackData.InstantKillAttack, Object.Position, Vector2.Zero);
    }
}
