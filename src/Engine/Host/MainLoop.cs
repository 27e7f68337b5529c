namespace Gridhold.Engine;

/// <summary>One update of everything, the same in a window and without one.</summary>
public sealed class MainLoop
{
    private readonly MainThread thread = new();
    private double physicsDebt;

    public MainLoop(ulong seed)
    {
        App.Reset();
        GameTime.Reset();
        Delay.Reset();
        Tweens.Reset();
        Assets.Reset();
        UILayout.Reset();
        Pointer.Reset();
        Keys.Reset();
        Rng.Seed(seed);
        // What an earlier game left behind must not live on beside this one.
        Scene.Current.End();
        Scene.Current = new Scene();
        SynchronizationContext.SetSynchronizationContext(thread);
    }

    /// <summary>Steps the game by 1/60 s. Drawing is independent of it.</summary>
    public void Tick()
    {
        Scene scene = Scene.Current;
        GameTime.Advance(GameTime.Step);
        Assets.Update();
        thread.Update();
        Delay.Update();
        Pointer.Update();
        Keys.Update();
        if (!scene.IsStill) Step(scene);
        UILayout.Update();
        scene.BuryDead();
        Prefs.Save();
    }

    /// <summary>Lets real time pass as if the machine had slept.</summary>
    public static void Sleep(double seconds) => GameTime.Skip(seconds);

    private void Step(Scene scene)
    {
        physicsDebt += GameTime.Delta;
        while (physicsDebt >= GameTime.FixedStep - 1e-6)
        {
            physicsDebt -= GameTime.FixedStep;
            scene.FixedUpdate();
            scene.Space.Step();
        }
        scene.Space.StepShare = (float)(physicsDebt / GameTime.FixedStep);
        scene.Update();
        Tweens.Update();
        scene.LateUpdate();
    }
}
