namespace Gridhold;

public static class UtilityUI
{
    /// <summary>Whether the screen is narrower than the ratio of width to height.</summary>
    public static bool IsScreenOverRatio(float ratio) => Screen.Width / (float)Screen.Height < ratio;
}
