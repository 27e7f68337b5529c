namespace Gridhold;

/// <summary>The lamps over the counter. They go out and on again while the gears change.</summary>
public sealed class TavernViewCover : Component
{
    private const float LIGHT = 0.35f;

    [Authored] private readonly SceneObject containerLight = null!;

    private void OnCoverAnimation()
    {
        foreach (Image light in containerLight.GetComponentsInChildren<Image>())
        {
            Tween.Kill(light);
            light.TweenAlpha(0f, 0.2f).OnComplete(() => light.TweenAlpha(LIGHT, 0.5f).SetEase(Ease.OutSine));
        }
    }
}
