/*
 * Fixes the context that CommandManager passes to its commands to BattleBehaviourManager.
 */
namespace Gridhold;

public sealed class BattleCommandManage : CommandManager<BattleBehaviourManager>;
