/*
 * Init stores the slot's index and clears its mark, Refresh marks the slot whose index equals the
 * given one, and a click hands both to GearSystem.
 */
namespace Gridhold;

/// <summary>Shows the gears of one damage type only.</summary>
public sealed class GearNodeFilter : Component
{
    [Authored] private readonly SceneObject imgChoose = null!;

    private int slotIndex;
    private bool isChoose;

    public void Init(int index)
    {
        slotIndex = index;
        Refresh(-1);
    }

    public void Refresh(int index) => imgChoose.Active = isChoose = index == slotIndex;

    private void OnClick() => GearSystem.Instance.OnFliterByDamageType(slotIndex, isChoose);
}
