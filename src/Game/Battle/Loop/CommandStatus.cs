namespace Gridhold;

public enum CommandStatus
{
    /// <summary>Belongs to no manager: new, or finished and handled.</summary>
    Detached,
    Pending,
    Working,
    Success,
    Fail,
    Aborted,
}
