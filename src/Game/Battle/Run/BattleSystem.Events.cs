/*
 * Turns battle actions and spawn events into counts, banners, statistics and rewards.
 * OnBattleAction picks the response by the kind of action and ignores kinds it has no case for.
 * HandleEnemySpawn raises the enemy count and OnEnemyKilled lowers it, then asks CheckWaveWon
 * whether the wave is over, so both must see the same enemies for the count to come out right.
 */
namespace Gridhold;

/// <summary>What the battle hears of its own actions.</summary>
public sealed partial class BattleSystem
{
    private const float BANNER_SECONDS = 2.5f;

    private void OnBattleAction(BattleActionArgs args)
    {
        switch (args.battleAction)
        {
            case BattleActionType.EnemyKilled:
                OnEnemyKilled(args.target ?? "");
                break;
            case BattleActionType.PlayerDead:
                OnBaseFallen();
                break;
            case BattleActionType.WaveStart:
                string wave = LocalizationUtility.GetLocalization("dynamic/wave_x_y", $"{BattleData.currentWave.Value}", $"{BattleData.totalWave}");
                BannerMsgManager.Instance.ShowBannerMsg(BannerMsgType.Fade, wave, BANNER_SECONDS);
                if (BattleEnemySpawnerUtility.ChcekIsBossWave())
                {
                    string warning = LocalizationUtility.GetLocalization("tip/tip_battle_boss_approaching");
                    BannerMsgManager.Instance.ShowBannerMsg(BannerMsgType.Warning, warning, BANNER_SECONDS);
                }
                break;
            case BattleActionType.WaveEnd:
                PopupManager.Instance.CloseByName("popup_battle_bio");
                GameData.userData.userStats.OnWavePassed();
                break;
            case BattleActionType.LevelUp:
                // Without a base object only the mana and the effect are left out; the skill
                // choice still opens.
                if (BaseControl.Instance.BaseObject is { } baseObject)
                {
                    baseObject.GainMana(ValueType.Rate, 0.05f);
                    VFXControl.Instance.OnCreateVFX(baseObject.aimCenter, "vfx_battle_level_up");
                }
                skillManager.OnOpenSkillSelect();
                break;
        }
    }

    private void OnEnemyKilled(string unitName)
    {
        // A fallen base learns no more; the wave is fought again or lost.
        if (Phase != BattlePhase.Fallen) BattleData.AddInGameExp(BattleFormula.GetEnemyExpByName(unitName));
        BattleData.DecreaseEnemyCount();
        // Follows the decrease, so that the check no longer counts this enemy.
        CheckWaveWon();
        UserStats stats = GameData.userData.userStats;
        BattleData.enemyKilled += 1;
        stats.OnEnemyKill();
        // The match is case-sensitive and separate from the boss test below: an elite also counts
        // as an enemy killed, and a name holding both words would raise all three counters.
        if (unitName.Contains("elite", StringComparison.Ordinal))
        {
            BattleData.eliteKilled += 1;
            stats.OnEliteKill();
        }
        if (unitName.Contains("boss", StringComparison.Ordinal))
        {
            BattleData.bossKilled += 1;
            stats.OnBossKill();
        }
    }

    private void HandleEnemySpawn(UnitSpawnEventArgs args)
    {
        // Other units and events that do not add a unit must not raise the count, since the wave's
        // end hangs on it.
        if (!args.IsEnemy || !args.IsIncrement) return;
        BattleData.IncreaseEnemyCount(1);
        BioSystem.Instance.OnCheckNewUnit([args.UnitName]);
    }
}
