/*
 * Sets the relic pin by checking every relic against the player's stars and shards. It does so on
 * Init and on each return to the lobby, so shards spent in between don't change the pin at once.
 */
namespace Gridhold;

/// <summary>The red dot of the relics: one can be unlocked or raised.</summary>
public sealed class RelicPinHandler : Component
{
    public const string RELIC_PIN_ID = "pin_relic";

    public void Init()
    {
        CheckRelicPin();
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);
    }

    private static void CheckRelicPin() => EventManager.TriggerEvent(
        EventNamePin.EVENT_ON_UPDATE_PIN, new PinUpdateArgs(RELIC_PIN_ID, GameData.allRelic.dictRelicData.Values.Any(IsReady)));

    /// <summary>
    /// The same test as a slot's isReady, but with shards counted now rather than at the slot's
    /// last refresh.
    /// </summary>
    private static bool IsReady(RelicData relic)
    {
        int star = GameData.userData.userRelic.dictRelic.GetValueOrDefault(relic.relicName, RelicSystem.LOCKED);
        return star < EventNameRelic.RELIC_STAR_MAX
            && ItemSystem.Instance.GetItemNum(RelicSystem.GetShardName(relic.relicName)) >= RelicSystem.GetNeedCount(relic.rarity, star);
    }

    private void OnAction(ActionArgs args)
    {
        if (args.action == ActionType.OnBackToLobby) CheckRelicPin();
    }
}
