namespace Gridhold.Engine;

/// <summary>
/// The one finger or mouse that plays. Further fingers are counted and never act. The host tells what happens on the
/// device; it takes effect at the start of the next update, in order.
/// </summary>
public static class Pointer
{
    private static readonly Queue<Act> acts = new();
    private static readonly PointerPress press = new();
    private static readonly List<int> fingers = [];
    private static int? leader;
    private static double lastAct;

    /// <summary>The finger was put down, on the interface or beside it.</summary>
    public static event Action<PointerEvent>? Began;

    /// <summary>The finger moved while it was down.</summary>
    public static event Action<PointerEvent>? Moved;

    public static event Action<PointerEvent>? Ended;

    public static Vector2 Position { get; private set; }

    public static bool IsDown => leader is not null;

    /// <summary>Fingers on the screen; a held mouse button counts as one.</summary>
    public static int TouchCount => fingers.Count;

    /// <summary>Real seconds since finger or mouse did anything.</summary>
    public static double Rest => GameTime.RealNow - lastAct;

    /// <summary>Where the finger was put down.</summary>
    public static Vector2 PressPosition { get; private set; }

    /// <summary>Whether something of the interface lies under the finger.</summary>
    public static bool IsOverUI() => HitTest.At(Position) is not null;

    /// <summary>The host: a finger came down at a place of the virtual screen.</summary>
    public static void Down(Vector2 position, int finger = 0) => acts.Enqueue(new Act(Kind.Down, position, finger));

    /// <summary>The host: a finger, or the mouse without a button, moved.</summary>
    public static void Move(Vector2 position, int finger = 0) => acts.Enqueue(new Act(Kind.Move, position, finger));

    /// <summary>The host: a finger was lifted.</summary>
    public static void Up(Vector2 position, int finger = 0) => acts.Enqueue(new Act(Kind.Up, position, finger));

    /// <summary>The host: the wheel turned by notches, y up and x to the right.</summary>
    public static void Wheel(Vector2 notches) => acts.Enqueue(new Act(Kind.Wheel, notches, 0));

    /// <summary>Lets go without a click, as when the window is hidden while a button is held.</summary>
    public static void Cancel() => acts.Enqueue(new Act(Kind.Cancel, Position, 0));

    internal static void Update()
    {
        while (acts.TryDequeue(out Act act)) Take(act);
    }

    /// <summary>A new game: nothing is held, nobody listens.</summary>
    internal static void Reset()
    {
        acts.Clear();
        fingers.Clear();
        leader = null;
        lastAct = 0;
        press.Forget();
        Began = Moved = Ended = null;
        Position = PressPosition = Vector2.Zero;
    }

    private static void Take(Act act)
    {
        lastAct = GameTime.RealNow;
        switch (act.Kind)
        {
            case Kind.Down when !fingers.Contains(act.Finger):
                fingers.Add(act.Finger);
                if (fingers.Count > 1) break;
                leader = act.Finger;
                Position = PressPosition = act.Position;
                Raise(Began, default);
                press.Begin(Position);
                break;
            case Kind.Move when act.Finger == leader || fingers.Count == 0:
                Vector2 delta = act.Position - Position;
                if (delta == Vector2.Zero) break;
                Position = act.Position;
                if (leader is null) break;
                Raise(Moved, delta);
                press.Move(Position, delta);
                break;
            case Kind.Up when fingers.Remove(act.Finger) && act.Finger == leader:
                delta = act.Position - Position;
                Position = act.Position;
                if (delta != Vector2.Zero)
                {
                    Raise(Moved, delta);
                    press.Move(Position, delta);
                }
                leader = null;
                press.End(Position, canClick: true);
                Raise(Ended, default);
                break;
            case Kind.Wheel:
                press.Wheel(Position, act.Position);
                break;
            case Kind.Cancel:
                fingers.Clear();
                if (leader is null) break;
                leader = null;
                press.End(Position, canClick: false);
                Raise(Ended, default);
                break;
        }
    }

    private static void Raise(Action<PointerEvent>? listeners, Vector2 delta)
    {
        try
        {
            listeners?.Invoke(new PointerEvent(Position, delta, PressPosition));
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "A listener of the pointer failed");
        }
    }

    private enum Kind
    {
        Down,
        Move,
        Up,
        Wheel,
        Cancel,
    }

    private readonly record struct Act(Kind Kind, Vector2 Position, int Finger);
}
