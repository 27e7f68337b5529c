namespace Gridhold;

/// <summary>
/// The mailbox. The service keeps it; the game fetches it at each start and tells the service what the player does with it.
/// </summary>
public sealed class MailSystem : Singleton<MailSystem>
{
    public const string PIN = "pin_mail";
    public const int ALL = -1;

    private MailClaims claims = null!;

    /// <summary>The service has told what is in the mailbox.</summary>
    private bool isFetched;

    private bool isReceiving;

    /// <summary>How often rewards were asked for.</summary>
    private int askCount;

    public List<MailArgs> listMailArgs { get; private set; } = [];

    private static int UserID => GameData.userData.userAccount.userID;

    private static long Now => TimeManager.Instance.GetCurrentTimeSpan();

    public void Init()
    {
        listMailArgs = [];
        claims = new(UserID);
        getMailData();
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);
        RequestMailData().Forget();
    }

    public void Open() => OpenPage().Forget();

    /// <summary>Fetches the mailbox. Without an answer it stays as it is, and the page's next opening is another try.</summary>
    public async Task RequestMailData()
    {
        if (!CloudMail.Exists) return;
        (bool wasReceiving, int askedBefore) = (isReceiving, askCount);
        await CloudMail.Instance.OnGetMail(UserID, Localizer.Language, reply =>
        {
            if (MailReader.ReadMails(reply) is not { } mails) return;
            isFetched = true;
            listMailArgs = mails;
            Settle(knowsAll: !wasReceiving && askedBefore == askCount);
            getMailData();
        });
    }

    /// <summary>Sorts the mails, the new ones and those that expire soon first, and shows them.</summary>
    public void getMailData()
    {
        listMailArgs = [.. listMailArgs.OrderBy(static mail => mail.status).ThenBy(static mail => mail.time)];
        EventManager.TriggerEvent(EventNamePin.EVENT_ON_UPDATE_PIN, new PinUpdateArgs(PIN, OnCheckPinNum() > 0));
        EventManager.TriggerEvent(EventNameMail.EVENT_MAIL_ON_REFRESH_UI, new MailListArgs { mailArgs = listMailArgs });
    }

    public void OpenDetail(MailArgs mailArgs)
    {
        if (mailArgs.IsCommand)
        {
            EventManager.TriggerEvent(EventNameMail.EVENT_MAIL_OPEN_FUNCTION_DETAIL_UI, mailArgs);
            return;
        }
        EventManager.TriggerEvent(EventNameMail.EVENT_MAIL_OPEN_DETAIL_UI, mailArgs);
        if (mailArgs.status != MailArgs.Unread || !CloudMail.Exists) return;
        CloudMail.Instance.OnChangeMailStatus(UserID, mailArgs.id, mailArgs.HasReward ? MailArgs.Read : MailArgs.Done, reply =>
        {
            // The reward may have been taken in the meantime.
            if (!int.TryParse(reply, out int status) || listMailArgs.Find(mail => mail.id == mailArgs.id) is not { status: MailArgs.Unread } mail) return;
            mail.status = status;
            getMailData();
        }).Forget();
    }

    /// <summary>Asks for the reward of a mail, or of <see cref="ALL"/>.</summary>
    public async Task OnReceive(int mailID)
    {
        List<MailArgs> mails = listMailArgs.FindAll(mail => mail.status is MailArgs.Unread or MailArgs.Read && (mailID == ALL ? !mail.IsCommand && mail.time > Now : mail.id == mailID));
        if (mails.Count == 0 || isReceiving || !CloudMail.Exists) return;
        isReceiving = true;
        askCount++;
        HashSet<int> lost = [.. claims.Open.Keys];
        claims.Ask(mails);
        await CloudMail.Instance.OnReceiveMail(UserID, mails.ConvertAll(static mail => mail.id), reply =>
        {
            if (MailReader.ReadIDs(reply) is not { } ids) return;
            Pay(ids);
            // A no is a no, unless an earlier yes was lost on its way.
            foreach (MailArgs mail in mails.Where(mail => !lost.Contains(mail.id))) claims.Forget(mail.id);
        });
        isReceiving = false;
        if (!Alive(this) || mails.TrueForAll(mail => claims.IsPaid(mail.id))) return;
        // The service knows how things stand.
        await RequestMailData();
        if (!Alive(this) || mails.TrueForAll(mail => claims.IsPaid(mail.id))) return;
        TellFailure();
        getMailData();
    }

    /// <summary>Lets the service clear away what is done with.</summary>
    public async Task OnDelete()
    {
        if (listMailArgs.Count == 0 || !CloudMail.Exists) return;
        bool isAnswered = false;
        await CloudMail.Instance.OnDeleteMail(UserID, reply =>
        {
            if (MailReader.ReadIDs(reply) is not { } ids) return;
            isAnswered = true;
            if (listMailArgs.RemoveAll(mail => ids.Contains(mail.id)) > 0) getMailData();
        });
        if (Alive(this) && !isAnswered) TellFailure();
    }

    public static List<RewardArgs> getReward(string? data) => MailReader.ReadReward(data);

    /// <summary>1 while a mail wants attention.</summary>
    public int OnCheckPinNum() => listMailArgs.Exists(static mail => mail.IsWaiting(Now)) ? 1 : 0;

    /// <summary>Whoever writes about a battle writes soon after it.</summary>
    private void OnAction(ActionArgs args)
    {
        if (args.action == ActionType.LevelRewardClaimed) RequestMailData().Forget();
    }

    /// <summary>Pays what was asked for when no answer came, and marks what is paid. So nothing is lost and nothing paid twice.</summary>
    /// <param name="knowsAll">The list is younger than all that was asked for. An older one can't say no.</param>
    private void Settle(bool knowsAll)
    {
        foreach (MailArgs mail in listMailArgs.Where(mail => claims.IsPaid(mail.id) && mail.status < MailArgs.Done)) mail.status = MailArgs.Done;
        var received = new List<int>();
        foreach (int id in claims.Open.Keys.ToArray())
        {
            if (listMailArgs.Find(mail => mail.id == id) is not { status: < MailArgs.Done }) received.Add(id);
            else if (knowsAll) claims.Forget(id);
        }
        Pay(received);
    }

    /// <summary>Grants each reward once, and notes it in the same moment.</summary>
    private void Pay(List<int> ids)
    {
        var rewards = new List<string>();
        foreach (int id in ids)
        {
            MailArgs? mail = listMailArgs.Find(mail => mail.id == id);
            if (claims.IsPaid(id) || !claims.Open.TryGetValue(id, out string? reward)) continue;
            rewards.Add(reward);
            claims.Pay(id);
            if (mail is not null) mail.status = MailArgs.Done;
        }
        if (rewards.Count == 0) return;
        List<RewardArgs> all = getReward(string.Join('&', rewards));
        // What arrives late must not cover a battle.
        bool isAtHome = Game.Instance.CurrentState == GameStates.Home;
        if (all.Count > 0) RewardSystem.Instance.OnReward(all, isAtHome ? RewardViewType.Overlay : RewardViewType.None, null);
        getMailData();
    }

    private static void TellFailure() => TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("page/mail/no_answer"));

    private async Task OpenPage()
    {
        await UIMain.Instance.OpenUI("mail", UIPageType.Overlay);
        getMailData();
        if (!isFetched) await RequestMailData();
    }
}
