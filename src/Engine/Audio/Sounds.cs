using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

namespace Gridhold.Engine;

/// <summary>The sounds of content/sound: effects as NAME.sound, music as NAME.music.</summary>
public static class Sounds
{
    private const string Folder = "sound";

    // Changes when the same text would sound different.
    private const int SynthesizerVersion = 1;

    private static Storage? cache;

    /// <summary>Where finished samples are kept, so that only the first start makes them. None keeps nothing.</summary>
    public static string? CacheFolder
    {
        set => cache = value is null ? null : new DiskStorage(value);
    }

    internal static IEnumerable<string> Addresses => Content.Files(Folder).Keys;

    internal static bool Exists(string address) => Content.Find(Folder, address) is not null;

    internal static AudioClip? Find(string address)
    {
        if (Content.Find(Folder, address) is not { } path) return null;
        string text = File.ReadAllText(path);
        // Effects borrow from each other, so what they borrow counts as their text too.
        var source = new StringBuilder(text);
        try
        {
            SoundRecipe recipe = path.EndsWith(".music", StringComparison.Ordinal) ? new MusicRecipe(text) : new EffectRecipe(text, Borrow);
            return new AudioClip(address, recipe.Length, () => Make(address, source.ToString(), recipe));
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

    private static short[] Make(string address, string text, SoundRecipe recipe)
    {
        if (cache is null) return recipe.Render();
        string key = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes($"{SynthesizerVersion}\n{text}")).AsSpan(0, 8));
        string path = $"{address}-{key}.pcm";
        if (cache.ReadBytes(path) is { } kept) return MemoryMarshal.Cast<byte, short>(kept).ToArray();
        short[] samples = recipe.Render();
        foreach (string old in cache.List(""))
        {
            if (old.Length == path.Length && old.StartsWith($"{address}-", StringComparison.Ordinal)) cache.Delete(old);
        }
        cache.Write(path, MemoryMarshal.AsBytes(samples.AsSpan()).ToArray());
        return samples;
    }
}
