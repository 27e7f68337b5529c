namespace Gridhold.Engine;

/// <summary>Checks the addresses of services that come from a configuration.</summary>
public static class ServiceAddress
{
    /// <summary>
    /// The address with a closing slash, or <paramref name="inside"/> if it is empty or can't be trusted: what players send
    /// travels only where nobody on the way reads or changes it, or within this machine.
    /// </summary>
    public static string Complete(string address, string inside)
    {
        if (address.Length == 0) return inside;
        if (Uri.TryCreate(address, UriKind.Absolute, out Uri? uri) && (uri.Scheme == Uri.UriSchemeHttps || (uri.Scheme == Uri.UriSchemeHttp && uri.IsLoopback)))
        {
            return address.TrimEnd('/') + "/";
        }
        Log.Error($"A service's address must begin with https: {address}");
        return inside;
    }
}
