/*
 * Checks the SDK's clock, which asks a web service for the time once and then counts on by itself,
 * and the online minutes and days away that are reckoned with it. The constructor sets the address
 * and a sender that records each URL and gives the current reply. A question before the answer
 * returns 0 and sends the request; the answer arrives with the next Tick.
 */
using Gridhold.PublisherSdk;

namespace Gridhold.Tests.PublisherSdk;

public sealed class TimeTests : LiveOpsTest
{
    private readonly List<string> asked = [];
    private HttpReply reply = new(200, "2031-05-01 10:00:00"u8.ToArray(), null);

    public TimeTests()
    {
        HVUTime.Address = "https://time.example.org";
        // Reads the field at each call, so a test can still exchange the reply after the
        // constructor has run.
        Http.Sender = call =>
        {
            asked.Add(call.Url);
            return Task.FromResult(reply);
        };
    }

    [Fact]
    public void The_time_comes_from_the_service_and_ignores_the_devices_clock()
    {
        Assert.Equal(0, HVUTime.Instance.GetUTCTime());
        Tick();
        // The device jumps to 2099, yet only the 8 seconds slept are added to the service's
        // 10:00:00.
        Clock.Source = static () => new DateTime(2099, 1, 1);
        MainLoop.Sleep(8);

        Assert.Equal("2031-05-01 10:00:08", HVUTime.TimestampToDateString(HVUTime.Instance.GetUTCTime()));
        Assert.Single(asked);
    }

    /// <summary>
    /// A page that is no date, a date with an error status and no reply at all each leave the time
    /// unknown, so two questions make two requests.
    /// </summary>
    [Theory]
    [InlineData(200, "<html>Please log in</html>")]
    [InlineData(500, "2031-05-01 10:00:00")]
    [InlineData(0, "")]
    public void Without_an_answer_the_next_question_asks_again(int status, string body)
    {
        reply = new HttpReply(status, System.Text.Encoding.UTF8.GetBytes(body), null);
        for (int i = 0; i < 2; i++)
        {
            Assert.Equal(0, HVUTime.Instance.GetLocalTime());
            Tick();
        }
        Assert.Equal(2, asked.Count);
    }

    [Fact]
    public void Without_an_address_nothing_leaves_the_machine()
    {
        HVUTime.Address = "";
        KnowTime();

        Assert.Equal(Clock.UnixSeconds, HVUTime.Instance.GetUTCTime());
        Assert.Empty(asked);
    }

    [Fact]
    public void Whole_minutes_online_are_booked()
    {
        HVUTime.Instance.StartOnLineTime();
        // 119 seconds hold one whole minute, the rest is dropped, and the second stop books
        // nothing more.
        MainLoop.Sleep(119);
        HVUTime.Instance.StopOnLineTime();
        HVUTime.Instance.StopOnLineTime();
        Assert.Equal((1, 1), (User.u_online_times, User.today_online_times));
    }

    [Fact]
    public void Days_away_are_counted_from_the_last_visit()
    {
        // From 28 April to 1 May are 3 days; subtracting the two numbers as they stand would give
        // 73.
        User.m_LastOpenData = 20310428;
        HVUTime.Instance.Init();
        Tick();
        Assert.Equal((3, 20310501), (User.u_day_gap, User.m_LastOpenData));
    }

    public override void Dispose()
    {
        HVUTime.Address = "";
        base.Dispose();
    }
}
