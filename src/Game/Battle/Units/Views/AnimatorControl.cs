namespace Gridhold;

/// <summary>Speaks to a unit's animator in its own words.</summary>
public sealed class AnimatorControl
{
    public const string AttackTrigger = "attack";
    public const string DieTrigger = "die";
    public const string MoveSpeed = "moveSpeed";
    public const string AttackSpeed = "attackSpeed";
    public const string IdleOffsetFloat = "idleoffset";
    public const string MoveBool = "ismove";
    public const string IDLE_STATE = "idle";
    public const string RUN_STATE = "run";
    public const string DIE_STATE = "die";
    public const string SPAWN_STATE = "spawn";

    private Animator animator = null!;

    public AnimatorControl Init(Animator animator)
    {
        this.animator = animator;
        // Neighbours that breathe in step look like one picture copied.
        animator.SetFloat(IdleOffsetFloat, Rng.Looks.Value());
        return this;
    }

    public void PlayIdle()
    {
        if (IsState(IDLE_STATE) || IsNextState(IDLE_STATE)) return;
        animator.SetFloat(IdleOffsetFloat, Rng.Looks.Value());
        animator.SetBool(MoveBool, false);
    }

    public void PlayRun()
    {
        if (!IsState(RUN_STATE) && !IsNextState(RUN_STATE)) animator.SetBool(MoveBool, true);
    }

    public void PlayAttack() => animator.SetTrigger(AttackTrigger);

    public void PlayDie()
    {
        // A blow begun in the same moment would wake the dead, and the wave would wait for them for ever.
        animator.ResetTrigger(AttackTrigger);
        animator.SetTrigger(DieTrigger);
    }

    public void PlayCustomTrigger(string triggerName) => animator.SetTrigger(triggerName);

    public void SetMoveSpeed(float speed) => animator.SetFloat(MoveSpeed, speed);

    public void SetAttackSpeed(float speed) => animator.SetFloat(AttackSpeed, speed);

    public void OnKill() => animator.Enabled = false;

    public bool IsDieDone() => IsState(DIE_STATE) && animator.NormalizedTime >= 1f;

    public bool IsSpawnDone() => !IsState(SPAWN_STATE);

    public bool IsState(string stateName) => animator.State == stateName;

    public bool IsNextState(string stateName) => animator.NextState == stateName;
}
