/*
 * Fills its own object with a button for each unlocked feature whose entranceType is the bar's.
 * OnStart builds at once if the features are ready, or else on the init event, and later unlocks
 * of this bar's features build it again. Build lets only one pass of CreateButtons run at a time,
 * since a pass waits for templates to load and two would mix their buttons. After the last pass
 * the layout is rebuilt one frame later.
 */
namespace Gridhold;

/// <summary>A bar with a button for each unlocked feature that belongs there.</summary>
public sealed class FeatureEntranceHandler : Component
{
    public FeatureEntranceType entranceType;

    [Authored(Optional = true)] public SceneObject? rectContent;
    [Authored(Optional = true)] public ScrollView? scrollRect;

    private bool isInitRunning;
    /// <summary>
    /// Set when a build is asked for during a pass. However many ask, one more pass serves them
    /// all.
    /// </summary>
    private bool isPending;

    /// <summary>Builds the bar anew. Asked for while it is being built, it is built once more afterwards.</summary>
    public void OnInitEntranceBar() => Build().Forget();

    protected override void OnStart()
    {
        if (entranceType == FeatureEntranceType.PreSet)
        {
            // PreSet is the enum's zero, so a bar whose type was never chosen ends here as well
            // and listens to nothing.
            Log.Error("=== FeatureEntranceHandler: 不能配置为PreSet ===");
            return;
        }
        if (GlobalFeatureData.isInit) OnInitEntranceBar();
        else EventManager.StartListening<UIFeatureArgs>(EventNameFeature.EVENT_FEATURE_LOCKER_INIT_UI, OnFeatureLockerInit);
        EventManager.StartListening<UIFeatureArgs>(EventNameFeature.EVENT_FEATURE_UNLOCK_TRIGGER_UI, OnFeatureUnlockTrigger);
    }

    private void OnFeatureLockerInit(UIFeatureArgs? args)
    {
        // Once is enough, because later changes come with the unlock event.
        EventManager.StopListening<UIFeatureArgs>(EventNameFeature.EVENT_FEATURE_LOCKER_INIT_UI, OnFeatureLockerInit);
        OnInitEntranceBar();
    }

    private void OnFeatureUnlockTrigger(UIFeatureArgs args)
    {
        // Bars of another type ignore the unlock. The feature needs a row in the table, as the
        // lookup throws without one.
        if (GameData.allFeature.dictFeatureData[args.featureType].entranceType == entranceType) OnInitEntranceBar();
    }

    private async Task Build()
    {
        // During a pass this leaves a note for the loop below and returns; otherwise it clears the
        // note and goes on to build.
        isPending = isInitRunning;
        if (isInitRunning) return;
        isInitRunning = true;
        do
        {
            isPending = false;
            await CreateButtons();
            if (!Alive(this)) return;
        }
        while (isPending);
        isInitRunning = false;
        if (Object.ActiveInHierarchy && rectContent is not null) StartRoutine(RefreshLayoutNextFrame());
    }

    private async Task CreateButtons()
    {
        // All children go, so anything fixed under this object would be lost at the first build.
        Object.DestroyChildren();
        List<FeatureData> features = [.. GameData.allFeature.dictFeatureData.Values
            .Where(feature => feature.entranceType == entranceType && GlobalFeatureData.GetIsUnlock(feature.featureType))];
        // The lowest entrancePriority comes first. List.Sort isn't stable, so equal priorities
        // have no promised order.
        features.Sort(static (a, b) => a.entrancePriority - b.entrancePriority);
        foreach (FeatureData feature in features)
        {
            // The template's address ends in the enum name in lower case, so renaming a
            // FeatureType member means renaming its template too.
            string address = "feature_entrance_" + feature.featureType.ToString().ToLowerInvariant();
            // Loaded one after another, so the buttons are added in the sorted order and not in
            // the order in which templates arrive.
            Template? template = await GameAssets.GetPrefabAsync(address);
            if (!Alive(this)) return;
            if (template is not null) template.Instantiate(Object);
            else Log.Error($"=== FeatureEntranceHandler: no template found for {address} ===");
        }
    }

    private System.Collections.IEnumerator RefreshLayoutNextFrame()
    {
        yield return null;
        // Build starts this routine only if rectContent is set, hence the "!".
        UILayout.ForceRebuild(rectContent!);
        if (scrollRect is not null) scrollRect.VerticalPosition = 1f;
    }
}
