namespace Gridhold;

/// <summary>Stars rush by until the player goes on.</summary>
public sealed class UIWarp : UIBase
{
    private const float SecondsToContinue = 2f;

    [Authored] private readonly Animator animator = null!;
    [Authored] private readonly SceneObject continueButton = null!;
    [Authored] private readonly SceneObject objWarpVFX = null!;
    [Authored] private readonly Label textSector = null!;
    [Authored] private readonly Image imgPlanet = null!;

    /// <summary>Called by the animation once the ship is under way.</summary>
    public void OnIdle()
    {
        objWarpVFX.Active = true;
        StartRoutine(TimerTick.Start(SecondsToContinue, () => continueButton.Active = true));
    }

    public void OnButtonContinue()
    {
        animator.SetTrigger("OnHide");
        continueButton.Active = false;
        SectorSystem.Instance.OnClose();
        SectorSystem.Instance.OnArrived();
    }

    /// <summary>Called at the end of the hide animation.</summary>
    public void OnEndHide() => CloseUI();

    /// <summary>The page is kept and placed again for the next flight.</summary>
    protected override void OnEnable()
    {
        continueButton.Active = objWarpVFX.Active = false;
        ChapterData chapter = GameData.AllChapter[GameData.ChapterID];
        textSector.Text = LocalizationUtility.GetLocalization(chapter.displayName);
        GameAssetsManager.Instance.AssignPicture(chapter.planetName, imgPlanet);
    }
}
