/*
 * Draws a beam of fixed points once on creation and then changes only its width. BattleUpdate
 * moves the width along widthCurve until the life is over; OnCleanUp ends the registration for
 * those updates. The optional sparks are started at the same time as the beam, with their own
 * delay.
 */
namespace Gridhold;

/// <summary>A beam from the start to the target.</summary>
public sealed class VFXLine : BattleBehaviour, IVFX_Behavior
{
    /// <summary>
    /// Counts the points, not the pieces between them: 15 points make 14 pieces.
    /// </summary>
    private const int SEGMENT = 15;

    private float lifeTimer;
    private float lifeTime;
    private bool activated;

    [Authored]
    public LineRenderer lineRenderer = null!;

    /// <summary>Sparks at the target.</summary>
    [Authored(Optional = true)]
    public ParticleSystem? hitParticles;

    public float widthMultiplier { get; set; } = 1f;

    /// <summary>Factor on the width over the effect's life.</summary>
    public Curve widthCurve { get; set; } = Curve.Constant(1f);

    /// <summary>How far the beam strays to its sides, in world units, as lightning does.</summary>
    public float jitter { get; set; }

    /// <summary>Seconds until the sparks.</summary>
    public float delayTime { get; set; }

    public void OnCreateVFX(Vector2 startPos, Vector2 targetPos, float life)
    {
        (lifeTimer, lifeTime, activated) = (0f, life, true);
        Object.Position = startPos;
        lineRenderer.UseWorldSpace = true;
        lineRenderer.Phase = Rng.Looks.Value();
        lineRenderer.TextureScale = 0.5f;
        lineRenderer.Points.Clear();
        // At a right angle to the beam and as long as jitter, so a random factor from -1 to 1
        // moves a point to either side.
        Vector2 side = (targetPos - startPos).Normalized().Rotate(90f) * jitter;
        for (int i = 0; i < SEGMENT; i++)
        {
            Vector2 point = Vector2.Lerp(startPos, targetPos, i / (SEGMENT - 1f));
            // The first and last point stay put, so the beam always joins start and target
            // exactly.
            if (i is > 0 and < SEGMENT - 1) point += side * Rng.Looks.Range(-1f, 1f);
            lineRenderer.Points.Add(point);
        }
        // Sets the width at once, so that a reused line does not show its last width before the
        // first update.
        SetWidth();
        if (hitParticles is not null)
        {
            hitParticles.Object.Position = targetPos;
            hitParticles.StartDelay = delayTime;
            hitParticles.Play();
        }
        BattleBehaviourManager.Instance.RegisterBehaviour(this);
    }

    public void OnCleanUp() => BattleBehaviourManager.Instance.UnregisterBehaviour(this);

    public override void BattleUpdate()
    {
        if (!activated) return;
        lifeTimer += GameTime.Delta;
        // Comes before the check on the life, so the last update still sets the width for the
        // curve's end.
        SetWidth();
        activated = lifeTimer < lifeTime;
    }

    /// <summary>
    /// With a life of 2 seconds and 0.5 passed, the curve is read at 0.25. A life of 0 or less
    /// reads it at its end, and the first update then stops the changes.
    /// </summary>
    private void SetWidth() =>
        lineRenderer.Width = widthMultiplier * widthCurve.Evaluate(lifeTime > 0f ? Math.Clamp(lifeTimer / lifeTime, 0f, 1f) : 1f);
}
