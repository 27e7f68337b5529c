using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Gridhold.LocalServices;

/// <summary>Issues the tokens that open the cloud functions, and knows them again. They end with the program at the latest.</summary>
internal sealed class CloudTokens
{
    private const long Life = 30 * 86400;

    private readonly byte[] key = RandomNumberGenerator.GetBytes(32);

    public string Issue()
    {
        string end = (Clock.UnixSeconds + Life).ToString(CultureInfo.InvariantCulture);
        return $"{end}.{Sign(end)}";
    }

    /// <returns>What is wrong with it, or none.</returns>
    public string? Check(string? header)
    {
        string[] token = header?.StartsWith("Bearer ", StringComparison.Ordinal) == true ? header["Bearer ".Length..].Split('.') : [];
        if (token is not [var end, var signature] || !CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(signature), Encoding.UTF8.GetBytes(Sign(end))))
        {
            return "invalid jwt";
        }
        return long.Parse(end, CultureInfo.InvariantCulture) < Clock.UnixSeconds ? "expired jwt" : null;
    }

    private string Sign(string end) => Convert.ToHexStringLower(HMACSHA256.HashData(key, Encoding.UTF8.GetBytes(end)));
}
