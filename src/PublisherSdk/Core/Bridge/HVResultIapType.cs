/*
 * Carries a purchase's outcome to onIAPCallback; a value never set reads as completed.
 */
namespace Gridhold.PublisherSdk;

public enum HVResultIapType
{
    completed = 0,
    pending = 1,
    canceled = 2,
    failed = 3,
    error = 4,
}
