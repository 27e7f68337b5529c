namespace Gridhold;

/// <summary>A popup of the battle: the board takes no input while it is open.</summary>
public class PopupBattleBase : PopupBase
{
    private static readonly List<PopupBattleBase> open = [];

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        if (open.Contains(this)) return;
        open.Add(this);
        BattleUtil.OnDisableInput();
    }

    public override void OnClose()
    {
        Release();
        base.OnClose();
    }

    protected override void OnDestroy() => Release();

    // The board wakes up with the last one, whatever closed them; those of an earlier game hold it no more.
    private void Release()
    {
        if (!open.Remove(this)) return;
        open.RemoveAll(static popup => !Alive(popup));
        if (open.Count == 0) BattleUtil.OnEnableInput();
    }
}
