namespace Gridhold;

/// <summary>Ends an effect after its life. A pause of the battle makes it live longer.</summary>
public sealed class VFX_LifeControl : BattleBehaviour
{
    private float lifeTime;
    private float timer;

    private Action<SceneObject>? OnRecycle { get; set; }

    public void StartLifeCounting(float life, Action<SceneObject> onRecycle)
    {
        (lifeTime, timer, OnRecycle) = (life, 0f, onRecycle);
        BattleBehaviourManager.Instance.RegisterBehaviour(this);
    }

    public override void BattleUpdate()
    {
        timer += GameTime.Delta;
        if (lifeTime > timer) return;
        OnRecycle?.Invoke(Object);
        BattleBehaviourManager.Instance.UnregisterBehaviour(this);
    }
}
