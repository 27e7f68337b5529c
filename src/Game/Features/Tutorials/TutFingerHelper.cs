/*
 * Plays the tutorial's finger in one of two ways, chosen by the Init that is called. The tapping
 * finger leaves the movement to its animation objects and appears after a delay; the dragging one
 * turns the animator off and moves by tweens. Call one Init for each finger, as the tap doesn't
 * turn the animator on again.
 */
namespace Gridhold;

/// <summary>The finger that shows where to tap, or how to drag.</summary>
public sealed class TutFingerHelper : Component
{
    [Authored] private readonly Animator animator = null!;
    [Authored] private readonly CanvasGroup canvasGroup = null!;
    [Authored] private readonly SceneObject objDrag = null!;
    [Authored] private readonly SceneObject objAnimation1 = null!;
    [Authored] private readonly SceneObject objAnimation2 = null!;

    private TweenSequence? sequence;

    /// <summary>A finger that taps.</summary>
    public void Init(bool isMirror, float delayTime)
    {
        objDrag.Active = false;
        objAnimation1.Active = objAnimation2.Active = true;
        // Sets the scale outright, so a caller that flips the finger further must do so
        // afterwards, as TutBtnHandler does.
        if (isMirror) Object.LocalScale = new Vector2(-1f, 1f);
        // Hidden by alpha, so the object stays active while the delay runs.
        canvasGroup.Alpha = 0f;
        StartRoutine(TimerTick.StartRealtime(delayTime, () => canvasGroup.Alpha = 1f));
    }

    /// <summary>A finger that drags, over and over.</summary>
    public void Init(Vector2 startPos, Vector2 endPos)
    {
        objDrag.Active = true;
        objAnimation1.Active = objAnimation2.Active = false;
        animator.Enabled = false;
        Object.Position = startPos;
        // One round takes 2.5 seconds: wait 0.5, tilt 0.5, move 1, tilt back 0.5. Then it starts
        // over, without end.
        sequence = new TweenSequence()
            .AppendInterval(0.5f)
            .Append(Object.TweenRotate(30f, 0.5f))
            .Append(Object.TweenMove(endPos, 1f))
            .Append(Object.TweenRotate(0f, 0.5f))
            .SetLoops(-1)
            .SetRealTime();
    }

    /// <summary>
    /// The endless loop would outlive its object if it weren't killed. A tapping finger has no
    /// sequence, hence the null check.
    /// </summary>
    protected override void OnDestroy() => sequence?.Kill();
}
