/*
 * Keeps the running commands in one list, where each tick starts the pending ones, updates the
 * working ones and hands the finished ones to HandleCompletion. That method takes a command off
 * the list and queues its successor.
 */
namespace Gridhold;

/// <summary>Ticks queued commands, the newest first. What joins during a tick waits for the next one.</summary>
public class CommandManager<T>
{
    public T context = default!;
    protected List<Command<T>>? commandList;

    public bool isBusy => commandList is { Count: > 0 };

    public void AddCommand(Command<T> command)
    {
        (commandList ??= []).Add(command);
        command.SetStatus(CommandStatus.Pending);
    }

    public void UpdateCommand()
    {
        if (commandList is null) return;
        // Backwards, so that removing the current entry shifts only entries already visited, and
        // additions land behind the index.
        for (int i = commandList.Count - 1; i >= 0; i--)
        {
            // A callback may have aborted the whole queue.
            if (i >= commandList.Count) continue;
            Command<T> command = commandList[i];
            if (command.IsPending) command.SetStatus(CommandStatus.Working);
            if (command.IsWorking) command.CommandUpdate(context);
            if (command.IsDone) HandleCompletion(command);
        }
    }

    public void AbortAllCommands()
    {
        if (commandList is null) return;
        for (int i = commandList.Count - 1; i >= 0; i--)
        {
            if (i >= commandList.Count) continue;
            Command<T> command = commandList[i];
            command.SetStatus(CommandStatus.Aborted);
            HandleCompletion(command);
        }
        // Drops whatever the abort hooks queued during the loop.
        commandList.Clear();
    }

    public void HandleCompletion(Command<T> command)
    {
        commandList?.Remove(command);
        // Must come before Detached is set, which would wipe out the success that is tested here.
        if (command.IsSuccess && command.GetNextCommand() is { } next) AddCommand(next);
        command.SetStatus(CommandStatus.Detached);
    }
}
