namespace Gridhold;

/// <summary>Something thrown in an arc. It spins on its way and bursts where it lands.</summary>
public sealed class VFXThrowObject : BattleBehaviour, IVFX_Behavior
{
    private float flightTime = 2f;
    private float timer;
    private Vector2 startPos;
    private Vector2 targetPos;
    private bool activated;

    /// <summary>Whole turns.</summary>
    public int rotateCycle { get; set; } = 2;

    /// <summary>Height of the arc's control point, in world units.</summary>
    public float flightHeightMulti { get; set; } = 2f;

    [Authored(Optional = true)]
    public ParticleSystem? vfxOnLand;

    /// <summary>The flight's share of the effect's life.</summary>
    public float lifeTimeToflightTime { get; set; } = 1f;

    public void OnCreateVFX(Vector2 startPos, Vector2 targetPos, float life)
    {
        (this.startPos, this.targetPos, activated, timer) = (startPos, targetPos, true, 0f);
        Object.Position = startPos;
        flightTime = lifeTimeToflightTime * life;
    }

    public void OnCleanUp() { }

    public override void BattleUpdate()
    {
        if (!activated) return;
        timer += GameTime.Delta;
        float t = flightTime > 0f ? Math.Clamp(timer / flightTime, 0f, 1f) : 1f;
        Vector2 control = ((startPos + targetPos) / 2f) + new Vector2(0f, flightHeightMulti);
        Object.Position = Vector2.Lerp(Vector2.Lerp(startPos, control, t), Vector2.Lerp(control, targetPos, t), t);
        Object.Rotation = (1f - ((1f - t) * (1f - t))) * rotateCycle * 360f;
        if (t < 1f) return;
        activated = false;
        vfxOnLand?.Play();
    }
}
