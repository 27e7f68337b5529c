/*
 * Adds an entrance, a death effect, camera shake and several launch points to the basic view. Init
 * hooks PlayIntro to the unit's spawn event when hasIntro is set, and CleanUp unhooks it. Shots
 * ask for points by layer through PointsOf, and a layer that does not exist falls back to the
 * single point of the base class.
 */
namespace Gridhold;

/// <summary>A boss: it is announced, shakes the ground and may launch from more than one point.</summary>
public class UnitView_Boss : UnitViewBasic
{
    public bool hasIntro = true;
    public float camShakeAmp = 1f;

    [Authored(Optional = true)]
    public ParticleSystem? vfx_boss_onKill;

    /// <summary>Sets of launch points; layer 1 is the first.</summary>
    [Authored(Optional = true)]
    public LaunchLayers[] extraLaunchLayer = [];

    public override void Init(UnitBase unit)
    {
        base.Init(unit);
        if (hasIntro) unit.OnUnitSpawn += PlayIntro;
    }

    public override void CleanUp()
    {
        base.CleanUp();
        // Taking off a handler that was not hooked does nothing, so hasIntro needs no check.
        self.OnUnitSpawn -= PlayIntro;
    }

    public override SceneObject[] GetAdditionalLaunchTranses(int totalCount, int launchLayer)
    {
        if (PointsOf(launchLayer) is not { } points) return base.GetAdditionalLaunchTranses(totalCount, launchLayer);
        var chosen = new SceneObject[totalCount];
        // The points are used in turn: five shots from three points take 0, 1, 2, 0, 1. A layer
        // needs at least one point, since a remainder by zero throws.
        for (int i = 0; i < totalCount; i++) chosen[i] = points[i % points.Length];
        return chosen;
    }

    public override SceneObject GetAdditionalLaunchTrans(int launchIndex, int launchLayer) =>
        PointsOf(launchLayer) is { } points
            ? points[launchIndex % points.Length]
            : base.GetAdditionalLaunchTrans(launchIndex, launchLayer);

    public void PlayIntro() => UnitSystem.Instance.OnBossEnter(self);

    public void AE_PlayDeadParticle()
    {
        if (Alive(vfx_boss_onKill)) vfx_boss_onKill.Play();
    }

    public void AE_CameraShake(float duration) => CameraManager.Instance.ShakeScreen(duration, camShakeAmp);

    /// <summary>
    /// Layer 1 is index 0; layer 0 and layers past the end give null, which sends callers to the
    /// base class.
    /// </summary>
    private SceneObject[]? PointsOf(int launchLayer) =>
        launchLayer >= 1 && launchLayer <= extraLaunchLayer.Length ? extraLaunchLayer[launchLayer - 1].launchPoints : null;
}

/// <summary>One set of launch points of a body.</summary>
public sealed class LaunchLayers : Component
{
    [Authored]
    public SceneObject[] launchPoints = [];
}
