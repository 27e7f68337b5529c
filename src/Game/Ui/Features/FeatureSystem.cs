/*
 * Keeps the locked features in step with the player's progress. Init builds the list in
 * GlobalFeatureData and announces it; after that, a claimed level reward makes
 * OnCheckFeatureUnlock test what is still locked. What has opened leaves the list, is announced to
 * the entrances and, if it has a view, is queued for the home screen. OnDisplayFeatureUnlock later
 * shows one such feature on its page.
 */
namespace Gridhold;

/// <summary>Opens features as the player advances.</summary>
public sealed class FeatureSystem : Singleton<FeatureSystem>
{
    public void Init()
    {
        GlobalFeatureData.Init();
        // The list must be ready first, because entrances that started earlier answer this event
        // by reading it.
        EventManager.TriggerEvent<UIFeatureArgs>(EventNameFeature.EVENT_FEATURE_LOCKER_INIT_UI, null);
        if (!GlobalFeatureData.GetIsAllFeatureUnlock()) EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnListenUnlock);
    }

    public void OnListenUnlock(ActionArgs args)
    {
        if (args.action == ActionType.LevelRewardClaimed) OnCheckFeatureUnlock();
    }

    /// <summary>Unlocks what the player has reached. The home screen tells of it at the next visit.</summary>
    public void OnCheckFeatureUnlock()
    {
        // FindAll returns a new list, so the loop below can remove entries from the locked list
        // without disturbing its own iteration.
        List<FeatureType> unlocked = GlobalFeatureData.GetLockFeatureList().FindAll(GlobalFeatureData.CheckIsUnlock);
        foreach (FeatureType type in unlocked)
        {
            GlobalFeatureData.UnlockFeature(type);
            EventManager.TriggerEvent(EventNameFeature.EVENT_FEATURE_UNLOCK_TRIGGER_UI, new UIFeatureArgs { featureType = type });
        }
        foreach (FeatureType type in unlocked.Where(type => GameData.allFeature.dictFeatureData[type].isUnlockView))
        {
            SequenceTaskSystem.Instance.AddFeatureSeq(type);
        }
        // An announcement comes once; the next start takes the feature for known.
        if (unlocked.Count > 0) GameData.OnSave();
    }

    public void OnDisplayFeatureUnlock(FeatureType unlockFeatureType, Action? onComplete) => Display(unlockFeatureType, onComplete).Forget();

    private static async Task Display(FeatureType type, Action? onComplete)
    {
        // UIFeature subscribes to the open event when it is created, so the event is raised only
        // once the page has opened.
        await UIMain.Instance.OpenUI("feature", UIPageType.Overlay);
        EventManager.TriggerEvent(EventNameFeature.EVENT_FEATURE_UNLOCK_OPEN_UI, new UIFeatureArgs { featureType = type, callbackClose = onComplete });
    }
}

public sealed class UIFeatureArgs : UIBaseArgs
{
    public FeatureType featureType;
}
