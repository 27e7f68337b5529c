/*
 * Gives HVOLogin the Apple token and prompt; the base class runs the login and its timeout.
 */
namespace Gridhold.PublisherSdk;

public sealed class HVOAppleLogin : HVOLogin<HVOAppleLogin>
{
    protected override bool WasLoggedIn => HVOAppleLoginNew.Instance.IsLogin();

    protected override string Token => HVOAppleLoginNew.Instance.GetToken();

    protected override void AskProvider(Action<bool> onAnswer) => HVOAppleLoginNew.Ask(onAnswer);
}
