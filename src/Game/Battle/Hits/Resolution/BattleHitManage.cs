namespace Gridhold;

/// <summary>
/// Every hit of a battle goes through here: the damage first, then the effects that the bullet's hit rows name, always in
/// one order of kinds. An effect may set off another hit before the first is done; each works with names of its own.
/// </summary>
public sealed partial class BattleHitManage : Singleton<BattleHitManage>
{
    /// <summary>Zones of the base open at its gate.</summary>
    private static readonly Vector2 CastleZonePosition = new(0f, 1f);

    /// <summary>One for each hit that is going on; the first belongs to callers that gather names themselves.</summary>
    private readonly List<HitResolution> resolutions = [new()];
    private int depth;

    private HitResolution Current => resolutions[depth];

    public static bool HitValidation(BattleActorTeamType hitTeamType, IBattleActor? hitActor) =>
        !IBattleActor.IsUntouchable(hitActor) && hitTeamType switch
        {
            BattleActorTeamType.PlayerSide => hitActor.IsPlayerSide,
            BattleActorTeamType.OpponentSide => !hitActor.IsPlayerSide,
            _ => true,
        };

    public static float CalculateAttrValueAdditive(float baseValue, ValueType valueType, float value) =>
        valueType == ValueType.Rate ? baseValue * value : value;

    /// <summary>Gathers the effects of a bullet for hits without an own start, and gives a copy with its modifiers applied.</summary>
    public BattleBulletArgs InitData(BattleBulletArgs bulletAttrData)
    {
        Current.Gather(bulletAttrData.listHitArgs);
        BattleBulletArgs record = bulletAttrData.Clone();
        HitResolution.Modify(record, bulletAttrData.listModiferArgs);
        return record;
    }

    /// <param name="needInit">Gathers the bullet's effects; otherwise those of the hit that is going on are used.</param>
    /// <param name="isHitByPos">The hit is part of one at a point, which has its zones, relaunches and spawns already.</param>
    /// <param name="ignoreDeath">Abilities and spores also act on the dying.</param>
    public void DoHit(BattleBulletArgs battleBulletArgs, IBattleActor target, Vector2 hitPos, Vector2 hitDir,
        bool needInit, bool isHitByPos, bool applyDamage, bool ignoreDeath)
    {
        if (!ignoreDeath && IBattleActor.IsUntouchable(target)) return;
        if (!needInit)
        {
            Resolve(Current, battleBulletArgs, target, hitPos, hitDir, isHitByPos, applyDamage);
            return;
        }
        HitResolution resolution = Enter();
        try
        {
            Resolve(resolution, resolution.Begin(battleBulletArgs), target, hitPos, hitDir, isHitByPos, applyDamage);
        }
        finally
        {
            depth--;
        }
    }

    /// <summary>Hits a point: what belongs to the place happens once, then everyone around it is hit.</summary>
    public void DoHitByPos(BattleBulletArgs bulletAttrData, Vector2 pos)
    {
        HitResolution resolution = Enter();
        try
        {
            BattleBulletArgs record = resolution.Begin(bulletAttrData);
            foreach (string name in resolution.listBattleEffectByPosKeys)
            {
                if (Find(GameData.allBattleEffect, name, "found for BattleEffect") is { } row) HitBattleEffectSystem.Instance.OnBattleEffectByPos(row, record, pos);
            }
            foreach (string name in resolution.listHitZoneArgs)
            {
                if (Find(GameData.allHitZone, name, "for Zone") is { } row) HitZoneEffectSystem.Instance.OnZone(row, pos, record);
            }
            using var targets = new Borrowed<IBattleActor>();
            BattleActorScanSystem.Instance.GetEffectedActor(
                targets.List, pos, record.effectRange, TargetingType.Random, record.hitTeamType, -1, 0, record.attackLayer);
            foreach (string name in resolution.listHitRelaunchArgs)
            {
                if (Find(GameData.allHitRelaunch, name, "found for Relaunch Effect") is { allowRelaunchOnPosition: true } row)
                {
                    HitRelaunchEffectSystem.Instance.OnRelaunch(row, pos, record, targets.List);
                }
            }
            foreach (IBattleActor actor in targets.List)
            {
                if (!HitValidation(record.hitTeamType, actor)) continue;
                DoHit(record, actor, actor.GetHitPos(pos), (actor.aimCenter - pos).Normalized(), false, true, true, false);
            }
        }
        finally
        {
            depth--;
        }
    }

    /// <summary>Serves the player's base; it deals no damage.</summary>
    public void DoHitCastle(BattleBulletArgs bulletAttrData, Vector2 pos)
    {
        HitResolution resolution = Enter();
        try
        {
            BattleBulletArgs record = resolution.Begin(bulletAttrData);
            foreach (string name in resolution.listHitTriggerArgs)
            {
                if (Find(GameData.allHitTrigger, name, "found for trigger") is { } row) HitTriggerEffectSystem.Instance.OnTriggerCastle(row, record);
            }
            foreach (string name in resolution.listHitZoneArgs)
            {
                if (Find(GameData.allHitZone, name, "found for zone") is { } row) HitZoneEffectSystem.Instance.OnZone(row, CastleZonePosition, record);
            }
            foreach (string name in resolution.listHitSurroundAgrs)
            {
                if (Find(GameData.allHitSurround, name, "found for Surround") is { } row) HitSurroundEffectSystem.Instance.OnSurroundByPos(row, pos, record);
            }
            foreach (string name in resolution.listSporeArgs)
            {
                if (Find(GameData.allSpore, name, "found for Spore") is { } row) SporeEffectSystem.Instance.OnSporeByCastle(row, record);
            }
        }
        finally
        {
            depth--;
        }
    }

    private HitResolution Enter()
    {
        depth++;
        if (depth == resolutions.Count) resolutions.Add(new HitResolution());
        return resolutions[depth];
    }

    private static T? Find<T>(Dictionary<string, T> rows, string name, string complaint) where T : class
    {
        if (rows.TryGetValue(name, out T? row)) return row;
        Log.Error($"No {name} {complaint}");
        return null;
    }
}
