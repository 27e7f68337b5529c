/*
 * Shows one task as a row and carries out its two buttons. Init keeps the arguments and the page,
 * and both buttons work from them: OnClaim reports the task's name to TaskSystem, OnGo closes the
 * page and opens the task's feature. A claimed row shows the tick and fades, a claimable one shows
 * the claim button.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>A task of the day. Unfinished, its button leads to where the player can do it.</summary>
public sealed class TaskViewSlot : Component
{
    [Authored] private readonly Label textInfo = null!;
    [Authored] private readonly Label textBar = null!;
    [Authored] private readonly Label textRewardNum = null!;
    [Authored] private readonly SlicedBar imgBar = null!;
    [Authored] private readonly SceneObject objBtnClaim = null!;
    [Authored] private readonly SceneObject objBtnGo = null!;
    [Authored] private readonly SceneObject objTick = null!;
    [Authored] private readonly CanvasGroup canvasGroup = null!;

    private TaskViewArgs viewArgs = new();
    private UITask? page;

    public void Init(TaskViewArgs args, UITask page)
    {
        (viewArgs, this.page) = (args, page);
        textInfo.Text = LocalizationUtility.GetLocalization(args.displayName, args.targetNum.ToString(CultureInfo.InvariantCulture));
        // Caps the shown count at the target: 7 done of 5 reads 5/5.
        textBar.Text = $"{Math.Min(args.doneNum, args.targetNum)}/{args.targetNum}";
        textRewardNum.SetNumber(args.rewardPoint);
        // The cast keeps the fraction, so 2 of 5 fills 0.4 and not 0.
        imgBar.OnSetFill(Math.Clamp((float)args.doneNum / args.targetNum, 0f, 1f));
        objBtnClaim.Active = args is { isClaimed: false, isClaimable: true };
        // A task without a feature has nowhere to lead, so it shows neither button until it can be
        // claimed.
        objBtnGo.Active = args is { isClaimed: false, isClaimable: false } && args.feature != FeatureType.None;
        objTick.Active = args.isClaimed;
        canvasGroup.Alpha = args.isClaimed ? 0.55f : 1f;
    }

    private void OnClaim() => TaskSystem.Instance.OnCompleteTask(viewArgs.taskName);

    private void OnGo()
    {
        page?.CloseUI();
        FeatureHandler.Open(viewArgs.feature);
    }
}
