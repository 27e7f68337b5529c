/*
 * Sends a prompt as a single user message to a chat service and returns the text of the first
 * choice. Connect must run before any request, since it stores the address and key in static
 * fields that SendRequest reads. StartTranslationTask builds the prompt, awaits SendRequest, logs
 * a timeout or failed request, and then calls back either way.
 */
using System.Text;
using Newtonsoft.Json;

namespace Gridhold.Workshop;

/// <summary>Asks a chat service to translate one English text into one language.</summary>
public static class DeepSeekAPI
{
    private const string DEEPSEEK_MODEL = "deepseek-chat";
    private const string Path = "/v1/chat/completions";
    private const float Patience = 30f;

    private static string AIP_URL = "";
    private static string API_KEY = "";

    public static void Connect(TranslationAccount account)
    {
        // Trimming lets the account's address end with a slash or not; it must come without this
        // path.
        AIP_URL = account.Address.TrimEnd('/') + Path;
        API_KEY = account.Key;
    }

    /// <summary>Whatever happens, <paramref name="onSucceed"/> gets a text: the translation, or an empty one.</summary>
    /// <param name="textHint">Which of several meanings is meant. It isn't translated.</param>
    public static async Task StartTranslationTask(string textEnglish, string? textHint, LanguageType language, Action<string> onSucceed)
    {
        Log.Info("=== DeepseekAPI: StartTranslationTask ===");
        string hint = textHint is null ? "" : $"（{textHint}，括号内是给你的提示，当英语有多种翻译时候用哪个意思，不需要翻译）";
        string reply = "";
        try
        {
            reply = await SendRequest($"把英文翻译成 {GetLanguageName(language)}，只要返回给简短的答案，不需要任何额外解释: {textEnglish} {hint}");
            Log.Info("=== DeepseekAPI: response ===" + reply);
        }
        catch (OperationCanceledException)
        {
            Log.Error("请求超时");
        }
        catch (HttpRequestException exception)
        {
            Log.Error("请求失败: " + exception.Message);
        }
        // Stays outside the try, so an exception from the callback faults the returned task
        // instead of being logged as a failed request.
        onSucceed(reply);
    }

    public static async Task<string> SendRequest(string prompt)
    {
        string body = JsonConvert.SerializeObject(new { model = DEEPSEEK_MODEL, messages = new[] { new { role = "user", content = prompt } } });
        HttpReply reply = await Http.SendAsync(new HttpCall(AIP_URL)
        {
            Body = Encoding.UTF8.GetBytes(body),
            Headers = new Dictionary<string, string> { ["Authorization"] = "Bearer " + API_KEY, ["Content-Type"] = "application/json" },
            Timeout = Patience,
        });
        // The timeout is tested first, so that it is logged as one. A refusal that has a status
        // passes both tests and fails below, when Read finds no translation in it.
        if (reply.IsTimeout) throw new OperationCanceledException(reply.Error);
        if (reply.Status == 0) throw new HttpRequestException(reply.Error);
        // A service that refuses may quote the key, so its own words stay out of the log.
        return Read(reply.Text) ?? throw new HttpRequestException($"{reply.Error ?? "HTTP 200"}, and no translation");
    }

    /// <summary>
    /// Gives null for broken JSON, for no choices and for a first choice without message or
    /// content; SendRequest turns that into an exception. Later choices are ignored.
    /// </summary>
    private static string? Read(string reply)
    {
        try
        {
            return JsonConvert.DeserializeObject<DeepseekResponse>(reply) is { choices: [{ message.content: { } text }, ..] } ? text : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>
    /// The names are Chinese because the prompt is. A language without an arm here is asked for as
    /// English, so a new member of LanguageType needs one.
    /// </summary>
    public static string GetLanguageName(LanguageType language) => language switch
    {
        LanguageType.fr => "法文",
        LanguageType.de => "德文",
        LanguageType.pt => "葡萄牙文",
        LanguageType.es => "西班牙文",
        LanguageType.nl => "荷兰文",
        LanguageType.it => "意大利文",
        LanguageType.zhs => "简体中文",
        LanguageType.zht => "繁体中文",
        LanguageType.ja => "日文",
        LanguageType.ko => "韩文",
        LanguageType.th => "泰文",
        LanguageType.ru => "俄文",
        _ => "英语",
    };
}
