/*
 * Offers a power update with an empty body, called by Init and on entering Home.
 */
namespace Gridhold;

/// <summary>Rates the player's strength.</summary>
public sealed class PowerSystem : Singleton<PowerSystem>
{
    public void Init() => OnTotalPowerChanged();

    public void OnTotalPowerChanged() { }
}
