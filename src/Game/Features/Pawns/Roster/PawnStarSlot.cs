/*
 * Shows the first stars of a row and lets single ones blink through a CanvasGroup, which is added
 * at the first blink. Indexes outside the row are ignored.
 */
namespace Gridhold;

/// <summary>A row of stars.</summary>
public sealed class PawnStarSlot : Component
{
    [Authored] private readonly List<SceneObject> objStar = [];

    public void SetStar(int count)
    {
        for (int i = 0; i < objStar.Count; i++) objStar[i].Active = i < count;
    }

    public void SetAllStar(bool isOn) => SetStar(isOn ? objStar.Count : 0);

    public void SetLight(int index)
    {
        if (index < 0 || index >= objStar.Count) return;
        objStar[index].Active = true;
        CanvasGroup light = objStar[index].GetOrAddComponent<CanvasGroup>();
        // Ends an earlier blink, so that repeated calls don't pile up endless tweens on one star.
        Tween.Kill(light);
        light.Alpha = 1f;
        Tween.To(light, 0.3f, 1f, static group => group.Alpha, static (group, alpha) => group.Alpha = alpha).SetLoops(-1, LoopKind.Yoyo).SetEase(Ease.InOutQuad);
    }

    public void StopLight(int index)
    {
        if (index < 0 || index >= objStar.Count) return;
        // The star goes off, not back to an earlier state; to be seen again it needs SetStar or
        // SetLight.
        objStar[index].Active = false;
        if (objStar[index].GetComponent<CanvasGroup>() is not { } light) return;
        Tween.Kill(light);
        // A killed tween stops anywhere between 0.3 and 1, and the star would stay faint when
        // shown again.
        light.Alpha = 1f;
    }
}
