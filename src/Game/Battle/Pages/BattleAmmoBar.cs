/*
 * Shows the magazine as one child object per shot and the reload as a bar. ResetAmmo starts the
 * reload, BattleUpdate fills the bar, and IncreaseAmmo ends it and lays out the new shots.
 */
namespace Gridhold;

/// <summary>Shots left, and how far the next load has come.</summary>
public sealed class BattleAmmoBar : BattleBehaviour
{
    [Authored] private readonly SlicedBar fillAmmo = null!;
    [Authored] private readonly SceneObject rectAmmo = null!;
    [Authored] private readonly SceneObject objAmmo = null!;

    private bool isReloading;
    private float reloadTimer;
    private float reloadSpeed;

    public void IncreaseAmmo(int ammo)
    {
        isReloading = false;
        reloadTimer = 0f;
        fillAmmo.OnSetFill(0f, 0.1f);
        rectAmmo.DestroyChildren();
        for (int i = 0; i < ammo; i++) objAmmo.Clone(rectAmmo);
    }

    public void DecreaseAmmo(int ammo)
    {
        // Takes the number of shots left: with 3 of 5, children 3 and 4 turn invisible but keep
        // their places.
        for (int i = ammo; i < rectAmmo.Children.Count; i++) rectAmmo.Children[i].GetOrAddComponent<CanvasGroup>().Alpha = 0f;
    }

    public void ResetAmmo(float reloadSpeed)
    {
        this.reloadSpeed = reloadSpeed;
        isReloading = true;
    }

    public override void BattleUpdate()
    {
        if (!isReloading) return;
        // The speed is in loads per second, so 0.5 fills the bar in two seconds.
        reloadTimer += GameTime.Delta * reloadSpeed;
        fillAmmo.OnSetFill(MathF.Min(reloadTimer, 1f));
    }
}
