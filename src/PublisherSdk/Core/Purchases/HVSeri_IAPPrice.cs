namespace Gridhold.PublisherSdk;

/// <summary>A price as players see it.</summary>
/// <param name="price">What it costs.</param>
/// <param name="parity">What it would cost otherwise, in the same currency.</param>
public sealed record HVSeri_IAPPrice(string price, string parity);
