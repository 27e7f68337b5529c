/*
 * Names the events by which PawnSystem tells the roster's views to refresh, and the caps on level
 * and stars.
 */
namespace Gridhold;

public static class EventNamePawn
{
    public const string EVENT_PAWN_REFRESH_UI = "EVENT_PAWN_REFRESH_UI";
    public const string EVENT_PAWN_REFRESH_INFO_UI = "EVENT_PAWN_REFRESH_INFO_UI";

    public const int MAX_LEVEL = 120;
    public const int MAX_STAR = 30;
}
