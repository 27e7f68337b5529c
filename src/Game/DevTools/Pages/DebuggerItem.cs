namespace Gridhold;

/// <summary>Grants things in bulk.</summary>
public sealed class DebuggerItem : Component
{
    private const float RECHARGE = 10f;

    [Authored] private readonly DebuggerItemGroup itemGroup = null!;

    private void OnDebugOpenItemList() => itemGroup.Init();

    private void OnDebugGetGear() => GearSystem.Instance.OnDebugGetGear();

    private void OnDebugGetPawn() => PawnSystem.Instance.OnDebugGetPawn();

    private void OnDebugGetRelic() => RelicSystem.Instance.OnDebugGetRelic();

    private void OnDebugRechargeAdd()
    {
        GameData.userData.userAnalytics.iapValue += RECHARGE;
        VipSystem.Instance.OnRecharge();
    }
}
