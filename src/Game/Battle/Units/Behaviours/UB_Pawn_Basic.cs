/*
 * Switches a unit's attack on and off as its PawnUnitComponent gains or loses a valid target.
 * UnitUpdate compares that with isAttacking, acts on a change, and asks for a new target at
 * intervals while there is none. The unit's attack event then calls PawnLaunch. Without a live
 * component neither happens, so one must be assigned first.
 */
namespace Gridhold;

/// <summary>A companion in a pawn battle: it stands still and fires its launch at the targets of its launch component.</summary>
public class UB_Pawn_Basic : Component, IUnitBehavior
{
    public PawnUnitComponent? pawnUnitComponent;
    protected UnitBase self = null!;
    private bool isAttacking;
    private float detectTimer;

    public void Init(UnitBase unit)
    {
        self = unit;
        self.OnUnitAttackExcute += PawnLaunch;
    }

    public void UnitUpdate()
    {
        if (!Alive(pawnUnitComponent)) return;
        bool hasTarget = pawnUnitComponent.HasValidTarget();
        if (isAttacking != hasTarget)
        {
            isAttacking = hasTarget;
            if (hasTarget) self.StartAttack(0f);
            else self.StopAttack();
        }
        else if (!isAttacking) LookAround(pawnUnitComponent);
    }

    public void CleanUp()
    {
        detectTimer = 0f;
        if (Alive(pawnUnitComponent)) pawnUnitComponent.CleanUp();
        self.OnUnitAttackExcute -= PawnLaunch;
    }

    public void GoToIdle()
    {
        // Cleared so that the next update with a valid target counts as a change and starts the
        // attack again.
        isAttacking = false;
        self.StopAttack();
    }

    public void AssignPawnUnitComponent(PawnUnitComponent component) => pawnUnitComponent = component;

    protected virtual void PawnLaunch()
    {
        // Checked again, as the target may have gone since the last update.
        if (Alive(pawnUnitComponent) && pawnUnitComponent.HasValidTarget()) pawnUnitComponent.PawnLaunch();
    }

    private void LookAround(PawnUnitComponent component)
    {
        detectTimer += GameTime.Delta;
        if (detectTimer <= UnitService.UNIT_SCAN_INTERSECT) return;
        detectTimer = 0f;
        component.UpdateTarget();
    }
}
