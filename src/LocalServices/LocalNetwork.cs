namespace Gridhold.LocalServices;

/// <summary>Answers for services that have no address. Everything else goes out to the network.</summary>
public static class LocalNetwork
{
    /// <summary>Belongs before the game's start, once the storage is there.</summary>
    /// <param name="folder">Keeps copies of the player's progress.</param>
    /// <param name="others">Who carries out the calls to other services, if not the network.</param>
    public static void Start(CloudFolder? folder = null, Func<HttpCall, Task<HttpReply>>? others = null)
    {
        var ranking = new RankingService(Storage.Current);
        var cloud = new CloudService(folder);
        Http.Sender = call =>
            call.Url.StartsWith(HVRURLConfig.Inside, StringComparison.Ordinal) ? Task.FromResult(ranking.Answer(call))
            : call.Url.StartsWith(CloudFunctionAPI.Inside, StringComparison.Ordinal) ? cloud.Answer(call)
            : (others ?? Http.SendOverNetwork)(call);
    }
}
