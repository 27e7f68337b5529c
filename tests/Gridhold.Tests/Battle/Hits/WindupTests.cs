/*
 * Lets a boss wind up for two seconds behind a shield and checks which of two abilities ends it.
 * The constructor registers "blow" with a harm of 1 and "spoiled" with 10, so the health lost
 * tells which one was released.
 */
namespace Gridhold.Tests;

/// <summary>A boss gathers strength behind a shield: breaking it in time spoils the blow.</summary>
public sealed class WindupTests : HitField
{
    public WindupTests()
    {
        new SceneObject("[Summon]").AddComponent<BattleSummonManage>().OnBattleStart();
        foreach ((string name, float harm) in (ReadOnlySpan<(string, float)>)[("blow", 1f), ("spoiled", 10f)])
        {
            Harm(name, harm);
            var ability = new AbilityArg { abilityKey = name, abilityTriggerType = AbilityTriggerType.OnCall, hitTriggerName = name };
            ability.Init();
            GameData.allUnitAbility[name] = ability;
        }
    }

    /// <summary>
    /// The shield is 0.4 of 100 health. A hit of 30 stays within it, and the blow later leaves 99.
    /// A hit of 50 breaks it, 10 go through to leave 90, and the spoiled ability takes it to 80
    /// within half a second.
    /// </summary>
    [Theory]
    [InlineData(30f, 100f, 1f, false)]
    [InlineData(50f, 90f, 10f, true)]
    public void The_blow_falls_unless_the_shield_breaks(float hit, float left, float price, bool isBroken)
    {
        UnitBase boss = Enemy(0f, 8f);
        Begin(boss);
        Assert.Equal(40f, boss.dynamicArgs.currentShield);
        Hit(boss, hit);
        Run(0.5);
        Assert.Equal(isBroken ? left - price : left, boss.currentHealth);

        Run(2);
        Assert.Equal(left - price, boss.currentHealth);
        Assert.Equal(0f, boss.dynamicArgs.currentMaxShield);
        Assert.Equal(isBroken, boss.position.Y > 0f);
    }

    [Fact]
    public void The_second_shield_is_as_strong_as_the_first()
    {
        UnitBase boss = Enemy(0f, 8f);
        Begin(boss);
        Hit(boss, 30f);
        Run(3);
        Begin(boss);
        // The blow has left 99 health, so exactly 40 shows that the shield is measured by full
        // health.
        Assert.Equal(40f, boss.dynamicArgs.currentShield);
    }

    private static void Begin(UnitBase boss) => boss.Object.GetOrAddComponent<Windup>().Begin(
        boss, new BattleEffectParam_Windup { seconds = 2f, shield = 0.4f, release = "blow", broken = "spoiled", leaps = true }, "");
}
