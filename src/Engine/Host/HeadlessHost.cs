using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>Runs the game without a window, as fast as the machine allows: for tests, pictures and players made of code.</summary>
public sealed class HeadlessHost : Host
{
    // Opening a context takes longer than most tests, so it stays for the next host.
    private static readonly Lazy<GlWindow?> unseen = new(GlWindow.OpenUnseen);

    private SKSurface? surface;
    private SKSizeI size;

    /// <param name="meanwhile">What the game prepares while a window opens; without it none opens before the first picture.</param>
    public HeadlessHost(ulong seed = 1, Action? meanwhile = null)
        : base(seed)
    {
        Player = new Player(Loop);
        if (meanwhile is not null) Open(static () => unseen.Value, meanwhile);
    }

    /// <summary>Touches and types.</summary>
    public Player Player { get; }

    public void Tick(int count = 1)
    {
        for (int i = 0; i < count; i++) Loop.Tick();
    }

    public void Run(double seconds) => Tick((int)Math.Ceiling((seconds / GameTime.Step) - 1e-3));

    public void Tap(Vector2 position) => Player.Tap(position);

    public void Tap(SceneObject target) => Player.Tap(target);

    public void Drag(Vector2 from, Vector2 to, double seconds = 0.3) => Player.Drag(from, to, seconds);

    /// <summary>Lets time pass as while a window is minimised: nothing is updated, and the game hears of both ends.</summary>
    public static void Hide(double seconds) => Leave(seconds);

    /// <summary>Turns to another window, as a player does.</summary>
    public static void LookAway() => App.LoseFocus();

    /// <summary>Draws a frame without showing it.</summary>
    public void Draw(int width = Screen.Width, int height = 0)
    {
        Renderer.Forget();
        DrawChanges(width, height);
    }

    /// <summary>Draws as a window does, only when something looks different. Says whether it did.</summary>
    public bool DrawChanges(int width = Screen.Width, int height = 0)
    {
        _ = unseen.Value;
        var wanted = new SKSizeI(width, height > 0 ? height : (int)MathF.Round(width * Screen.Height / (float)Screen.Width));
        if (surface is null || size != wanted)
        {
            surface?.Dispose();
            surface = Gpu.CreateSurface(new SKImageInfo(wanted.Width, wanted.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
            size = wanted;
            Sprites.Density = Renderer.DensityFor(size.Width, size.Height);
        }
        if (!Renderer.DrawChanges(surface, size.Width, size.Height)) return false;
        Gpu.Context?.Flush(true, true);
        return true;
    }

    /// <summary>Saves what the player would see as PNG.</summary>
    public void Screenshot(string path, int width = Screen.Width, int height = 0)
    {
        Renderer.Capture(path);
        Draw(width, height);
    }

    public override void Dispose()
    {
        base.Dispose();
        surface?.Dispose();
    }
}
