/*
 * Shows which badges the next wave calls for and keeps one of them moving. ShowWarnings starts
 * from the clean state that StopWarnings leaves: no sequence running, both hub badges at full size
 * and at hubBossElitePos.
 */
namespace Gridhold;

/// <summary>The badges that warn of bosses and elites.</summary>
public sealed partial class UIBattleMerge
{
    [Authored] private readonly SceneObject objBoss = null!;
    [Authored] private readonly SceneObject objHubBoss = null!;
    [Authored] private readonly SceneObject objHubElite = null!;

    /// <summary>Lifts the elites' badge over the button when a boss has the place under it.</summary>
    private const float BADGE_STEP = 100f;

    private TweenSequence? animationSequence;
    private Vector2 hubBossElitePos;

    private void ShowWarnings(UIBattlePreviewArgs preview)
    {
        StopWarnings();
        objBoss.Active = objHubBoss.Active = preview.haveBoss;
        objHubElite.Active = preview.haveElite;
        // The step is added to the place StopWarnings has just restored; without that reset the
        // badge would climb by 100 with each preview.
        if (preview.haveBoss) objHubElite.Rect!.AnchoredPosition += new Vector2(0f, BADGE_STEP);
        // Only one sequence is kept, so with both present the elites' badge moves and the boss's
        // stands still.
        if (preview.haveElite) Animate(objHubElite);
        else if (preview.haveBoss) Animate(objHubBoss);
    }

    private void StopWarnings()
    {
        animationSequence?.Kill();
        animationSequence = null;
        foreach (SceneObject badge in (ReadOnlySpan<SceneObject>)[objHubBoss, objHubElite])
        {
            badge.LocalScale = Vector2.One;
            badge.Rect!.AnchoredPosition = hubBossElitePos;
        }
    }

    private void Animate(SceneObject badge) => animationSequence = new TweenSequence()
        .Append(badge.TweenScale(1.25f, 0.3f).SetEase(Ease.OutQuad))
        .Append(badge.TweenShake(0.5f, new Vector2(10f, 0f), 10))
        .AppendInterval(0.2)
        .Append(badge.TweenScale(1f, 0.3f).SetEase(Ease.InQuad))
        .AppendInterval(0.2)
        .SetLoops(-1);
}
