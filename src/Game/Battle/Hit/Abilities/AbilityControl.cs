/*
 * Sets up a unit's abilities: Init runs CleanUp first, then passes each key to AddAbility in list
 * order.
 */
namespace Gridhold;

/// <summary>The abilities of one unit.</summary>
public sealed class AbilityControl
{
    public AbilityControl Init(List<string> _abilityKeys, UnitBase _unit)
    {
        CleanUp();
        foreach (string key in _abilityKeys) AddAbility(key);
        return this;
    }

    public void AddAbility(string abilityKey) { }

    public void CleanUp() { }
}
