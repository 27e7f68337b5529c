using System.Security.Cryptography;
using System.Text;

namespace Gridhold.Engine;

/// <summary>Preferences that can't be read in the file. Their key is made from a password and a salt, which are settings.</summary>
public static class SecretPrefs
{
    private const string Prefix = "secret.";
    private const int Rounds = 100_000;
    private const int KeySize = 32;
    private const int NonceSize = 12;
    private const int TagSize = 16;

    private static (string Password, string Salt) source;
    private static Task<byte[]>? secret;

    /// <summary>
    /// Sets what the key is made from. Texts kept with another password or salt can't be read any more. Making it takes a
    /// while, so it begins at once and beside everything else.
    /// </summary>
    public static void Open(string password, string salt)
    {
        if (secret is not null && source == (password, salt)) return;
        source = (password, salt);
        secret = Task.Run(() => Rfc2898DeriveBytes.Pbkdf2(password, Encoding.UTF8.GetBytes(salt), Rounds, HashAlgorithmName.SHA256, KeySize));
    }

    public static bool Has(string key) => Prefs.Has(Prefix + key);

    public static void Delete(string key) => Prefs.Delete(Prefix + key);

    public static string GetString(string key, string fallback = "")
    {
        string kept = Prefs.GetString(Prefix + key);
        if (kept.Length == 0) return fallback;
        try
        {
            byte[] sealedText = Convert.FromBase64String(kept);
            byte[] text = new byte[sealedText.Length - NonceSize - TagSize];
            using var aes = new AesGcm(Secret, TagSize);
            aes.Decrypt(sealedText.AsSpan(0, NonceSize), sealedText.AsSpan(NonceSize + TagSize), sealedText.AsSpan(NonceSize, TagSize), text, Encoding.UTF8.GetBytes(key));
            return Encoding.UTF8.GetString(text);
        }
        catch (Exception exception) when (exception is CryptographicException or FormatException or OverflowException)
        {
            Log.Warning($"The secret preference {key} can't be read with this password: {exception.Message}");
            return fallback;
        }
    }

    public static void SetString(string key, string value)
    {
        if (key.Length == 0) return;
        byte[] text = Encoding.UTF8.GetBytes(value);
        byte[] sealedText = new byte[NonceSize + TagSize + text.Length];
        RandomNumberGenerator.Fill(sealedText.AsSpan(0, NonceSize));
        using var aes = new AesGcm(Secret, TagSize);
        aes.Encrypt(sealedText.AsSpan(0, NonceSize), text, sealedText.AsSpan(NonceSize + TagSize), sealedText.AsSpan(NonceSize, TagSize), Encoding.UTF8.GetBytes(key));
        Prefs.SetString(Prefix + key, Convert.ToBase64String(sealedText));
    }

    private static byte[] Secret => (secret ?? throw new InvalidOperationException("SecretPrefs.Open comes first")).GetAwaiter().GetResult();
}
