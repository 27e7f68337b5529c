/*
 * Carries a selection from ModeHomeControl.OnOpen to UIModeHome; for hiding it goes out with its
 * defaults.
 */
namespace Gridhold;

public sealed class UIModeHomeArgs : UIBaseArgs
{
    public bool isMovingLeft;
    public string targetPage = "";
    public string displayArgs = "";
    public string leftPage = "";
    public string rightPage = "";
}
