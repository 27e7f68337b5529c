namespace Gridhold;

/// <summary>The comic. Its clip calls for the sounds and tells when it is over.</summary>
public sealed class StoryboardOpen : Component
{
    [Authored] private readonly SceneObject objText = null!;
    [Authored] private readonly SceneObject objSkip = null!;
    [Authored] private readonly Animator animator = null!;

    private bool canClose;

    public void OnInit()
    {
        objText.Active = false;
        objSkip.Active = true;
        canClose = false;
    }

    private void OnPlaySFX(int index) => AudioControl.Instance.PlaySFX($"sfx_storyboard_op_0{index}", 1f);

    private void OnShowText()
    {
        objText.Active = true;
        objSkip.Active = false;
        canClose = true;
    }

    /// <summary>For those who know the story: straight to its last picture.</summary>
    private void OnSkip() => animator.SetTrigger("skip");

    private void OnClose()
    {
        if (!canClose) return;
        canClose = false;
        StoryboardSystem.Instance.OnClose();
    }
}
