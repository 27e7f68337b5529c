/*
 * Opens the live promotions of the type given to Init; the empty name makes the popup begin with
 * the first.
 */
namespace Gridhold;

/// <summary>The way to the live promotions of a type.</summary>
public sealed class PromoEntranceView : Component
{
    [Authored] private readonly Label textName = null!;

    private PromoType promoType;

    public void Init(PromoType type)
    {
        promoType = type;
        // The key ends in the type's name in lower case, so Gear looks up
        // "page/promo/page_promo_gear".
        textName.Text = LocalizationUtility.GetLocalization("page/promo/page_promo_" + type.ToString().ToLowerInvariant());
    }

    private void OnClick() => PromoSystem.Instance.OnPopupPromo(promoType, "");
}
