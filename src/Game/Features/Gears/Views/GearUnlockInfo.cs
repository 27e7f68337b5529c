/*
 * Init fills in the name, a picture for each form and the video; PlayVideo starts that video, and
 * OnClose stops it before hiding the panel.
 */
namespace Gridhold;

/// <summary>Celebrates a new gear: what it is, what it will become, and how it fights.</summary>
public sealed class GearUnlockInfo : Component
{
    private static readonly string[] forms = ["1", "2", "3", "4", "5_1"];

    [Authored] private readonly Label textName = null!;
    [Authored] private readonly List<Image> listImg = [];
    [Authored] private readonly VideoPlayComponent videoPlay = null!;

    public void Init(UIGearUnlockArgs args)
    {
        textName.Text = GearUtil.GetGearName(args.gearName, false);
        // Image i takes form i, so listImg may hold at most as many images as forms has entries,
        // which is five.
        for (int i = 0; i < listImg.Count; i++) GameAssetsManager.Instance.AssignIcon($"gear_{args.gearName}_{forms[i]}", listImg[i]);
        videoPlay.Init("video_gear_" + args.gearName, false);
    }

    public void PlayVideo() => videoPlay.PlayVideo();

    public void OnClose()
    {
        videoPlay.OnStopVideo();
        Object.Active = false;
    }
}
