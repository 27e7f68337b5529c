/*
 * Walks the text files, asks DeepSeekAPI for the wanted languages of an entry and hands the
 * answers that pass FindFault to TextsFile. Run first parses the arguments and connects the
 * account, then ticks a MainLoop until TranslateAll is done. Entries go one after another, while
 * the requests for one entry may overlap. Answers left out and unknown keys add up to the
 * failures, and any failure makes the exit code 1.
 */
using System.Text.RegularExpressions;

namespace Gridhold.Workshop;

/// <summary>Fills gaps in content/texts by machine: a first draft, for someone who speaks the language to read.</summary>
public sealed partial class TranslateVerb : Verb
{
    private const double Pause = 0.1;

    public override string Name => "translate";

    public override string Usage => "[KEY…] [--lang de,ja] [--hint MEANING] [--overwrite]  lets a service translate the English texts that lack a language; --overwrite also what is there, of the keys that are named";

    public override int Run(string[] args)
    {
        // The options are taken out step by step, so that only keys remain. What still starts with
        // -- is refused below: a misspelt or repeated option, or a --lang with nothing after it,
        // which Take leaves in place.
        List<string> keys = [.. args];
        bool overwrite = keys.Remove("--overwrite");
        string? hint = Take("--hint", keys);
        string[] languages = Take("--lang", keys)?.Split(',') ?? [.. Localizer.Languages.Where(static language => language != "en")];
        if (keys.Exists(static key => key.StartsWith("--", StringComparison.Ordinal)) || (overwrite && keys.Count == 0)
            || !languages.All(static language => language != "en" && Localizer.Languages.Contains(language)))
        {
            Console.Error.WriteLine($"{Name} {Usage}");
            return 2;
        }
        (TranslationAccount? account, string fault) = TranslationAccount.Find(TranslationAccount.SettingsFile);
        if (account is null)
        {
            Console.Error.WriteLine(fault);
            return 2;
        }
        DeepSeekAPI.Connect(account);

        var loop = new MainLoop(seed: 1);
        Task<int> work = TranslateAll(keys, languages, hint, overwrite);
        while (!work.IsCompleted)
        {
            loop.Tick();
            // Waits one step at most and returns early when the work ends. WaitAny doesn't throw
            // for a failed task; GetResult below does.
            Task.WaitAny([work], TimeSpan.FromSeconds(GameTime.Step));
        }
        int failures = work.GetAwaiter().GetResult();
        Console.WriteLine($"{failures} failures");
        return failures == 0 ? 0 : 1;
    }

    /// <summary>What speaks against an answer, or none. Services like to explain, and to lose placeholders.</summary>
    public static string? FindFault(string english, string answer) =>
        answer.Length == 0 ? "is empty"
        : answer.Length > (english.Length * 3) + 40 ? "says more than the text"
        : answer.Count(static sign => sign == '\n') != english.Count(static sign => sign == '\n') ? "has other lines"
        : answer.Any(static sign => char.IsControl(sign) && sign != '\n') ? "has signs that can't be shown"
        : !Marks(answer).SequenceEqual(Marks(english)) ? "has other placeholders or tags"
        : null;

    private static async Task<int> TranslateAll(List<string> keys, string[] languages, string? hint, bool overwrite)
    {
        List<string> unknown = [.. keys];
        int failures = 0;
        foreach (string path in Content.Paths("texts"))
        {
            foreach (LocalizationFile.Entry entry in LocalizationFile.Read(path))
            {
                // Comes before the filter, so that a key without an English text still counts as
                // existing. Such an entry is skipped and adds no failure.
                unknown.Remove(entry.Key);
                if ((keys.Count > 0 && !keys.Contains(entry.Key)) || !entry.Texts.TryGetValue("en", out string? english)) continue;
                string[] wanted = [.. languages.Where(language => overwrite || !entry.Texts.ContainsKey(language))];
                Dictionary<string, string> texts = await Translate(entry.Key, english, hint, wanted);
                // Each language without an accepted text is a failure: 5 wanted and 3 texts add 2.
                failures += wanted.Length - texts.Count;
                if (texts.Count > 0) TextsFile.Put(path, entry.Key, texts, overwrite);
            }
        }
        foreach (string key in unknown) Console.WriteLine($"{key} doesn't exist");
        return failures + unknown.Count;
    }

    private static async Task<Dictionary<string, string>> Translate(string key, string english, string? hint, string[] languages)
    {
        var texts = new Dictionary<string, string>();
        var requests = new List<Task>();
        foreach (string language in languages)
        {
            if (requests.Count > 0) await Delay.Real(Pause);
            // Enum.Parse throws for a code that LanguageType lacks, so a new language needs a
            // member of the same name there.
            requests.Add(DeepSeekAPI.StartTranslationTask(english, hint, Enum.Parse<LanguageType>(language), reply =>
            {
                // The service may spell a line break as a backslash and an n. That becomes a real
                // break here, so that FindFault can compare the line counts; TextsFile.Put escapes
                // it again.
                string answer = reply.Trim().Replace("\r\n", "\n", StringComparison.Ordinal).Replace("\\n", "\n", StringComparison.Ordinal);
                string? fault = FindFault(english, answer);
                if (fault is null) texts[language] = answer;
                Console.WriteLine($"{key} {language} {(fault is null ? answer : "left out, for the answer " + fault)}");
            }));
        }
        await Task.WhenAll(requests);
        return texts;
    }

    private static string? Take(string option, List<string> args)
    {
        int at = args.IndexOf(option);
        if (at < 0 || at + 1 == args.Count) return null;
        string value = args[at + 1];
        args.RemoveRange(at, 2);
        return value;
    }

    /// <summary>
    /// Sorted, because another language may need another order: {1} before {0} passes, while a
    /// missing or doubled {0} doesn't.
    /// </summary>
    private static IEnumerable<string> Marks(string text) => Mark().Matches(text).Select(static mark => mark.Value).Order(StringComparer.Ordinal);

    [GeneratedRegex(@"\{\d+\}|<[^<>]+>")]
    private static partial Regex Mark();
}
