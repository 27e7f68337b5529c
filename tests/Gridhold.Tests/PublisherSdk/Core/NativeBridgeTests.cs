/*
 * Checks how answers from the native side reach the game: HelvoSDK.PlatformCallBack takes a text
 * apart into code and message, and HVUCallback hands the message to those who registered for the
 * code. The later tests fix what happens when somebody registers or leaves while an answer is
 * being handed out.
 */
using Gridhold.PublisherSdk;

namespace Gridhold.Tests.PublisherSdk;

public sealed class NativeBridgeTests : GameTest
{
    private readonly List<string> heard = [];

    /// <summary>
    /// The code in the text is decimal: 1538 is 0x602. Later commas and percent signs belong to the
    /// message, which may be empty.
    /// </summary>
    [Theory]
    [InlineData("1538,", 0x602, "")]
    [InlineData("289,one,two", 0x121, "one,two")]
    [InlineData("279,a%b,c", 0x117, "a%b,c")]
    public void An_answer_is_a_decimal_code_and_all_behind_the_first_comma(string answer, int code, string text)
    {
        HelvoSDK.CallBack += (type, msg) => heard.Add($"{type}:{msg}");

        HelvoSDK.PlatformCallBack(answer);
        // Null, a text without a comma and a code in hexadecimal are dropped without an exception.
        HelvoSDK.PlatformCallBack(null);
        HelvoSDK.PlatformCallBack("1538");
        HelvoSDK.PlatformCallBack("0x602,text");

        Assert.Equal([$"{code}:{text}"], heard);
    }

    [Fact]
    public void Without_a_native_part_every_question_is_answered_with_nothing() =>
        Assert.Equal("", HelvoSDK.Invoke(HInternalCode.UT_GET_LANGUAGE));

    [Fact]
    public void The_first_answer_goes_to_all_who_wait_and_the_next_to_nobody()
    {
        HVUCallback registry = HVUCallback.Instance;
        registry.AddOnce(1, msg => heard.Add("first " + msg));
        registry.AddOnce(1, msg => heard.Add("second " + msg));
        registry.Init();
        // A second Init changes nothing, and listeners added before the first are heard as well.
        registry.Init();

        RecordingBridge.Tell(1, "a");
        RecordingBridge.Tell(1, "b");

        Assert.Equal(["first a", "second a"], heard);
    }

    [Fact]
    public void Who_asks_anew_during_an_answer_waits_for_the_next()
    {
        HVUCallback registry = HVUCallback.Instance;
        registry.Init();
        // The new listener is added while "a" is being handed out, so it waits for "b". Otherwise
        // it would hear "a" too.
        registry.AddOnce(1, _ => registry.AddOnce(1, msg => heard.Add("anew " + msg)));
        registry.AddOnce(1, msg => heard.Add("second " + msg));

        RecordingBridge.Tell(1, "a");
        RecordingBridge.Tell(1, "b");

        Assert.Equal(["second a", "anew b"], heard);
    }

    [Fact]
    public void Who_joins_during_an_answer_hears_it_unless_the_list_was_dropped_before()
    {
        HVUCallback registry = HVUCallback.Instance;
        registry.Init();
        // Unlike AddOnce, a listener added here joins the round in progress and hears "a".
        registry.AddListener(1, _ => registry.AddListener(1, msg => heard.Add("late " + msg)));
        registry.AddListener(2, _ =>
        {
            // Drops the whole list for this code. The listener added next goes into a new list,
            // misses "b" and hears "c".
            registry.RemoveListener(2);
            registry.AddListener(2, msg => heard.Add("next " + msg));
        });

        RecordingBridge.Tell(1, "a");
        RecordingBridge.Tell(2, "b");
        RecordingBridge.Tell(2, "c");

        Assert.Equal(["late a", "next c"], heard);
    }
}
