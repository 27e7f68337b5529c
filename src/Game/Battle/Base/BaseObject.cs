/*
 * Holds the base's health, shield and mana and tells listeners when they change. Changes go
 * through the Health, Shield and Mana setters, which invoke the callbacks, while the maxima are
 * plain fields that must be set first. Stored shares of health and shield let bonuses raise or
 * lower a maximum without changing how full the base is. Init must run before the values mean
 * anything, and BattleUpdate counts down timed statuses such as invincibility.
 */
namespace Gridhold;

/// <summary>The player's base: what the enemies come for. Its fall loses the wave.</summary>
public sealed partial class BaseObject : BattleBehaviour, IBattleActor, IHitSporeable
{
    public const string VFX_BASE_DAMAGE_DEFAULT = "vfx_battle_base_object_shield_damaged";

    /// <summary>The share of health at which the pages begin and end their warning.</summary>
    private const float LOW_HEALTH = 0.3f;

    /// <summary>Health, its maximum, and whether it crossed the warning mark.</summary>
    public Action<float, float, bool>? onHealthChange;
    public Action<float, float>? onShieldChange;
    public Action<float, float>? onManaChange;

    private readonly Dictionary<int, float> baseHealthAddDict = [];
    private readonly Dictionary<int, float> baseShieldAddDict = [];
    private readonly List<BaseObjectStatusData> statusDataList = [];
    /// <summary>
    /// Keeps the Health setter from calling Die again until Revive resets it.
    /// </summary>
    private bool isDead;
    private float health;
    private float maxHealth;
    /// <summary>
    /// The maximum without bonuses from bricks, below which removing them can't push maxHealth.
    /// </summary>
    private float minMaxHealth;
    private float healthPercent;
    /// <summary>
    /// Unlike healthPercent, not updated by its setter, so it may lag behind after hits;
    /// KeepShieldShare catches up.
    /// </summary>
    private float shieldPercent;
    private float maxShield;
    private float shieldRecoveryPer;
    private float shield;
    private float minMaxShield;
    private float mana;
    private float maxMana;
    private BoxCollider? hitBox;
    private bool invincible;
    private SporeHandler_Basement? sporeHandler;

    /// <summary>Raised after every hit that was not ignored.</summary>
    public event Action? OnGetHit;

    /// <summary>Set while the wave is won: what still flies can't lose it any more.</summary>
    public bool IsOutOfDanger { get; set; }

    public float MaxHealth => maxHealth;

    public float Health
    {
        get => health;
        set
        {
            float mark = LOW_HEALTH * maxHealth;
            // Compares old and new health with the mark before the field changes. With a maximum
            // of 100, going from 35 to 28 crosses, 28 to 20 doesn't, and 28 to 40 does; exactly 30
            // counts as low.
            bool isCrossing = (health <= mark) != (value <= mark);
            // Bounded below but not above, so healing callers cap at maxHealth themselves.
            health = MathF.Max(value, 0f);
            healthPercent = Ratio(health, maxHealth);
            if (health <= 0f && !isDead) Die();
            BaseControl.Instance.OnChangeBaseShieldView(value / maxHealth);
            onHealthChange?.Invoke(health, maxHealth, isCrossing);
        }
    }

    public float MaxShield => maxShield;

    public float Shield
    {
        get => shield;
        set
        {
            // Capped above but not below, since OnDamage reads the negative rest.
            shield = MathF.Min(value, maxShield);
            onShieldChange?.Invoke(shield, maxShield);
        }
    }

    public float Mana
    {
        get => mana;
        set
        {
            mana = value;
            onManaChange?.Invoke(mana, maxMana);
        }
    }

    public float MaxMana => maxMana;

    public void Init()
    {
        baseHealthAddDict.Clear();
        baseShieldAddDict.Clear();
        maxHealth = minMaxHealth = BattleFormula.GetBaseMaxHealth() + GlobalBonusData.baseHealthBonus;
        // Set after maxHealth, because the setter divides by it.
        Health = maxHealth;
        maxShield = minMaxShield = 0f;
        Shield = 0f;
        shieldRecoveryPer = 0.1f;
        // With a maximum of 0 this adds nothing, but it stores a share of 1, so the first shield
        // bonus arrives full: a bonus of 20 gives 20 of 20.
        CalculateShieldPercent();
        maxMana = BattleData.battleBase.baseMana;
        Mana = maxMana;
        // Made once and kept when Init runs again.
        if (hitBox is null) hitBox = AddComponent<BaseCollisionBox>().Init().hitbox;
    }

    public float GetMaxHealth() => maxHealth;

    public float GetHealthPercent() => health / maxHealth;

    public void SetHealthPercent(float value) => Health = maxHealth * value;

    public void CalculateHealthPercent() => healthPercent = Ratio(health, maxHealth);

    /// <summary>
    /// The rate is a share of the maximum, not of what is missing: 0.1 of 200 heals 20.
    /// </summary>
    public void OnHeal(float rate) => Health = MathF.Min(maxHealth, health + (maxHealth * rate));

    /// <summary>
    /// Announces the defeat and leaves the values alone; the Health setter calls it when health
    /// reaches 0.
    /// </summary>
    public void Die()
    {
        isDead = true;
        EventManager.TriggerEvent(EventNameAction.EVENT_ON_BATTLE_ACTION, new BattleActionArgs { battleAction = BattleActionType.PlayerDead });
    }

    public void Revive()
    {
        Health = maxHealth;
        Shield = maxShield;
        Mana = maxMana;
        // Lets a later fall to 0 call Die again.
        isDead = false;
    }

    public float GetShieldPercent() => shield / maxShield;

    /// <summary>What the shield regains before each wave.</summary>
    public void CalculateShieldPercent()
    {
        // Adds a tenth of the maximum, capped by the setter: 20 of 50 becomes 25, a share of 0.5.
        Shield = shield + (maxShield * shieldRecoveryPer);
        shieldPercent = Ratio(shield, maxShield);
    }

    public float GetManaPercent() => mana / maxMana;

    public bool IsManaEnough(float manaCost) => manaCost <= mana;

    /// <summary>
    /// Doesn't check the cost, so IsManaEnough should be asked first.
    /// </summary>
    public void UseMana(float manaCost) => Mana = mana - manaCost;

    public void GainMana(ValueType valueType, float value)
    {
        // A rate is taken of the maximum, and other value types gain nothing.
        float gain = valueType switch { ValueType.Fixed => value, ValueType.Rate => maxMana * value, _ => 0f };
        Mana = MathF.Min(mana + gain, maxMana);
    }

    /// <summary>A brick strengthens the base while it stands on the board. The share of health left stays the same.</summary>
    public void OnAddBonusHealth(int gearID, float value)
    {
        maxHealth += value;
        baseHealthAddDict.TryAdd(gearID, value);
        // With 50 of 100 and a bonus of 40, the share of 0.5 gives 70 of 140.
        Health = maxHealth * healthPercent;
    }

    public void OnRemoveBonusHealth(int gearID)
    {
        // The value is looked up by gearID, so an unknown id changes nothing.
        if (!baseHealthAddDict.Remove(gearID, out float value)) return;
        maxHealth = AtLeast(maxHealth - value, minMaxHealth);
        Health = maxHealth * healthPercent;
    }

    public void OnAddBonusShield(int gearID, float value)
    {
        // Such a bonus isn't recorded either, so removing it later does nothing.
        if (value < 1f) return;
        // Must run before the maximum changes. With 10 of 40 and a bonus of 20, the share of 0.25
        // gives 15 of 60.
        KeepShieldShare();
        maxShield += value;
        baseShieldAddDict.TryAdd(gearID, value);
        Shield = maxShield * shieldPercent;
    }

    public void OnRemoveBonusShield(int gearID)
    {
        if (!baseShieldAddDict.Remove(gearID, out float value)) return;
        // When the last bonus goes, the maximum becomes 0 and the share stored here is what the
        // next bonus starts from.
        KeepShieldShare();
        maxShield = AtLeast(maxShield - value, minMaxShield);
        Shield = maxShield * shieldPercent;
    }

    public void OnAddStatus(HitStatusArgs statusData)
    {
        // Copies the values into an entry of its own, so counting down the duration leaves the
        // passed status data unchanged.
        statusDataList.Add(new BaseObjectStatusData
        {
            attributeType = statusData.attributeType,
            buffDurationType = statusData.buffDurationType,
            duration = statusData.duration,
        });
        if (statusData.attributeType == AttributeType.Invincible) invincible = true;
    }

    public void RemoveStatusEffect(HitStatusArgs statusData)
    {
        if (statusData.attributeType == AttributeType.Invincible) invincible = false;
    }

    public override void BattleUpdate()
    {
        // Runs backwards so that RemoveAt doesn't shift entries still to be visited.
        for (int i = statusDataList.Count - 1; i >= 0; i--)
        {
            BaseObjectStatusData status = statusDataList[i];
            // Other duration types are not counted down and stay in the list.
            if (status.buffDurationType != BuffDurationType.OverTime) continue;
            status.duration -= GameTime.Delta;
            if (status.duration > 0f) continue;
            statusDataList.RemoveAt(i);
            if (status.attributeType == AttributeType.Invincible) invincible = false;
        }
    }

    /// <summary>
    /// The handler is created with the first spore; until then RefreshSpore returns false and
    /// ClearInstantList does nothing.
    /// </summary>
    public void AddSpore(SporeExcutionerArgs args) => (sporeHandler ??= AddComponent<SporeHandler_Basement>()).AddSpore(args);

    public bool RefreshSpore(string sporeName) => sporeHandler?.RefreshSpore(sporeName) == true;

    public void ClearInstantList() => sporeHandler?.ClearInstantList();

    public void RefreshBaseCollision() => GetComponent<BaseCollisionBox>()?.RefreshTransform();

    /// <summary>Hits have changed the share since it was stored. Without any shield, the last share waits for the next one.</summary>
    private void KeepShieldShare()
    {
        if (maxShield > 0f) shieldPercent = Ratio(shield, maxShield);
    }

    /// <summary>A share from 0 to 1; nothing of nothing counts as all.</summary>
    private static float Ratio(float value, float maximum) => float.IsNaN(value / maximum) ? 1f : Math.Clamp(value / maximum, 0f, 1f);

    /// <summary>
    /// A NaN fails the comparison and yields the floor, where MathF.Max would return NaN.
    /// </summary>
    private static float AtLeast(float value, float floor) => value >= floor ? value : floor;
}
