namespace Gridhold.Workshop;

public sealed class CheckVerb : Verb
{
    public override string Name => "check";

    public override string Usage => "  loads all content and lists its faults";

    public override int Run(string[] args)
    {
        int faults = 0;
        // What the engine itself complains about while it loads is a fault as well.
        Log.Written += (level, _) => faults += level == LogLevel.Error ? 1 : 0;
        foreach (ContentCheck check in Parts.Make<ContentCheck>())
        {
            try
            {
                check.Run(Report);
            }
            catch (Exception exception)
            {
                Report($"{check.GetType().Name}: {exception}");
            }
        }
        Console.WriteLine($"{faults} faults");
        return faults == 0 ? 0 : 1;

        void Report(string fault)
        {
            faults++;
            Console.WriteLine(fault);
        }
    }
}
