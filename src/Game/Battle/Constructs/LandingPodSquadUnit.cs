/*
 * Reports the death of its unit to the pod, from Init, which subscribes, until OnDestroy, which
 * lets go.
 */
namespace Gridhold;

/// <summary>Ties a unit to the pod it came with.</summary>
public sealed class LandingPodSquadUnit : Component
{
    private UnitBase self = null!;
    private Construct_LandingPod parentLandingPod = null!;

    public void Init(Construct_LandingPod landingPod)
    {
        parentLandingPod = landingPod;
        self = GetComponent<UnitBase>()!;
        self.OnUnitDie += OnDie;
    }

    protected override void OnDestroy() => self.OnUnitDie -= OnDie;

    private void OnDie()
    {
        // The pod can be gone before its units, so it is checked first.
        if (Alive(parentLandingPod)) parentLandingPod.OnSquadUnitDie(self);
        else Log.Warning("Landingpod is destroied before squad unit.");
    }
}
