/*
 * Draws each template whose address fits one of the given names, or all of them without names, to
 * its own PNG and then to a common sheet. Run loads the language before it makes the host, and one
 * host serves all pictures. The exit code is 2 without arguments and 1 when no template fitted.
 */
using System.Globalization;

namespace Gridhold.Workshop;

public sealed class GalleryVerb : Verb
{
    public override string Name => "gallery";

    public override string Usage => "OUT [NAME...] [--lang ja] [--size 1080x2400]  draws templates to PNG; NAME may end in *";

    public override int Run(string[] args)
    {
        var names = new List<string>();
        string language = "en";
        int height = Screen.MinHeight;
        for (int i = 1; i < args.Length; i++)
        {
            // The option's value is taken with it, so that it doesn't end up among the names.
            if (args[i] == "--lang") language = args[++i];
            else if (args[i] == "--size") height = int.Parse(args[++i].Split('x')[^1], CultureInfo.InvariantCulture);
            else names.Add(args[i]);
        }
        if (args.Length == 0)
        {
            Console.WriteLine($"gallery {Usage}");
            return 2;
        }
        Speak(language);
        Directory.CreateDirectory(args[0]);
        using var host = new HeadlessHost();
        Screen.Height = height;
        var sheet = new ContactSheet(height);
        foreach (string address in Assets.Addresses<Template>().Where(address => names.Count == 0 || names.Exists(name => Fits(address, name))))
        {
            string path = Path.Combine(args[0], address + ".png");
            new GalleryStage(host).Show(Assets.Get<Template>(address)!, path);
            sheet.Add(address, path);
        }
        sheet.Save(Path.Combine(args[0], "sheet.png"));
        Console.WriteLine($"{sheet.Count} pictures in {args[0]}");
        return sheet.Count > 0 ? 0 : 1;
    }

    /// <summary>Loads the texts of a language, without touching the player's own choice.</summary>
    private static void Speak(string language)
    {
        Storage.Current = new MemoryStorage();
        Prefs.SetString("loc", language);
        GameData.allLocalization = new AllLocalization();
        GameData.allLocalization.Init();
    }

    /// <summary>
    /// "ui_*" fits every address that begins with "ui_"; without the star the whole address must
    /// match, case included.
    /// </summary>
    private static bool Fits(string address, string name) =>
        name.EndsWith('*') ? address.StartsWith(name[..^1], StringComparison.Ordinal) : address == name;
}
