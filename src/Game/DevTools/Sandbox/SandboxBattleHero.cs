namespace Gridhold;

/// <summary>The hero of the sandbox, and what he can find.</summary>
public sealed class SandboxBattleHero : Component
{
    private void OnClickHero() => UnitSystem.Instance.SummonHero();

    private void OnClickSupplies() => BattleDropSystem.Instance.OnFightStart();

    private void OnClickChest() => BattleDropSystem.Instance.CreateBattleDrop(
        BattleDropType.Chestbox, GeometryUtil.RandomPointInCircle(Vector2.Zero, 4f, 5f), BattleDropSystem.Instance.BounceToLocation);
}
