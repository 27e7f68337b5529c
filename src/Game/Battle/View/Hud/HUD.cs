namespace Gridhold;

/// <summary>Damage numbers and health bars over the field.</summary>
public sealed class HUD : Singleton<HUD>
{
    public void OnHudDamage(Vector2 position, AttackResultData result) { }

    public void OnHudTriggerDamage(Vector2 position, TriggerAttackData data) { }

    public void CreateHudHealthComponent(UnitBase unit) { }
}
