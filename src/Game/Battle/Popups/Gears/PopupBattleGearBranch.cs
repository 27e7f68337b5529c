/*
 * Lets the player pick one of two branches for a gear, or watch a video of either first. OnOpen
 * fills both sides from the request and shows the lock while the second ultimate is not unlocked.
 * Every choice runs through Choose and reports its number to onChooseBranch, while closing without
 * one runs the request's callback instead. OnBack leaves an open video before it closes the popup.
 */
namespace Gridhold;

/// <summary>The last merge of a gear: which of its two branches shall it become?</summary>
public sealed class PopupBattleGearBranch : PopupBattleBase
{
    [Authored] private readonly Image imgBranch1 = null!;
    [Authored] private readonly Image imgBranch2 = null!;
    [Authored] private readonly Label textInfo1 = null!;
    [Authored] private readonly Label textInfo2 = null!;
    [Authored] private readonly Label textTitle1 = null!;
    [Authored] private readonly Label textTitle2 = null!;
    [Authored] private readonly SceneObject objLock = null!;
    [Authored] private readonly SceneObject objVideoInfo = null!;
    [Authored] private readonly VideoPlayComponent videoPlayComponent = null!;

    /// <summary>
    /// Starts as an empty request, so the buttons have something to read even if OnOpen was given
    /// other args.
    /// </summary>
    private PopupBattleGearBranchArgs args = new();
    private bool isChosen;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        objVideoInfo.Active = false;
        if (args is not PopupBattleGearBranchArgs request) return;
        this.args = request;
        Show(request.gearBranch1, imgBranch1, textTitle1, textInfo1);
        Show(request.gearBranch2, imgBranch2, textTitle2, textInfo2);
        objLock.Active = !GameData.userData.userGear.IsUltimate2Unlock(request.gearOrigin);
    }

    public void OnChooseBranch1() => Choose(1);

    public void OnChooseBranch2() => Choose(2);

    public void OnUnlocked() => TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("page/gear/page_gear_ultimate_locked"));

    public void OnClickVideoLeft() => Play(args.gearBranch1);

    public void OnClickVideoRight() => Play(args.gearBranch2);

    public void OnClickVideoClose()
    {
        videoPlayComponent.OnStopVideo();
        objVideoInfo.Active = false;
    }

    /// <summary>The way back: out of the scene first, then out of the choice.</summary>
    public void OnBack()
    {
        if (objVideoInfo.Active) OnClickVideoClose();
        else OnClose();
    }

    /// <summary>Whoever asked must hear that no branch was chosen, or the held brick would be lost.</summary>
    public override void OnClose()
    {
        base.OnClose();
        // Choose comes through here as well, and isChosen keeps it from also reporting a cancelled
        // choice.
        if (!isChosen) args.callback?.Invoke();
    }

    private static void Show(string branch, Image image, Label title, Label info)
    {
        GameAssetsManager.Instance.AssignIcon("gear_" + branch, image);
        // The icon is set even without a table row; the two labels then keep the text they had.
        if (GearRows.Gear(GearType.GearBranch, branch) is not { } gear) return;
        title.Text = GearUtil.GetGearName(gear.gearName, true);
        info.Text = LocalizationUtility.GetLocalization(gear.displayInfoShort);
    }

    private void Choose(int branch)
    {
        // Must be set before OnClose, which would otherwise run the cancel callback. The popup is
        // already closed when onChooseBranch hears the number.
        isChosen = true;
        OnClose();
        args.onChooseBranch?.Invoke(branch);
    }

    private void Play(string branch)
    {
        objVideoInfo.Active = true;
        videoPlayComponent.Init("video_gear_" + branch, true);
    }
}
