namespace Gridhold;

/// <summary>Runs the abilities of all units, and ends them with the wave.</summary>
public sealed class AbilityExcutionManager : Singleton<AbilityExcutionManager>
{
    private static readonly BattleBulletArgs abilityBullet = new() { listHitArgs = [] };

    private readonly List<UnitAbilityExcutioner> abilityExcutioners = [];
    private SceneObject excutionerRoot = null!;

    public void Init()
    {
        abilityExcutioners.Clear();
        excutionerRoot = new SceneObject("[Ability_ExcutionerRoot]");
    }

    /// <summary>Lets a unit use an ability once, whether it has it or not.</summary>
    public void Fire(string abilityKey, UnitBase unit)
    {
        if (string.IsNullOrEmpty(abilityKey)) return;
        if (!GameData.allUnitAbility.TryGetValue(abilityKey, out AbilityArg? ability))
        {
            Log.Error($"No ability is named {abilityKey}");
            return;
        }
        UnitAbilityExcutioner excutioner = CreateAbilityExcutioner(ability, unit);
        excutioner.ExcuteAbility();
        if (abilityExcutioners.Contains(excutioner)) StopAbilityExcution(excutioner);
    }

    public UnitAbilityExcutioner CreateAbilityExcutioner(AbilityArg abilityArg, UnitBase unit)
    {
        var place = new SceneObject($"{unit.Object.Name}_{abilityArg.abilityKey}_abilityExcutioner", excutionerRoot);
        // Only those with a condition are switched on, and so join the battle's loop.
        var excutioner = new UnitAbilityExcutioner { Enabled = false };
        place.AddComponent(excutioner);
        abilityExcutioners.Add(excutioner);
        return excutioner.Init(abilityArg, unit);
    }

    public void StopAbilityExcution(UnitAbilityExcutioner excutioner)
    {
        abilityExcutioners.Remove(excutioner);
        excutioner.CleanUp();
    }

    public void CleanUpExcutionRoot()
    {
        foreach (UnitAbilityExcutioner excutioner in abilityExcutioners) excutioner.CleanUp();
        abilityExcutioners.Clear();
    }

    /// <summary>Hits a target with an ability's effects. There is no damage but what they do.</summary>
    public static void HandleAbility(HitArgs hitArg, UnitBase self, IBattleActor target)
    {
        // The hit copies the record before anything else can happen, so one serves all.
        BattleBulletArgs bullet = abilityBullet;
        bullet.sourceTeamType = IBattleActor.PlayerSideToTeamType(self.IsPlayerSide);
        bullet.hitTeamType = IBattleActor.PlayerSideToTeamType(target.IsPlayerSide);
        bullet.damageStatsName = self.damageStatsName;
        bullet.damageType = self.damageType;
        bullet.damage = self.dynamicArgs.currentDamage;
        bullet.critRate = self.dynamicArgs.currentCriticRate;
        bullet.critDamage = self.dynamicArgs.currentCriticDamage;
        bullet.hostLevel = self.objectArgs.rowLevel;
        bullet.hostName = self.Object.Name;
        bullet.attackLayer = self.attackLayer;
        bullet.listHitArgs!.Clear();
        bullet.listHitArgs.Add(hitArg);
        BattleHitManage.Instance.DoHit(bullet, target, target.aimCenter, Vector2.Zero, true, false, false, true);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        EventManager.StartListening<BattleActionArgs>(EventNameAction.EVENT_ON_BATTLE_ACTION, OnBattleAction);
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);
    }

    private void OnBattleAction(BattleActionArgs args)
    {
        if (args.battleAction == BattleActionType.WaveEnd) CleanUpExcutionRoot();
    }

    private void OnAction(ActionArgs args)
    {
        if (args.action is ActionType.DungeonEnd or ActionType.ArenaEnd or ActionType.TowerEnd) CleanUpExcutionRoot();
    }
}
