/*
 * Turns the text cell of a battle effect into a typed parameter object, with the effect type
 * deciding how the text is read. Init does this once both the type and the cell are filled. Resize
 * and Teleport take a bare number, AddAbility a list of names, and the other kinds a serialized
 * object.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>A row of "battleeffect_data": an effect that changes who takes part in the battle, and how.</summary>
public sealed class BattleEffectArgs
{
    public BattleEffectType _battleEffectType;
    public string effectKey = "";

    [Ref(typeof(VFXAsset))]
    public string vfxName = "";

    public string _effectParam = "";

    public IBattleEffectParam? battleEffectParam { get; set; }

    /// <summary>
    /// A value without an arm here gives null and its cell goes unread, so a new effect type needs
    /// its own arm.
    /// </summary>
    public void Init() => battleEffectParam = _battleEffectType switch
    {
        BattleEffectType.SpawnActor => ListAssetsParser.DeserializeObject<BattleEffectParam_Spawn>(_effectParam),
        BattleEffectType.Resize => new BattleEffectParam_Resize { scaleIncrease = Number },
        BattleEffectType.AddAbility => new BattleEffectParam_AddAbility { abilities = [.. ListAssetsParser.ParseListedString(_effectParam)] },
        BattleEffectType.Launch => new BattleEffectParam_Launch { unitLaunchArgs = ListAssetsParser.DeserializeObject<UnitLaunchArgs>(_effectParam) },
        BattleEffectType.Teleport => new BattleEffectParam_Teleport { teleportRadius = Number },
        BattleEffectType.Windup => ListAssetsParser.DeserializeObject<BattleEffectParam_Windup>(_effectParam),
        _ => null,
    };

    /// <summary>
    /// The invariant culture makes "1.5" read alike on every machine; text that is no number throws
    /// out of Init.
    /// </summary>
    private float Number => float.Parse(_effectParam, CultureInfo.InvariantCulture);
}

public enum BattleEffectType
{
    SpawnActor = 0,
    Resize = 1,
    AddAbility = 2,
    Launch = 3,
    Teleport = 4,
    Windup = 5,
}
