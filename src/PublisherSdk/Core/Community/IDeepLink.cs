namespace Gridhold.PublisherSdk;

/// <summary>The game's side of invitations.</summary>
public interface IDeepLink
{
    void Share(bool isSuccess);

    /// <summary>Friends who have installed the game.</summary>
    void A_TaskComplete_Instance(List<string> cpt_users);

    /// <summary>Friends who have reached the level they were invited to.</summary>
    void A_TaskComplete_Level(List<string> cpt_users);
}
