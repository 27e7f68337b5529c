namespace Gridhold;

/// <summary>The accounts elsewhere that are linked with the player's. Empty where none is.</summary>
public sealed class LinkStatusArgs
{
    public string facebookID = "";
    public string appleID = "";
    public string googleID = "";
}

/// <summary>The player's account at the service. It exists once the player has logged in.</summary>
public sealed class CloudAccount : Singleton<CloudAccount>
{
    public void OnLinkAccount(string linkType, string linkID, Action<string> onSuccessLoginIn, Action onSuccessLink, Action onFailure, Action onTimeout) => onFailure();

    public void OnUnlinkAccount(string linkType, string linkID, Action onSuccess, Action onFailure, Action onTimeout) => onFailure();

    public void OnGetLinkStatus(Action<LinkStatusArgs> onSuccess, Action onFailure, Action onTimeout) => onFailure();
}
