/*
 * Names the events that drive the talent page, and holds numeric limits of the talents. The
 * argument type belongs to the key: UITalent hears the upgrade with UITalentItemArgs and the
 * preview with UITalentPreviewArgs.
 */
namespace Gridhold;

public static class EventNameTalent
{
    public const string EVENT_TALENT_REFRESH_UI = "EVENT_TALENT_REFRESH_UI";
    public const string EVENT_TALENT_UPGRADE = "EVENT_TALENT_UPGRADE";
    public const string EVENT_TALENT_TAKE_REWARD = "EVENT_TALENT_TAKE_REWARD";
    public const string EVENT_TALENT_PREVIEW_REFRESH = "EVENT_TALENT_PREVIEW_REFRESH";
    public const string EVENT_TALENT_FILL_REFRESH = "EVENT_TALENT_FILL_REFRESH";

    public const int TALENT_RANK_COUNT = 17;
    public const int TALENT_RANK_LEVEL = 20;
    public const int TALENT_PREVIRE_ITEM_COUNT = 903;
    public const int TALENT_MAX_ADVANCED_LEVEL = 301;
}
