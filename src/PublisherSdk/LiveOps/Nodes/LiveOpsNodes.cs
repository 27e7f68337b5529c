namespace Gridhold.PublisherSdk;

/// <summary>The places that the SDK itself asks for.</summary>
public static class LiveOpsNodes
{
    /// <summary>What covers the screen when the game starts, and when it comes back.</summary>
    public const string Start = "n_start", Resume = "n_resume";

    public const string LoadAds = "ad_load", Review = "load_review";

    /// <summary>Its items begin to run as soon as the time is known.</summary>
    public const string Main = "ops_main";

    /// <summary>What may pop up in the lobby: a list, and one more.</summary>
    public const string PopList = "ops_pop", PopMain = "ops_pop_main";
}
