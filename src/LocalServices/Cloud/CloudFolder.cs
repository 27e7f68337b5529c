using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Gridhold.LocalServices;

/// <summary>
/// A folder of the player's, outside the game's own, that keeps copies of their progress. All that the cloud functions know
/// of it is in it, so it can be taken to another device and outlives the game.
/// </summary>
/// <param name="place">The folder as the player knows it.</param>
public sealed class CloudFolder(Storage files, string place)
{
    private const string OwnerPath = "owner.json";
    private const string Beginning = "progress-";
    private const string Ending = ".json";

    public string Place => place;

    /// <summary>The player to whom the folder leads, or none. Whose copy is gone has nothing to lead to.</summary>
    public string? Owner => files.Load(OwnerPath, JsonConvert.DeserializeObject<OwnerFile>)?.udid is { } udid && HasCopy(udid) ? udid : null;

    public Task SetOwner(string? udid) => Keep(OwnerPath, JsonConvert.SerializeObject(new OwnerFile { udid = udid }));

    /// <summary>The player's record as it was sent, or none.</summary>
    public string? Read(string udid) => files.Load(PathOf(udid), static text => TimeOf(text) is null ? null : text);

    public Task Write(string udid, string record) => Keep(PathOf(udid), record);

    /// <summary>The player whose copy was saved last, or none.</summary>
    public string? FindLatest() => files.List("")
        .Where(static path => path.StartsWith(Beginning, StringComparison.Ordinal) && path.EndsWith(Ending, StringComparison.Ordinal))
        .Select(static path => path[Beginning.Length..^Ending.Length])
        .Where(HasCopy)
        .MaxBy(udid => TimeOf(Read(udid)!));

    /// <summary>
    /// When a record was saved, in Unix seconds; none if it isn't one. With a time that no calendar knows it would be the
    /// newest for ever.
    /// </summary>
    public static long? TimeOf(string record)
    {
        using var reader = new JsonTextReader(new StringReader(record)) { DateParseHandling = DateParseHandling.None };
        long? time = (long?)JObject.Load(reader).SelectToken("userAccount.saveTime");
        return time >= DateTimeOffset.MinValue.ToUnixTimeSeconds() && time <= DateTimeOffset.MaxValue.ToUnixTimeSeconds() ? time : null;
    }

    /// <summary>What the folder can't take isn't there, and the player has been told so.</summary>
    private async Task Keep(string path, string text)
    {
        try
        {
            await files.WriteLater(path, text);
        }
        catch (IOException)
        {
            files.Discard(path);
            throw;
        }
    }

    /// <summary>Anybody may have changed the folder.</summary>
    private bool HasCopy(string udid) => Guid.TryParseExact(udid, "N", out _) && Read(udid) is not null;

    /// <summary>An id comes from a request. Only what was issued here may become the name of a file.</summary>
    private static string PathOf(string udid) => Guid.TryParseExact(udid, "N", out Guid id)
        ? $"{Beginning}{id:N}{Ending}"
        : throw new RequestRefusedException(400, "There is no such player");

    private sealed class OwnerFile
    {
        public string? udid;
    }
}
