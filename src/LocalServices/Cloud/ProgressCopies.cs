using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Gridhold.LocalServices;

/// <summary>Keeps the players' records. An older one never takes the place of a newer one.</summary>
internal sealed class ProgressCopies(CloudFolder? folder)
{
    public async Task<string> Answer(JObject request)
    {
        string action = CloudService.Need(request, "action");
        string udid = CloudService.Need(request, "udid");
        if (folder is null) throw new RequestRefusedException(404, "There is no folder for copies");
        switch (action)
        {
            case "Upload":
                string record = CloudService.Need(request, "data");
                long time = CloudFolder.TimeOf(record) ?? throw new RequestRefusedException(400, "This is no record");
                if (folder.Read(udid) is { } kept && CloudFolder.TimeOf(kept) > time) throw new RequestRefusedException(ResponseWrapper.Conflict, "The copy is newer");
                await folder.Write(udid, time > Clock.UnixSeconds ? Date(record) : record);
                return "";
            case "Download":
                return folder.Read(udid) ?? throw new RequestRefusedException(404, "There is no copy");
            default:
                throw new RequestRefusedException(400, "There is no such action");
        }
    }

    /// <summary>A record that is dated ahead is from today. It would be the newest for as long as its clock was wrong.</summary>
    private static string Date(string record)
    {
        JObject dated = JsonConvert.DeserializeObject<JObject>(record, new JsonSerializerSettings { DateParseHandling = DateParseHandling.None })!;
        dated["userAccount"]!["saveTime"] = Clock.UnixSeconds;
        return dated.ToString(Formatting.None);
    }
}
