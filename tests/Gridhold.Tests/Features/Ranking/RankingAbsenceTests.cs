/*
 * Cuts the network off with empty replies of status 0 and asks for a ranking three times, half a
 * second apart. The player must be told of it by a single tip, not by three.
 */
namespace Gridhold.Tests;

public sealed class RankingAbsenceTests : UiTest
{
    [Fact]
    public void The_player_hears_once_that_the_rankings_do_not_answer()
    {
        StartToHome();
        Http.Sender = static _ => Task.FromResult(new HttpReply(0, [], "There is no network"));
        var tips = new List<string?>();
        EventManager.StartListening<UITipArgs>(EventNameTip.EVENT_TIP_ON_UI, tip => tips.Add(tip.textTip));
        HVRaninSDK sdk = HVRaninSDK.Instance;
        sdk.Init("abc", "7", "de");
        sdk.setMonBehaviour(RankingSystem.Instance);
        for (int i = 0; i < 3; i++)
        {
            sdk.FetchRanking("r", 0, 100, null);
            Run(0.5);
        }
        Assert.Equal([LocalizationUtility.GetLocalization("ranking/no_answer")], tips);
    }
}
