/*
 * Lists price steps in rising order, numbered from 0 without a gap.
 */
namespace Gridhold;

public enum PriceTag
{
    US_0_99 = 0,
    US_1_99 = 1,
    US_2_99 = 2,
    US_4_99 = 3,
    US_7_99 = 4,
    US_9_99 = 5,
    US_14_99 = 6,
    US_19_99 = 7,
    US_29_99 = 8,
    US_39_99 = 9,
    US_49_99 = 10,
    US_69_99 = 11,
    US_79_99 = 12,
    US_99_99 = 13,
}
