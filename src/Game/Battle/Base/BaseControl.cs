/*
 * Sets up the base actor, its ring of walls and its shield view, then passes battle events on to
 * them. Init builds the objects, but the actor gets its health, mana and hit box later, when the
 * LevelStart action arrives. From then on OnWavePrepare and OnWaveFightStart alternate between
 * restoring the shield and making the base ready to be hit. The actor and the view may be missing
 * or destroyed, so calls to them are guarded.
 */
namespace Gridhold;

/// <summary>Builds the base around the board, and tells it when waves are prepared and fought.</summary>
public sealed partial class BaseControl : Singleton<BaseControl>
{
    public const float CELL_SIZE = 0.5f;

    private const string INVINCIBLE_STATUS = "hit_status_invincible_25s";

    private SceneObject? groupBase;
    private BaseShieldView? baseShield;
    private string baseName = "";

    /// <summary>The base actor; none outside a battle.</summary>
    public BaseObject? BaseObject
    {
        // A destroyed object reads as null here, which is what makes the ?. calls in this class
        // sufficient.
        get => Alive(field) ? field : null;
        private set;
    }

    public Task Init()
    {
        DictWallGridCoord.Clear();
        groupBase = new SceneObject("Base", Object);
        BaseObject = groupBase.AddComponent<BaseObject>();
        // Must come before OnCreateBase, whose wall sprites are named after it.
        baseName = BattleData.GetBattleBaseName();
        OnCreateBase();
        OnCreateBaseShield();
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);
        return Task.CompletedTask;
    }

    public void OnAction(ActionArgs args)
    {
        if (args.action != ActionType.LevelStart) return;
        // Stops listening at the first LevelStart, so later ones don't reset the base's health.
        EventManager.StopListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);
        BaseObject?.Init();
    }

    /// <summary>
    /// Returns nothing: the base stores its share of health anew, by which the health bonuses
    /// scale.
    /// </summary>
    public void GetBaseHealthPercent() => BaseObject?.CalculateHealthPercent();

    /// <summary>
    /// Goes straight to OnDamage, without the hit effect and the tally per attacker that TakeDamage
    /// adds.
    /// </summary>
    public void OnDamageBase(float damage) => BaseObject?.OnDamage(damage);

    public void OnWaveFightStart()
    {
        // OnRefreshBaseWall leaves the hit box as it was, so it is fitted to the present walls
        // before the fight.
        BaseObject?.RefreshBaseCollision();
        if (Alive(baseShield)) baseShield.OnOpenShield();
    }

    public void OnWavePrepare()
    {
        GetBaseHealthPercent();
        if (Alive(baseShield)) baseShield.OnCloseShield();
        BaseObject?.CalculateShieldPercent();
    }

    /// <summary>The opening battle must not be lost too soon.</summary>
    public void OnAddBaseInvincible()
    {
        if (BattleData.IsOpening) BaseObject?.OnAddStatus(GameData.AllHitStatus[INVINCIBLE_STATUS]);
    }

    public void OnChangeBaseShieldView(float healthRatio)
    {
        if (Alive(baseShield)) baseShield.OnChangeBaseShieldView(healthRatio);
    }

    /// <summary>Lands the ship. The battle goes on once it stands, also when there is no landing to be seen.</summary>
    public void OnAnimaBaseShipLanding(Action? onComplete)
    {
        ActingSystem.Instance.OnActing();
        BattleBaseDrop? drop = Assets.Get<Template>("battle_base_drop")?.Instantiate(Object).GetComponent<BattleBaseDrop>();
        if (drop is null)
        {
            Log.Error("=== BaseControl: the template battle_base_drop can't land ===");
            // Takes the same way out as a finished landing; otherwise the acting begun above would
            // not end and onComplete would not run.
            OnLanded();
            return;
        }
        drop.OnBaseTransition(OnLanded);

        void OnLanded()
        {
            ActingSystem.Instance.StopActing();
            onComplete?.Invoke();
        }
    }

    private void OnCreateBaseShield()
    {
        baseShield = Assets.Get<Template>("battle_base_shield_base")?.Instantiate(groupBase).GetComponent<BaseShieldView>();
        // On failure the field stays null, and the guarded calls do nothing.
        if (baseShield is null) Log.Error("=== BaseControl: the template battle_base_shield_base has no shield ===");
        else baseShield.Init();
    }

    private void OnRefreshBaseShieldSize()
    {
        if (Alive(baseShield)) baseShield.OnRefreshShieldSize();
    }
}
