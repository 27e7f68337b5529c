/*
 * Lays out the points of a beam's line at launch and sets its width from the seconds since then.
 * The points matter beyond the picture: Laser casts its damage to the last of them.
 */
namespace Gridhold;

/// <summary>Draws a beam, wide as its effect and swelling over its life.</summary>
public sealed class LaserView : BattleBehaviour
{
    private const int SEGMENT = 15;

    private LineRenderer lineRenderer = null!;
    private Laser laser = null!;
    private float timer;

    public float tile { get; set; } = 1f;

    public float widthMultiplier { get; set; } = 1f;

    /// <summary>The width over the seconds of the beam's life.</summary>
    public Curve widthCurve { get; set; } = Curve.Constant(1f);

    /// <summary>
    /// Laser must have set its direction and effect range before this call, as both are read here.
    /// </summary>
    public void Init(Laser laser, float range)
    {
        this.laser = laser;
        timer = 0f;
        lineRenderer ??= GetComponent<LineRenderer>()!;
        lineRenderer.UseWorldSpace = false;
        lineRenderer.Phase = Rng.Looks.Value();
        lineRenderer.Points.Clear();
        // Dividing by SEGMENT - 1 puts the last point exactly at range: with a range of 28 the
        // points lie 2 apart, from 0 to 28.
        for (int i = 0; i < SEGMENT; i++) lineRenderer.Points.Add(laser.m_direction * (range * i / (SEGMENT - 1)));
        if (laser.m_realEffectRange > 0f) lineRenderer.TextureScale = tile / (laser.m_realEffectRange * 2f);
        SetWidth();
    }

    public override void BattleUpdate()
    {
        timer += GameTime.Delta;
        SetWidth();
    }

    private void SetWidth() => lineRenderer.Width = laser.m_realEffectRange * widthMultiplier * widthCurve.Evaluate(timer);
}
