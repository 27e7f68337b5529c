/*
 * Counts up by the order's and the construct's speed, then spawns the units and reports success.
 */
namespace Gridhold;

/// <summary>One order at work: it takes its time, then its units come out together.</summary>
public sealed class ProductionCommand(ProductionArgs order) : Command<ConstructBase>
{
    private float timer;

    public string productionID => order.productKey;

    public int GetLimit() => order.produceLimit;

    public override void Init() => timer = 0f;

    public override void CommandUpdate(ConstructBase context)
    {
        // Done at 1: speeds of 0.25 and 2 add 0.5 per second, so the order takes 2 seconds.
        timer += GameTime.Delta * order.produceSpeed * context.productionSpeed;
        if (timer < 1f) return;
        for (int i = 0; i < order.produceCount; i++)
        {
            context.SpawnBattleActor(order.productKey, order.produceLevel, order.produceLimit);
        }
        SetStatus(CommandStatus.Success);
    }
}
