/*
 * Builds the page anew for the chapter named in SectorSystem's init event, while the refresh event
 * only redraws the chests and the warp text. The buttons and chests stay hidden until the planet
 * has arrived and SectorViewControl calls OnShown. Leaving for the lobby runs the other way: the
 * planet's Close ends in OnHidden, which goes back and closes the page. A battle is paid for with
 * energy first, and LevelControl then answers through OnStarted or OnFailed.
 */
namespace Gridhold;

/// <summary>The map of a chapter: its planet with the levels, their chests, and the button to the next battle.</summary>
public sealed class UISector : UIBase
{
    public const int LEVEL_ENERGY = 5;

    [Authored] private readonly SceneObject content = null!;
    [Authored] private readonly SceneObject objPlay = null!;
    [Authored] private readonly SceneObject objWarp = null!;
    [Authored] private readonly SceneObject objAction = null!;
    [Authored] private readonly SceneObject objChest = null!;
    [Authored] private readonly SceneObject btnPatrol = null!;
    [Authored] private readonly Label textTitle = null!;
    [Authored] private readonly Label textWarp = null!;
    [Authored] private readonly Image imgSky = null!;
    [Authored] private readonly List<SectorChestSlotView> listSectorChestSlotView = [];

    private SceneObject? sector;
    private UISectorArgs uiSectorArgs = new();
    private bool isStarting;

    private static ProgressData Progress => GameData.userData.userProgress.normalProgress;

    private static ActingSystem Acting => ActingSystem.Instance;

    public void OnPlayChapter()
    {
        // The gate to the battle takes a moment to close; a second touch pays nothing.
        if (isStarting) return;
        ItemSystem.Instance.UseItem(ConstantItem.ENERGY, LEVEL_ENERGY, () =>
        {
            // Set only when UseItem calls back: without that call isStarting stays false and the
            // player can try again.
            isStarting = true;
            LevelControl.OnPlayLevel(LevelType.Normal, Progress.chapter, Progress.level, ChapterMode.Normal, OnStarted, OnFailed);
        }, EnergySystem.Instance.OnPopupAddEnergy, "tip/tip_lack_item");
    }

    /// <summary>Nothing of a chapter is left behind: its chests come first.</summary>
    public void OnWarp()
    {
        // With chests left, this method runs twice. In sector 3 with chapterRewarded at 2, the
        // first call claims up to the last level, which raises chapterRewarded to 3; OnClaimChest
        // then calls back here, and the first branch goes on to the warp.
        if (Progress.chapterRewarded >= uiSectorArgs.sectorID) SectorSystem.Instance.OnWarp();
        else SectorSystem.Instance.OnClaimChest(uiSectorArgs.sectorID, GameData.AllChapter[uiSectorArgs.sectorID].totalLevel, OnWarp);
    }

    public void OnBackToLobby()
    {
        SetActions(false);
        Acting.OnActing();
        // There is no planet while it is still loading or when its prefab is missing, so no
        // animation would ever call OnHidden.
        if (sector is null) OnHidden();
        else sector.GetComponent<SectorViewControl>()!.Close(OnHidden);
    }

    public void OnClickAFK() => AFKSystem.Instance.Open();

    public void OnClickWormhole() => WormholeSystem.Instance.Open();

    protected override void OnCreate()
    {
        // Listening starts at creation, which is why SectorSystem awaits OpenUI before it triggers
        // the init event.
        EventManager.StartListening<UISectorArgs>(EventNameSector.EVENT_SECTOR_INIT_UI, OnInit);
        EventManager.StartListening<UISectorArgs>(EventNameSector.EVENT_SECTOR_REFRESH_UI, OnRefresh);
        EventManager.StartListening<EventArgs>(EventNameSector.EVENT_SECTOR_CLOSE_UI, OnClose);
    }

    private void OnInit(UISectorArgs args) => Build(args).Forget();

    /// <summary>
    /// The arguments go unused: RefreshChest draws the sector kept in uiSectorArgs by the last
    /// Build.
    /// </summary>
    private void OnRefresh(UISectorArgs args) => RefreshChest();

    private void OnClose(EventArgs args)
    {
        // Others ask for it without knowing whether it is open.
        if (Object.ActiveInHierarchy) CloseUI();
    }

    private async Task Build(UISectorArgs args)
    {
        // Set before anything is awaited, as RefreshChest and OnWarp read the sector from here.
        uiSectorArgs = args;
        isStarting = false;
        Acting.OnActing();
        SetActions(false);
        content.DestroyChildren();
        // Forgets the destroyed planet, so that a return to the lobby during the load below does
        // not call Close on it.
        sector = null;
        ChapterData chapter = GameData.AllChapter[args.sectorID];
        textTitle.Text = LocalizationUtility.GetLocalization(chapter.displayName);
        GameAssetsManager.Instance.AssignPicture("ui_bg_" + chapter.themeName, imgSky);
        objPlay.Active = !Progress.isReadyToUnlockSector;
        objWarp.Active = Progress.isReadyToUnlockSector;
        // Before the first victory it would only distract.
        btnPatrol.Active = Progress.chapter > 1 || Progress.level > 1;
        RefreshChest();

        // D3 pads the number to three digits: sector 7 loads "sector_007".
        Template? planet = await GameAssets.GetPrefabAsync($"sector_{args.sectorID:D3}");
        if (planet is null)
        {
            // Without its planet the chapter can be played all the same.
            Log.Error($"=== UISector: there is no planet for sector {args.sectorID} ===");
            // No animation will report an arrival here, so without this call the buttons would
            // stay hidden and the acting would go on.
            OnShown();
            return;
        }
        sector = planet.Instantiate(content);
        // A zero position counts as none noted, and the planet stays where its prefab puts it.
        if (TempData.lobbyPlanetPosition != Vector2.Zero) sector.Position = TempData.lobbyPlanetPosition;
        sector.GetComponent<SectorViewControl>()!.Init(args, OnShown);
    }

    private void RefreshChest()
    {
        textWarp.Text = SectorSystem.Instance.GetWayOn();
        int levels = GameData.AllChapter[uiSectorArgs.sectorID].totalLevel;
        for (int i = 0; i < listSectorChestSlotView.Count; i++)
        {
            // The slots are a fixed list: with 5 slots and 3 levels the last two are switched off
            // and get no Init, as their levels don't exist.
            listSectorChestSlotView[i].Object.Active = i < levels;
            if (i < levels) listSectorChestSlotView[i].Init(uiSectorArgs.sectorID, i + 1);
        }
    }

    private void OnShown()
    {
        SetActions(true);
        Acting.StopActing();
    }

    private void OnHidden()
    {
        Acting.StopActing();
        SectorSystem.Instance.OnBack();
        CloseUI();
    }

    private void SetActions(bool isShown) => objAction.Active = objChest.Active = isShown;

    private void OnStarted()
    {
        isStarting = false;
        // Raised only for a battle that has begun, so energy given back by OnFailed is not
        // reported as used.
        ActionArgs.Raise(ActionType.UseEnergy, value: LEVEL_ENERGY);
        CloseUI();
    }

    private void OnFailed()
    {
        isStarting = false;
        // Returns the energy that OnPlayChapter took before the start was tried.
        EnergySystem.Instance.AddEnergy(LEVEL_ENERGY);
    }
}
