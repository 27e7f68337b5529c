namespace Gridhold;

/// <summary>A mail, with the names that its fields have at the service.</summary>
public sealed class MailArgs : EventArgs
{
    /// <summary>Not read yet.</summary>
    public const int Unread = 0;

    /// <summary>Read, and its reward waits.</summary>
    public const int Read = 1;

    /// <summary>Nothing more to do. Higher numbers are the service's own affair.</summary>
    public const int Done = 2;

    private const string COMMAND = "Functional Mail";

    public int id;
    public string? title;
    public string? content;

    /// <summary>Items as "item_gem^100&amp;item_coin^2000".</summary>
    public string? reward;

    public int status;

    /// <summary>When it expires, in Unix seconds.</summary>
    public long time;

    /// <summary>It isn't there to be read but to be used, by developers.</summary>
    public bool IsCommand => title == COMMAND;

    public bool HasReward => !string.IsNullOrEmpty(reward);

    /// <summary>Whether the player still has something to do with it.</summary>
    public bool IsWaiting(long now) => !IsCommand && time > now && (status == Unread || (status == Read && HasReward));
}

/// <summary>The whole mailbox.</summary>
public sealed class MailListArgs : EventArgs
{
    public List<MailArgs> mailArgs = [];
}
