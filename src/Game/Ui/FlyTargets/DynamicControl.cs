namespace Gridhold;

/// <summary>Knows where each currency is shown, so that rewards fly there.</summary>
public sealed class DynamicControl : Singleton<DynamicControl>
{
    private readonly Dictionary<DynamicTriggerType, SceneObject> uiTargetDict = [];

    public void Init() => uiTargetDict.Clear();

    /// <summary>The last one of a kind counts.</summary>
    public void AddUIDynamicTarget(DynamicTriggerType targetType, SceneObject target) => uiTargetDict[targetType] = target;

    public Vector2 GetDynamicTargetPosition(string targetName) => GetDynamicTargetPosition(targetName switch
    {
        ConstantItem.COIN => DynamicTriggerType.Coin,
        ConstantItem.GEM => DynamicTriggerType.Gem,
        ConstantItem.BATTLE_EXP => DynamicTriggerType.BattleEXP,
        ConstantItem.BATTLE_TOKEN => DynamicTriggerType.BattleToken,
        ConstantItem.BATTLE_ITEM_BACKPACK => DynamicTriggerType.BattleItem,
        ConstantItem.TOKEN_TASK => DynamicTriggerType.TokenTask,
        _ => DynamicTriggerType.Item,
    });

    /// <summary>The corner of the screen for a kind that nothing has ever shown. What is gone leaves its place to the general one.</summary>
    public Vector2 GetDynamicTargetPosition(DynamicTriggerType dynamicTriggerType)
    {
        if (!uiTargetDict.TryGetValue(dynamicTriggerType, out SceneObject? target)) return Vector2.Zero;
        if (Alive(target)) return target.Position;
        return dynamicTriggerType == DynamicTriggerType.Item ? Screen.Size / 2f : GetDynamicTargetPosition(DynamicTriggerType.Item);
    }
}
