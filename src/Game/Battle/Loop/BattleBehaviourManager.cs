using System.Collections;

namespace Gridhold;

/// <summary>
/// The loop of the battle: ticks every <see cref="BattleBehaviour"/>, the newest first, and halts them and their bodies
/// while paused. Queued commands go on during a pause.
/// </summary>
public sealed class BattleBehaviourManager : Singleton<BattleBehaviourManager>
{
    private readonly HashSet<Body> _battleDynamics = [];
    private List<BattleBehaviour> _behaviours = [];
    private BattleCommandManage battleCommandManager = new();
    private bool isPaused;

    public bool IsPaused => isPaused;

    public void Init()
    {
        foreach (BattleBehaviour behaviour in _behaviours) behaviour.IsListed = false;
        _behaviours = [];
        battleCommandManager = new BattleCommandManage { context = this };
    }

    public void RegisterBehaviour(BattleBehaviour behaviour)
    {
        if (behaviour.GetComponent<Body>() is { Kind: BodyKind.Dynamic } body)
        {
            _battleDynamics.Add(body);
            body.Simulated = !isPaused;
        }
        // One that comes back from a pool before the loop has dropped it stays.
        behaviour.MarkCleanUp(false);
        if (behaviour.IsListed) return;
        behaviour.IsListed = true;
        _behaviours.Add(behaviour);
    }

    public void UnregisterBehaviour(BattleBehaviour behaviour)
    {
        behaviour.MarkCleanUp(true);
        if (IsStillInBattle(behaviour.Object)) return;
        if (behaviour.Object.GetComponent<Body>() is { } body && _battleDynamics.Remove(body)) body.Simulated = true;
    }

    public void AddBattleCommand(Command<BattleBehaviourManager> command) => battleCommandManager.AddCommand(command);

    /// <summary>Drops every queued wait, so that none outlives the battle that asked for it.</summary>
    public void AbortAllCommands() => battleCommandManager.AbortAllCommands();

    /// <summary>Pauses or goes on. The last call wins; pauses aren't counted.</summary>
    public void SetPause(bool isPaused)
    {
        this.isPaused = isPaused;
        _battleDynamics.RemoveWhere(static body => !Alive(body));
        foreach (Body body in _battleDynamics) body.Simulated = !isPaused;
    }

    protected override void OnUpdate()
    {
        battleCommandManager.UpdateCommand();
        if (isPaused) return;
        for (int i = _behaviours.Count - 1; i >= 0; i--)
        {
            BattleBehaviour behaviour = _behaviours[i];
            if (!Alive(behaviour) || behaviour.NeedCleanUp)
            {
                behaviour.MarkCleanUp(false);
                behaviour.IsListed = false;
                _behaviours.RemoveAt(i);
                continue;
            }
            try
            {
                behaviour.BattleUpdate();
            }
            catch (Exception exception)
            {
                Report(exception, behaviour);
            }
        }
    }

    protected override void OnFixedUpdate()
    {
        if (isPaused) return;
        for (int i = _behaviours.Count - 1; i >= 0; i--)
        {
            BattleBehaviour behaviour = _behaviours[i];
            if (behaviour.NeedCleanUp || !Alive(behaviour)) continue;
            try
            {
                behaviour.BattleFixedUpdate();
            }
            catch (Exception exception)
            {
                Report(exception, behaviour);
            }
        }
    }

    protected override void OnLateUpdate()
    {
        if (isPaused) return;
        for (int i = _behaviours.Count - 1; i >= 0; i--)
        {
            BattleBehaviour behaviour = _behaviours[i];
            if (behaviour.NeedCleanUp || !Alive(behaviour)) continue;
            try
            {
                behaviour.BattleLateUpdate();
            }
            catch (Exception exception)
            {
                Report(exception, behaviour);
            }
        }
    }

    /// <summary>An aura or a spore that leaves a unit doesn't take the unit's body out of the battle.</summary>
    private static bool IsStillInBattle(SceneObject sceneObject)
    {
        for (int i = 0; i < sceneObject.Components.Count; i++)
        {
            if (sceneObject.Components[i] is BattleBehaviour { IsDestroyed: false, IsListed: true, NeedCleanUp: false }) return true;
        }
        return false;
    }

    /// <summary>A fault in one actor leaves the others in the fight. It would come back every frame, so it is told once.</summary>
    private static void Report(Exception exception, BattleBehaviour behaviour)
    {
        if (behaviour.IsFaulty) return;
        behaviour.IsFaulty = true;
        Log.Exception(exception, $"{behaviour.GetType().Name} on {behaviour.Object.Path}");
    }

    public static class BattleBehaveTimerTick
    {
        /// <summary>Steps of a routine that calls back after some seconds of unpaused battle.</summary>
        public static IEnumerator StartBattleTime(float duration, Action? callback)
        {
            float timer = 0f;
            do
            {
                if (!Instance.IsPaused) timer += GameTime.Delta;
                yield return null;
            }
            while (timer < duration);
            callback?.Invoke();
        }
    }
}
