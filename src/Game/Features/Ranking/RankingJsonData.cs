using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Gridhold;

/// <summary>What travels with every score: who it is, and how well liked. Its form is shared with everyone on the board.</summary>
public sealed class RankingJsonData
{
    public string? userName;
    public string? userAvatar;
    public int likes;

    private static readonly JsonSerializerSettings plain = new() { DateParseHandling = DateParseHandling.None };

    public string Write() => JsonConvert.SerializeObject(this);

    /// <summary>Reads what someone else has sent. What isn't as it should be counts as missing; what is no record at all gives none.</summary>
    public static RankingJsonData? Read(string text)
    {
        try
        {
            if (JsonConvert.DeserializeObject<JToken>(text, plain) is not JObject record) return null;
            return new RankingJsonData
            {
                userName = Text(record["userName"]),
                userAvatar = Text(record["userAvatar"]),
                likes = record["likes"] is JValue { Value: long likes } ? (int)Math.Clamp(likes, 0, int.MaxValue) : 0,
            };
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private static string? Text(JToken? token) => token is JValue { Value: string text } ? text : null;
}
