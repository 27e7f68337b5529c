namespace Gridhold;

/// <summary>A skill of a pawn, locked until it has grown.</summary>
public sealed class PawnSkillSlot : Component
{
    [Authored] private readonly SceneObject objLock = null!;

    private Action? onClick;

    public void Init(Action onClick) => this.onClick = onClick;

    public void SetLock(bool isLock) => objLock.Active = isLock;

    private void OnClickSlot() => onClick?.Invoke();
}
