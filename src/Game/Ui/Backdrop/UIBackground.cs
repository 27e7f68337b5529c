/*
 * Carries out the events that UIBackgroundControl sends: show and hide switch objMain, and refresh
 * puts a theme's picture into imgBG. The comets follow the player's touches through Liveliness.
 */
namespace Gridhold;

/// <summary>The picture behind the home pages: the sky over the chapter's planet.</summary>
public sealed class UIBackground : UIBase
{
    [Authored] private readonly SceneObject objMain = null!;
    [Authored] private readonly Image imgBG = null!;
    [Authored] private readonly ParticleSystem comets = null!;

    protected override void OnCreate()
    {
        EventManager.StartListening<UIBackgroundArgs>(UIBackgroundEventName.UI_BG_SHOW, OnShow);
        EventManager.StartListening<UIBackgroundArgs>(UIBackgroundEventName.UI_BG_HIDE, OnHide);
        EventManager.StartListening<UIBackgroundArgs>(UIBackgroundEventName.UI_BG_REFRESH, OnRefresh);
    }

    /// <summary>
    /// The rate is full up to 12 seconds without a touch, half at 13.5 and zero from 15 on.
    /// </summary>
    protected override void OnUpdate() => comets.RateMultiplier = Liveliness.Now;

    private void OnShow(UIBackgroundArgs args) => objMain.Active = true;

    private void OnHide(UIBackgroundArgs args) => objMain.Active = false;

    private void OnRefresh(UIBackgroundArgs args) => GameAssetsManager.Instance.AssignPicture("ui_bg_" + args.themeName, imgBG);
}
