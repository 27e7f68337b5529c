using System.Globalization;

namespace Gridhold;

/// <summary>The game's one way to what is sold for money.</summary>
public abstract class IAPControl : Singleton<IAPControl>
{
    /// <summary>What each product gives when its payment comes through after nobody waits for it any more.</summary>
    protected readonly Dictionary<string, Action> lateGoods = [];

    public abstract void Init();

    /// <summary>Buys a product that can be bought again. Once it is paid, <paramref name="callbackSucceed"/> has to count and grant it before it returns.</summary>
    public virtual void OnPurchaseConsumable(string productID, Action? callbackSucceed, Action? callbackFailed) { }

    public abstract string GetLocalPriceString(string productID);

    public virtual void OnRestorePurchase() { }

    /// <summary>Whoever sells a product says once, at the start, how it is granted without its page.</summary>
    public void SetLateGoods(string productID, Action grant) => lateGoods[productID] = grant;

    /// <summary>Everybody who sells something is there: late payments can be told now.</summary>
    public virtual void OnSellersReady() { }

    /// <summary>A price of the tables as the player writes it.</summary>
    public static string Written(string price) => price.Replace(".", Localizer.Numbers.NumberDecimalSeparator, StringComparison.Ordinal);

    protected static string PriceText(string productID) => GameData.allIap.dictIapData[productID].priceUSD.ToString(CultureInfo.InvariantCulture);
}
