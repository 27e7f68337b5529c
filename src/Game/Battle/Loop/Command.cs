/*
 * Carries one piece of work through its statuses: SetStatus stores a new status and runs the hook
 * that belongs to it, so subclasses put their work in the hooks and in CommandUpdate, and call
 * SetStatus there once they are finished. A CommandManager moves the command to Pending, Working
 * and at last Detached. It asks for the next command only after a success, so a failure or an
 * abort ends the chain.
 */
namespace Gridhold;

/// <summary>A piece of work that a manager ticks until it ends. The next one of a chain is queued once this succeeded.</summary>
public abstract class Command<T>
{
    protected Command<T>? nextCommand;

    public event Action? onCompleteCallBack;

    public CommandStatus Status { get; private set; }

    public bool IsDetached => Status == CommandStatus.Detached;

    public bool IsPending => Status == CommandStatus.Pending;

    public bool IsWorking => Status == CommandStatus.Working;

    public bool IsSuccess => Status == CommandStatus.Success;

    public bool IsFail => Status == CommandStatus.Fail;

    public bool IsAborted => Status == CommandStatus.Aborted;

    public bool IsDone => Status is CommandStatus.Success or CommandStatus.Fail or CommandStatus.Aborted;

    public virtual void CommandUpdate(T context) { }

    public virtual void Init() { }

    public virtual void OnAbort() { }

    public virtual void OnSuccess() => onCompleteCallBack?.Invoke();

    public virtual void OnFail() { }

    public virtual void CleanUp() { }

    public Command<T>? GetNextCommand() => nextCommand;

    /// <summary>Puts a command at the end of this one's chain and returns it.</summary>
    public Command<T> AppendCommand(Command<T> command)
    {
        // Walks to the last link: a.AppendCommand(b) and then a.AppendCommand(c) gives a, b, c. A
        // command already in the chain must not be appended, or the next walk would go round
        // forever.
        Command<T> last = this;
        while (last.nextCommand is { } next) last = next;
        last.nextCommand = command;
        return command;
    }

    /// <summary>Replaces whatever was to run on success.</summary>
    public Command<T> OnCommandComplete(Action callback)
    {
        onCompleteCallBack = callback;
        return this;
    }

    public void SetStatus(CommandStatus newStatus)
    {
        // Repeating the current status runs no hook, so setting Success twice in a row fires the
        // callback once.
        if (newStatus == Status) return;
        // Stored before the hooks run, so Init may already set Success; the manager then skips
        // CommandUpdate and handles the completion in the same tick.
        Status = newStatus;
        switch (newStatus)
        {
            case CommandStatus.Detached or CommandStatus.Pending:
                break;
            case CommandStatus.Working:
                Init();
                break;
            case CommandStatus.Success:
                OnSuccess();
                CleanUp();
                break;
            case CommandStatus.Fail:
                OnFail();
                CleanUp();
                break;
            case CommandStatus.Aborted:
                OnAbort();
                CleanUp();
                break;
            default:
                Log.Error("None status is found");
                break;
        }
    }
}
