/*
 * Fills the result panel from BattleData when UIEnd shows a battle. Level, wave, kills and merges
 * are read once in Init, and the last three run up from 0 as tweens bound to their labels.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>How far a chapter battle got, counted up before the player's eyes.</summary>
public sealed class EndBattleView : Component
{
    private const float COUNT_SECONDS = 0.9f;
    private const float COUNT_DELAY = 0.5f;

    [Authored] private readonly Label textLevel = null!;
    [Authored] private readonly Label textWave = null!;
    [Authored] private readonly Label textEnemy = null!;
    [Authored] private readonly Label textMerge = null!;

    public void Init()
    {
        Object.Active = Game.Instance.CurrentState == GameStates.Battle;
        // Battles of pawns stop here, with the panel hidden and BattleData unread.
        if (!Object.Active) return;
        string chapter = LocalizationUtility.GetLocalization(GameData.AllChapter[BattleData.chapterID].displayName);
        textLevel.Text = string.Create(CultureInfo.InvariantCulture, $"{chapter}  {BattleData.chapterID} - {BattleData.levelID}");
        int total = BattleData.totalWave;
        CountUp(textWave, BattleData.currentWave, wave => textWave.Text = string.Create(CultureInfo.InvariantCulture, $"{wave}/{total}"));
        CountUp(textEnemy, BattleData.enemyKilled, kills => textEnemy.SetNumber(kills));
        CountUp(textMerge, BattleData.mergeCount, merges => textMerge.SetNumber(merges));
    }

    private static void CountUp(Label text, int to, Action<int> show)
    {
        // A count left from the last battle would go on writing to the same label. SetTarget below
        // is what lets Kill find it.
        Tween.Kill(text);
        // Shown at once, or the old text would stand through the delay. For wave 7 of 10 the label
        // reads 0/10 for 0.5 seconds and reaches 7/10 after 1.4.
        show(0);
        Tween.Count(0, to, COUNT_SECONDS, show).SetDelay(COUNT_DELAY).SetEase(Ease.OutQuad).SetTarget(text).SetRealTime();
    }
}
