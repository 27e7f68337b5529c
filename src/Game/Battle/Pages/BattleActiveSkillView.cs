/*
 * Shows one skill with its icon, price, cooldown and readiness. Init binds the button to a skill
 * and to the mana event of the current base; from then on UpdateMana decides the lock and
 * RefreshTimer the cooldown, and both set the ready effect from the two conditions together.
 * BattleUpdate only moves the mask between two refreshes, and Forget ends the binding.
 */
namespace Gridhold;

/// <summary>The button of one of the base's skills.</summary>
public sealed class BattleActiveSkillView : BattleBehaviour
{
    [Authored] private readonly Image imgIcon = null!;
    [Authored] private readonly Label textTimer = null!;
    [Authored] private readonly Label textMana = null!;
    [Authored] private readonly Image imgCDMask = null!;
    [Authored] private readonly SceneObject objLock = null!;
    [Authored] private readonly SceneObject objVfx = null!;

    private BattleActiveSkillData data = new();
    private BaseObject? home;
    private bool isActive;

    public bool isLock { get; private set; }

    public bool IsReady => objVfx.Active;

    public void Init(BattleActiveSkillData data)
    {
        this.data = data;
        GameAssetsManager.Instance.AssignIcon(data.activeSkillName, imgIcon);
        textMana.SetNumber((int)MathF.Ceiling(data.manaCost));
        // Drops the binding of an earlier Init, or the handler would be subscribed twice.
        Forget();
        home = BaseControl.Instance.BaseObject;
        if (home is not null)
        {
            home.onManaChange += UpdateMana;
            UpdateMana(home.Mana, home.MaxMana);
        }
        // Comes after UpdateMana because it reads isLock for the ready effect.
        RefreshTimer(data);
        Object.Active = isActive = true;
    }

    public void UpdateMana(float currentMana, float maxMana)
    {
        // Mana equal to the cost is enough: at cost 5, 4.5 locks the button and 5 opens it.
        isLock = currentMana < data.manaCost;
        objLock.Active = isLock;
        objVfx.Active = !isLock && data.cdCounter <= 0f;
    }

    /// <summary>The base has no skill for this place.</summary>
    public void SetLock()
    {
        Forget();
        Object.Active = isActive = false;
    }

    public void RefreshTimer(BattleActiveSkillData data)
    {
        bool isCooling = data.cdCounter > 0f;
        textTimer.Object.Active = imgCDMask.Object.Active = isCooling;
        // Rounded up, so 0.2 seconds left still read as 1.
        textTimer.SetNumber((int)MathF.Ceiling(data.cdCounter));
        // 3 of 12 seconds left cover 0.25 of the icon; the lower limit of 0.01 prevents a division
        // by zero.
        imgCDMask.FillAmount = isCooling ? data.cdCounter / MathF.Max(data.cdMax, 0.01f) : 0f;
        objVfx.Active = !isCooling && !isLock;
    }

    public override void BattleUpdate()
    {
        if (isActive && imgCDMask.FillAmount > 0f) imgCDMask.FillAmount -= GameTime.Delta / MathF.Max(data.cdMax, 0.01f);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Forget();
    }

    private void OnCast()
    {
        if (!isLock) BattleSystem.Instance.castManager.OnCastActiveSkillByIndex(data.skillIndex);
    }

    private void Forget()
    {
        // Unsubscribes from the stored base, as BaseControl may hold another one by now.
        if (home is not null) home.onManaChange -= UpdateMana;
        home = null;
    }
}
