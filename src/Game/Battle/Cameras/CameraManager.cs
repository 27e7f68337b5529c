using System.Collections;

namespace Gridhold;

/// <summary>The views of the game, and the way from one to the next: home, the board, the field, the arenas.</summary>
public sealed partial class CameraManager : Singleton<CameraManager>
{
    /// <summary>Half the height of what the fight shows, in world units.</summary>
    public const float DEFAULT_BATTLECAM_SIZE = 15f;

    /// <summary>So far from the middle of the lane either team of pawns waits, in world units.</summary>
    public const float ARENA_TRAVEL = 28.5f;

    private const float BlendTime = 0.5f;

    /// <summary>So far from the middle even a boss stands clear of the display.</summary>
    private const float SeenHeight = 10f;
    private const float LeanSpeed = 3f;

    /// <summary>Beyond that the ground ends.</summary>
    private const float FarthestLean = 4.5f;

    private VirtualCamera defaultCam = null!;
    private VirtualCamera arenaFightCam = null!;
    private VirtualCamera arenaPrepareCam = null!;
    private VirtualCamera dungeonCam = null!;
    private VirtualCamera battleCam = null!;
    private VirtualCamera mergeCam = null!;
    private CameraBrain camBrain = null!;
    private Camera mainCamera = null!;
    private Vector2 originalMergeCamOffset;
    private CoroutineExcuter camTransitioner = null!;

    private float fieldHeight;
    private SceneObject? guest;

    /// <summary>The view enabled last.</summary>
    public VirtualCamera activeCam { get; private set; } = null!;

    /// <summary>A cell of the board is as large as a brick in the hand.</summary>
    private static float BoardSize => Screen.Height / 2f / BattleBrickObjectUI.CellSize;

    public void TransitionToCamera(VirtualCamera targetVC, float duration)
    {
        camBrain.BlendTime = duration;
        activeCam.Enabled = false;
        activeCam = targetVC;
        activeCam.Enabled = true;
    }

    public void OnEnterBattle()
    {
        battleCam.OrthographicSize = DEFAULT_BATTLECAM_SIZE;
        ShowBoard();
    }

    /// <summary>Shows the board, and calls back when the view has arrived.</summary>
    public void OnMerge(Action? callback)
    {
        ShowBoard();
        camTransitioner.Excute(Wait(camBrain.BlendTime, callback));
    }

    /// <summary>Shows the field, at the height that the level wants.</summary>
    public void AlignCamToPos(LevelCameraPos cameraPos)
    {
        float? y = cameraPos switch
        {
            LevelCameraPos.Top => 5f,
            LevelCameraPos.Middle => 0.5f,
            LevelCameraPos.Bottom => -5f,
            _ => null,
        };
        if (y is { } height)
        {
            fieldHeight = height;
            AlignCamToPos(battleCam, new Vector2(0f, height));
        }
        TransitionToCamera(battleCam, BlendTime);
    }

    public void AlignCamToPos(VirtualCamera targetCam, Vector2 worldPos) => targetCam.Object.Position = worldPos;

    public void OnBossIntroEnd() => TransitionToCamera(battleCam, BlendTime);

    /// <summary>Leans toward one who comes in from the edge, until he can be seen from the usual place.</summary>
    public void Welcome(SceneObject newcomer) => guest = newcomer;

    public void ResizeBattleCamera(float targetSize, float duration)
    {
        Tween.Kill(battleCam);
        Tween.To(battleCam, targetSize, duration, static view => view.OrthographicSize, static (view, size) => view.OrthographicSize = size)
            .SetEase(Ease.InOutQuad);
    }

    public void OnEndBattle()
    {
        Tween.Kill(battleCam);
        Tween.Kill(mergeCam.Object);
        guest = null;
        battleCam.OrthographicSize = DEFAULT_BATTLECAM_SIZE;
        mergeCam.Object.Position = originalMergeCamOffset;
        TransitionToCamera(defaultCam, BlendTime);
    }

    /// <summary>Keeps a board that has grown in the middle.</summary>
    public void OnBaseTileRefresh(Vector2 center) =>
        mergeCam.Object.TweenMove(center + originalMergeCamOffset, 0.2f).SetEase(Ease.InOutQuad);

    public void OnPrepareDungeonBattle() => TransitionToCamera(dungeonCam, 0f);

    public void OnPrepareArenaBattle() => TransitionToCamera(arenaPrepareCam, 0f);

    /// <summary>Flies with the player's team to the middle of the lane.</summary>
    public void OnStartArenaBattle(Curve travel, float seconds)
    {
        arenaFightCam.Object.Position = arenaPrepareCam.Object.Position;
        TransitionToCamera(arenaFightCam, 0f);
        arenaFightCam.Object.TweenMove(Vector2.Zero, seconds).SetEase(travel);
    }

    public void OnExitPawnBattle()
    {
        Tween.Kill(arenaFightCam.Object);
        TransitionToCamera(defaultCam, BlendTime);
    }

    public void TweenActiveCam(Vector2 position, float duration) =>
        activeCam.Object.TweenMove(position, duration).SetEase(Ease.InOutQuad);

    /// <summary>Trembles and calms down. It stands still while game time does.</summary>
    public void ShakeScreen(float duration, float amp) => StartRoutine(Shake(activeCam, duration, amp));

    /// <summary>Pixels of the virtual screen.</summary>
    public Vector2 WorldToScreenPos(Vector2 worldPos) => mainCamera.WorldToScreen(worldPos);

    public Vector2 ScreenToWorldPos(Vector2 scrPos) => mainCamera.ScreenToWorld(scrPos);

    /// <summary>Whether a point can be seen between the bars at the top and the bottom.</summary>
    public bool IsPointOnScreen(Vector2 worldPos)
    {
        Vector2 point = WorldToScreenPos(worldPos);
        return point is { X: > 0f, Y: > 200f } && point.X < Screen.Width && point.Y < Screen.Height - 220f;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        camTransitioner = new CoroutineExcuter(this);
        mainCamera = Camera.Main ?? new SceneObject("Main Camera", Object).AddComponent<Camera>();
        camBrain = mainCamera.Object.GetOrAddComponent<CameraBrain>();
        defaultCam = AddView("Default", BoardSize);
        battleCam = AddView("Battle", DEFAULT_BATTLECAM_SIZE);
        mergeCam = AddView("Merge", BoardSize, new Vector2(0f, -0.5f));
        dungeonCam = AddView("Dungeon", DEFAULT_BATTLECAM_SIZE);
        arenaPrepareCam = AddView("Arena Prepare", DEFAULT_BATTLECAM_SIZE, new Vector2(0f, -ARENA_TRAVEL));
        arenaFightCam = AddView("Arena Fight", DEFAULT_BATTLECAM_SIZE);
        // The pictures behind the pages cover the world.
        EventManager.StartListening<UIBackgroundArgs>(UIBackgroundEventName.UI_BG_SHOW, _ => mainCamera.CullingMask = 0);
        EventManager.StartListening<UIBackgroundArgs>(UIBackgroundEventName.UI_BG_HIDE, _ => mainCamera.CullingMask = -1);
        originalMergeCamOffset = mergeCam.Object.Position;
        activeCam = defaultCam;
        activeCam.Enabled = true;
    }

    protected override void OnUpdate()
    {
        if (guest is null) return;
        float beyond = Alive(guest) ? guest.Position.Y - fieldHeight : 0f;
        float lean = Math.Sign(beyond) * Math.Clamp(Math.Abs(beyond) - SeenHeight, 0f, FarthestLean);
        float way = fieldHeight + lean - battleCam.Object.Position.Y;
        battleCam.Object.Position += new Vector2(0f, way * Math.Min(GameTime.Delta * LeanSpeed, 1f));
        if (lean == 0f && Math.Abs(way) < 0.01f) guest = null;
    }

    private VirtualCamera AddView(string name, float size, Vector2 position = default)
    {
        var view = new VirtualCamera { Enabled = false, OrthographicSize = size };
        new SceneObject(name, Object) { Position = position }.AddComponent(view);
        return view;
    }

    private void ShowBoard()
    {
        // The window may have got another shape since.
        mergeCam.OrthographicSize = BoardSize;
        TransitionToCamera(mergeCam, BlendTime);
    }

    private static IEnumerator Wait(float seconds, Action? callback)
    {
        yield return Pause.Game(seconds);
        callback?.Invoke();
    }

    private static IEnumerator Shake(VirtualCamera view, float duration, float amp)
    {
        view.NoiseAmplitude = amp;
        float time = 0f;
        while ((time += GameTime.Delta) < duration)
        {
            yield return null;
            float t = time / duration;
            view.NoiseAmplitude = amp * (1f - (t * t * (3f - (2f * t))));
        }
        view.NoiseAmplitude = 0f;
    }
}
