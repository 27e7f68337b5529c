using System.Globalization;

namespace Gridhold;

/// <summary>For each price in "all_iap" the publisher must have a product to sell.</summary>
internal sealed class PriceCheck : ContentCheck
{
    public override int Order => 21;

    public override void Run(Action<string> fault)
    {
        foreach (ContentRow row in RowSets.Rows(typeof(IapData)))
        {
            string price = ((IapData)row.Row).priceUSD.ToString(CultureInfo.InvariantCulture);
            if (HVOPStrategy.Instance.GetBuyID(nameof(HVCOPSStyle.inApp), price) is null) fault($"{row.File}(1): {row.Key}: there is no product for {price} in content/strategy");
        }
    }
}
