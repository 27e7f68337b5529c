using Gridhold.LocalServices;
using Gridhold.Workshop;

// The developers' bench. Every class derived from Verb is a verb; without one they are listed.
// Templates name the game's components, which are only found once the game is loaded.
_ = typeof(Gridhold.GameData).Assembly.GetTypes();
LocalNetwork.Start();

Verb[] verbs = Parts.Make<Verb>();
if (args.Length > 0 && Array.Find(verbs, verb => verb.Name == args[0]) is { } chosen)
{
    if (chosen.ShowsLog) Log.Written += static (level, text) => Console.Error.WriteLine($"{level}: {text}");
    return chosen.Run(args[1..]);
}

Console.WriteLine("dotnet run -c Release --project tools/Workshop -- VERB");
foreach (Verb verb in verbs) Console.WriteLine($"  {verb.Name} {verb.Usage}");
return args.Length == 0 ? 0 : 2;
