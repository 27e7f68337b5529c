namespace Gridhold;

/// <summary>Shows the mean rate of the last frames.</summary>
public sealed class FPSDisplay : Component
{
    public float updateInterval = 0.5f;
    private float accum;
    private int frames;
    private float timeleft;
    [Authored(Optional = true)] private readonly Label? fpsTextComponent = null;

    protected override void OnStart()
    {
        timeleft = updateInterval;
        if (fpsTextComponent is not null) return;
        Log.Warning("=== FPSDisplay: there is no text to show the rate in ===");
        Enabled = false;
    }

    protected override void OnUpdate()
    {
        // A frozen game has no rate.
        if (GameTime.Delta <= 0f) return;
        timeleft -= GameTime.Delta;
        accum += GameTime.Scale / GameTime.Delta;
        frames++;
        if (timeleft > 0f) return;
        fpsTextComponent!.Text = $"FPS {accum / frames:F2}";
        (accum, frames, timeleft) = (0f, 0, updateInterval);
    }
}
