namespace Gridhold;

/// <summary>Succeeds after some game time; the tick that starts it counts.</summary>
public class C_Wait<T>(float time) : Command<T>
{
    protected float waitTime = time;

    public override void CommandUpdate(T context)
    {
        base.CommandUpdate(context);
        waitTime -= GameTime.Delta;
        if (waitTime <= 0) SetStatus(CommandStatus.Success);
    }
}
