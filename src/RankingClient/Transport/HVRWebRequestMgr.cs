using System.Collections;
using System.IO.Compression;

namespace Gridhold.RankingClient;

/// <summary>Carries requests to the ranking service and its replies back. The operations are in the other files of this class.</summary>
public sealed partial class HVRWebRequestMgr
{
    public const string AppHeader = "x-ass-bid";
    public const string NonceHeader = "x-ass-nid";
    public const string SignatureHeader = "x-ass-sn";
    public const string EncodingHeader = "content-encoding";

    public const int DoneWithoutData = 2001;
    public const int NetworkFailure = 4000;

    private const int LongestPlainBody = 1024;
    private const float Patience = 8f;
    private const string HandlingFailed = "IEWebRequest 网络请求解析异常,请检查回调内操作是否有问题：";

    private Component? monBehaviour;
    private string bundle_id = "";
    private string userId = "";
    private string userGeo = "";
    private bool isInLan;
    private bool isDebug;
    private bool isAway;

    private HVRWebRequestMgr() { }

    public static HVRWebRequestMgr Instance { get; } = new();

    /// <summary>Hears that the service can't be reached: once, until it has answered again.</summary>
    public Action? WentAway { get; set; }

    public void setBundleId(string? bid) => bundle_id = Told("初始化设置当前业务标识id:", bid);

    public void setUserId(string? userid) => userId = Told("初始化设置当前用户id:", userid);

    public void setUserGeo(string? geo) => userGeo = Told("初始化设置当前用户geo:", geo);

    /// <summary>Sets who runs the requests. They end with it, and without it nothing is sent.</summary>
    public void setMonBehaviour(Component? mono)
    {
        Log("初始化设置当前Activity");
        monBehaviour = mono;
        isAway = false;
    }

    public void setInLan(bool inlan)
    {
        Log($"设置是否是国区:{inlan}");
        isInLan = inlan;
    }

    public bool IsInLan() => isInLan;

    public void setDebug(bool boo) => isDebug = boo;

    public bool isDebuggable() => isDebug;

    public void Log(string message)
    {
        if (isDebug) Engine.Log.Info(message);
    }

    public static bool hasGzip(byte[]? s) => s?.Length > LongestPlainBody;

    /// <summary>Packs what is long enough to be worth it.</summary>
    public static byte[]? compress(byte[]? s)
    {
        if (!hasGzip(s)) return s;
        using var packed = new MemoryStream();
        using (var gzip = new GZipStream(packed, CompressionLevel.Optimal)) gzip.Write(s);
        return packed.ToArray();
    }

    /// <summary>One exchange: sends the encoded message at once and hands the reply on when it is there.</summary>
    public IEnumerator IEWebRequest(string url, byte[] bytes, HVRaninSDK.onWebRequestCallback handler)
    {
        string nonce = Guid.NewGuid().ToString();
        byte[] body = SignTools.simple_xor(compress(bytes)!, bundle_id);
        var headers = new Dictionary<string, string>
        {
            [AppHeader] = bundle_id,
            [NonceHeader] = nonce,
            [SignatureHeader] = SignTools.getMD5Byte(body, nonce),
        };
        if (hasGzip(bytes)) headers[EncodingHeader] = "gzip";
        // A signed request could be sent again by whoever reads the log, so neither it nor the reply is written there.
        Log($"bid:{bundle_id} bytes:{body.Length} 是否压缩:{hasGzip(bytes)}");

        Task<HttpReply> exchange = Http.SendAsync(new HttpCall(url) { Method = "POST", Body = body, Headers = headers, Timeout = Patience });
        yield return exchange;
        Receive(url, exchange.Result, handler);
    }

    private void Receive(string url, HttpReply reply, HVRaninSDK.onWebRequestCallback handler)
    {
        NoticeAbsence(reply);
        if (reply.Status != 200)
        {
            Log($" url = {url}，请求错误 = {reply.Error}");
            handler(null, reply.Error, reply.Status == 0 ? NetworkFailure : reply.Status);
            return;
        }
        try
        {
            Log($" url = {url}，请求成功 bytes:{reply.Body.Length}");
            if (reply.Body.Length == 0) handler([], reply.Error, DoneWithoutData);
            else handler(SignTools.simple_xor(reply.Body, bundle_id), reply.Error, 200);
        }
        catch (Exception exception)
        {
            string fault = $"{HandlingFailed}{reply.Error}{exception.Message}{exception.StackTrace}";
            Log(fault);
            handler(null, fault, 200);
        }
    }

    private void NoticeAbsence(HttpReply reply)
    {
        bool wasAway = isAway;
        isAway = reply.Status is 0 or >= 500;
        if (!isAway || wasAway) return;
        Engine.Log.Warning($"The ranking service doesn't answer: {reply.Error}. The game goes on without it");
        WentAway?.Invoke();
    }

    private string Told(string what, string? value)
    {
        Log(what + value);
        return value ?? "";
    }
}
