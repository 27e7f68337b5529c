namespace Gridhold;

/// <summary>A skill of a pawn, locked until it has grown.</summary>
public sealed class PawnSkillSlot : Component
{
    [Authored] private readonly SceneObject objLock = null!;

    private int slotIndex;
    private Action<int>? onClick;

    public void Init(int index, Action<int> onClick) => (slotIndex, this.onClick) = (index, onClick);

    public void SetLock(bool isLock) => objLock.Active = isLock;

    private void OnClickSlot() => onClick?.Invoke(slotIndex);
}
