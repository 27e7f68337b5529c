/*
 * Names the events by which MailSystem hands the mailbox or one mail to UIMail.
 */
namespace Gridhold;

public static class EventNameMail
{
    public const string EVENT_MAIL_ON_REFRESH_UI = "EVENT_MAIL_ON_REFRESH_UI";
    public const string EVENT_MAIL_OPEN_DETAIL_UI = "EVENT_MAIL_OPEN_DETAIL_UI";
    public const string EVENT_MAIL_OPEN_FUNCTION_DETAIL_UI = "EVENT_MAIL_OPEN_FUNCTION_DETAIL_UI";
}
