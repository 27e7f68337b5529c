/*
 * Names the kinds of text that Utility.GetTextColor gives a colour.
 */
namespace Gridhold;

public enum TextColorType
{
    Title = 0,
    TextLight = 1,
}
