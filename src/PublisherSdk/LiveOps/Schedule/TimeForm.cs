/*
 * Names the ways a schedule moment can be written; TimeText.Read picks one.
 */
namespace Gridhold.PublisherSdk;

public enum TimeForm
{
    None,
    Now,
    Day,
    Hour,
    Week,
    MonthEnd,
    Month,
    Date,
}
