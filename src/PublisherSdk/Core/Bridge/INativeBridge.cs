namespace Gridhold.PublisherSdk;

/// <summary>
/// The native side: stores, ad networks and all that belongs to a device. What it knows it answers at once. What takes time
/// it tells later, never from inside the call, through <see cref="HelvoSDK.PlatformCallBack"/>.
/// </summary>
public interface INativeBridge
{
    /// <param name="code">What is asked, of <see cref="HInternalCode"/>.</param>
    /// <param name="message">Mostly one text or a JSON object.</param>
    /// <param name="message2">Rarely needed; empty otherwise.</param>
    string Invoke(int code, string message, string message2);
}
