/*
 * Shows one feature's name and hands a click on to the popup that Init was given. Init has to come
 * before the first click, since both fields are null until then.
 */
namespace Gridhold;

/// <summary>A feature that developers may unlock.</summary>
public sealed class FeatureBtnView : Component
{
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly SceneObject objTick = null!;

    private FeatureData featureData = null!;
    private PopupFeatureForceUnlock popup = null!;

    public void Init(FeatureData featureData, PopupFeatureForceUnlock popup)
    {
        this.featureData = featureData;
        this.popup = popup;
        textName.Text = LocalizationUtility.GetLocalization(featureData.displayName);
        objTick.Active = false;
    }

    private void OnClick()
    {
        popup.OnClickFeatureBtn(featureData.featureType);
        // The tick stays after the click; only another Init takes it away.
        objTick.Active = true;
    }
}
