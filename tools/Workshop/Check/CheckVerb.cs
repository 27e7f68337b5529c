/*
 * Makes a main loop, lets the content checks print what they find, and returns 0 only if they
 * count no fault, otherwise 1.
 */
namespace Gridhold.Workshop;

public sealed class CheckVerb : Verb
{
    public override string Name => "check";

    public override string Usage => "  loads all content and lists its faults";

    public override bool ShowsLog => false;

    public override int Run(string[] args)
    {
        _ = new MainLoop(seed: 1);
        int faults = ContentCheck.RunAll(Console.WriteLine);
        Console.WriteLine($"{faults} faults");
        return faults == 0 ? 0 : 1;
    }
}
