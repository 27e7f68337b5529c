/*
 * Splits the boss's health into many short bars and shows the front one with a count of those
 * left. OnBossEnter takes the present health as the maximum; after that ShowBossHealth and
 * ShowBossShield follow the values in BattleData. A maximum of 0 means that there is none yet, and
 * both return to 0 when their value runs out or HideBoss is called.
 */
namespace Gridhold;

/// <summary>The boss's health, as many bars upon each other, and its shield.</summary>
public sealed partial class UIBattleFight
{
    private const int BOSS_BARS = 100;

    [Authored] private readonly SceneObject objBossHealth = null!;
    [Authored] private readonly Label textBossHealth = null!;
    [Authored] private readonly Label textBossHealthLine = null!;
    [Authored] private readonly SlicedBar barBossHealth = null!;
    [Authored] private readonly SlicedBar barBossShield = null!;
    [Authored] private readonly Label textBossShield = null!;

    private int maxBossHealth;
    private int maxBossShield;

    /// <summary>How many bars are left, and how full the front one is.</summary>
    public static (int Bars, float Fill) GetBossBars(int health, int maxHealth)
    {
        int line = GetBarHealth(maxHealth);
        // With a maximum of 1000 a bar holds 10. Health 995 gives 100 bars with the front one at
        // 0.5, health 990 gives 99 with a full one, and health 0 gives no bars and no fill.
        int rest = health % line;
        // A bar that was just emptied shows the next one, full.
        return ((health + line - 1) / line, health == maxHealth || (rest == 0 && health >= 1) ? 1f : rest / (float)line);
    }

    /// <summary>
    /// Rounded up, so there are never more than 100 bars: a maximum of 250 gives 3 per bar and 84
    /// bars. The lower limit of 1 keeps the division valid.
    /// </summary>
    private static int GetBarHealth(int maxHealth) => Math.Max(1, (maxHealth + BOSS_BARS - 1) / BOSS_BARS);

    private void HideBoss()
    {
        objBossHealth.Active = false;
        maxBossHealth = maxBossShield = 0;
    }

    private void OnBossEnter(EventArgs? args)
    {
        objBossHealth.Active = true;
        // Health of 0 is skipped, as ShowBossHealth would hide the panel again.
        if (BattleData.bossHealth > 0)
        {
            maxBossHealth = BattleData.bossHealth;
            ShowBossHealth(BattleData.bossHealth);
        }
        ShowBossShield(BattleData.bossShield < 1 ? 0 : BattleData.bossShield);
    }

    private void ShowBossHealth(int health)
    {
        if (maxBossHealth != 0)
        {
            textBossHealth.SetShare(Math.Max(health, 0), maxBossHealth);
            (int bars, float fill) = GetBossBars(Math.Max(health, 0), maxBossHealth);
            textBossHealthLine.SetTimes(bars);
            barBossHealth.OnSetFill(fill);
        }
        if (health > 0) return;
        maxBossHealth = 0;
        objBossHealth.Active = false;
    }

    private void ShowBossShield(int shield)
    {
        // The first positive value sets the maximum: after 50, a shield of 20 fills 0.4 of the
        // bar. A larger value later leaves the maximum alone, hence the clamp.
        if (shield > 0 && maxBossShield == 0) maxBossShield = shield;
        if (maxBossShield != 0)
        {
            textBossShield.SetShare(Math.Max(shield, 0), maxBossShield);
            barBossShield.OnSetFill(Math.Clamp(shield / (float)maxBossShield, 0f, 1f));
        }
        if (shield <= 0) maxBossShield = 0;
        barBossShield.Object.Active = textBossShield.Object.Active = shield > 0;
        // The health number gives way to the shield's number while a shield holds.
        textBossHealth.Object.Active = shield <= 0;
    }
}
