/*
 * Fills one row of the mail list from a mail: title, sender, time left, read state and first
 * reward. A touch hands the same mail to MailSystem, which opens it.
 */
namespace Gridhold;

/// <summary>A mail in the list.</summary>
public sealed class MailSlot : Component
{
    /// <summary>A letter that stays longer tells no time: nobody needs to hurry.</summary>
    private const int SecondsTold = 99 * 24 * 60 * 60;

    [Authored] private readonly Label mailTitle = null!;
    [Authored] private readonly TextTimerHandler textTimer = null!;
    [Authored] private readonly SceneObject imgIcon1 = null!;
    [Authored] private readonly SceneObject imgIcon2 = null!;
    [Authored] private readonly SceneObject mailExpire = null!;
    [Authored] private readonly MailFace face = null!;
    [Authored] private readonly RewardViewSlot firstReward = null!;

    private MailArgs mailArgs = null!;

    public void Init(MailArgs args)
    {
        mailArgs = args;
        mailTitle.Text = args.title!;
        face.Init(MailSender.Find(args));
        long left = args.time - TimeManager.Instance.GetCurrentTimeSpan();
        // Less than one second left counts as expired.
        mailExpire.Active = left < 1;
        // From 1 to 8,553,600 seconds, which is 99 days, the timer runs; beyond that neither timer
        // nor expiry mark shows. The upper bound also keeps the cast to int below from
        // overflowing.
        textTimer.Object.Active = left is >= 1 and <= SecondsTold;
        if (textTimer.Object.Active) textTimer.OnCount((int)left, 0, LocalizationUtility.GetLocalization("page/mail/expires") + " ", null);
        imgIcon1.Active = args.status == MailArgs.Unread;
        imgIcon2.Active = !imgIcon1.Active;
        // A mail that is done with shows no reward, even if its text still names one. Pieces that
        // can't be read are skipped, so the first readable item is shown.
        RewardArgs? reward = args.status < MailArgs.Done ? MailSystem.getReward(args.reward).FirstOrDefault() : null;
        firstReward.Object.Active = reward is not null;
        if (reward is not null) firstReward.Init(reward);
    }

    private void onOpenDetail() => MailSystem.Instance.OpenDetail(mailArgs);
}
