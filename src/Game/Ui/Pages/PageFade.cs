namespace Gridhold;

/// <summary>Lets pages with a <see cref="CanvasGroup"/> appear and disappear softly. They are open or closed at once all the same.</summary>
public static class PageFade
{
    private const float InSeconds = 0.16f;
    private const float OutSeconds = 0.12f;

    public static bool CanFade(SceneObject page) => page.ActiveInHierarchy && page.GetComponent<CanvasGroup>() is not null;

    public static void In(SceneObject page)
    {
        if (page.GetComponent<CanvasGroup>() is not { } group) return;
        Tween.Kill(group);
        group.BlocksRaycasts = true;
        group.Alpha = 0f;
        group.TweenAlpha(1f, InSeconds).SetRealTime();
    }

    /// <param name="page">Takes no touches from now on.</param>
    /// <param name="onGone">Runs when nothing of it is seen any more.</param>
    public static void Out(SceneObject page, Action onGone)
    {
        CanvasGroup group = page.GetOrAddComponent<CanvasGroup>();
        Tween.Kill(group);
        group.BlocksRaycasts = false;
        group.TweenAlpha(0f, OutSeconds).SetRealTime().OnComplete(onGone);
    }
}
