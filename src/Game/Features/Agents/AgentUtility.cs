namespace Gridhold;

/// <summary>Figures of the leaderboards.</summary>
public static class AgentUtility
{
    private const int Stages = 100;

    /// <summary>The power that opens a stage of the power board. Beyond the last one it is out of reach.</summary>
    public static int GetPowerLBStage(int stage) => stage is >= 0 and < Stages ? (int)Math.Pow(stage + 1, 1.3) * 5000 : int.MaxValue;
}
