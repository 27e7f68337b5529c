/*
 * Chooses picture names by fund type; anything other than Talent gets the tavern pictures, so a
 * new type needs its own case here.
 */
namespace Gridhold;

/// <summary>The pictures of each kind of fund.</summary>
public static class FundUtil
{
    public static string GetFundSlotFrameName(FundType type) => type == FundType.Talent ? "ui_fund_slot_blue" : "ui_fund_slot_yellow";

    public static string GetFundSlotNodeName(FundType type) => type == FundType.Talent ? "icon_fund_progress_talent" : "icon_fund_progress_tavern";

    public static string GetFundPopupFrameName(FundType type) => type == FundType.Talent ? "pic_fund_talent_frame" : "pic_fund_tavern_frame";
}
