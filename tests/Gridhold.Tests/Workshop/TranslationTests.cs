using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Gridhold.Tests;

public sealed class TranslationTests : ContentTest
{
    private const string Texts = "# Of pages.\n[page/a]\nen Wave {0}\nfr Vague {0}\n\n[page/b]\nen Say \"hi\"\\nfriend\n";
    private const string Key = "tr-0123456789";

    private readonly List<JObject> requests = [];
    private readonly Dictionary<string, HttpReply> replies = [];
    private readonly List<string> log = [];
    private string? authorization;

    public TranslationTests()
    {
        Environment.SetEnvironmentVariable(TranslationAccount.AddressVariable, "https://translation.example/");
        Environment.SetEnvironmentVariable(TranslationAccount.KeyVariable, Key);
        Log.Written += Keep;
        Http.Sender = call =>
        {
            Assert.Equal("https://translation.example/v1/chat/completions", call.Url);
            authorization = call.Headers["Authorization"];
            JObject request = JObject.Parse(Encoding.UTF8.GetString(call.Body!));
            requests.Add(request);
            string prompt = (string)request["messages"]![0]!["content"]!;
            string language = replies.Keys.FirstOrDefault(name => prompt.Contains(name, StringComparison.Ordinal), "");
            return Task.FromResult(replies.GetValueOrDefault(language) ?? Answer("???"));
        };
        Author("texts/pages.txt", Texts);
    }

    [Fact]
    public void Gaps_are_filled_and_what_is_there_stays_until_asked()
    {
        replies["德文"] = Answer("Welle {0}\n");
        replies["法文"] = Answer("Vague n° {0}");
        Assert.Equal(0, Translate("page/a", "--lang", "de,fr", "--hint", "of enemies"));
        Assert.Equal(Texts.Replace("en Wave {0}\n", "en Wave {0}\nde Welle {0}\n"), Read());
        Assert.Equal("Bearer " + Key, authorization);
        Assert.Equal("deepseek-chat", (string?)Assert.Single(requests)["model"]);
        Assert.Equal(
            "把英文翻译成 德文，只要返回给简短的答案，不需要任何额外解释: Wave {0} （of enemies，括号内是给你的提示，当英语有多种翻译时候用哪个意思，不需要翻译）",
            (string?)requests[0]["messages"]![0]!["content"]);

        Assert.Equal(0, Translate("page/a", "--lang", "fr", "--overwrite"));
        Assert.Contains("\nde Welle {0}\nfr Vague n° {0}\n\n", Read());
        Assert.EndsWith("Wave {0} ", (string?)requests[1]["messages"]![0]!["content"]);

        replies["日文"] = Answer("「やあ」と\n言って");
        Assert.Equal(0, Translate("page/b", "--lang", "ja"));
        Assert.EndsWith("en Say \"hi\"\\nfriend\nja 「やあ」と\\n言って\n", Read());
        Assert.Equal(2, Translate("--overwrite"));
        Assert.Equal(1, Translate("page/c"));
        Assert.Equal(3, requests.Count);
    }

    [Theory]
    [InlineData(200, "")]
    [InlineData(200, "Welle")]
    [InlineData(200, "Welle {0}\nThat is German.")]
    [InlineData(200, "Welle {0}, wie in: Eine Welle von Feinden rollt auf das Schiff zu")]
    [InlineData(200, null, "请求失败")]
    [InlineData(401, null, "请求失败: HTTP 401")]
    [InlineData(0, null, "请求失败: no way")]
    [InlineData(-1, null, "请求超时")]
    public void A_broken_answer_changes_no_file(int status, string? answer, string? error = null)
    {
        if (error is not null) ExpectError(error);
        replies["德文"] = status switch
        {
            -1 => new HttpReply(0, [], "Request timeout") { IsTimeout = true },
            0 => new HttpReply(0, [], "no way"),
            200 when answer is not null => Answer(answer),
            200 => new HttpReply(200, "<html>"u8.ToArray(), null),
            _ => new HttpReply(status, Encoding.UTF8.GetBytes($"The key {Key} is wrong"), $"HTTP {status}"),
        };
        Assert.Equal(1, Translate("page/a", "--lang", "de"));
        Assert.Equal(Texts, Read());
        Assert.DoesNotContain(log, static line => line.Contains(Key));
    }

    [Theory]
    [InlineData("http://translation.example", Key)]
    [InlineData("translation.example", Key)]
    [InlineData("https://translation.example", "tr-1\nX-More: 1")]
    [InlineData("https://translation.example", "")]
    public void The_key_goes_only_where_it_is_safe(string address, string key)
    {
        string settings = Path.Combine(Content.Root, "translation.json");
        Author("translation.json", JsonConvert.SerializeObject(new { Address = address, Key = key }));
        Environment.SetEnvironmentVariable(TranslationAccount.AddressVariable, null);
        Environment.SetEnvironmentVariable(TranslationAccount.KeyVariable, null);
        (TranslationAccount? account, string fault) = TranslationAccount.Find(settings);
        Assert.Null(account);
        Assert.DoesNotContain("tr-", fault);

        Author("translation.json", JsonConvert.SerializeObject(new { Address = "http://localhost:8080", Key }));
        Assert.Equal(new TranslationAccount("http://localhost:8080", Key), TranslationAccount.Find(settings).Account);
    }

    public override void Dispose()
    {
        Log.Written -= Keep;
        Environment.SetEnvironmentVariable(TranslationAccount.AddressVariable, null);
        Environment.SetEnvironmentVariable(TranslationAccount.KeyVariable, null);
        base.Dispose();
    }

    private static int Translate(params string[] args) => new TranslateVerb().Run(args);

    private static string Read() => File.ReadAllText(Path.Combine(Content.Root, "texts", "pages.txt"));

    private static HttpReply Answer(string text) =>
        new(200, Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(new { id = "1", choices = new[] { new { index = 0, message = new { role = "assistant", content = text } } } })), null);

    private void Keep(LogLevel level, string text) => log.Add(text);
}
