/*
 * Shows damage as pooled texts and gives units a health bar. OnHudDamage first offers a hit to the
 * numbers that are still fresh, and only takes a new text from the pool when none accepts it. The
 * more numbers are active, the shorter their time and way become. OnLateUpdate drops texts that
 * are no longer fresh from the list, and the recycle callbacks return texts to their pools. The
 * trigger texts appear only in debug mode.
 */
namespace Gridhold;

/// <summary>Damage numbers over the field, and health bars of enemies that stand out.</summary>
public sealed class HUD : Singleton<HUD>
{
    public const string TEXT_DAMAGE = "hud_text_damage";
    public const string TEXT_TRIGGER_DAMAGE = "hud_text_trigger_damage";
    public const string HEALTH_COMP = "hud_health_component";
    private const int MaxIdle = 200;
    private const float MaxDamage = 1_000_000f;

    /// <summary>Over everything of the field.</summary>
    private const int LowPriority = 500;
    private const int Default = 510;
    private const int HighPriority = 520;

    // One for good: hundreds of numbers end every second.
    private static readonly Action<SceneObject> recycleDamage = static text => RecycleHUD(TEXT_DAMAGE, text);
    private static readonly Action<SceneObject> recycleTrigger = static text => RecycleHUD(TEXT_TRIGGER_DAMAGE, text);

    /// <summary>From the first count of numbers on they get shorter, from the second on no more.</summary>
    public (int From, int To) textAmountToMaxSpeedMulti = (100, 300);

    /// <summary>Factor on a number's time at the second count.</summary>
    public float textAnimationDurationMulti = 0.5f;

    /// <summary>Factor on a number's way at the second count.</summary>
    public float textDistanceMulti = 0.5f;

    /// <summary>
    /// Numbers that may still take in further hits. Being dropped from here doesn't end a text; it
    /// only stops it from being offered more damage.
    /// </summary>
    private readonly List<HudTextDamage> freshTexts = [];
    private HUD_TextStyle damageNumStyle;

    private static HudDamageShowType ShowType => GameConfig.main.hudDamageShowType;

    public void OnHudDamage(Vector2 position, AttackResultData result)
    {
        if (ShowType == HudDamageShowType.Off || BattleData.IsOpening) return;
        // Written as a negated comparison so that NaN is turned away along with zero and negative
        // damage. A million or more isn't shown either.
        if (!(result.damage > 0f) || result.damage >= MaxDamage) return;
        foreach (HudTextDamage fresh in freshTexts)
        {
            if (fresh.TryAdd(position, result)) return;
        }
        (int from, int to) = textAmountToMaxSpeedMulti;
        int count = PoolManager.Instance.ShowPoolActiveCount(TEXT_DAMAGE);
        // Runs from 0 at the first count to 1 at the second. With 200 active numbers and bounds of
        // 100 and 300 it is 0.5, so a factor of 0.5 becomes 0.75. Equal bounds give 0 and avoid a
        // division by zero.
        float crowd = from == to ? 0f : Math.Clamp((count - from) / (float)(to - from), 0f, 1f);
        // Critical hits lie on top whatever their damage type; of the rest, physical damage lies
        // lowest.
        int order = result.isCritical ? HighPriority : result.damageType == DamageType.Physical ? LowPriority : Default;
        HudTextDamage text = Get(TEXT_DAMAGE, position).GetComponent<HudTextDamage>()!;
        text.Init(
            result,
            damageNumStyle,
            float.Lerp(1f, textAnimationDurationMulti, crowd),
            float.Lerp(1f, textDistanceMulti, crowd),
            order,
            recycleDamage);
        freshTexts.Add(text);
    }

    /// <summary>For the developers: names what a trigger changed.</summary>
    public void OnHudTriggerDamage(Vector2 position, TriggerAttackData data)
    {
        if (ShowType == HudDamageShowType.Debug) GetTrigger(position).Init(data, recycleTrigger);
    }

    public void OnHudTriggerDamage(Vector2 position, string text)
    {
        if (ShowType == HudDamageShowType.Debug) GetTrigger(position).Init(text, recycleTrigger);
    }

    public void CreateHudHealthComponent(UnitBase unit)
    {
        SceneObject bar = GameAssetsManager.Instance.GetBattlePrefab(HEALTH_COMP)!.Instantiate(Object);
        bar.Position = unit.unitViewBasic.GetHUDPivotPos();
        bar.GetComponent<HudHealthComponent>()!.Init(unit);
    }

    public static void RecycleHUD(string poolName, SceneObject text) => PoolManager.Instance.Release(poolName, text);

    protected override void OnLateUpdate()
    {
        for (int i = freshTexts.Count - 1; i >= 0; i--)
        {
            if (Alive(freshTexts[i]) && freshTexts[i].IsFresh) continue;
            // The last entry fills the gap, which saves shifting the list. Going backwards, that
            // entry has already been checked, so none is skipped. The order of the list isn't
            // kept.
            freshTexts[i] = freshTexts[^1];
            freshTexts.RemoveAt(freshTexts.Count - 1);
        }
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        // The style is read once, at creation, and a missing asset falls back to a default one.
        damageNumStyle = (Assets.Get<HUD_Text_Style_SO>("hud_text_style") ?? new()).GetCurrentStyle();
    }

    private HudTextTriggerDamage GetTrigger(Vector2 position) => Get(TEXT_TRIGGER_DAMAGE, position).GetComponent<HudTextTriggerDamage>()!;

    private SceneObject Get(string name, Vector2 position)
    {
        SceneObject text = PoolManager.Instance.GetObject(
            name, GameAssetsManager.Instance.GetBattlePrefab(name)!, Object, isUIDiroz: false, MaxIdle, PoolRelease.Nomel);
        text.Position = position;
        return text;
    }
}
