namespace Gridhold;

/// <summary>The landing of the ship. Its clip tells when the battle may be built under it.</summary>
public sealed class BattleBaseDrop : Component
{
    [Authored]
    private readonly SpriteRenderer hull = null!;

    private Action? onBaseTransition;

    public void OnBaseTransition(Action callback) => onBaseTransition = callback;

    public void AE_BaseTransition() => onBaseTransition?.Invoke();

    public void AE_OnFinish() => Object.Destroy();

    public void AE_LandingCameraShake() => CameraManager.Instance.ShakeScreen(0.5f, 1f);

    protected override void OnCreate() => hull.Sprite = Assets.Get<Sprite>(BattleData.GetBattleBaseName() + "_ship");
}
