/*
 * Loads the game data once, then in timed rounds asks VFXControl for each listed effect at random
 * points around its own object.
 */
namespace Gridhold;

/// <summary>For the developers: shows effects again and again around its place.</summary>
public sealed class VFX_TEST : Component
{
    private float timer;

    public List<string> testAssets { get; set; } = [];

    public float testRadius { get; set; } = 8f;

    /// <summary>Rounds per second.</summary>
    public float testFreq { get; set; } = 1f;

    public int testIteration { get; set; } = 1;

    public Vector2 scaleRange { get; set; } = Vector2.One;

    public Vector2 angleRange { get; set; }

    protected override void OnCreate() => GameData.Init().Forget();

    protected override void OnUpdate()
    {
        // Time is scaled by the frequency, so the threshold stays at 1: with testFreq 2 it is
        // passed after about half a second, and with 0 it never is.
        timer += GameTime.Delta * testFreq;
        if (timer <= 1f) return;
        // Drops the overshoot, so a frame runs at most one round.
        timer = 0f;
        foreach (string vfxName in testAssets)
        {
            for (int i = 0; i < testIteration; i++)
            {
                Vector2 pos = GeometryUtil.RandomPointInCircle(Object.Position, 0f, testRadius);
                float scale = Rng.Looks.Range(scaleRange.X, scaleRange.Y);
                VFXControl.Instance.OnCreateVFX(pos, pos, scale, vfxName, Rng.Looks.Range(angleRange.X, angleRange.Y));
            }
        }
    }
}
