namespace Gridhold;

/// <summary>
/// Everything that is kept of a player. The parts belong to the systems that change them in place. Their fields are the
/// save file: names, order and types stay as they are.
/// </summary>
public sealed class UserData
{
    public UserProgress userProgress = null!;
    public UserProfile userProfile = null!;
    public UserAvatar userAvatar = null!;
    public UserTag userTag = null!;
    public UserAccount userAccount = null!;
    public UserServer userServer = null!;
    public UserMisc userMisc = null!;
    public UserEnergy userEnergy = null!;
    public UserAnalytics userAnalytics = null!;
    public UserSequenceTask userSequenceTask = null!;
    public UserItem userItem = null!;
    public UserStats userStats = null!;
    public UserGear userGear = null!;
    public UserEquip userEquip = null!;
    public UserTalent userTalent = null!;
    public UserLoot userLoot = null!;
    public UserRelic userRelic = null!;
    public UserTask userTask = null!;
    public UserAchieve userAchieve = null!;
    public UserTavern userTavern = null!;
    public UserAFK userAFK = null!;
    public UserArena userArena = null!;
    public UserTower userTower = null!;
    public UserPawn userPawn = null!;
    public UserBio userBio = null!;
    public UserBattleBase userBattleBase = null!;
    public UserRecruit userRecruit = null!;
    public UserExplore userExplore = null!;
    public UserDungeon userDungeon = null!;
    public UserRanking userRanking = null!;
    public UserAdGear userAdGear = null!;
    public UserShop userShop = null!;
    public UserMarket userMarket = null!;
    public UserPromo userPromo = null!;
    public UserFund userFund = null!;
    public UserWormhole userWormhole = null!;
    public UserCheckIn userCheckIn = null!;
    public UserActivity userActivity = null!;

    /// <summary>Makes this the record of a new player.</summary>
    public void Init()
    {
        (userProgress = new()).InitData();
        userProfile = new();
        (userAvatar = new()).InitData();
        userTag = new();
        userAccount = new();
        userServer = new();
        userMisc = new();
        userEnergy = new();
        (userAnalytics = new()).InitData();
        (userSequenceTask = new()).InitData();
        userItem = new();
        (userStats = new()).InitData();
        (userGear = new()).InitData();
        (userEquip = new()).InitData();
        (userTalent = new()).InitData();
        userLoot = new();
        (userRelic = new()).UpdateOrInitializeData();
        (userTask = new()).InitData();
        (userAchieve = new()).InitData();
        (userTavern = new()).InitData();
        (userAFK = new()).InitData();
        (userArena = new()).InitData();
        (userTower = new()).InitData();
        (userPawn = new()).InitData();
        (userBio = new()).InitData();
        (userBattleBase = new()).InitData();
        (userRecruit = new()).InitData();
        (userExplore = new()).InitData();
        (userDungeon = new()).InitData();
        (userRanking = new()).InitData();
        (userAdGear = new()).InitData();
        (userShop = new()).InitData();
        (userMarket = new()).InitData();
        (userPromo = new()).InitData();
        (userFund = new()).InitData();
        (userWormhole = new()).InitData();
        (userCheckIn = new()).InitData();
        (userActivity = new()).InitData();
    }

    /// <summary>Brings a file that a newer game has written, or a strange hand, into the range of this game's tables.</summary>
    public void Fit()
    {
        userProgress.Fit();
        userGear.Fit();
        userTalent.Fit();
        userAccount.Fit();
    }

    public void OnCheckExpiredData() => userItem.OnCheckExpiredData();
}
