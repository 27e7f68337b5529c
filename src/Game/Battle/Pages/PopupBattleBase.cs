namespace Gridhold;

/// <summary>A popup of the battle: the board takes no input while it is open.</summary>
public class PopupBattleBase : PopupBase
{
    private static int openCount;
    private bool isOpen;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        if (isOpen) return;
        isOpen = true;
        openCount++;
        BattleUtil.OnDisableInput();
    }

    public override void OnClose()
    {
        Release();
        base.OnClose();
    }

    protected override void OnDestroy() => Release();

    // The board wakes up with the last one, whatever closed them.
    private void Release()
    {
        if (!isOpen) return;
        isOpen = false;
        if (--openCount == 0) BattleUtil.OnEnableInput();
    }
}
