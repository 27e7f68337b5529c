namespace Gridhold;

/// <summary>A wait that also holds while the battle is paused: whatever the player chooses meanwhile comes first.</summary>
public sealed class C_WaitUnpaused(float time) : Command<BattleBehaviourManager>
{
    private float waitTime = time;

    public override void CommandUpdate(BattleBehaviourManager context)
    {
        waitTime -= GameTime.Delta;
        if (waitTime <= 0f && !context.IsPaused) SetStatus(CommandStatus.Success);
    }
}
