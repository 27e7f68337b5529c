namespace Gridhold.PublisherSdk;

/// <summary>What the panels for developers tell each other.</summary>
public static class HUICode
{
    public const int EV_OPEN_GLQ = 0x9000;
}
