/*
 * Names two events: PromoSystem listens to the first and triggers the second when entrances need a
 * refresh.
 */
namespace Gridhold;

public static class EventNamePromo
{
    public const string EVENT_PROMO_ACTION = "EVENT_PROMO_ACTION";
    public const string EVENT_PROMO_REFRESH_ENTRANCE = "EVENT_PROMO_REFRESH_ENTRANCE";
}
