/*
 * Lists a button for each feature that waits for progress, collects the chosen ones and opens them
 * together on confirmation. The forced features go through FeatureSystem's usual check, so events,
 * queue and saving work as in play.
 */
namespace Gridhold;

/// <summary>For developers: unlocks features before their time.</summary>
public sealed class PopupFeatureForceUnlock : PopupBase
{
    private readonly List<FeatureType> listFeatureTypeToUnlock = [];

    [Authored] private readonly SceneObject container = null!;
    [Authored] private readonly FeatureBtnView btnTemplate = null!;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        container.DestroyChildren();
        foreach (FeatureData feature in GameData.allFeature.dictFeatureData.Values)
        {
            // Features with no condition are open anyway and get no button.
            if (feature.unlockConditionType == FeatureUnlockConditionType.Progress) btnTemplate.Clone(container).Init(feature, this);
        }
    }

    public void OnClickFeatureBtn(FeatureType type)
    {
        if (!listFeatureTypeToUnlock.Contains(type)) listFeatureTypeToUnlock.Add(type);
    }

    private void OnConfirm()
    {
        OnClose();
        // The forced list has to be filled before the check, since CheckIsUnlock reads it to
        // decide what opens.
        listFeatureTypeToUnlock.ForEach(GlobalFeatureData.ForceUnlockFeature);
        FeatureSystem.Instance.OnCheckFeatureUnlock();
        // Only entering Home plays the unlocks.
        Game.Instance.OnChangeState(GameStates.Pause);
        Game.Instance.OnChangeState(GameStates.Home);
    }
}

public sealed class PopupFeatureForceUnlockArgs : PopupArgs;
