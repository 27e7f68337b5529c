using System.Diagnostics;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Gridhold.Engine;

/// <summary>Runs the game in a window until it is closed.</summary>
public sealed unsafe class WindowHost : Host
{
    /// <summary>After a longer hitch the game goes on where it was instead of hurrying after.</summary>
    private const int MostTicksPerFrame = 5;

    private const double ResizeRest = 0.4;
    private const int FramesBeforeRest = 120;
    private readonly GlWindow window;
    private readonly WindowInput input;
    private readonly LapWatch watch = new(static () => Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency);
    private double owed;

    /// <summary>Seconds that the steps are behind the clock, or before it.</summary>
    private double drift;

    private double sinceResize = double.PositiveInfinity;
    private int frames;
    private bool isPaused;

    /// <param name="meanwhile">What the game prepares on another thread while the window opens.</param>
    public WindowHost(string title, ulong seed, int width = 540, int height = 960, Action? meanwhile = null)
        : base(seed)
    {
        Device.Connect();
        Sprites.Density = Renderer.DensityFor(width, height);
        window = Open(() => GlWindow.Open(title, width, height), meanwhile);
        input = new WindowInput(window);
        SDL_SetWindowMinimumSize(window.Window, width / 2, height / 2);
        SDL_GL_SetSwapInterval(1);
        // Long loads spread over frames, so that the loading page keeps moving.
        Assets.Budget = 0.03;
        Clipboard.Read = static () => SDL_GetClipboardText() ?? "";
        Clipboard.Write = static text => SDL_SetClipboardText(text);
        AudioDevice.Open();
        Fit();
        Sprites.Density = Renderer.DensityFor(window.Size.Width, window.Size.Height);
    }

    /// <summary>The sprite that the system shows for the window.</summary>
    public string Icon { get; init; } = "";

    /// <summary>Says something without a game, and returns when it has been read.</summary>
    public static void Tell(string title, string text) =>
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_INFORMATION, title, text, null);

    public void Run()
    {
        watch.Lap();
        while (!App.IsQuitting)
        {
            Listen();
            if (isPaused)
            {
                SDL_WaitEventTimeout(null, 250);
                continue;
            }
            Advance();
            if (Renderer.DrawChanges(window.Surface, window.Size.Width, window.Size.Height)) window.Present();
            if (++frames == FramesBeforeRest) PrepareRest();
        }
    }

    public override void Dispose()
    {
        base.Dispose();
        AudioDevice.Close();
        window.Dispose();
    }

    /// <summary>What players needn't wait for at the start.</summary>
    private void PrepareRest()
    {
        if (Sprites.Find(Icon) is { } icon) window.SetIcon(icon);
        Sprites.Prepare().Forget();
        Sounds.MakeMusic();
    }

    private void Listen()
    {
        SDL_Event e;
        while (SDL_PollEvent(&e))
        {
            switch (e.Type)
            {
                case SDL_EventType.SDL_EVENT_QUIT:
                    App.Quit();
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                    Fit();
                    sinceResize = 0;
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                    Renderer.Forget();
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED or SDL_EventType.SDL_EVENT_WINDOW_HIDDEN:
                    Pause(true);
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_RESTORED or SDL_EventType.SDL_EVENT_WINDOW_SHOWN:
                    Pause(false);
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                    App.LoseFocus();
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                    input.Return();
                    break;
                default:
                    input.Take(e);
                    break;
            }
        }
    }

    private void Pause(bool pause)
    {
        if (pause == isPaused) return;
        isPaused = pause;
        if (pause) Pointer.Cancel();
        else MainLoop.Sleep(watch.Lap());
        AudioDevice.Pause(pause);
        App.SetPaused(pause);
    }

    /// <summary>Steps the game as often as time has passed for.</summary>
    private void Advance()
    {
        double passed = watch.Lap();
        if (passed > LapWatch.Nap)
        {
            // The machine has slept, and the game with it.
            Pointer.Cancel();
            Leave(passed);
            return;
        }
        // Displays of 60 Hz are never exactly that; without this, frames with no step and with two would alternate.
        if (Math.Abs(passed - GameTime.Step) < 0.002)
        {
            drift += passed - GameTime.Step;
            passed = GameTime.Step;
        }
        owed += passed;
        while (owed < GameTime.Step - 1e-5)
        {
            SDL_DelayPrecise((ulong)((GameTime.Step - owed) * 1e9));
            owed += watch.Lap();
        }
        int ticks = 0;
        for (; owed >= GameTime.Step - 1e-5 && ticks < MostTicksPerFrame; ticks++)
        {
            Loop.Tick();
            owed -= GameTime.Step;
        }
        if (owed >= GameTime.Step)
        {
            MainLoop.Sleep(owed);
            owed = 0;
        }
        // The game's clock would be wrong by minutes after some days.
        if (Math.Abs(drift) > 1)
        {
            MainLoop.Sleep(drift);
            drift = 0;
        }
        input.Update();
        Redraw(ticks * GameTime.Step);
    }

    private void Fit()
    {
        SKSizeI size = window.Size;
        if (size.Width > 0) Screen.Height = (int)MathF.Round(Screen.Width * size.Height / (float)size.Width);
    }

    /// <summary>Once a resized window has come to rest, its pictures get the fitting sharpness.</summary>
    private void Redraw(double passed)
    {
        if (sinceResize > ResizeRest) return;
        sinceResize += passed;
        if (sinceResize > ResizeRest) Sprites.Density = Renderer.DensityFor(window.Size.Width, window.Size.Height);
    }
}
