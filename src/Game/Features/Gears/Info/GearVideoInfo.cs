/*
 * Plays a preview video for the basic form of a gear or one of its two branches, and marks the
 * button of the chosen form. Init picks the basic form; later choices go through Select, and both
 * end in ShowForm and RefreshBtnPos. selectBtnIndex, 0 for basic and 1 or 2 for the branches,
 * drives the button, the icon and video keys and the reward box.
 */
namespace Gridhold;

/// <summary>Shows the forms of a gear at work. Each form has a gem box for whoever looks.</summary>
public sealed class GearVideoInfo : Component
{
    private const int StarOfTypeB = 3;

    [Authored] private readonly Label textName = null!;
    [Authored] private readonly SceneObject objBasic = null!;
    [Authored] private readonly SceneObject objBranch = null!;
    [Authored] private readonly List<Image> imgBasic = [];
    [Authored] private readonly List<Image> imgBranch = [];
    [Authored] private readonly VideoPlayComponent videoPlay = null!;
    [Authored] private readonly SceneObject objBox = null!;
    [Authored] private readonly SceneObject objLockTypeB = null!;
    [Authored] private readonly SceneObject objSelect = null!;
    [Authored] private readonly SceneObject objBtnBasic = null!;
    [Authored] private readonly SceneObject objBtnTypeA = null!;
    [Authored] private readonly SceneObject objBtnTypeB = null!;

    private string gearName = "";
    private int selectBtnIndex;
    private Action? videoAction;

    private SceneObject SelectedButton => selectBtnIndex switch { 1 => objBtnTypeA, 2 => objBtnTypeB, _ => objBtnBasic };

    public void Init(string gearName, bool isUnlocked, Action? action)
    {
        (this.gearName, videoAction, selectBtnIndex) = (gearName, action, 0);
        textName.Text = GearUtil.GetGearName(gearName, false);
        objLockTypeB.Active = !isUnlocked;
        ShowForm();
        // The buttons have no place before their first layout.
        UILayout.ForceRebuild(Object);
        RefreshBtnPos();
    }

    public void OnClose()
    {
        videoPlay.OnStopVideo();
        Object.Active = false;
    }

    private void OnClickBasic() => Select(0);

    private void OnClickTypaA() => Select(1);

    private void OnClickTypaB()
    {
        // The lock object doubles as the locked flag that Init set, so hiding it for looks alone
        // would open the form.
        if (objLockTypeB.Active)
        {
            TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("generic/unlock_at") + " "
                + LocalizationUtility.GetLocalization("dynamic/star_x", $"{StarOfTypeB}"));
            return;
        }
        Select(2);
    }

    private void OnClickBox() => GearSystem.Instance.OnClickBoxReward(selectBtnIndex, () =>
    {
        // Runs when the gear system calls back: the owner's action comes first, then the box is
        // looked up again in the data.
        videoAction?.Invoke();
        RefreshReward();
    });

    private void Select(int index)
    {
        // Choosing the shown form again does nothing, so its video does not start over. Init
        // therefore draws the form itself.
        if (selectBtnIndex == index) return;
        selectBtnIndex = index;
        ShowForm();
        RefreshBtnPos();
    }

    /// <summary>The four looks of the gear, or how two of the last make a branch.</summary>
    private void ShowForm()
    {
        bool isBasic = selectBtnIndex == 0;
        objBasic.Active = isBasic;
        objBranch.Active = !isBasic;
        // For a gear named 101 and button 2 this gives 101_5_2.
        string branch = $"{gearName}_5_{selectBtnIndex}";
        for (int i = 0; i < imgBasic.Count; i++) GameAssetsManager.Instance.AssignIcon($"gear_{gearName}_{i + 1}", imgBasic[i]);
        // The first two images take the fourth look and the rest the branch itself. On the basic
        // form the loop ends at once.
        for (int i = 0; !isBasic && i < imgBranch.Count; i++) GameAssetsManager.Instance.AssignIcon(i < 2 ? $"gear_{gearName}_4" : "gear_" + branch, imgBranch[i]);
        videoPlay.Init("video_gear_" + (isBasic ? gearName : branch), true);
    }

    private void RefreshBtnPos()
    {
        // A slide still under way is stopped, or two tweens would pull the marker to different
        // buttons.
        Tween.Kill(objSelect);
        objSelect.TweenMove(SelectedButton.Position, 0.2f).SetEase(Ease.InOutQuad);
        RefreshReward();
    }

    /// <summary>
    /// A gear with no entry has no box; otherwise the list holds the indexes of the forms that show
    /// one.
    /// </summary>
    private void RefreshReward() => objBox.Active =
        GearSystem.userGear.dictVolatileData.TryGetValue(gearName, out List<int>? boxes) && boxes.Contains(selectBtnIndex);
}
