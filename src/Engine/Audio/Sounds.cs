using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

namespace Gridhold.Engine;

/// <summary>The sounds of content/sound: effects as NAME.sound, music as NAME.music.</summary>
public static class Sounds
{
    private const string Folder = "sound";
    private const string MusicEnding = ".music";

    // Changes when the same text would sound different.
    private const int SynthesizerVersion = 1;

    private const int HashLength = 16;

    /// <summary>A left and a right sample.</summary>
    private const int BytesPerMoment = 2 * sizeof(short);

    /// <summary>Where finished samples are kept, so that only the first start makes them. None keeps nothing.</summary>
    public static string? CacheFolder { get; set; }

    internal static IEnumerable<string> Addresses => Content.Files(Folder).Keys;

    internal static bool Exists(string address) => Content.Find(Folder, address) is not null;

    internal static AudioClip? Find(string address)
    {
        if (Content.Find(Folder, address) is not { } path) return null;
        string text = File.ReadAllText(path);
        bool isMusic = path.EndsWith(MusicEnding, StringComparison.Ordinal);
        // Effects borrow from each other, so what they borrow counts as their text too.
        var source = new StringBuilder(text);
        try
        {
            SoundRecipe recipe = isMusic ? new MusicRecipe(text) : new EffectRecipe(text, Borrow);
            var clip = new AudioClip(address, recipe.Length, () => Make(address, source.ToString(), recipe));
            // An effect must be there at the moment it is wanted; music is long and may begin a little later.
            if (!isMusic && AudioMixer.IsHeard) clip.Prepare();
            return clip;
        }
        catch (RecipeFault fault)
        {
            ContentFaults.Report(Content.Display(path), fault.Line, fault.Message);
            return null;
        }

        string? Borrow(string name)
        {
            string? borrowed = Content.Find(Folder, name) is { } file ? File.ReadAllText(file) : null;
            source.Append(borrowed);
            return borrowed;
        }
    }

    /// <summary>Makes all music that isn't kept yet when there is nothing else to make.</summary>
    internal static void MakeMusic()
    {
        if (CacheFolder is not { } folder) return;
        foreach ((string address, string path) in Content.Files(Folder))
        {
            if (!path.EndsWith(MusicEnding, StringComparison.Ordinal)) continue;
            SoundKitchen.Add(() => Keep(address, File.ReadAllText(path)), address, float.MaxValue);
        }

        void Keep(string address, string text)
        {
            string file = PathOf(folder, address, text);
            if (AudioMixer.IsHeard && !File.Exists(file) && SpareFile.HasRoom(file)) Make(address, text, new MusicRecipe(text));
        }
    }

    private static string PathOf(string folder, string address, string source)
    {
        byte[] hash = SHA256.HashData(Encoding.UTF8.GetBytes($"{SynthesizerVersion}\n{source}"));
        return Path.Combine(folder, $"{address}-{Convert.ToHexStringLower(hash)[..HashLength]}.pcm");
    }

    private static short[] Make(string address, string source, SoundRecipe recipe)
    {
        if (CacheFolder is not { } folder) return recipe.Render();
        string path = PathOf(folder, address, source);
        if (Read(path, recipe.Length) is { } kept) return kept;
        short[] samples = recipe.Render();
        SpareFile.DeleteOld(path, $"{address}-{new string('?', HashLength)}.pcm");
        SpareFile.Write(path, samples.Length * 2L, file => file.Write(MemoryMarshal.AsBytes(samples.AsSpan())));
        return samples;
    }

    /// <summary>The samples, unless some are missing: the power may have gone out before all were on the disk.</summary>
    private static short[]? Read(string path, float seconds)
    {
        try
        {
            if (!File.Exists(path)) return null;
            byte[] samples = File.ReadAllBytes(path);
            int moments = Wave.Frames(seconds);
            // A piece that runs in a circle may be rounded up once more.
            return samples.Length == moments * BytesPerMoment || samples.Length == (moments + 1) * BytesPerMoment
                ? MemoryMarshal.Cast<byte, short>(samples).ToArray()
                : null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{Path.GetFileName(path)} can't be read: {exception.Message}");
            return null;
        }
    }
}
