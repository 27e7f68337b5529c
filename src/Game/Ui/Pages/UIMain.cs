/*
 * Keeps the groups that pages live in and moves pages between them, so a page's parent tells
 * whether it is open, parked or fading. OpenUI maps a page type to a group, then takes the page
 * from uiCache or loads it; CloseUI parks it again. The modes made by Init stand apart from the
 * cache in modePageDict and are switched by OnModeUI. Init has to run first, since it finds the
 * groups and loads the modes.
 */
namespace Gridhold;

/// <summary>The root of the interface: places pages in their groups and switches the modes.</summary>
public sealed partial class UIMain : Singleton<UIMain>
{
    public int cacheSize = 10;
    public SceneObject groupActive = null!;
    public SceneObject groupInactive = null!;
    public SceneObject groupOverlay = null!;
    public SceneObject groupMode = null!;
    public SceneObject groupModeInactive = null!;
    public SceneObject groupPopup = null!;

    /// <summary>What has closed and is still fading. Nothing in it counts as open.</summary>
    public SceneObject groupLeaving = null!;

    public UICache uiCache = null!;

    private readonly Dictionary<string, SceneObject> modePageDict = [];

    // Two requests for a page that isn't there yet share one.
    private readonly Dictionary<string, Task<SceneObject?>> creating = [];

    public async Task Init()
    {
        groupActive = Object.Find("active")!;
        groupInactive = Object.Find("inactive")!;
        groupOverlay = Object.Find("overlay")!;
        groupMode = Object.Find("mode")!;
        groupModeInactive = Object.Find("mode_inactive")!;
        groupPopup = Object.Find("popup")!;
        groupLeaving = Object.Find("leaving")!;
        uiCache = AddComponent<UICache>();
        uiCache.Init(cacheSize);
        await CreateModeUI("home");
        await CreateModeUI("battle");
        await CreateModeUI("pawn_battle");
        if (GameConfig.main.isBattleSandbox) await CreateModeUI("sandbox_battle");
        InitDebugger().Forget();
    }

    public Task OpenUI(string name, UIPageType pageType) => OpenUIWithParent(name, pageType switch
    {
        UIPageType.Mode => groupMode,
        UIPageType.Overlay => groupOverlay,
        _ => groupActive,
    });

    /// <summary>
    /// Failures are caught and logged inside, so the returned task ends normally even when no page
    /// has opened.
    /// </summary>
    public async Task OpenUIWithParent(string name, SceneObject parent)
    {
        string key = "ui_" + name;
        try
        {
            // A cached page may have been destroyed elsewhere; it is then loaded anew and Create
            // overwrites the entry.
            if (uiCache.Get(key) is { IsDestroyed: false } cached)
            {
                cached.SetParent(parent);
                cached.SiblingIndex = parent.Children.Count;
                PageFade.In(cached);
                return;
            }
            // A second caller waits for the first one's page and moves it to its own parent.
            // Without a template the result is null and nothing is moved.
            if (creating.TryGetValue(key, out Task<SceneObject?>? pending))
            {
                (await pending)?.SetParent(parent);
                return;
            }
            Task<SceneObject?> creation = Create(key, parent);
            // A load that finished at once needs no entry: no other request can have come in
            // between.
            if (!creation.IsCompleted) creating[key] = creation;
            try
            {
                await creation;
            }
            finally
            {
                // Removed after a failure too, or each later request would wait on the same failed
                // task.
                creating.Remove(key);
            }
        }
        catch (Exception exception)
        {
            Log.Error($"=== UIMain: OpenUI Failed to load page: {key}. Exception: {exception.Message} ===");
        }
    }

    public void CloseUI(SceneObject targetPage)
    {
        // A fading page leaves its group at once, so CheckIsNoActiveUI no longer counts it, and
        // the closed event does not wait for the fade.
        if (PageFade.CanFade(targetPage))
        {
            targetPage.SetParent(groupLeaving);
            PageFade.Out(targetPage, () => targetPage.SetParent(groupInactive));
        }
        else targetPage.SetParent(groupInactive);
        EventManager.TriggerEvent(GPTriggerEventName.EVENT_UI_CLOSED);
    }

    public void OnModeUI(string targetMode)
    {
        if (!modePageDict.TryGetValue(targetMode, out SceneObject? target))
        {
            Log.Error($"=== UIMain: there is no mode page {targetMode} ===");
            return;
        }
        // The pages in groupMode are deactivated before the target is activated, so choosing the
        // shown mode again removes its listeners before adding them. The loop runs over a copy
        // because SetParent changes Children.
        foreach (SceneObject page in groupMode.Children.ToArray())
        {
            page.GetComponent<UIMode>()?.Deactivate();
            page.SetParent(groupModeInactive);
        }
        target.GetComponent<UIMode>()?.Activate();
        target.SetParent(groupMode);
    }

    /// <summary>
    /// modeName has to be a mode that Init created; for an unknown one the lookup throws after the
    /// page is made.
    /// </summary>
    public async Task CreateModeSubPage(string name, string modeName)
    {
        string key = $"ui_mode_{modeName}_{name}";
        SceneObject page = await CreateFrom(key, Object);
        // Its hooks run while it stands in the open, all within an update; parked, it would stay deaf to events.
        await Delay.Frame();
        page.SetParent(modePageDict[modeName].Find("inactive"));
    }

    public Task<SceneObject> CreateStaticPage(string name) => CreateFrom("ui_" + name, Object);

    public Task<SceneObject> CreateSecPageUI(string name, SceneObject parent) => CreateFrom("ui_" + name, parent);

    /// <summary>Whether nothing but the mode page is in front of the player.</summary>
    public bool CheckIsNoActiveUI() =>
        groupActive.Children.Count == 0 && groupOverlay.Children.Count == 0 && !groupPopup.Children.Any(popup => popup.Active);

    /// <summary>
    /// The page is stored under the bare name: "home" is loaded as "ui_mode_home", but OnModeUI
    /// looks for "home".
    /// </summary>
    private async Task CreateModeUI(string name)
    {
        SceneObject page = await CreateFrom("ui_mode_" + name, groupMode);
        page.SetParent(groupModeInactive);
        modePageDict.Add(name, page);
    }

    private async Task<SceneObject?> Create(string key, SceneObject parent)
    {
        Template? template = await GameAssets.GetPrefabAsync(key);
        if (template is null)
        {
            Log.Error($"=== UIMain: no template found for {key} ===");
            return null;
        }
        SceneObject page = template.Instantiate(parent);
        page.Name = key;
        PageFade.In(page);
        uiCache.Add(key, page);
        return page;
    }

    /// <summary>
    /// Unlike Create, this throws when the template is missing and leaves uiCache alone, so a full
    /// cache cannot destroy these pages.
    /// </summary>
    private static async Task<SceneObject> CreateFrom(string key, SceneObject parent)
    {
        Template template = await GameAssets.GetPrefabAsync(key) ?? throw new InvalidOperationException($"no template found for {key}");
        SceneObject page = template.Instantiate(parent);
        page.Name = key;
        return page;
    }
}
