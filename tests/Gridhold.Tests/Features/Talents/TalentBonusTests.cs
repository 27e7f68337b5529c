/*
 * Measures what talents add at the places where the game reads them. Measure opens a battle for a
 * player of a given rank and runs the readers of the table, whose results come back in the table's
 * order. The test does this for rank 0 and rank 11 and compares the differences with the expected
 * gains, so base values need not be known. The readers use global state, so the first battle has
 * to be cleared away before the second one is measured.
 */
namespace Gridhold.Tests;

/// <summary>What talents change where it is read: in a battle, and in the life around it.</summary>
public sealed class TalentBonusTests : GameTest
{
    /// <summary>Each reader with what eleven ranks add to it; every skill has come once by then, coins twice.</summary>
    private static readonly (string Name, Func<float> Read, float Added)[] readers =
    [
        ("scrap at the start", static () => BattleData.battleToken.Value, 5f),
        ("health of the base", static () => BaseControl.Instance.BaseObject!.MaxHealth, 3300f),
        ("physical damage", static () => Damage("101_gatling"), 0.22f + 0.03f + 0.05f),
        ("cryo damage", static () => Damage("105_laser"), 0.22f + 0.03f + 0.05f),
        ("electro damage", static () => Damage("106_tesla"), 0.22f + 0.03f + 0.05f),
        ("thermal damage", static () => Damage("102_missile"), 0.22f + 0.03f + 0.05f),
        ("biochemical damage", static () => Damage("203_mine"), 0.22f + 0.03f + 0.05f),
        ("the ship's skills", static () => GlobalBonusData.skillBonus, 2.2f),
        ("coins of a battle", static () => BattleData.GetItemRewardList(1f).Single(static item => item.reward == ConstantItem.COIN).num, 60f),
        ("energy", static () => EnergySystem.Instance.GetUserMaxEnergy(), 2f),
        ("shards of a summon", static () => (int)GlobalBonusData.tavernCountBonus, 1f),
    ];

    [Fact]
    public void Every_bonus_arrives_where_it_is_read()
    {
        float[] without = Measure(0);
        // The scene is emptied, a tick lets that take effect, and the battle file goes, so that
        // the second measurement does not start from the first battle.
        Scene.Current.Clear();
        Tick();
        Files.Delete("user/battledata.json");
        float[] with = Measure(11);
        Assert.All(readers.Select(static (reader, i) => (reader, i)), row =>
        {
            // Rows are matched by index, so Measure must keep the order of the readers. The small
            // tolerance is for float rounding.
            float added = with[row.i] - without[row.i];
            Assert.True(Math.Abs(added - row.reader.Added) < 1e-3f, $"{row.reader.Name}: {added} instead of {row.reader.Added}");
        });
    }

    /// <summary>The multiple of its own damage that a gear does.</summary>
    private static float Damage(string gear)
    {
        BattleGearArgsTemplate brick = BattleGridControl.Instance.listBrickObject.Values.First(brick => brick.args.gearName == gear).GetGearArgs();
        // Without summon modifiers the bonus is already in the bullet's damage, so dividing by the
        // template's damage gives the multiple. Otherwise it sits in the modifiers, and their
        // damage changes are added to 1.
        if (brick.battleGearArgs.preSummonModifier is not { } modifiers) return brick.battleBulletArgs.damage / brick.battleBulletArgs.attrTemplate.damage;
        return 1f + modifiers.Select(static modifier => ((SummonModifierParam_ChangeAttribute)modifier.summonModifierParam!).attributeModifyParams)
            .Where(static change => change.attributeType == AttributeType.Damage).Sum(static change => change.value);
    }

    private float[] Measure(int rank)
    {
        UserData player = BattleHarness.NewPlayer();
        // The three fields must agree: at rank 11 each talent has 110 levels, 330 together, and
        // the milestones are taken up to 330.
        player.userTalent = new() { advancedLevel = rank, takeRewardLevel = 30 * rank, listTalentLevel = [10 * rank, 10 * rank, 10 * rank] };
        var harness = new BattleHarness(Loop);
        harness.Open(player);
        harness.Start(1, 1);
        harness.OpenBoard();
        foreach (string gear in (string[])["101_gatling", "105_laser", "106_tesla", "102_missile", "203_mine"]) Assert.True(harness.Place(gear, 1));
        Assert.True(BattleSystem.Instance.OnWaveFight());
        harness.Run(0.1);
        // Whatever the battle has given so far is dropped, so the 60 coins in the table are the
        // gain on exactly 1000.
        BattleData.itemRewardDict.Clear();
        BattleData.AddItemReward(ConstantItem.COIN, 1000);
        return [.. readers.Select(static reader => reader.Read())];
    }
}
