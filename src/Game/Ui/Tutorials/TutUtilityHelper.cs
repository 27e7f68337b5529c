namespace Gridhold;

/// <summary>Marks the cell of the board that a lesson means.</summary>
public sealed class TutUtilityHelper : Singleton<TutUtilityHelper>
{
    private SceneObject? objHelper;

    public void OnForceShowGridHelper(int x, int y)
    {
        OnCancelGridHelper();
        if (BattleGridControl.Instance.GetGridView(x, y) is not { } cell || Assets.Get<Template>("battle_grid_helper") is not { } marker) return;
        objHelper = marker.Instantiate(cell.objRender);
        BattleGridHelperView view = objHelper.GetComponent<BattleGridHelperView>()!;
        view.Reset();
        view.OnTutorial();
        objHelper.TweenScale(1.12f, 0.5f).SetEase(Ease.InOutSine).SetLoops(-1, LoopKind.Yoyo);
    }

    public void OnCancelGridHelper()
    {
        if (Alive(objHelper)) objHelper.Destroy();
        objHelper = null;
    }
}
