namespace Gridhold.Engine;

/// <summary>A clip on one object: where it is, what it shows and whom it calls.</summary>
internal sealed class MotionRun
{
    private static int stamp;
    private readonly MotionSlot?[] slots;
    private readonly Action[]?[] calls;
    private readonly MotionRig rig;
    private double time;
    private double told;
    private int plays;

    public MotionRun(MotionRig rig, MotionClip clip)
    {
        this.rig = rig;
        Clip = clip;
        slots = new MotionSlot?[clip.Tracks.Length];
        for (int i = 0; i < slots.Length; i++) slots[i] = rig.Slot(clip, clip.Tracks[i]);
        calls = new Action[]?[clip.Events.Length];
    }

    public MotionClip Clip { get; }

    /// <summary>Rounds played so far.</summary>
    public float Rounds => Clip.Length > 0f ? (float)(time / Clip.Length) : (float)time;

    public bool IsOver => !Clip.IsLooping && time >= Clip.Length - 1e-6;

    public void Start(float offset = 0f)
    {
        foreach (MotionSlot? slot in slots)
        {
            if (slot is { IsUsed: false }) slot.TakeRest();
        }
        plays++;
        time = offset * Clip.Length;
        told = time - 1e-9;
    }

    /// <summary>Ends the calls of the play under way.</summary>
    public void Stop() => plays++;

    /// <summary>Goes on and calls what lies on the way. It ends at once when a call stops the clip.</summary>
    public void Advance(double seconds)
    {
        time += seconds;
        if (Clip.Events.Length == 0) return;
        int play = plays;
        double from = told;
        told = time;
        double length = Clip.Length;
        double start = Clip.IsLooping && length > 0 ? Math.Floor(Math.Max(from, 0) / length) * length : 0;
        for (; start <= time; start += length)
        {
            for (int i = 0; i < Clip.Events.Length; i++)
            {
                double at = start + Clip.Events[i].Time;
                if (at <= from || at > time + 1e-6) continue;
                told = Math.Max(told, at);
                Call(i);
                if (play != plays) return;
            }
            if (!Clip.IsLooping || length <= 0) return;
        }
    }

    /// <summary>Shows the clip, mixed with the rest by <paramref name="weight"/> and with <paramref name="other"/> for what is left.</summary>
    public void Show(MotionRun? other = null, float weight = 1f)
    {
        stamp++;
        other?.Evaluate(1f - weight);
        Evaluate(weight);
        if (other is not null) other.Write(weight < 0.5f);
        Write(true);
    }

    /// <summary>Puts back what this clip moved and the next one doesn't.</summary>
    public void Leave(MotionRun next)
    {
        foreach (MotionSlot? slot in slots)
        {
            if (slot is not null && Array.IndexOf(next.slots, slot) < 0) slot.Show(slot.Rest, []);
        }
    }

    /// <summary>
    /// Reports events that nobody answers. Units and the like get their main component only when they are made, so a
    /// method that the object lacks may be one of any component.
    /// </summary>
    public void Verify()
    {
        for (int i = 0; i < calls.Length; i++)
        {
            if (!ComponentTypes.All.Any(type => MethodCall.Find(type, Clip.Events[i].Call) is not null)) Receivers(i);
        }
    }

    private void Evaluate(float weight)
    {
        float now = Clip.Length <= 0f ? 0f : Clip.IsLooping ? (float)(time % Clip.Length) : (float)Math.Min(time, Clip.Length);
        for (int i = 0; i < slots.Length; i++)
        {
            if (slots[i] is not { } slot) continue;
            Vector4 value = Clip.Tracks[i].Sample(now);
            if (Clip.Tracks[i].IsStepped)
            {
                slot.Value = value;
                continue;
            }
            Vector4 rest = slot.Rest;
            slot.Value = (slot.Stamp == stamp ? slot.Value : rest) + ((slot.Absolute(value) - rest) * weight);
            slot.Stamp = stamp;
        }
    }

    private void Write(bool withSteps)
    {
        for (int i = 0; i < slots.Length; i++)
        {
            if (slots[i] is { } slot && (withSteps || !Clip.Tracks[i].IsStepped)) slot.Show(slot.Value, Clip.Tracks[i].Sprites);
        }
    }

    private void Call(int number)
    {
        foreach (Action action in Receivers(number))
        {
            try
            {
                action();
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"Clip {Clip.Name}, event {Clip.Events[number].Call}");
            }
        }
    }

    /// <summary>Every component of the object that has the method; if none has, those of the nearest parent that do.</summary>
    private Action[] Receivers(int number)
    {
        if (calls[number] is { } known) return known;
        var found = new List<Action>();
        for (SceneObject? place = rig.Root; place is not null && found.Count == 0; place = place.Parent)
        {
            foreach (Component component in place.Components)
            {
                if (MethodCall.Find(component.GetType(), Clip.Events[number].Call) is { } call) found.Add(call.Bind(component));
            }
        }
        if (found.Count == 0)
        {
            MotionEvent lost = Clip.Events[number];
            ContentFaults.Report(Clip.File, lost.Line, $"Clip {Clip.Name}: {rig.Root.Name} has no method {lost.Call}");
        }
        return calls[number] = [.. found];
    }
}
