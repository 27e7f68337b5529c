/*
 * The buttons are rebuilt from the running events at the start and again whenever
 * EVENT_ACTIVITY_REFRESH_ENTRANCE is raised.
 */
namespace Gridhold;

/// <summary>A button on the home screen for each event that runs.</summary>
public sealed class ActivityHandler : Component
{
    [Authored] private readonly ActivityEntranceView entranceTemplate = null!;
    [Authored] private readonly SceneObject transformParent = null!;

    protected override void OnStart()
    {
        EventManager.StartListening<UIActivityArgs>(EventNameActivity.EVENT_ACTIVITY_REFRESH_ENTRANCE, OnActivityRefresh);
        // The event may have been raised before this listener was there, so the first fill is made
        // by hand.
        if (ActivitySystem.Exists) OnActivityRefresh(null);
    }

    private void OnActivityRefresh(UIActivityArgs? args)
    {
        // Clears the old buttons, which would otherwise stand beside their new copies.
        transformParent.DestroyChildren();
        foreach (UserActivityData record in ActivitySystem.Instance.GetRunning()) entranceTemplate.Clone(transformParent).Init(record.activityName!);
    }
}
