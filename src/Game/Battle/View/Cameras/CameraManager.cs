namespace Gridhold;

/// <summary>Moves the battle's cameras.</summary>
public sealed class CameraManager : Singleton<CameraManager>
{
    /// <summary>Half the height of what the fight shows, in world units.</summary>
    public const float DEFAULT_BATTLECAM_SIZE = 15f;

    /// <summary>The board stands a little above the middle, over the shop.</summary>
    private static readonly Vector2 mergeOffset = new(0f, -1f);

    private Camera camera = null!;

    public void OnEnterBattle() => ShowBoard();

    public void OnEndBattle() { }

    /// <summary>Blends to the board and calls back when it is there.</summary>
    public async void OnMerge(Action? callback)
    {
        ShowBoard();
        await Delay.Game(0.5);
        callback?.Invoke();
    }

    public void AlignCamToPos(LevelCameraPos cameraPos)
    {
        camera.OrthographicSize = DEFAULT_BATTLECAM_SIZE;
        camera.Object.Position = Vector2.Zero;
    }

    public void OnBossIntroEnd() { }

    public void ResizeBattleCamera(float targetSize, float duration) => camera.OrthographicSize = targetSize;

    public void ShakeScreen(float duration, float amp) { }

    public void OnBaseTileRefresh(Vector2 center) { }

    public Vector2 ScreenToWorldPos(Vector2 screenPos) => camera.ScreenToWorld(screenPos);

    protected override void OnCreate()
    {
        base.OnCreate();
        camera = Camera.Main ?? new SceneObject("Main", Object).AddComponent<Camera>();
    }

    /// <summary>A cell of the board is as large as a brick in the hand.</summary>
    private void ShowBoard()
    {
        camera.OrthographicSize = Screen.Height / 2f / BattleBrickObjectUI.CellSize;
        camera.Object.Position = mergeOffset;
    }
}
