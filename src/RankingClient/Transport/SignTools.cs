using System.Security.Cryptography;
using System.Text;

namespace Gridhold.RankingClient;

/// <summary>
/// How bodies are scrambled and signed. The key and the nonce travel beside the body, so this finds damage and strays;
/// secrecy comes from the connection.
/// </summary>
public static class SignTools
{
    /// <summary>Scrambles the bytes in place, or restores scrambled ones.</summary>
    public static byte[] simple_xor(byte[] strOld, string strKey)
    {
        byte[] key = Encoding.UTF8.GetBytes(strKey);
        for (int i = 0; i < strOld.Length; i++) strOld[i] ^= key[i % key.Length];
        return strOld;
    }

    /// <summary>The signature of a body. An empty one has none.</summary>
    public static string getMD5Byte(byte[] value, string nid) =>
        value.Length == 0 ? "" : Convert.ToHexStringLower(MD5.HashData(mergeBytes(value, Encoding.UTF8.GetBytes(nid))));

    public static byte[] mergeBytes(byte[] data1, byte[] data2) => [.. data1, .. data2];
}
