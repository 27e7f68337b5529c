/*
 * One button folds the group of tools, and the others act directly on the battle's shared data and
 * systems.
 */
namespace Gridhold;

/// <summary>Turns a fight with one press. Stands inside a widget that only developers see.</summary>
public sealed class UIBattle_DebugButton : Component
{
    private const int DAMAGE = 500;
    private const int EXP = 700;

    [Authored] private readonly SceneObject debugButtonGroup = null!;

    private void OnClickDebugButton() => debugButtonGroup.Active = !debugButtonGroup.Active;

    private void OnDamageBase() => BaseControl.Instance.OnDamageBase(DAMAGE);

    private void OnEXP() => BattleData.AddInGameExp(EXP);

    private void OnPassWave() => BattleSystem.Instance.OnDebugWaveEnd();

    private void OnPassLevel()
    {
        // Moves to the last wave before the win is reported, so that the win is handled with the
        // final wave in place.
        BattleData.currentWave.Value = BattleData.totalWave;
        BattleSystem.Instance.OnBattleWin();
    }

    private void OnResetActiveSkill()
    {
        foreach (BattleActiveSkillData slot in BattleData.battleActiveSkillData) slot.cdCounter = 0f;
        // The slots are cleared by now; without a base object the mana is merely skipped.
        BaseControl.Instance.BaseObject?.GainMana(ValueType.Rate, 1f);
    }
}
