namespace Gridhold;

/// <summary>Moves the battle's cameras.</summary>
public sealed class CameraManager : Singleton<CameraManager>
{
    public void OnEnterBattle() { }

    public void OnEndBattle() { }

    /// <summary>Blends to the board and calls back when it is there.</summary>
    public async void OnMerge(Action? callback)
    {
        await Delay.Game(0.5);
        callback?.Invoke();
    }

    public void AlignCamToPos(LevelCameraPos cameraPos) { }

    public void OnBossIntroEnd() { }

    public void ResizeBattleCamera(float targetSize, float duration) { }

    public void ShakeScreen(float duration, float amp) { }

    public void OnBaseTileRefresh(Vector2 center) { }

    public Vector2 ScreenToWorldPos(Vector2 screenPos) => Camera.Main?.ScreenToWorld(screenPos) ?? screenPos;
}
