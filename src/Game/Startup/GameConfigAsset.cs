namespace Gridhold;

/// <summary>The settings a build is made with.</summary>
public sealed class GameConfigAsset
{
    public bool isSkipTut;

    /// <summary>The play button opens the sandbox battle.</summary>
    public bool isBattleSandbox;

    public bool isFlowFieldNodeDebug;
    public ProductMode productMode = ProductMode.DevOffline;
    public DebugTool debugTool = DebugTool.On;
    public PlatformType targetPlatform = PlatformType.Global;
    public HudDamageShowType hudDamageShowType = HudDamageShowType.Normal;
    public string privacyPolicyUrl = "";
    public string termsOfServiceUrl = "";

    /// <summary>Where a newer version is found.</summary>
    public string downloadUrl = "";

    public string supportEmail = "";

    /// <summary>Tells the publisher's offers the time, as "2030-01-07 12:00:00" in UTC. Without it the device's clock does.</summary>
    public string timeServiceUrl = "";

    /// <summary>The service of the leaderboards. Without an address the game answers by itself.</summary>
    public string rankingServiceUrl = "";

    /// <summary>The same for players in China, if they have one of their own.</summary>
    public string rankingServiceUrlChina = "";

    /// <summary>
    /// The service of accounts, cloud saves and mail. Without an address the game answers by itself. Another address is
    /// another service, where each player registers anew.
    /// </summary>
    public string cloudServiceUrl = "";

    /// <summary>Where its tokens are issued, if that is another place.</summary>
    public string cloudTokenUrl = "";

    /// <summary>
    /// Players can log in with an account elsewhere, which leads another device to the copy of their progress. No desktop
    /// offers that.
    /// </summary>
    public bool hasAccountLogin;

    /// <summary>The "spm" of each cloud function, by the function's name.</summary>
    public Dictionary<string, string> cloudSpm = [];

    /// <summary>What the key for kept tokens is made from. With other texts, kept tokens can't be read any more.</summary>
    public string tokenPassword = "";

    public string tokenSalt = "";

    /// <summary>The account that the developers' tools fetch.</summary>
    public string debugAccount = "";

    /// <summary>Where analytics go. Without an address nobody hears of the player.</summary>
    public string analyticsUrl = "";

    /// <summary>The game's name there.</summary>
    public string amplitudeAppKey = "";

    public int screenshotSizeMultiplier = 1;
}

public enum ProductMode
{
    /// <summary>No service is asked for anything.</summary>
    DevOffline = 0,
    Dev = 1,
    Sandbox = 2,
    Release = 3,
}

public enum DebugTool
{
    On = 0,
    Off = 1,
}

public enum PlatformType
{
    Global = 0,
    Wechat = 1,
    Douyin = 2,
}

public enum HudDamageShowType
{
    Normal = 0,
    Off = 1,
    Debug = 2,
}
