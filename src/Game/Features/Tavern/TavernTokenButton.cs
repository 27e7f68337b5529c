namespace Gridhold;

/// <summary>The way to more tavern tokens, at their counter in the header.</summary>
public sealed class TavernTokenButton : Component
{
    private void OnBuyToken() => TavernSystem.Instance.OnBuyToken();
}
