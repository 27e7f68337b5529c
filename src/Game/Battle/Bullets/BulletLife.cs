namespace Gridhold;

/// <summary>Ends the bullet it sits on after some seconds of battle: beams have no end of their own.</summary>
public sealed class BulletLife : BattleBehaviour
{
    private float timer;

    public float Seconds { get; set; } = 1f;

    protected override void OnEnable() => timer = 0f;

    public override void BattleUpdate()
    {
        timer += GameTime.Delta;
        if (timer > Seconds) BulletPool.Release(Object);
    }
}
