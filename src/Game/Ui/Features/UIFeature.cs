/*
 * Presents one unlocked feature, named by the arguments of the open event. OnContinue sends a copy
 * of the icon to the entrance that FindEntrance picks, or shrinks it on the spot if there is none.
 * Both ways end in OnArrive, which closes the page and runs the caller's callback. ActingSystem is
 * told when the flight begins and when it ends, so the two calls must stay paired.
 */
namespace Gridhold;

/// <summary>Shows a feature that has just unlocked; its icon then flies to its button.</summary>
public sealed class UIFeature : UIBase
{
    private const float FlySpeed = 1200f;

    [Authored] private readonly Image iconTemplate = null!;
    [Authored] private readonly Label textFeature = null!;
    [Authored] private readonly Label textInfo = null!;
    [Authored] private readonly Image imgFeature = null!;
    [Authored] private readonly Animator animator = null!;

    private UIFeatureArgs args = null!;

    /// <summary>
    /// Looked up anew at each use from the current arguments, so args must be set first and its
    /// type must be in the table.
    /// </summary>
    private FeatureData Feature => GameData.allFeature.dictFeatureData[args.featureType];

    protected override void OnCreate() => EventManager.StartListening<UIFeatureArgs>(EventNameFeature.EVENT_FEATURE_UNLOCK_OPEN_UI, OnOpen);

    private void OnOpen(UIFeatureArgs args)
    {
        this.args = args;
        ShowFeature();
    }

    private void ShowFeature()
    {
        textFeature.Text = LocalizationUtility.GetLocalization(Feature.displayName);
        // Info may be empty, and then no text is looked up for it.
        textInfo.Text = Feature.info.Length > 0 ? LocalizationUtility.GetLocalization(Feature.info) : "";
        GameAssetsManager.Instance.AssignSpriteUI(Feature.iconName, imgFeature);
    }

    private void OnContinue()
    {
        ActingSystem.Instance.OnActing();
        animator.SetTrigger("OnClose");
        // The template itself stays in place; only the clone flies and is destroyed on arrival.
        Image icon = iconTemplate.Clone(Object);
        icon.Object.Position = imgFeature.Object.Position;
        GameAssetsManager.Instance.AssignSpriteUI(Feature.iconName, icon);
        Fly(icon.Object, FindEntrance());
    }

    /// <summary>Its own button, or the one behind which that lies: the arena's is behind the dungeons', and theirs behind the world's.</summary>
    private SceneObject? FindEntrance()
    {
        FeatureHandler[] entrances = [.. Scene.Current.FindAll<FeatureHandler>()];
        // Climbs from the feature through its behind links until one has an entrance in the scene.
        // For Arena it tries Arena, then Dungeon, then World. The links must reach None at last,
        // or the loop would not end.
        for (FeatureType target = args.featureType; target != FeatureType.None; target = GameData.allFeature.dictFeatureData[target].behind)
        {
            if (Array.Find(entrances, handler => handler.feature == target) is { } entrance) return entrance.Object;
        }
        Log.Warning($"=== UIFeature: there is no entrance for {args.featureType} ===");
        return null;
    }

    private void Fly(SceneObject icon, SceneObject? entrance)
    {
        if (entrance is null)
        {
            // With nowhere to fly, the icon shrinks to nothing in 0.3 seconds and still reports
            // its arrival, so that the page closes and the callback runs.
            icon.TweenScale(0f, 0.3f).SetEase(Ease.InBack).SetRealTime().OnComplete(() => OnArrive(icon, null));
            return;
        }
        // The speed is constant, so the time grows with the distance: 600 units take 0.5 seconds.
        float seconds = Vector2.Distance(icon.Position, entrance.Position) / FlySpeed;
        icon.TweenScale(0.5f, seconds).SetEase(Ease.InSine).SetRealTime();
        // Scaling and moving last equally long, and only the move reports the arrival, so OnArrive
        // runs once.
        icon.TweenMove(entrance.Position, seconds).SetEase(Ease.InBack).SetRealTime().OnComplete(() => OnArrive(icon, entrance));
    }

    private void OnArrive(SceneObject icon, SceneObject? entrance)
    {
        icon.Destroy();
        // The entrance swells to 1.2 and settles back to 1, while the lines below go on without
        // waiting for it.
        entrance?.TweenScale(1.2f, 0.3f).SetEase(Ease.OutBack).OnComplete(() => entrance.TweenScale(1f, 0.3f).SetEase(Ease.OutBack));
        ActingSystem.Instance.StopActing();
        OnDoneUnlockFeature();
    }

    private void OnDoneUnlockFeature()
    {
        // The page is told to close before the callback runs, so what the callback starts comes
        // after that.
        CloseUI();
        args.callbackClose?.Invoke();
    }

    private void OnOpenStart() => ActingSystem.Instance.OnActing();

    private void OnOpenEnd() => ActingSystem.Instance.StopActing();
}
