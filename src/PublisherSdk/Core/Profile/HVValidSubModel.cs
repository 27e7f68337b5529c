namespace Gridhold.PublisherSdk;

/// <summary>What the store last reported about the subscription.</summary>
public sealed class HVValidSubModel
{
    public int subPaymentState;
    public string productId = "", orderId = "";
    public long ServerTimeMillis, ExpiryTimeMillis;
}
