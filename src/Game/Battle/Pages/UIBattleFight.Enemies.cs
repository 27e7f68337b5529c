/*
 * Writes the number of enemies and stresses it more as it falls, through colour, size and a short
 * punch on each change. ShowEnemyCount runs as a handler of BattleData.enemyCount and picks the
 * look from the two limits below; zero has its own animation.
 */
namespace Gridhold;

/// <summary>How many enemies are left. The fewer, the louder.</summary>
public sealed partial class UIBattleFight
{
    public float sizePunch = 1.05f;
    public float anglePunch = 10f;
    public float punchDuration = 0.15f;
    /// <summary>
    /// Reddening starts below this count and is complete at lowEnemyCount, so this one has to be
    /// the larger.
    /// </summary>
    public int lowerEnemyCount = 30;
    public int lowEnemyCount = 20;
    public float lowEnemyBaseSize = 1.25f;
    public Rgba lowerEnemyColor = new(1f, 0f, 0f, 1f);
    public Rgba lowEnemyColor = new(1f, 0f, 0f, 1f);
    public float zeroSize = 1.5f;

    [Authored] private readonly Label textEnemyCount = null!;
    [Authored] private readonly SceneObject enemyCountRect = null!;

    private void ShowEnemyCount(int count)
    {
        textEnemyCount.SetNumber(count);
        Tween.Kill(enemyCountRect);
        // A punch that was killed halfway would leave the number tilted.
        enemyCountRect.LocalRotation = 0f;
        if (count == 0)
        {
            enemyCountRect.LocalScale = new Vector2(lowEnemyBaseSize);
            // Zero swells from 1.25 to 1.5 and stays there; it returns early to skip the punch.
            enemyCountRect.TweenScale(zeroSize, 0.5f).SetEase(Ease.OutBack, 5f);
            return;
        }
        float size = 1f;
        if (count > lowEnemyCount)
        {
            // At 25 enemies the share is 1 - 5 / 10 = 0.5, halfway from white to red; from 30 up
            // it is 0.
            float share = 1f - Math.Clamp((count - lowEnemyCount) / (float)(lowerEnemyCount - lowEnemyCount), 0f, 1f);
            textEnemyCount.Color = Rgba.Lerp(Rgba.White, lowerEnemyColor, share);
        }
        else if (count > 0)
        {
            textEnemyCount.Color = lowEnemyColor;
            size = lowEnemyBaseSize;
        }
        else size = zeroSize;
        enemyCountRect.LocalScale = new Vector2(size);
        enemyCountRect.TweenPunchScale(sizePunch, punchDuration, 1);
        enemyCountRect.TweenPunchRotation(Rng.Looks.Range(-anglePunch, anglePunch), punchDuration, Rng.Looks.Range(1, 4));
    }
}
