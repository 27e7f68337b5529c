/*
 * Draws the explore page from the events that ExploreSystem raises. OnCreate subscribes, and Build
 * makes one view per node, so that a view, its ExploreData and its saved record share one index. A
 * wish for a new map goes to ExploreSystem.OnPreExplore and comes back as an event, whose handler
 * plays the change in two timed steps. ActingSystem is switched on for that change and must be
 * switched off again, also when the page is disabled halfway.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>The explore map.</summary>
public sealed class UIExplore : UIBase
{
    private const float CLEAR_SECONDS = 0.4f;
    private const float POP_SECONDS = 0.3f;

    [Authored] private readonly ExploreNodeView nodeTemplate = null!;
    [Authored] private readonly ExploreLevelInfoView levelInfoView = null!;
    [Authored] private readonly SceneObject transDailyNode = null!;
    [Authored] private readonly Label textEventLevel = null!;
    [Authored] private readonly Label textEventExp = null!;
    [Authored] private readonly SlicedBar barEventExp = null!;
    [Authored] private readonly TextTimerHandler timerHandler = null!;
    [Authored] private readonly Label textExploreCount = null!;
    [Authored] private readonly SceneObject objRamain = null!;
    [Authored] private readonly SceneObject objAllFound = null!;

    private readonly List<ExploreNodeView> views = [];

    /// <summary>The next step of the change to another map.</summary>
    private Tween change;

    /// <summary>
    /// Looked up at each use, since RefreshExplore puts a new list in listExplore and a kept one
    /// would go stale.
    /// </summary>
    private static UserExplore User => GameData.userData.userExplore;

    protected override void OnCreate()
    {
        EventManager.StartListening<UIExploreArgs>(EventNameExplore.EVENT_EXPLORE_REFRESH_UI, RefreshUI);
        EventManager.StartListening<UIExploreArgs>(EventNameExplore.EVENT_EXPLORE_CLOSE_UI, CloseUI);
        EventManager.StartListening<UIExploreArgs>(EventNameExplore.EVENT_EXPLORE_EXPLORE, OnExplore);
        EventManager.StartListening<UIExploreArgs>(EventNameExplore.EVENT_EXPLORE_PASS_NODE, OnPassNode);
        EventManager.StartListening<UIExploreArgs>(EventNameExplore.EVENT_EXPLORE_UPDATE_TIMER, OnUpdateTimer);
    }

    protected override void OnDisable()
    {
        if (!change.IsActive) return;
        // The killed tween would have called StopActing at its end, so that has to be done here.
        change.Kill();
        ActingSystem.Instance.StopActing();
    }

    private void RefreshUI(UIExploreArgs args)
    {
        ShowLevel();
        timerHandler.OnCount(TimeManager.Instance.GetSecondUntilNextDay(), 0, "", null);
        ShowRefreshes();
        Build(args);
        // Has to follow Build, because Init turns the timer marks off.
        foreach (ExploreNodeView view in views) view.ShowSearch();
    }

    /// <summary>The old map goes, the new one comes node by node.</summary>
    private void OnExplore(UIExploreArgs args)
    {
        ShowRefreshes();
        ActingSystem.Instance.OnActing();
        foreach (ExploreNodeView view in views) view.PopOut();
        // The old nodes shrink within 0.3 seconds, so they are gone before Build destroys them at
        // 0.4.
        change = Tween.Call(CLEAR_SECONDS, () =>
        {
            Build(args);
            // Each node starts when the one before it is done: three nodes start at 0, 0.3 and 0.6
            // seconds.
            for (int i = 0; i < views.Count; i++) views[i].PopIn(i * POP_SECONDS);
            // Takes the place of the finished first step, so that OnDisable can stop this one too.
            // With three nodes it fires at 0.9 seconds, as the last pop ends.
            change = Tween.Call(views.Count * POP_SECONDS, ActingSystem.Instance.StopActing);
        });
    }

    private void OnPassNode(UIExploreArgs args)
    {
        // The cleared node has added experience and may have raised the level, which also resets
        // the count of refreshes; so both displays are renewed.
        ShowLevel();
        ShowRefreshes();
        // Before the first Build there are no views, and the index would be out of range.
        if (args.currentExploreIndex < views.Count) views[args.currentExploreIndex].SetPass();
        ShowAllFound();
    }

    private void OnUpdateTimer(UIExploreArgs args)
    {
        // ExploreSystem raises this when a search starts or ends and after time in the background,
        // not every second.
        foreach (ExploreNodeView view in views) view.ShowSearch();
    }

    /// <summary>
    /// The event is raised without arguments, so args may be null and isn't read.
    /// </summary>
    private void CloseUI(UIExploreArgs? args)
    {
        // A scan that ended now would point at another node than the one that is fought for.
        foreach (ExploreNodeView view in views) view.StopScan();
        CloseUI();
    }

    private void Build(UIExploreArgs args)
    {
        views.Clear();
        transDailyNode.DestroyChildren();
        for (int i = 0; i < args.exploreDataList.Count; i++)
        {
            ExploreNodeView view = nodeTemplate.Clone(transDailyNode);
            view.Object.LocalPosition = args.exploreDataList[i].position;
            // Relies on the saved list being as long as exploreDataList and in the same order;
            // ExploreSystem builds the one from the other.
            view.Init(i, args.exploreDataList[i], User.listExplore[i]);
            views.Add(view);
        }
        ShowAllFound();
    }

    private void ShowLevel()
    {
        int needed = ExploreSystem.Instance.GetExpNeeded();
        textEventLevel.SetNumber(User.exploreLevel);
        textEventExp.Text = string.Create(CultureInfo.InvariantCulture, $"{User.exploreExp}/{needed}");
        // Without the cast, whole-number division would keep the bar empty: 1 of 5 has to give
        // 0.2.
        barEventExp.OnSetFill((float)User.exploreExp / needed);
    }

    private void ShowRefreshes()
    {
        int limit = ExploreSystem.Instance.GetExploreDailyLimit(User.exploreLevel);
        // With a limit of 2 and one map used, the text gets 1 and 2; at 0 left, objRamain is
        // hidden.
        int left = limit - User.exploreCount;
        textExploreCount.Text = LocalizationUtility.GetLocalization("dynamic/remaining_x_y", Text(left), Text(limit));
        objRamain.Active = left > 0;

        static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
    }

    private void ShowAllFound() => objAllFound.Active = User.listExplore.TrueForAll(static node => node.isClear);

    private void OpenLevelInfoView() => levelInfoView.OnOpen();

    /// <summary>
    /// Only asks. OnPreExplore checks the limit and may want a confirmation first; the other
    /// OnExplore runs once the new map exists.
    /// </summary>
    private void OnExplore() => ExploreSystem.Instance.OnPreExplore();
}
