namespace Gridhold.Engine;

/// <summary>
/// Plays as a person would: with one finger and the keyboard, seeing only what can be touched. Tests and bots act through
/// it; each act lets as many updates pass as it takes a hand.
/// </summary>
public sealed class Player(MainLoop loop)
{
    /// <summary>Puts the finger down and lifts it.</summary>
    public void Tap(Vector2 position) => Hold(position, 3 * GameTime.Step);

    /// <summary>Taps the middle of an object. Fails if something else lies over it, as a person could not do it either.</summary>
    public void Tap(SceneObject target)
    {
        loop.Tick();
        if (!target.ActiveInHierarchy) throw new InvalidOperationException($"{target.Path} can't be tapped: it isn't shown");
        if (ReachableMiddle(target) is not { } place)
        {
            SceneObject? cover = HitTest.At(Middle(target));
            throw new InvalidOperationException($"{target.Path} can't be tapped: {cover?.Path ?? "nothing"} takes the touch at {Middle(target)}");
        }
        Tap(place);
    }

    public void Tap(Component target) => Tap(target.Object);

    /// <summary>Keeps the finger down for a while.</summary>
    public void Hold(Vector2 position, double seconds)
    {
        Pointer.Down(position);
        Wait(seconds);
        Pointer.Up(position);
        loop.Tick();
    }

    /// <summary>Drags from one place to another and lifts the finger there after a moment's rest.</summary>
    public void Drag(Vector2 from, Vector2 to, double seconds, bool flick = false)
    {
        int steps = Math.Max(2, (int)(seconds / GameTime.Step));
        Pointer.Down(from);
        loop.Tick();
        for (int i = 1; i <= steps; i++)
        {
            Pointer.Move(Vector2.Lerp(from, to, i / (float)steps));
            loop.Tick();
        }
        if (!flick) Wait(0.2);
        Pointer.Up(to);
        loop.Tick();
    }

    public void Drag(SceneObject from, SceneObject to, double seconds = 0.4) => Drag(Middle(from), Middle(to), seconds);

    /// <summary>Turns the mouse wheel; positive is away from the player.</summary>
    public void Wheel(Vector2 position, float notches)
    {
        Pointer.Move(position);
        Pointer.Wheel(new Vector2(0f, notches));
        loop.Tick();
    }

    /// <summary>Types into the focused input.</summary>
    public void Type(string text)
    {
        Keys.Type(text);
        loop.Tick();
    }

    /// <summary>Presses keys together and lets them go.</summary>
    public void Press(params ReadOnlySpan<KeyCode> keys)
    {
        foreach (KeyCode key in keys) Keys.Set(key, true);
        loop.Tick();
        foreach (KeyCode key in keys) Keys.Set(key, false);
        loop.Tick();
    }

    public void Wait(double seconds)
    {
        for (int left = Math.Max(1, (int)Math.Round(seconds / GameTime.Step)); left > 0; left--) loop.Tick();
    }

    /// <summary>All controls of a kind that a tap would reach and that would act, in the order of the scene.</summary>
    public static List<T> Reachable<T>() where T : Control
    {
        var found = new List<T>();
        foreach (T control in Scene.Current.FindAll<T>())
        {
            if (control.CanAct && ReachableMiddle(control.Object) is not null) found.Add(control);
        }
        return found;
    }

    /// <summary>The point where a tap on the object should go: its middle, or that of a part that isn't covered.</summary>
    private static Vector2? ReachableMiddle(SceneObject target)
    {
        if (target.Rect is not { } rect) return null;
        foreach (Vector2 share in (ReadOnlySpan<Vector2>)[new(0.5f, 0.5f), new(0.25f, 0.5f), new(0.75f, 0.5f), new(0.5f, 0.25f), new(0.5f, 0.75f)])
        {
            Vector2 point = target.ToWorld(rect.Min + (rect.Size * share));
            if (point.X < 0f || point.Y < 0f || point.X >= Screen.Width || point.Y >= Screen.Height) continue;
            for (SceneObject? hit = HitTest.At(point); hit is not null; hit = hit.Parent)
            {
                if (hit == target) return point;
                // A button inside the target would take the tap for itself.
                if (hit.GetComponent<Control>() is not null) break;
            }
        }
        return null;
    }

    private static Vector2 Middle(SceneObject target) =>
        target.Rect?.WorldCenter ?? target.Position;
}
