/*
 * Static shortcuts through which a game writes what it knows about the player into the shared
 * HVDUserData record, or reads it back, without holding that record itself.
 */
namespace Gridhold.PublisherSdk;

/// <summary>What the game tells about the player.</summary>
public sealed partial class HelvoSDK
{
    private static HVDUserData Data => HVDUserData.GetInstance();

    public static void UserPlayerId(string id) => Data.u_player_id = id;

    public static void UserPlayerEmail(string email) => Data.u_player_email = email;

    public static void UserTag(string tag) => Data.u_tag = tag;

    public static void UserPassState(int state) => Data.u_pass_state = state;

    public static void UserSkillLevel(int level) => Data.u_skill_level = level;

    /// <summary>
    /// Ends in the same list call as a strategy action that adds to TAG_LIST, so game and document
    /// share one list.
    /// </summary>
    public static void UAddTag(string tag) => Data.AddListByUserAttribute(HVDUserData.TAG_LIST, tag);

    public static void URemoveTag(string tag) => Data.RemoveListByUserAttribute(HVDUserData.TAG_LIST, tag);

    public static void UCustomAttr(string key, string val) => Data.AddUCustomAttr(key, val);

    /// <summary>
    /// Exactly 1 counts as liked; any other state is false.
    /// </summary>
    public static bool UserIsFBLike() => Data.u_fb_like_state == 1;

    public static void GamePlaytimes() => Data.USER_I_TIMES_PLAY++;

    public static int UserTimesIap() => Data.u_iap_times;

    public static float UserAmountIap() => Data.USER_F_AMOUNT_IAP;
}
