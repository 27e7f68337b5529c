using System.IO.Compression;

namespace Gridhold.LocalServices;

/// <summary>Opens what the ranking client has packed, scrambled and signed.</summary>
internal static class SealedRequest
{
    private const int MostBytes = 1 << 16;

    /// <returns>The app that asks, and its encoded message.</returns>
    public static (string App, byte[] Message) Open(HttpCall call)
    {
        string app = Header(call, HVRWebRequestMgr.AppHeader);
        string nonce = Header(call, HVRWebRequestMgr.NonceHeader);
        byte[] body = call.Body ?? [];
        if (body.Length > MostBytes) throw new RequestRefusedException(413, "Too long");
        if (app.Length == 0 || !Guid.TryParseExact(nonce, "D", out _) || Header(call, HVRWebRequestMgr.SignatureHeader) != SignTools.getMD5Byte(body, nonce))
        {
            throw new RequestRefusedException(401, "The signature is wrong");
        }
        byte[] message = SignTools.simple_xor([.. body], app);
        return (app, Header(call, HVRWebRequestMgr.EncodingHeader) == "gzip" ? Unpack(message) : message);
    }

    private static string Header(HttpCall call, string name) => call.Headers.GetValueOrDefault(name) ?? "";

    /// <summary>A few bytes can unpack to gigabytes, so it stops where a plain request would be too long.</summary>
    private static byte[] Unpack(byte[] packed)
    {
        using var gzip = new GZipStream(new MemoryStream(packed), CompressionMode.Decompress);
        byte[] message = new byte[MostBytes + 1];
        int length = gzip.ReadAtLeast(message, message.Length, throwOnEndOfStream: false);
        return length <= MostBytes ? message[..length] : throw new RequestRefusedException(413, "Too long");
    }
}
