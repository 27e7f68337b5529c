/*
 * Joins the list and the two detail pages of the mailbox and feeds them from MailSystem's events.
 * Each change of the mailbox arrives in Refresh as a whole list, and the buttons only send
 * requests to MailSystem.
 */
namespace Gridhold;

/// <summary>The mailbox.</summary>
public sealed class UIMail : UIBase
{
    [Authored] private readonly MailDetail mailDetail = null!;
    [Authored] private readonly MailView mailview = null!;
    [Authored] private readonly MailFunctionDetail mailFunctionDetail = null!;
    [Authored] private readonly SceneObject btnReceiveAll = null!;
    [Authored] private readonly SceneObject btnDelete = null!;

    protected override void OnCreate()
    {
        // MailSystem sends the list again once the page has opened, so a list sent before this
        // point isn't missed.
        EventManager.StartListening<MailListArgs>(EventNameMail.EVENT_MAIL_ON_REFRESH_UI, Refresh);
        EventManager.StartListening<MailArgs>(EventNameMail.EVENT_MAIL_OPEN_DETAIL_UI, OpenDetail);
        EventManager.StartListening<MailArgs>(EventNameMail.EVENT_MAIL_OPEN_FUNCTION_DETAIL_UI, OpenFunctionDetail);
    }

    private void Refresh(MailListArgs args)
    {
        mailFunctionDetail.Object.Active = false;
        // Only an open detail page is told, and it may close itself in answer.
        if (mailDetail.Object.Active) mailDetail.Refresh(args.mailArgs);
        mailview.Init(args.mailArgs);
        long now = TimeManager.Instance.GetCurrentTimeSpan();
        // Expired mails and those for developers don't count, since IsWaiting leaves them out; an
        // unread mail without a reward doesn't either.
        btnReceiveAll.Active = args.mailArgs.Exists(mail => mail.HasReward && mail.IsWaiting(now));
        btnDelete.Active = args.mailArgs.Exists(static mail => mail.status >= MailArgs.Done);
    }

    private void OpenDetail(MailArgs args)
    {
        mailDetail.Object.Active = true;
        mailDetail.Open(args);
    }

    private void OpenFunctionDetail(MailArgs args)
    {
        mailFunctionDetail.Object.Active = true;
        mailFunctionDetail.Open(args);
    }

    private void OnReceive() => MailSystem.Instance.OnReceive(MailSystem.ALL).Forget();

    private void OnDelete() => MailSystem.Instance.OnDelete().Forget();

    private void OnClose()
    {
        CloseUI();
        TerminalSystem.Instance.Open();
    }
}
