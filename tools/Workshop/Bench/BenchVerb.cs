/*
 * Runs the chosen measures one after another in this process and prints each figure as soon as it
 * is handed over.
 */
using System.Globalization;

namespace Gridhold.Workshop;

public sealed class BenchVerb : Verb
{
    public override string Name => "bench";

    public override string Usage => "[NAME...]  prints figures as `name value unit`, all or those that begin with a name";

    public override bool ShowsLog => false;

    public override int Run(string[] args)
    {
        foreach (Measure measure in Parts.Make<Measure>())
        {
            // Only the part before the first dot is compared: battle.alloc runs the whole battle
            // measure and prints all its figures.
            if (args.Length > 0 && !args.Any(name => name.Split('.')[0] == measure.Name)) continue;
            measure.Run((name, value, unit) =>
                Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name} {value:0.###} {unit}")));
        }
        return 0;
    }
}
