/*
 * Draws the home page from the events that LobbySystem triggers. OnStart subscribes to them and
 * decides once whether the version button shows; each refresh then sets the buttons, the level
 * view and the next feature. A tap on the large button goes back to LobbySystem, which decides
 * where it leads.
 */
namespace Gridhold;

/// <summary>The home screen's page: the planet of the chapter, and one large button to go there.</summary>
public sealed class UILobby : Singleton<UILobby>
{
    [Authored] private readonly LobbyViewLevel viewLevel = null!;
    [Authored] private readonly LobbyViewNext viewNext = null!;
    [Authored] private readonly Animator animator = null!;
    [Authored] private readonly SceneObject objPlanet = null!;
    [Authored] private readonly SceneObject objBtnWarp = null!;
    [Authored] private readonly SceneObject objBtnPlay = null!;
    [Authored] private readonly SceneObject objBtnVersion = null!;
    [Authored] private readonly SceneObject objBottom = null!;

    protected override void OnStart()
    {
        EventManager.StartListening<UILobbyArgs>(LobbyEventName.EVENT_LOBBY_REFRESH_UI, OnRefresh);
        EventManager.StartListening<EventArgs>(LobbyEventName.EVENT_LOBBY_SHOW_BOTTOM, OnShowBottom);
        // The order matters: Exists is tested before Instance is used, and in DevOffline mode
        // CloudVersion is not asked at all.
        objBtnVersion.Active = GameConfig.main.productMode != ProductMode.DevOffline && CloudVersion.Exists && CloudVersion.Instance.OnCheckLatestVersion();
    }

    private void OnRefresh(UILobbyArgs args)
    {
        objBottom.Active = GlobalFeatureData.CheckIsUnlock(FeatureType.Travel);
        // Warp and play hang on the same flag, so exactly one of them shows.
        objBtnWarp.Active = args.isReadyToUnlockSector;
        objBtnPlay.Active = !args.isReadyToUnlockSector;
        viewLevel.Init(args.chapterDisplayName, args.planetName, args.chapterID, args.levelID);
        viewNext.Refresh();
    }

    /// <summary>
    /// Holds until the next refresh, which asks CheckIsUnlock again.
    /// </summary>
    private void OnShowBottom(EventArgs args) => objBottom.Active = true;

    private void OnPlay()
    {
        animator.SetTrigger("stop");
        // Stored before LobbySystem takes over, so the planet's position is at hand for what
        // follows.
        TempData.lobbyPlanetPosition = objPlanet.Position;
        LobbySystem.Instance.OnPlay();
    }

    /// <summary>
    /// Both buttons take the same path; only their look differs.
    /// </summary>
    private void OnWarp() => OnPlay();

    private void OnOpenVersion() => CloudVersion.Instance.OnOpenMsgVersion();
}
