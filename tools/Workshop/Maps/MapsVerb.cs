/*
 * Reads the sketches in ordinal order, has MapPainter paint each into a level and MapWriter write
 * that as JSON under the sketch's file name. Arguments narrow the run to exactly those names;
 * without them all sketches are painted. An existing map of the same name is replaced.
 */
namespace Gridhold.Workshop;

/// <summary>Makes content/maps from the sketches beside this file, so that a layout is drawn once and painted by rule.</summary>
public sealed class MapsVerb : Verb
{
    public override string Name => "maps";

    public override string Usage => "[NAME…]  writes the levels' maps from their sketches in tools/Workshop/Maps/Sketches";

    public override int Run(string[] args)
    {
        // The full path is needed first, because a relative root such as "content" names no parent
        // folder.
        string root = Path.GetDirectoryName(Path.GetFullPath(Content.Root))!;
        string sketches = Path.Combine(root, "tools", "Workshop", "Maps", "Sketches");
        string maps = Path.Combine(Content.Root, "maps");
        Directory.CreateDirectory(maps);
        foreach (string path in Directory.GetFiles(sketches, "*.txt").Order(StringComparer.Ordinal))
        {
            string name = Path.GetFileNameWithoutExtension(path);
            if (args.Length > 0 && !args.Contains(name)) continue;
            // Reading and painting come before File.Create, so a sketch that throws leaves the old
            // map whole.
            MapSketch sketch = MapSketch.Read(path);
            LevelRawData level = new MapPainter(name, sketch).Paint();
            using FileStream file = File.Create(Path.Combine(maps, $"{name}.json"));
            using var writer = new StreamWriter(file) { NewLine = "\n" };
            MapWriter.Write(level, writer);
            Console.WriteLine($"{name}  {sketch.Theme}  {sketch.Count('#') + sketch.Count('o')} blocked cells");
        }
        return 0;
    }
}
