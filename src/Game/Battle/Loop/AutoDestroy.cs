/*
 * Destroys its object once more than destroyInSec seconds of unpaused battle have passed.
 */
namespace Gridhold;

public sealed class AutoDestroy : BattleBehaviour
{
    public float destroyInSec = 1f;
    private float timer;

    public override void BattleUpdate()
    {
        timer += GameTime.Delta;
        if (destroyInSec < timer) Object.Destroy();
    }
}
