/*
 * Shows the links to the legal texts that are configured, and passes a wish to delete the account
 * to SettingManager, which asks for confirmation first.
 */
namespace Gridhold;

/// <summary>What happens to the player's data.</summary>
public sealed class SettingViewPrivacy : Component
{
    [Authored] private readonly SceneObject btnPrivacy = null!;
    [Authored] private readonly SceneObject btnTerms = null!;

    public void OnOpen()
    {
        // An empty address hides its button, as OnPrivacy and OnTerms open the address without
        // looking at it.
        btnPrivacy.Active = GameConfig.main.privacyPolicyUrl.Length > 0;
        btnTerms.Active = GameConfig.main.termsOfServiceUrl.Length > 0;
        Object.Active = true;
    }

    public void OnClose() => Object.Active = false;

    private void OnPrivacy() => Device.OpenLink(GameConfig.main.privacyPolicyUrl);

    private void OnTerms() => Device.OpenLink(GameConfig.main.termsOfServiceUrl);

    private void OnDeleteAccount() => SettingManager.Instance.OnDeleteAccount();
}
