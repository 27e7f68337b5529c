namespace Gridhold;

/// <summary>A reel of the supply machine: a strip of icons, one for each kind, that stops on the kind that was rolled.</summary>
public sealed class SupplySlot : Component
{
    public float initialSpeed = 8000f;
    public float minSpeed = 1000f;

    private readonly List<Vector2> listPosition = [];

    [Authored] private readonly SceneObject mainView = null!;
    [Authored] private readonly List<SceneObject> viewList = [];

    private SupplyReel reel = null!;
    private Action? action;

    /// <param name="action">Runs when the reel begins to settle.</param>
    public void Init(Action action)
    {
        this.action = action;
        if (listPosition.Count == 0) listPosition.AddRange(viewList.Select(static view => view.Rect!.AnchoredPosition));
        SetSlotPosition();
    }

    public void StartScroll(int selectIndex, float duration) => reel.StartScroll(selectIndex, duration);

    public void StartSlowScroll(float duration) => reel.StartSlowScroll(duration);

    /// <summary>Puts the icons back to where they were in the beginning.</summary>
    public void SetSlotPosition()
    {
        reel = new(listPosition.Select(static position => position.Y), viewList[0].Rect!.Height, mainView.Rect!.Height / 2f) { initialSpeed = initialSpeed, minSpeed = minSpeed };
        Place();
    }

    protected override void OnUpdate()
    {
        if (reel is not { IsMoving: true }) return;
        bool isThere = reel.Advance(GameTime.Delta);
        Place();
        if (!isThere) return;
        AudioControl.Instance.PlaySFX("sfx_ui_supply_roll_stop", 1f);
        action?.Invoke();
    }

    private void Place()
    {
        for (int i = 0; i < viewList.Count; i++) viewList[i].Rect!.AnchoredPosition = new(listPosition[i].X, reel.Heights[i]);
    }
}
