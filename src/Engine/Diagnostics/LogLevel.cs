/*
 * Runs from mild to grave, the order by which Log drops lines below its threshold.
 */
namespace Gridhold.Engine;

public enum LogLevel
{
    Info,
    Warning,
    Error,
}
