/*
 * Takes an operation from its checked arguments to the game's callback. GeoOrDefault and
 * UserOrDefault fill gaps first, IsRefused answers at once if something is still missing, and
 * otherwise Ask or Tell gives the message to Send with a handler that turns the returned bytes and
 * code into an answer.
 */
namespace Gridhold.RankingClient;

/// <summary>What all operations share: defaults, checks, sending, and reading the reply.</summary>
public sealed partial class HVRWebRequestMgr
{
    private delegate void Answer<in T>(bool isSuccess, int code, string? message, T? result) where T : class;

    private string GeoOrDefault(string? geo) => string.IsNullOrEmpty(geo) ? userGeo : geo;

    private string UserOrDefault(string? user) => string.IsNullOrEmpty(user) ? userId : user;

    /// <summary>
    /// The app's id is checked first, then the needs in the caller's order, so that order decides
    /// which code is reported. True means that the answer has been given and the caller must
    /// return.
    /// </summary>
    private bool IsRefused<T>(Answer<T> answer, params ReadOnlySpan<(bool IsThere, MissingArgument Otherwise)> needs) where T : class
    {
        if (MissingArgument.First([(bundle_id.Length > 0, MissingArgument.App), .. needs]) is not { } missing) return false;
        Log($"参数不能为空 {missing.Message}");
        answer(false, missing.Code, missing.Message, null);
        return true;
    }

    /// <summary>Asks for a reply that is read into a result.</summary>
    /// <param name="name">Stands in the messages of those operations that have messages of their own.</param>
    private void Ask<TReply, TResult>(string url, IMessage request, MessageParser<TReply> parser, Func<TReply, TResult> read, Answer<TResult> answer, string? name = null)
        where TReply : IMessage<TReply>
        where TResult : class => Send(url, request, (bytes, error, code) =>
    {
        if (bytes is null)
        {
            answer(false, code, name is null ? error : $"{name} error :{error}{code}", null);
            return;
        }
        // This has to come before parsing: an empty body parses into an empty message, and the
        // game would get an empty list instead of the null that marks missing data.
        if (code == DoneWithoutData)
        {
            answer(true, code, "http sucess", null);
            return;
        }
        try
        {
            answer(true, code, name is null ? error : $"{name} sucess", read(parser.ParseFrom(bytes)));
        }
        catch (Exception exception)
        {
            string fault = exception.Message + exception.StackTrace;
            Log(fault);
            // An unreadable reply shares the code 204 with a missing ranking_id; the text tells
            // them apart.
            answer(false, MissingArgument.Ranking.Code, fault, null);
        }
    });

    /// <summary>Sends what needs no more than a yes.</summary>
    private void Tell(string url, IMessage request, Answer<object> answer) => Send(url, request, (bytes, error, code) =>
        answer(bytes is not null, code, code == DoneWithoutData ? "http sucess" : error, null));

    private void Send(string url, IMessage request, HVRaninSDK.onWebRequestCallback handler)
    {
        Log($" {request.Descriptor.Name} {url}");
        // Without a living component the handler isn't called either.
        if (Lifetime.Alive(monBehaviour)) monBehaviour.StartRoutine(IEWebRequest(url, request.ToByteArray(), handler));
    }
}
