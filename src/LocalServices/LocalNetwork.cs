namespace Gridhold.LocalServices;

/// <summary>Answers for services that have no address. Everything else goes out to the network.</summary>
public static class LocalNetwork
{
    /// <summary>Belongs before the game's start, once the storage is there.</summary>
    public static void Start() => Start(Http.SendOverNetwork);

    /// <param name="others">Who carries out the calls to other services.</param>
    public static void Start(Func<HttpCall, Task<HttpReply>> others)
    {
        var ranking = new RankingService(Storage.Current);
        var cloud = new CloudService();
        Http.Sender = call =>
            call.Url.StartsWith(HVRURLConfig.Inside, StringComparison.Ordinal) ? Task.FromResult(ranking.Answer(call))
            : call.Url.StartsWith(CloudFunctionAPI.Inside, StringComparison.Ordinal) ? cloud.Answer(call)
            : others(call);
    }
}
