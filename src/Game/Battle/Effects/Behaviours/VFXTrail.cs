/*
 * Moves its object from start to target over travelTime, with an optional bullet head that
 * vanishes on arrival. OnCreateVFX sets the flight up and registers it; BattleUpdate moves it
 * until the time is over, and OnCleanUp ends the registration.
 */
namespace Gridhold;

/// <summary>A shot that is only seen: it travels to the target and sparks there.</summary>
public sealed class VFXTrail : BattleBehaviour, IVFX_Behavior
{
    private Vector2 startPos;
    private Vector2 targetPos;
    private float travelTimer;
    private bool activated;

    public Ease easeType { get; set; } = Ease.Linear;

    [Authored(Optional = true)]
    public ParticleSystem? hitParticles;

    [Authored(Optional = true)]
    public SpriteRenderer? bulletHead;

    /// <summary>Seconds.</summary>
    public float travelTime { get; set; }

    public void OnCreateVFX(Vector2 startPos, Vector2 targetPos, float life)
    {
        (travelTimer, this.startPos, this.targetPos, activated) = (0f, startPos, targetPos, true);
        Object.Position = startPos;
        // The sparks wait as long as the flight takes, so they appear on arrival.
        if (hitParticles is not null) hitParticles.StartDelay = travelTime;
        // The last flight switched the head off, so a reused effect has to show it again.
        if (bulletHead is not null) bulletHead.Enabled = true;
        BattleBehaviourManager.Instance.RegisterBehaviour(this);
    }

    public void OnCleanUp() => BattleBehaviourManager.Instance.UnregisterBehaviour(this);

    public override void BattleUpdate()
    {
        if (!activated) return;
        travelTimer += GameTime.Delta;
        // A travel time of 0 counts as arrived in the first update.
        float share = travelTime > 0f ? travelTimer / travelTime : 1f;
        // The eased value is clamped, so an ease that overshoots cannot carry the shot past either
        // end.
        Object.Position = Vector2.Lerp(startPos, targetPos, Math.Clamp(Easing.Evaluate(easeType, share), 0f, 1f));
        // Arrival goes by time rather than by the eased value, which may reach 1 earlier.
        if (share < 1f) return;
        if (bulletHead is not null) bulletHead.Enabled = false;
        activated = false;
    }
}
