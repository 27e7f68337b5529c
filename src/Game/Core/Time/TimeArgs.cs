namespace Gridhold;

/// <summary>Sent with every tick.</summary>
public sealed class TimeArgs : EventArgs
{
    public int secPassedSinceStart;
}
