/*
 * Settles the week's race and its rewards in Init and hands them to UIWormhole when the page
 * opens. Opening only passes on uiWormholeArgs, so a change to userWormhole shows after Init has
 * run again.
 */
namespace Gridhold;

/// <summary>Another race comes through the wormhole each week.</summary>
public sealed class WormholeSystem : Singleton<WormholeSystem>
{
    public UIWormholeArgs uiWormholeArgs { get; private set; } = new();

    private static UserWormhole userWormhole => GameData.userData.userWormhole;

    public void Init()
    {
        // A race already drawn is kept, so running Init again changes nothing until the weekly
        // reset sets it to 0.
        if (userWormhole.raceType == 0) userWormhole.raceType = Rng.Rules.Range((int)UnitRace.Zreep, (int)UnitRace.Strong + 1);
        var race = (UnitRace)userWormhole.raceType;
        uiWormholeArgs = new()
        {
            level = userWormhole.wormholeLevel,
            raceType = race,
            listRewardArgs = MetaFormula.GetWormholeReward(userWormhole.wormholeLevel, race),
        };
    }

    public void Open() => OpenPage().Forget();

    private async Task OpenPage()
    {
        await UIMain.Instance.OpenUI("wormhole", UIPageType.Normal);
        HeaderControl.OnShowUIHideHub("ui_wormhole", ["coin", "gem"]);
        // Must wait for OpenUI, as the page starts listening only when it is created.
        EventManager.TriggerEvent(EventNameWormhole.EVENT_WORMHOLE_OPEN_UI, uiWormholeArgs);
    }
}

public sealed class UIWormholeArgs : UIBaseArgs
{
    public int level;
    public UnitRace raceType;
    public List<RewardArgs> listRewardArgs = [];
}
