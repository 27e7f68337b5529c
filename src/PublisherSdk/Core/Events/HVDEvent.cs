namespace Gridhold.PublisherSdk;

/// <summary>
/// Reports what happens in the game. Every event takes along what is known about the player, waits in a queue and leaves when
/// its turn comes; the strategy looks at it too.
/// </summary>
public sealed partial class HVDEvent : SdkService<HVDEvent>
{
    /// <summary>Seconds between two messages, so that a busy moment of the game stays smooth.</summary>
    private const double PACE = 0.15;

    private readonly Queue<(EnumEvent Channel, string Text, Dictionary<string, object>? Parameters)> waiting = [];
    private readonly Queue<Dictionary<string, object>> unjudged = [];
    private readonly Dictionary<string, int> sentProperties = [];
    private string scene = SdkTexts.MainTopic;
    private double nextSend;

    private static HVDUserData Data => HVDUserData.GetInstance();

    public void Init()
    {
        HelvoSDK.CallBack += OnPlatformCallback;
        Data.GetDayLvComplete();
        Data.GetDayLvStart();
        PostUserProperties();
    }

    /// <summary>Runs once each frame.</summary>
    public void UpdateFrame()
    {
        frames.Count(GameTime.Delta);
        if (unjudged.TryDequeue(out Dictionary<string, object>? @event))
        {
            HVOPSEvent.Instance.TrackEvent(@event);
            HVOPSABTest.Instance.ABTest(@event);
        }
        if (waiting.Count == 0 || GameTime.Now < nextSend) return;
        nextSend = GameTime.Now + PACE;
        Send();
    }

    /// <summary>Sends all that waits, before the player leaves.</summary>
    public void SendAllEvent()
    {
        while (waiting.Count > 0) Send();
    }

    public void Enqueue(EnumEvent enumEvent, string token, Dictionary<string, object>? ht = null) => waiting.Enqueue((enumEvent, token, ht));

    /// <summary>Completes an event and puts it into the queue. What the event says itself is never replaced; one that says nothing isn't sent.</summary>
    public void PostGAEvent(Dictionary<string, object> @event, IEnumerable<KeyValuePair<string, object>>? extras = null)
    {
        if (@event.Count == 0) return;
        foreach ((string key, object value) in extras ?? []) @event.TryAdd(key, value);
        if (@event.TryGetValue(EventKeys.UserConfig, out object? config)) Data.current_userConfig = $"{config}";
        PostUserProperties();
        AddWhatIsKnown(@event);
        Enqueue(EnumEvent.GAEVENT, SdkTexts.None, @event);
        unjudged.Enqueue(@event);
    }

    /// <summary>Sends what has changed about the player.</summary>
    public void PostUserProperties()
    {
        Dictionary<string, object> changes = HVDUserAttributeMgr_New.Instance.GetUserAttribute();
        foreach ((string name, int value) in Data.userPropertyDic)
        {
            if (sentProperties.TryGetValue(name, out int sent) && sent == value) continue;
            changes.TryAdd(name, value);
            sentProperties[name] = value;
        }
        if (changes.Count > 0) Enqueue(EnumEvent.USEREVENT, HVUtil.GetJsonByHashtable(changes));
    }

    /// <summary>Sets something about the player that only the game knows. A new name is told at once, a change with the next event.</summary>
    public void setUserProperty(string name, int value)
    {
        bool isNew = Data.userPropertyDic.TryAdd(name, value);
        Data.userPropertyDic[name] = value;
        if (isNew) PostUserProperties();
    }

    /// <summary>Sets what the game has been configured to for this player, if the key says that it is this.</summary>
    public void UpdateUserProperties(string key, string value)
    {
        if (key == EventKeys.UserConfig) Data.current_userConfig = value;
    }

    /// <summary>Tells the attribution service and the analytics at once, without waiting in the queue.</summary>
    public void PostTagEvent(string tag)
    {
        HVUInvoke.Instance._GaAdjustEvent(tag);
        HVUInvoke.Instance._GaFirebaseEvent(tag);
    }

    /// <summary>Writes a line to the log, for trying something out.</summary>
    public void Test(string str) => HVLog.Log_Test(str);

    /// <summary>Where the player is, told with every event.</summary>
    public void C_Scene(string name) => scene = name;

    /// <summary>Builds an event. A parameter that is missing or empty is left out.</summary>
    private static Dictionary<string, object> Event(string name, params ReadOnlySpan<(string Key, object? Value)> parameters)
    {
        var @event = new Dictionary<string, object> { [EventKeys.Name] = name };
        foreach ((string key, object? value) in parameters)
        {
            if (value is not (null or "")) @event[key] = value;
        }
        return @event;
    }

    private void AddWhatIsKnown(Dictionary<string, object> @event)
    {
        HVDUserData data = Data;
        data.GetDay();
        data.GetDayN();
        data.GetCohort();
        data.GetRFM();
        data.InitCommonProperties();
        data.InitAllLvTimesStartPre();
        data.InitAllLvConsumePre();
        @event.TryAdd(EventKeys.Scene, scene);
        @event.TryAdd(nameof(data.u_online_times), data.GetCurrentOnlineTimes());
        @event.TryAdd(nameof(data.today_online_times), data.GetTodayOnlineTime());
        foreach (string name in UserAttributes.WithEveryEvent) @event.TryAdd(name, UserAttributes.Read(data, name));
    }

    private void Send()
    {
        (EnumEvent channel, string text, Dictionary<string, object>? parameters) = waiting.Dequeue();
        switch (channel)
        {
            case EnumEvent.USEREVENT:
                HVUInvoke.Instance._GaUserEvent(text);
                break;
            case EnumEvent.GAEVENT:
                HVUInvoke.Instance._GaEvent(parameters);
                break;
            case EnumEvent.ADJUST:
                HVUInvoke.Instance._GaAdjustEvent_Auto(text);
                break;
            case EnumEvent.ADJUST_PARAMS:
                HVUInvoke.Instance._GaAdjsutCustom(text, parameters);
                break;
            default:
                HVUInvoke.Instance._GaFirebaseEvent(text);
                break;
        }
    }
}
