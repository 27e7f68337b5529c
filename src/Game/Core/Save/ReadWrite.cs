namespace Gridhold;

/// <summary>The player's files. Saves that follow each other closely are written once, with the last content.</summary>
public static class ReadWrite
{
    public const string UserFolder = "user";

    private const string UserDataPath = UserFolder + "/userdata.json";
    private const string UserBattleDataPath = UserFolder + "/battledata.json";
    private const double Calm = 0.1;

    private static (Storage Storage, string Text)? waiting;
    private static int lastRequest;

    /// <summary>The player's record, or none for a new player. An unreadable file is kept aside and its predecessor read.</summary>
    public static UserData? ReadUserData() => Read<UserData>(UserDataPath);

    /// <summary>
    /// Keeps a copy of the player's file if this record lacks something of it, as after a visit of an older game. The next
    /// save would lose that for good.
    /// </summary>
    public static void KeepWhatIsLost(UserData record)
    {
        if (Storage.Current.Read(UserDataPath) is not { } text || SaveFormat.Covers(record, text)) return;
        Keep(record, text);
        Log.Warning("=== ReadWrite: this game doesn't know all of the player's file, which is kept as it was ===");
    }

    /// <summary>Keeps a record that another one takes the place of.</summary>
    public static void KeepCopy(UserData record) => Keep(record, SaveFormat.Write(record));

    /// <summary>The saved run, if there is one. Where battles are only tried out, it rests untouched.</summary>
    public static UserBattleData? ReadUserBattleData() => GameConfig.main.isBattleSandbox ? null : Read<UserBattleData>(UserBattleDataPath);

    /// <summary>Takes the record as it is now and writes it as soon as nothing newer comes.</summary>
    public static void WriteUserdata(UserData data)
    {
        waiting = (Storage.Current, SaveFormat.Write(data));
        WriteWhenCalm(++lastRequest).Forget();
    }

    public static void WriteUserBattleData(UserBattleData data)
    {
        if (GameConfig.main.isBattleSandbox) return;
        Write(Storage.Current, new() { [UserBattleDataPath] = SaveFormat.Write(data) }).Forget();
        Log.Info("=== ReadWrite: write userbattledata IO ===");
    }

    /// <summary>
    /// Writes the run together with what was saved of the player a moment before: what a battle has brought and the end of
    /// its run can't be parted.
    /// </summary>
    public static void WriteWithUserdata(UserBattleData data)
    {
        Dictionary<string, string> texts = [];
        if (!GameConfig.main.isBattleSandbox) texts[UserBattleDataPath] = SaveFormat.Write(data);
        if (waiting is var (_, player)) texts[UserDataPath] = player;
        waiting = null;
        Write(Storage.Current, texts).Forget();
        Storage.Current.Flush();
        Log.Info("=== ReadWrite: write userdata and userbattledata IO ===");
    }

    /// <summary>
    /// Writes the settings together with what was saved of the player a moment before. The publisher's services note among
    /// them what is paid and not yet granted, and that can't be parted from the player's goods.
    /// </summary>
    public static Task WriteWithSettings(Storage storage, Dictionary<string, string> texts)
    {
        if (waiting is var (place, player) && place == storage)
        {
            texts[UserDataPath] = player;
            waiting = null;
        }
        return Write(storage, texts);
    }

    /// <summary>Returns when everything is on the disk. Belongs before whatever might end the program.</summary>
    public static void Flush()
    {
        WriteWaiting();
        Storage.Current.Flush();
    }

    /// <summary>Forgets the player, also what was still to be written.</summary>
    public static void DeleteUserData()
    {
        waiting = null;
        try
        {
            Storage.Current.DeleteFolder(UserFolder);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Exception(exception, "=== ReadWrite: the player's files can't be deleted ===");
        }
    }

    /// <summary>The text of a level map, or none.</summary>
    public static async Task<string?> ReadDataAsync(string mapName)
    {
        LoadHandle<TextAsset> handle = Assets.Load<TextAsset>(mapName);
        string? text = (await handle.Task)?.Text;
        handle.Release();
        return text;
    }

    private static T? Read<T>(string path) where T : class
    {
        T? record = Storage.Current.Load(path, SaveFormat.Read<T>);
        if (record is null) Log.Info($"=== ReadWrite: not file found in path: {path}===");
        return record;
    }

    private static void Keep(UserData record, string text) =>
        Write(Storage.Current, new() { [$"{UserDataPath}.kept-{record.userAccount.saveTime}"] = text }).Forget();

    private static async Task WriteWhenCalm(int request)
    {
        await Delay.Real(Calm);
        if (request == lastRequest) WriteWaiting();
    }

    private static void WriteWaiting()
    {
        if (waiting is not var (storage, text)) return;
        waiting = null;
        Write(storage, new() { [UserDataPath] = text }).Forget();
        Log.Info("=== ReadWrite: write userdata IO ===");
    }

    /// <summary>The storage keeps what it can't write and tries again. The player is told, for the disk may need a hand.</summary>
    private static async Task Write(Storage storage, Dictionary<string, string> texts)
    {
        try
        {
            await storage.WriteLater(texts, byteOrderMark: true);
        }
        catch (IOException exception)
        {
            Log.Exception(exception, "=== ReadWrite: the player's progress couldn't be saved ===");
            EventManager.TriggerEvent(EventNameSave.EVENT_SAVE_FAILED);
        }
    }
}
