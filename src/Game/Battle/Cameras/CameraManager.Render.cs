namespace Gridhold;

/// <summary>The second look at the world that a split screen shows.</summary>
public sealed partial class CameraManager
{
    private Camera? renderCam;

    /// <summary>What the second camera sees, while there is one.</summary>
    public RenderTexture? screenTex { get; private set; }

    public Camera GetRenderCam()
    {
        if (Alive(renderCam)) return renderCam;
        screenTex = new RenderTexture("GlobalScreenTex", Screen.Width, Screen.Height);
        renderCam = new SceneObject("Pawn Camera").AddComponent<Camera>();
        renderCam.CopyFrom(mainCamera);
        renderCam.CullingMask &= ~Layers.Mask(Layers.UI);
        // It covers what the other camera shows of the same place.
        renderCam.Background ??= Rgba.Black;
        renderCam.Target = screenTex;
        renderCam.AddComponent<CameraMatching>().Init(mainCamera);
        return renderCam;
    }

    public void CleanUpRenderCam()
    {
        if (Alive(renderCam)) renderCam.Object.Destroy();
        renderCam = null;
        screenTex?.Dispose();
        screenTex = null;
    }
}
