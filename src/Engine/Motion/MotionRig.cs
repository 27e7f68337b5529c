/*
 * Ties clips to the parts of one object. Run makes a MotionRun per clip, and its constructor asks
 * Slot for the place each track writes to. Tracks with the same part and property share one slot,
 * whichever clip they belong to, so two runs can mix their values there and agree on one rest.
 */
namespace Gridhold.Engine;

/// <summary>The animated parts of one object, shared by all clips played on it.</summary>
internal sealed class MotionRig(SceneObject root)
{
    private readonly List<MotionSlot> slots = [];
    private readonly Dictionary<MotionClip, MotionRun> runs = [];

    public SceneObject Root { get; } = root;

    /// <summary>The clip made ready for this object.</summary>
    public MotionRun Run(MotionClip clip)
    {
        if (!runs.TryGetValue(clip, out MotionRun? run)) runs[clip] = run = new MotionRun(this, clip);
        return run;
    }

    /// <summary>
    /// Null after a report if the part or property is missing; the run skips that track and plays
    /// the others.
    /// </summary>
    public MotionSlot? Slot(MotionClip clip, MotionTrack track)
    {
        // A direct Find goes first, then the search by name through all levels.
        SceneObject? part = track.Part.Length == 0 ? Root : Root.Find(track.Part) ?? Below(Root, track.Part);
        if (part is null || !MotionSlot.Fits(part, track.Property))
        {
            string what = part is null ? $"{Root.Name} has no part {track.Part}" : $"{part.Name} has no {track.Property}".ToLowerInvariant();
            ContentFaults.Report(clip.File, track.Line, $"Clip {clip.Name}: {what}");
            return null;
        }
        foreach (MotionSlot known in slots)
        {
            if (known.Part == part && known.Property == track.Property) return known;
        }
        var slot = new MotionSlot(part, track.Property);
        slots.Add(slot);
        return slot;
    }

    /// <summary>Everything as authored, or as code has placed it meanwhile.</summary>
    public void TakeRest()
    {
        foreach (MotionSlot slot in slots)
        {
            // Unused slots are left out; MotionRun.Start takes their rest when a clip begins to
            // use them.
            if (slot.IsUsed) slot.TakeRest();
        }
    }

    public void ShowRest()
    {
        foreach (MotionSlot slot in slots)
        {
            if (slot.IsUsed) slot.Show(slot.Rest, []);
        }
    }

    /// <summary>
    /// Depth first: a child's whole branch is searched before its next sibling, so a deep match in
    /// an earlier branch beats a shallow one further on.
    /// </summary>
    private static SceneObject? Below(SceneObject root, string name)
    {
        foreach (SceneObject child in root.ChildList)
        {
            if ((child.Name == name ? child : Below(child, name)) is { } found) return found;
        }
        return null;
    }
}
