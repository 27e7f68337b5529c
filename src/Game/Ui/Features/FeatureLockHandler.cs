namespace Gridhold;

/// <summary>Covers the entrance of a feature until it unlocks. A tap tells when that will be.</summary>
public sealed class FeatureLockHandler : Component
{
    public FeatureType featureType;

    /// <summary>What only an open entrance shows, such as its red dot.</summary>
    [Authored(Optional = true)] private readonly SceneObject? objOpen = null;

    /// <summary>Says when it opens, where there is room for that.</summary>
    [Authored(Optional = true)] private readonly Label? textWhen = null;

    protected override void OnStart()
    {
        if (GlobalFeatureData.isInit) CheckStatus();
        else EventManager.StartListening<UIFeatureArgs>(EventNameFeature.EVENT_FEATURE_LOCKER_INIT_UI, OnLockerInit);
    }

    private void OnClick() =>
        TooltipManager.Instance.ShowTooltipText(FeatureLock.Describe(featureType), Object.Parent!, Object.Position, Direction.Top);

    private void OnLockerInit(UIFeatureArgs? args)
    {
        EventManager.StopListening<UIFeatureArgs>(EventNameFeature.EVENT_FEATURE_LOCKER_INIT_UI, OnLockerInit);
        CheckStatus();
    }

    private void CheckStatus()
    {
        bool isUnlocked = GlobalFeatureData.GetIsUnlock(featureType);
        Show(isUnlocked);
        if (!isUnlocked) EventManager.StartListening<UIFeatureArgs>(EventNameFeature.EVENT_FEATURE_UNLOCK_TRIGGER_UI, OnUnlock);
    }

    private void OnUnlock(UIFeatureArgs args)
    {
        if (args.featureType != featureType) return;
        EventManager.StopListening<UIFeatureArgs>(EventNameFeature.EVENT_FEATURE_UNLOCK_TRIGGER_UI, OnUnlock);
        Show(isOpen: true);
    }

    private void Show(bool isOpen)
    {
        Object.Active = !isOpen;
        if (textWhen is not null && !isOpen) textWhen.Text = string.Join(' ', FeatureLock.GetLines(featureType));
        if (objOpen is not null) objOpen.Active = isOpen;
    }
}
