/*
 * Keeps one current hero, together with the input and the pad that steer him. SummonHero goes
 * through CreateUnit, which comes back to BuildHero; this clears out a living hero, builds the new
 * one, restores his upgrades and gives him controls. The pad can outlive a hero, since
 * DropHeroInput only hides it.
 */
namespace Gridhold;

/// <summary>The hero, and what the player steers and watches him with.</summary>
public sealed partial class UnitSystem
{
    private const string HERO_NAME = "unit_hero_2";

    public HeroInputControl? heroInputControl;
    public UI_ControlPad? ui_heroControlPad;
    public Unit_Hero? currentHero;
    /// <summary>
    /// Where SummonHero places him; OnAction sets it back to zero when a level starts.
    /// </summary>
    public Vector2 heroLastPos;

    public void SummonHero()
    {
        if (!Alive(currentHero)) CreateUnit(HERO_NAME, heroLastPos, 1, true, "commander", true);
    }

    /// <summary>For the developers' tools: hands the hero to the player or takes it back.</summary>
    public void SwitchControl()
    {
        if (!Alive(currentHero) || !Alive(heroInputControl)) return;
        heroInputControl.Enabled = !heroInputControl.Enabled;
        if (Alive(ui_heroControlPad)) ui_heroControlPad.Object.Active = heroInputControl.Enabled;
    }

    private Unit_Hero BuildHero(UnitObjectArgs args, Vector2 worldPos, string damageStatsName)
    {
        if (Alive(currentHero))
        {
            Log.Warning($"已经存在英雄单位{currentHero.Object.Name}，将删除英雄，并另外创建");
            // Before CleanUp, so that no input is left steering a hero who is gone.
            DropHeroInput();
            currentHero.CleanUp();
        }
        currentHero = Build<Unit_Hero>(args, worldPos, UnitService.FriendlyLayer, damageStatsName);
        currentHero.Object.Name = args.UnitName;
        currentHero.RestoreHeroUpgrade(BattleData.heroUpgrades);
        GiveControls(currentHero);
        return currentHero;
    }

    private void GiveControls(Unit_Hero hero)
    {
        // Without a UI, or with a behaviour the player can't steer, the hero gets neither input
        // nor pad nor ammo bar.
        if (!UIMain.Exists || hero.unitBehavior is not UB_Controlable behavior) return;
        SceneObject page = UIMain.Instance.groupMode;
        // A pad left from an earlier hero is used again.
        if (!Alive(ui_heroControlPad)) ui_heroControlPad = Assets.Get<Template>("ui_control_pad")!.Instantiate<UI_ControlPad>(page);
        heroInputControl = hero.AddComponent<HeroInputControl>().Init(behavior, ui_heroControlPad);
        if (hero.objectArgs.HasAmmoLimit) hero.Show(Assets.Get<Template>("battle_ammo_bar")!.Instantiate<BattleAmmoBar>(page));
    }

    private void DropHeroInput()
    {
        if (Alive(heroInputControl)) heroInputControl.CleanUp();
        heroInputControl = null;
        if (Alive(ui_heroControlPad)) ui_heroControlPad.Object.Active = false;
    }
}
