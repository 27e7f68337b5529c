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
        "item_coin" => DynamicTriggerType.Coin,
        "item_gem" => DynamicTriggerType.Gem,
        "item_battle_exp" => DynamicTriggerType.BattleEXP,
        "item_battle_token" => DynamicTriggerType.BattleToken,
        "item_battle_BACKPACK" => DynamicTriggerType.BattleItem,
        "item_token_task" => DynamicTriggerType.TokenTask,
        _ => DynamicTriggerType.Item,
    });

    /// <summary>The corner of the screen when nothing on it shows the kind.</summary>
    public Vector2 GetDynamicTargetPosition(DynamicTriggerType dynamicTriggerType) =>
        uiTargetDict.GetValueOrDefault(dynamicTriggerType) is { } target && Alive(target) ? target.Position : Vector2.Zero;
}
