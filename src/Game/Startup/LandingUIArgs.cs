namespace Gridhold;

/// <summary>How far the start has got.</summary>
public sealed class LandingUIArgs : UIBaseArgs
{
    public float currentProgress;
    public bool isShowHintText;
}
