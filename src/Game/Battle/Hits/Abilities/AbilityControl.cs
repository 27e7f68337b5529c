namespace Gridhold;

/// <summary>The abilities of one unit. It has each of them once.</summary>
public sealed class AbilityControl
{
    private readonly List<AbilityArg> abilityList = [];
    private UnitBase unit = null!;

    public AbilityControl Init(List<string> _abilityKeys, UnitBase _unit)
    {
        CleanUp();
        unit = _unit;
        foreach (string key in _abilityKeys) AddAbility(key);
        return this;
    }

    public void AddAbility(string abilityKey)
    {
        if (string.IsNullOrEmpty(abilityKey))
        {
            Log.Warning("Ability key is null or empty");
            return;
        }
        if (!GameData.allUnitAbility.TryGetValue(abilityKey, out AbilityArg? ability))
        {
            Log.Error($"No ability is named {abilityKey}");
            return;
        }
        if (abilityList.Contains(ability)) return;
        abilityList.Add(ability);
        AbilityExcutionManager.Instance.CreateAbilityExcutioner(ability, unit);
    }

    /// <summary>What the abilities have set going goes on until the wave ends: some act after their unit is gone.</summary>
    public void CleanUp() => abilityList.Clear();
}
