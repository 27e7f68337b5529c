/*
 * Drives a chapter's planet from its arrival to its departure. Init fills the level nodes and
 * leaves them hidden; when the arrival animation ends, OnShowComplete tells the caller and reveals
 * them one by one. Close hides them and starts the departure, whose end reports through
 * OnCloseComplete. Init must come first, as it sets the totalLevel that bounds the later loops.
 */
using System.Collections;

namespace Gridhold;

/// <summary>The planet of a chapter with a node for each level.</summary>
public sealed class SectorViewControl : Component
{
    private const double SecondsPerNode = 0.05;

    [Authored] private readonly Animator animator = null!;
    [Authored] private readonly SceneObject nodeContainer = null!;

    private Action? onShowComplete;
    private Action? onCloseComplete;
    private int totalLevel;
    private Routine? reveal;

    public void Init(UISectorArgs args, Action? OnShowComplete)
    {
        onShowComplete = OnShowComplete;
        ChapterData chapter = GameData.AllChapter[args.sectorID];
        // The smaller count wins: 5 levels on a planet with 4 nodes fill 4, while 3 levels leave
        // the fourth node hidden.
        totalLevel = Math.Min(chapter.totalLevel, nodeContainer.Children.Count);
        for (int i = 0; i < totalLevel; i++) Node(i).Init(args.sectorID, i + 1);
        for (int i = totalLevel; i < nodeContainer.Children.Count; i++) Node(i).Hide();
    }

    public void Close(Action? onCloseComplete)
    {
        // A reveal still under way would otherwise show nodes again after the loop below has
        // hidden them.
        reveal?.Stop();
        for (int i = 0; i < totalLevel; i++) Node(i).Hide();
        this.onCloseComplete = onCloseComplete;
        animator.SetTrigger("hide");
    }

    /// <summary>Called at the end of the animation that brings the planet near.</summary>
    public void OnShowComplete()
    {
        onShowComplete?.Invoke();
        reveal = StartRoutine(ShowNodes());
    }

    public void OnCloseComplete() => onCloseComplete?.Invoke();

    public void OnSFXZoomIn() => AudioControl.Instance.PlaySFX("sfx_ui_sector_zoom_in");

    public void OnSFXZoomOut() => AudioControl.Instance.PlaySFX("sfx_ui_sector_zoom_out");

    private SectorViewNode Node(int index) => nodeContainer.Children[index].GetComponent<SectorViewNode>()!;

    private IEnumerator ShowNodes()
    {
        for (int i = 0; i < totalLevel; i++)
        {
            // The pause comes before each node, so the first appears after 0.05 seconds and the
            // fifth after about 0.25.
            yield return Pause.Game(SecondsPerNode);
            Node(i).Show();
        }
    }
}
