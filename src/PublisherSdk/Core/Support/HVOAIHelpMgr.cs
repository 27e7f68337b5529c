/*
 * Builds tags from the player's record as it stands when Init runs.
 */
using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>Tells the help desk whom it talks to.</summary>
public sealed class HVOAIHelpMgr : SdkService<HVOAIHelpMgr>
{
    public void Init()
    {
        HVDUserData data = HVDUserData.GetInstance();
        // No payment gives "free", one or more "paying"; a u_lv_max of 12 gives "level_12".
        List<string> tags = [data.u_iap_times < 1 ? "free" : "paying", "level_" + data.u_lv_max.ToString(CultureInfo.InvariantCulture)];
        if (data.u_player_email.Length > 0) tags.Add("mail_" + data.u_player_email);
        HelvoSDK.AIHelpTags(tags);
    }
}
