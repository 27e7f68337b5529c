/*
 * Holds the selected chapter and level and feeds the lobby page through events. Init creates the
 * page and listens for feature unlocks. Open switches home mode, header and footer to the lobby,
 * then calls Refresh, which takes the selection from the player's normal progress and sends it out
 * as UILobbyArgs. OnPlay leads on to the sector screen, or to a debug battle when the sandbox is
 * configured.
 */
namespace Gridhold;

/// <summary>The home screen.</summary>
public sealed class LobbySystem : Singleton<LobbySystem>
{
    public int selectedChapterID { get; private set; }

    public int selectedLevelID { get; private set; }

    public Task Init()
    {
        EventManager.StartListening<UIFeatureArgs>(EventNameFeature.EVENT_FEATURE_UNLOCK_TRIGGER_UI, args =>
        {
            // Unlocking Travel reveals the bottom part at once, without waiting for the next
            // refresh.
            if (args.featureType == FeatureType.Travel) OnShowBottom();
        });
        return UIMain.Instance.CreateModeSubPage("lobby", "home");
    }

    public void Open()
    {
        ModeHomeControl.OnOpen("lobby");
        HeaderControl.OnShowMainHideHub(["gem", "coin", "profile", "wallet"]);
        FooterControl.OnSelect("lobby");
        Refresh();
        // LootPinHandler checks its red dot again on this action.
        ActionArgs.Raise(ActionType.OnBackToLobby);
    }

    public void Refresh()
    {
        var progress = GameData.userData.userProgress.normalProgress;
        selectedChapterID = progress.chapter;
        selectedLevelID = progress.level;
        ChapterData chapter = GameData.AllChapter[selectedChapterID];
        string levelName = UtilityParse.GetLevelName(selectedChapterID, selectedLevelID, LevelType.Normal);
        // Without data for the level no event is sent: the page and background keep their last
        // look, though the selection has already changed.
        if (!GameData.allLevel.dictLevelData.TryGetValue(levelName, out LevelAssetData? level)) return;
        UIBackgroundControl.OnRefreshUIBackground(chapter.themeName);
        // The next sector is offered only while the chapter is below totalSectorNum: with 10
        // sectors, a finished chapter 10 still shows as not ready.
        EventManager.TriggerEvent(LobbyEventName.EVENT_LOBBY_REFRESH_UI, new UILobbyArgs
        {
            chapterID = selectedChapterID,
            levelID = selectedLevelID,
            isReadyToUnlockSector = progress.isReadyToUnlockSector && selectedChapterID < SectorSystem.Instance.totalSectorNum,
            currentWave = progress.bestWave,
            chapterDisplayName = chapter.displayName,
            planetName = chapter.planetName,
            themeName = chapter.themeName,
            difficulty = level.difficulty,
        });
    }

    public void OnSelectChapter(int chapterID)
    {
        selectedChapterID = chapterID;
        Log.Info($"=== LobbySystem: on select chapter: {chapterID} ===");
        Refresh();
    }

    public async void OnPlay()
    {
        if (GameConfig.main.isBattleSandbox)
        {
            Game.Instance.OnDebugBattle();
            return;
        }
        // OnActing and StopActing enclose the wait. A return added between them would skip
        // StopActing.
        ActingSystem.Instance.OnActing();
        await Delay.Game(0.2);
        ActingSystem.Instance.StopActing();
        SectorSystem.Instance.Open();
    }

    public void OnShowBottom() => EventManager.TriggerEvent(LobbyEventName.EVENT_LOBBY_SHOW_BOTTOM);
}
