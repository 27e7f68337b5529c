/*
 * Shows the level, race and rewards that arrive with WormholeSystem's open event. It computes
 * nothing itself and fills everything again at each opening.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>Who waits behind the wormhole this week, and what for.</summary>
public sealed class UIWormhole : UIBase
{
    [Authored] private readonly Label textLevel = null!;
    [Authored] private readonly Label textRace = null!;
    [Authored] private readonly List<RewardViewSlot> rewardViewSlots = [];

    protected override void OnCreate() => EventManager.StartListening<UIWormholeArgs>(EventNameWormhole.EVENT_WORMHOLE_OPEN_UI, OnOpenUI);

    private void OnOpenUI(UIWormholeArgs args)
    {
        string? tag = UnitService.RaceTag(args.raceType);
        // A race without a tag goes by the elite name. Any other tag must be in dictTagData, as
        // the indexer throws on a missing key.
        textRace.Text = LocalizationUtility.GetLocalization(tag is null ? "tag/elite" : GameData.allTag.dictTagData[tag].displayName);
        textLevel.Text = args.level.ToString(CultureInfo.InvariantCulture);
        for (int i = 0; i < rewardViewSlots.Count; i++)
        {
            // Slots beyond the rewards are switched off, as the index would run past the list.
            rewardViewSlots[i].Object.Active = i < args.listRewardArgs.Count;
            if (i < args.listRewardArgs.Count) rewardViewSlots[i].Init(args.listRewardArgs[i]);
        }
    }
}
