using Newtonsoft.Json.Linq;

namespace Gridhold.LocalServices;

/// <summary>The players' accounts. What they can be linked with is the folder that keeps the copies.</summary>
internal sealed class Accounts(CloudFolder? folder)
{
    private const int FirstID = 10_000;
    private const int LastID = 99_999;

    public Task<string> Answer(JObject request) => CloudService.Need(request, "action") switch
    {
        "Register" => Register(),
        "GetStatus" or "Fetch" => GetStatus((string?)request["udid"]),
        "Link" => Link(Folder(request), CloudService.Need(request, "udid")),
        "Unlink" => Unlink(Folder(request), CloudService.Need(request, "udid")),
        _ => throw new RequestRefusedException(400, "There is no such action"),
    };

    /// <summary>Everyone gets a server of their own, with its own captains.</summary>
    private static Task<string> Register()
    {
        int userID = Rng.Looks.Range(FirstID, LastID + 1);
        return CloudService.Done(new
        {
            udid = Guid.NewGuid().ToString("N"),
            userID,
            serverRegisterTime = Clock.UnixSeconds,
            serverID = 1,
            serverRandomSeed = Rng.Looks.Range(1, int.MaxValue),
            initialUserID = userID,
        });
    }

    private Task<string> GetStatus(string? udid)
    {
        var status = new LinkStatusArgs { folder = folder?.Place ?? "" };
        if (folder?.Owner is { } owner && owner == udid)
        {
            status.folderID = folder.Place;
            status.savedTime = CloudFolder.TimeOf(folder.Read(owner)!)!.Value;
        }
        return CloudService.Done(status);
    }

    /// <summary>A folder that leads to nobody goes to who has a copy in it, or else back to whose copy is the latest.</summary>
    private static async Task<string> Link(CloudFolder folder, string udid)
    {
        string? owner = folder.Owner;
        if (owner is null)
        {
            owner = folder.Read(udid) is null ? folder.FindLatest() ?? udid : udid;
            await folder.SetOwner(owner);
        }
        return await CloudService.Done(new { udid = owner == udid ? "" : owner });
    }

    private static async Task<string> Unlink(CloudFolder folder, string udid)
    {
        bool success = folder.Owner == udid;
        if (success) await folder.SetOwner(null);
        return await CloudService.Done(new { success });
    }

    private CloudFolder Folder(JObject request) =>
        folder is not null && (string?)request["linkType"] == SettingManager.Folder && (string?)request["linkID"] == folder.Place
            ? folder
            : throw new RequestRefusedException(404, "There is no such folder");
}
