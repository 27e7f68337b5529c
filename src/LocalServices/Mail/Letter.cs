namespace Gridhold.LocalServices;

/// <summary>A letter that the crew writes to the player at some moment.</summary>
public sealed class Letter
{
    /// <summary>The mail's number for ever; players remember what they have had.</summary>
    public int id;

    /// <summary>Its texts are "mail/NAME/title" and "mail/NAME/content".</summary>
    public string name = "";

    public Moment moment;

    /// <summary>How much of it is needed.</summary>
    public int from;

    /// <summary>Items as "item_gem^100&amp;item_coin^2000".</summary>
    public string reward = "";

    /// <summary>How long it can be read.</summary>
    public int days = 30;

    public bool IsDue(UserData player) => from <= moment switch
    {
        Moment.Days => player.userAnalytics.loginDay,
        Moment.Defeats => player.userStats.failCount,
        Moment.Kills => player.userStats.enemyKill,
        Moment.Summons => player.userTavern.totalSummonCount,
        Moment.Chapter => player.userProgress.normalProgress.chapter + (player.userProgress.normalProgress.isReadyToUnlockSector ? 1 : 0),
        _ => 0,
    };
}

/// <summary>What a letter waits for.</summary>
public enum Moment
{
    Start = 0,
    Days = 1,
    Defeats = 2,
    Kills = 3,
    Summons = 4,
    Chapter = 5,
}

/// <summary>The data asset "all_letters".</summary>
public sealed class LetterCollection
{
    public List<Letter> listLetter = [];
}
