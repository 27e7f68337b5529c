/*
 * Checks how timed and permanent statuses change a unit and how the change is undone. Nearly every
 * test builds its status with the Status helper, which lasts 1, adds it to a spawned unit and,
 * where expiry matters, runs the clock past the end. Attribute values and the unit's status list
 * are checked together, since an entry may vanish without its effect being reversed properly.
 */
namespace Gridhold.Tests;

public sealed class UnitStatusTests : Battlefield
{
    [Fact]
    public void A_unit_leaves_a_debuff_as_strong_as_it_went_in()
    {
        UnitBase unit = Spawn(Row());
        // Damage of 10 - 25 is shown as 0, but the end of the status must lead back to 10. Adding
        // 25 to the shown 0 would leave the unit stronger than before.
        unit.AddStatus(Status(AttributeType.Damage, -25f));
        Assert.Equal(0f, unit.dynamicArgs.currentDamage);

        Run(1.1);

        Assert.Equal(10f, unit.dynamicArgs.currentDamage);
        Assert.Empty(unit.statusDataList);
    }

    [Fact]
    public void The_same_status_again_only_lasts_longer()
    {
        UnitBase unit = Spawn(Row());
        unit.AddStatus(Status(AttributeType.Speed, -0.5f));
        Run(0.5);
        // Repeating it at 0.5 moves the end from 1 to 1.5. It therefore still holds at 1.2 and is
        // gone at 1.7, and the speed drops only once, to 1.5.
        unit.AddStatus(Status(AttributeType.Speed, -0.5f));

        Assert.Single(unit.statusDataList);
        Assert.Equal(1.5f, unit.unitMovement.GetMoveSpeed());
        Run(0.7);
        Assert.Single(unit.statusDataList);
        Run(0.5);
        Assert.Equal(2f, unit.unitMovement.GetMoveSpeed());
    }

    [Fact]
    public void A_shield_given_again_protects_again_after_the_first_was_lost()
    {
        UnitArgs row = Row();
        row.minHealth = row.maxHealth = 1000f;
        row.minShield = row.maxShield = 100f;
        UnitBase unit = Spawn(row);
        unit.AddStatus(Status(AttributeType.MaxShield, 50f));
        // The hit takes exactly the 100 of the unit's own shield and the 50 added, so health is
        // untouched.
        unit.TakeDamage(new AttackData { damage = 150f }, Vector2.Zero, Vector2.Zero);
        Assert.Equal((0f, 1000f), (unit.dynamicArgs.currentShield, unit.currentHealth));
        Run(1.1);

        unit.AddStatus(Status(AttributeType.MaxShield, 50f));

        // Only the newly given 50 comes back; the unit's own 100 stays lost.
        Assert.Equal(50f, unit.dynamicArgs.currentShield);
    }

    [Fact]
    public void The_immune_take_no_status()
    {
        UnitArgs row = Row();
        row.immunityTypeList = [ImmunityType.MoveSpeed];
        UnitBase unit = Spawn(row);

        unit.AddStatus(Status(AttributeType.Speed, -1f));

        Assert.Empty(unit.statusDataList);
        Assert.Equal(2f, unit.unitMovement.GetMoveSpeed());
    }

    [Fact]
    public void An_area_takes_back_only_its_own()
    {
        UnitBase unit = Spawn(Row());
        UnitStatusData mine = Status(AttributeType.Damage, 5f, "mine");
        // The identifier is the handle for removal, and the permanent duration means that only
        // RemoveStatus can end this status. Of 10 + 5 + 5, 15 remain.
        mine.identifier = 7;
        mine.buffDurationType = BuffDurationType.Permanent;
        unit.AddStatus(mine);
        unit.AddStatus(Status(AttributeType.Damage, 5f, "other"));

        unit.RemoveStatus(7);

        Assert.Equal("other", Assert.Single(unit.statusDataList).statusName);
        Assert.Equal(15f, unit.dynamicArgs.currentDamage);
    }

    [Fact]
    public void Tags_hide_and_protect_while_they_last()
    {
        UnitBase unit = Spawn(Row());
        // A value of 0 leaves the tag as the only effect.
        UnitStatusData status = Status(AttributeType.Damage, 0f);
        status.buffStatusTag = BattleActorStatusTag.Invincible;

        unit.AddStatus(status);
        Assert.False(unit.isTouchable);
        // Invincibility stops touch but not tracking, so the unit can still be followed as a
        // target.
        Assert.True(unit.isTrackable);
        Assert.True(unit.hitBox.IsTrigger);
        Run(1.1);
        Assert.True(unit.isTouchable);
        Assert.False(unit.hitBox.IsTrigger);
    }

    [Fact]
    public void A_debuff_s_row_tells_how_much_is_taken()
    {
        var row = new HitStatusArgs { hitStatusName = "slow", statusEffectType = StatusEffectType.Debuff, value = 0.4f };

        // The row holds a positive amount, and the debuff type turns its sign.
        Assert.Equal(-0.4f, new UnitStatusData(row).value);
    }

    /// <summary>
    /// The value works as a fixed amount, not a share: -0.5 on a speed of 2 gives 1.5.
    /// </summary>
    private static UnitStatusData Status(AttributeType attribute, float value, string name = "status") => new()
    {
        statusName = name,
        buffDurationType = BuffDurationType.OverTime,
        durationTime = 1f,
        attributeType = attribute,
        value = value,
    };
}
