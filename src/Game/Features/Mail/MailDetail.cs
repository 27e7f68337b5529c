/*
 * Shows one mail and keeps its id and rewards, so that Refresh can find it again in a newer list
 * and showBtn can choose the button. Receiving goes through MailSystem, and the result comes back
 * by way of UIMail as a call to Refresh.
 */
namespace Gridhold;

/// <summary>A mail to be read, with what is enclosed.</summary>
public sealed class MailDetail : Component
{
    [Authored] private readonly RewardViewSlot rewardTemplate = null!;
    [Authored] private readonly Label textMailTitle = null!;
    [Authored] private readonly Label textMailContent = null!;
    [Authored] private readonly SceneObject containerMailReward = null!;
    [Authored] private readonly SceneObject objBtnReceive = null!;
    [Authored] private readonly SceneObject objBtnDefine = null!;
    [Authored] private readonly SceneObject rect = null!;
    [Authored] private readonly ScrollView contentRect = null!;
    [Authored] private readonly MailFace face = null!;

    private List<RewardArgs> listRewardArgs = [];
    private int mailID;

    public void Open(MailArgs mail)
    {
        mailID = mail.id;
        // MailReader turns a missing title or content into an empty string, so neither is null.
        textMailTitle.Text = mail.title!;
        textMailContent.Text = mail.content!;
        contentRect.VerticalPosition = 1;
        face.Init(MailSender.Find(mail));
        containerMailReward.DestroyChildren();
        // This must come before showBtn, which counts these rewards.
        listRewardArgs = MailSystem.getReward(mail.reward);
        foreach (RewardArgs reward in listRewardArgs) rewardTemplate.Clone(containerMailReward).Init(reward);
        showBtn(mail.status);
    }

    /// <summary>The mailbox has changed. A mail whose reward has come is done with; one that was only read stays open.</summary>
    public void Refresh(List<MailArgs> mails)
    {
        // A mail that has left the list closes the page as well.
        if (mails.Find(mail => mail.id == mailID) is { } mail && (mail.status < MailArgs.Done || !mail.HasReward)) showBtn(mail.status);
        else OnClose();
    }

    public void showBtn(int status)
    {
        bool isWaiting = status != MailArgs.Done && listRewardArgs.Count > 0;
        objBtnReceive.Active = rect.Active = isWaiting;
        objBtnDefine.Active = !isWaiting;
    }

    private void OnReceive()
    {
        // The receive button goes before the request is sent, so a second touch can't ask again.
        // If the request fails, MailSystem refreshes the mailbox and Refresh brings the button
        // back.
        showBtn(MailArgs.Done);
        MailSystem.Instance.OnReceive(mailID).Forget();
    }

    private void OnClose() => Object.Active = false;
}
