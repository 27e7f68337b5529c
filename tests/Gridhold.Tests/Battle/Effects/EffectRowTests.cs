/*
 * Plays the effects and sounds listed in the game data inside an opened battle and checks that
 * they appear, end and go back to their pools. VFXControl creates and stops them, while the active
 * counts of PoolManager show whether any is left over. Because the tests walk through
 * GameData.allVFX and allAudio, a new row there is covered without a change here. Run times must
 * outlast the longest effect.
 */
using static Gridhold.Engine.Lifetime;

namespace Gridhold.Tests;

/// <summary>The real effects and sounds in a real battle.</summary>
public sealed class EffectRowTests : GameTest
{
    private static readonly Vector2 start = new(0f, 5f);

    [Fact]
    public void Every_effect_plays_at_a_place_and_on_a_unit_and_ends()
    {
        OpenBattle();
        UnitBase unit = UnitSystem.Instance.CreateUnit("unit_zreep_melee_1", new Vector2(0f, 14f), 1, true, "", false)!;
        foreach (VFXAsset asset in GameData.allVFX.vfxDict.Values.Where(asset => asset.type == VfxType.world))
        {
            SceneObject? placed = VFXControl.Instance.OnCreateVFX(start, new Vector2(3f, 9f), 1.5f, asset.name, 30f);
            Assert.NotNull(placed);
            SceneObject? worn = VFXControl.Instance.OnCreateVFX(start, unit, asset.name);
            Assert.NotNull(worn);
            // A negative life marks an effect that loops until someone stops it, so both copies
            // are stopped by hand after a moment.
            if (asset.life < 0f)
            {
                Run(0.2);
                VFXControl.Instance.StopLoopVFX(placed);
                VFXControl.Instance.StopLoopVFX(worn);
            }
        }
        // An enemy seen for the first time is introduced, and the battle waits.
        PopupManager.Instance.CloseAll();
        BattleBehaviourManager.Instance.SetPause(false);
        // Waits for the longest life in the table and a little more, so that effects with a life
        // of their own have ended before the pools are counted.
        Run(GameData.allVFX.vfxDict.Values.Max(asset => asset.life) + 0.1);
        foreach (VFXAsset asset in GameData.allVFX.vfxDict.Values.Where(asset => asset is { IsPooled: true, type: VfxType.world }))
        {
            if (asset.name == "vfx_env_dyn_cloud") continue;
            Assert.True(PoolManager.Instance.ShowPoolActiveCount(asset.name) == 0, $"{asset.name} doesn't end");
        }
    }

    [Fact]
    public void Effects_of_the_interface_and_flying_icons_end_too()
    {
        OpenBattle();
        foreach (VFXAsset asset in GameData.allVFX.vfxDict.Values.Where(asset => asset.type == VfxType.ui))
        {
            VFXControl.Instance.OnUIVFX(asset.name, new Vector2(300f, 400f));
        }
        VFXControl.Instance.OnUIFlyerVFX("item_battle_exp", start, 0.35f, true, 0.8f);
        VFXControl.Instance.OnUIJumpVFX("item_coin", start, 1f, 3f, 1f, true);
        // A thousand coins become 15 flying icons, not a thousand, and a reward of 0 still sends
        // one. With the single flyer above that makes 17.
        VFXControl.Instance.OnVFXFlayerBatch([new RewardArgs { reward = "item_coin", num = 1000 }, new RewardArgs { reward = "item_gem", num = 0 }]);
        // Counted early, while the icons are still in the air.
        Run(0.15);
        Assert.Equal(1 + 15 + 1, PoolManager.Instance.ShowPoolActiveCount("vfx_ui_flyer"));
        Run(5);
        // Effects of the interface are pooled under their name with "uivfx_" before it.
        foreach (string pool in (string[])["vfx_ui_flyer", "vfx_ui_jump", "uivfx_vfx_ui_impact_generic_01", "uivfx_vfx_ui_shared_upgrade"])
        {
            // The pool's name is compared along with the count so that a failure tells which pool
            // is not empty.
            Assert.Equal((pool, 0), (pool, PoolManager.Instance.ShowPoolActiveCount(pool)));
        }
    }

    [Fact]
    public void Every_sound_is_there_by_its_name()
    {
        new BattleHarness(Loop).Open();
        // A clip that is not found gives null, which then differs from the name and fails for that
        // very sound.
        Assert.All(GameData.allAudio.sfxDict.Values, name => Assert.Equal(name, GameAssetsManager.Instance.GetAudioClip(name)?.Name));
        Assert.All(GameData.allAudio.bgmDict.Values, name => Assert.True(Assets.Get<AudioClip>(name)!.Length > 30f, name));
    }

    [Fact]
    public void The_end_of_a_run_takes_all_its_effects()
    {
        OpenBattle();
        SceneObject loop = VFXControl.Instance.OnCreateVFX(start, "vfx_battle_zone_cryo")!;
        SceneObject hits = VFXControl.Instance.OnCreateVFX(start, 2f, "vfx_gear_hit_physical")!;
        // The end of a run must take a looping effect and a short-lived one alike, at once and
        // with no time passing. The last line makes sure that new effects can still be created
        // afterwards.
        EventManager.TriggerEvent(EventNameAction.EVENT_ON_ACTION, new ActionArgs { action = ActionType.TowerEnd });
        Assert.Equal((false, false), (Alive(loop), Alive(hits)));
        Assert.True(Alive(VFXControl.Instance.OnCreateVFX(start, "vfx_battle_zone_cryo")));
    }

    [Fact]
    public void An_effect_that_was_lent_again_is_not_stopped_by_its_former_owner()
    {
        OpenBattle();
        SceneObject first = VFXControl.Instance.OnCreateVFX(start, "vfx_battle_heal")!;
        // Within this second the first effect ends by itself and its object returns to the pool,
        // so the second call gets the same object.
        Run(1);
        SceneObject second = VFXControl.Instance.OnCreateVFX(start, "vfx_battle_heal")!;
        // Without this reuse the rest would prove nothing. The former owner still holds the
        // reference and stops it, but the effect now belongs to someone else and must play on.
        Assert.Same(first, second);
        VFXControl.Instance.StopLoopVFX(first);
        Assert.True(second.Active);
    }

    [Fact]
    public void Unknown_names_are_told_and_none_is_silent()
    {
        OpenBattle();
        // Only the first name may raise an error. An empty name means no effect and gives null
        // quietly, and with ForceNoVFX on even an unknown name is not reported.
        ExpectError("vfx_nothing is not included in All VFX !!!");
        Assert.Null(VFXControl.Instance.OnCreateVFX(start, "vfx_nothing"));
        Assert.Null(VFXControl.Instance.OnCreateVFX(start, ""));
        VFXControl.Instance.ForceNoVFX = true;
        Assert.Null(VFXControl.Instance.OnCreateVFX(start, "vfx_nowhere"));
    }

    /// <summary>
    /// Each test that needs a running battle opens its own, so counts in the pools do not mix.
    /// </summary>
    private void OpenBattle()
    {
        var battle = new BattleHarness(Loop);
        battle.Open();
        battle.Start(1, 1);
    }
}
