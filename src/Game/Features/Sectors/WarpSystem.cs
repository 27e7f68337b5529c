namespace Gridhold;

/// <summary>The flight to the next sector.</summary>
public sealed class WarpSystem : Singleton<WarpSystem>
{
    public void Init() { }

    public void OnOpen() => UIMain.Instance.OpenUI("warp", UIPageType.Overlay).Forget();
}
