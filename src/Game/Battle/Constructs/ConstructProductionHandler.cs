/*
 * Feeds its construct's queue with orders for one production, driven by the construct's update,
 * until the rounds are used up and it removes itself.
 */
namespace Gridhold;

/// <summary>Places the orders of one production at a steady rate.</summary>
public sealed class ConstructProductionHandler : Component
{
    public ProductionArgs productionArgs;
    private ConstructBase constructBase = null!;
    private float intersection;
    private float timer;
    private int roundCount;

    public ProductionArgs m_productionArgs => productionArgs;

    /// <summary>The production as its row has it.</summary>
    internal ProductionArgs BaseArgs { get; private set; }

    public void Init(ConstructBase _constructBase, ProductionArgs _productionArgs)
    {
        constructBase = _constructBase;
        BaseArgs = productionArgs = _productionArgs;
        productionArgs.produceLevel = _constructBase.currentLevel;
        // Half the time an order takes at a productionSpeed of 1, so orders come in faster than
        // they are worked off: 0.25 gives one every 2 seconds for 4 seconds of work. A speed of 0
        // gives infinity and places none.
        intersection = 1f / _productionArgs.produceSpeed * 0.5f;
        timer = 0f;
    }

    public void UpdateProduction()
    {
        timer += GameTime.Delta;
        if (timer <= intersection) return;
        if (!constructBase.IsTakingOrders)
        {
            // Holds the timer at the mark, so the order goes out on the next update that finds
            // room in the queue.
            timer = intersection;
            return;
        }
        constructBase.AddProductionOrder(productionArgs);
        timer = 0f;
        roundCount++;
        // Checked after the order is placed, so even 0 rounds bring one.
        if (productionArgs.infiniteRound || roundCount < productionArgs.produceRound) return;
        constructBase.EndProduction(this);
        Object.Remove(this);
    }

    public void SetValue(AttributeType attributeType, float value)
    {
        if (attributeType == AttributeType.SummonLimit) productionArgs.produceRound = (uint)Math.Max(value, 0f);
        else Log.Error($"未实现的属性修改: {attributeType}请检查武器技能的modifier资源");
    }
}
