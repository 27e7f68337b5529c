namespace Gridhold.LocalServices;

/// <summary>Answers for services that have no address. Everything else goes out to the network.</summary>
public static class LocalNetwork
{
    /// <summary>Belongs before the game's start, once the storage is there.</summary>
    public static void Start()
    {
        var ranking = new RankingService(Storage.Current);
        Http.Sender = call => call.Url.StartsWith(HVRURLConfig.Inside, StringComparison.Ordinal)
            ? Task.FromResult(ranking.Answer(call))
            : Http.SendOverNetwork(call);
    }
}
