/*
 * Hands the base class one command at a time and keeps the others in a queue until it is free.
 */
namespace Gridhold;

/// <summary>Works off a construct's orders one after the other.</summary>
public sealed class ProductionManager : CommandManager<ConstructBase>
{
    private readonly Queue<ProductionCommand> waiting = new();

    public ProductionManager(ConstructBase construct) => context = construct;

    /// <summary>Orders waiting or at work.</summary>
    public int Count => waiting.Count + (isBusy ? 1 : 0);

    public void Order(ProductionArgs productionArgs)
    {
        var command = new ProductionCommand(productionArgs);
        if (isBusy) waiting.Enqueue(command);
        else AddCommand(command);
    }

    public new void UpdateCommand()
    {
        base.UpdateCommand();
        // A command that ends in the call above makes room for the next in the same update.
        if (!isBusy && waiting.TryDequeue(out ProductionCommand? next)) AddCommand(next);
    }

    public new void AbortAllCommands()
    {
        // Without this the next update would start a waiting order.
        waiting.Clear();
        base.AbortAllCommands();
    }
}
