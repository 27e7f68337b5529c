using System.Security.Cryptography;
using System.Text;

namespace Gridhold.PublisherSdk;

/// <summary>Opens the strategy document, which the build has locked.</summary>
public static partial class HVUtil
{
    /// <summary>Throws where the text isn't what the key has locked.</summary>
    public static string Decrypt(string decryptStr, string key) =>
        DecryptStringFromBytes_Aes(Convert.FromBase64String(decryptStr), SHAPython256(key));

    public static string DecryptStringFromBytes_Aes(byte[] cipherText, byte[] key)
    {
        using var aes = Aes.Create();
        aes.Key = key;
        return Encoding.UTF8.GetString(aes.DecryptCbc(cipherText, new byte[16]));
    }

    public static byte[] SHAPython256(string str) => SHA256.HashData(Encoding.UTF8.GetBytes(str));
}
