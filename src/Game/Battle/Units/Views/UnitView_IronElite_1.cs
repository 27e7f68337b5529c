namespace Gridhold;

/// <summary>Its muzzles burn as long as it strikes.</summary>
public sealed class UnitView_IronElite_1 : UnitViewBasic
{
    [Authored]
    public ParticleSystem[] p_fires = [];

    public void AE_OnAttackStart()
    {
        foreach (ParticleSystem fire in p_fires) fire.Play();
    }

    public void AE_OnAttackEnd()
    {
        foreach (ParticleSystem fire in p_fires) fire.Stop();
    }
}
