/*
 * Keeps the clips and machines by name and reads them on first use. Each public member goes
 * through Load, which fills all dictionaries in one pass if isLoaded is false. A content change
 * only clears that flag, so the next request does the reading again. Clip also remembers which
 * clip a family's name led to.
 */
using System.Xml.Linq;

namespace Gridhold.Engine;

/// <summary>All clips and machines of content/motion.</summary>
internal static class MotionLibrary
{
    private static readonly Dictionary<string, MotionClip> clips = [];
    private static readonly Dictionary<string, MotionMachine> machines = [];
    /// <summary>
    /// Remembers misses too, as null, so a name that leads nowhere is looked up just once per load.
    /// </summary>
    private static readonly Dictionary<(string Family, string Name), MotionClip?> familyClips = [];
    private static bool isLoaded;

    static MotionLibrary() => Content.Changed += static () => isLoaded = false;

    public static IEnumerable<MotionClip> Clips => Load(clips).Values;

    public static IEnumerable<MotionMachine> Machines => Load(machines).Values;

    /// <summary>A clip by name; a family's own one, named "family_clip", comes first.</summary>
    public static MotionClip? Clip(string name, string family = "")
    {
        // Must come before the look into familyClips, since a reload empties that cache.
        Load(clips);
        if (family.Length == 0) return clips.GetValueOrDefault(name);
        if (!familyClips.TryGetValue((family, name), out MotionClip? clip))
        {
            // Family "orc" and name "walk" try "orc_walk" first, then plain "walk".
            clip = clips.GetValueOrDefault($"{family}_{name}") ?? clips.GetValueOrDefault(name);
            familyClips[(family, name)] = clip;
        }
        return clip;
    }

    public static MotionMachine? Machine(string name) => Load(machines).GetValueOrDefault(name);

    private static Dictionary<string, T> Load<T>(Dictionary<string, T> wanted)
    {
        if (isLoaded) return wanted;
        // Set before reading, so a request made while the files are read gets what is there so far
        // and doesn't start a second load.
        isLoaded = true;
        clips.Clear();
        familyClips.Clear();
        machines.Clear();
        foreach ((XElement element, string file) in ContentXml.Read("motion")) Add(element, file);
        return wanted;
    }

    /// <summary>
    /// A FormatException costs only the element it came from; it is reported and the next one is
    /// read. Of two with the same name the first stays.
    /// </summary>
    private static void Add(XElement element, string file)
    {
        try
        {
            if (element.Name.LocalName == "clip")
            {
                // The clips read so far go along, because a clip may build on an earlier one.
                MotionClip clip = MotionReader.Clip(element, file, clips);
                if (!clips.TryAdd(clip.Name, clip)) ContentFaults.Report(file, clip.Line, $"There are two clips {clip.Name}");
            }
            else if (element.Name.LocalName == "machine")
            {
                MotionMachine machine = MotionReader.Machine(element, file);
                if (!machines.TryAdd(machine.Name, machine)) ContentFaults.Report(file, machine.Line, $"There are two machines {machine.Name}");
            }
            else
            {
                throw new FormatException($"A motion file has clips and machines, no {element.Name.LocalName}");
            }
        }
        catch (FormatException exception)
        {
            ContentFaults.Report(file, TemplateFile.Line(element), exception.Message);
        }
    }
}
