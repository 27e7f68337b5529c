/*
 * Drives a fill image as a gauge; Show and Hide switch the image's object, not this component.
 */
namespace Gridhold;

public sealed class RadialProgressBar : Component
{
    [Authored]
    public Image fillImage = null!;

    public void SetProgress(float progress) => fillImage.FillAmount = progress;

    public void Show() => fillImage.Object.Active = true;

    public void Hide() => fillImage.Object.Active = false;
}
