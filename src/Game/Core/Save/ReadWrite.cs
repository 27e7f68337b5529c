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
    public static UserData? ReadUserData()
    {
        Storage.Current.FinishTogether();
        return Read<UserData>(UserDataPath);
    }

    public static UserBattleData? ReadUserBattleData() => Read<UserBattleData>(UserBattleDataPath);

    /// <summary>Takes the record as it is now and writes it as soon as nothing newer comes.</summary>
    public static void WriteUserdata(UserData data)
    {
        waiting = (Storage.Current, SaveFormat.Write(data));
        WriteWhenCalm(++lastRequest).Forget();
    }

    public static void WriteUserBattleData(UserBattleData data)
    {
        Storage.Current.WriteLater(UserBattleDataPath, SaveFormat.Write(data), byteOrderMark: true).Forget();
        Log.Info("=== ReadWrite: write userbattledata IO ===");
    }

    /// <summary>
    /// Writes the run together with what was saved of the player a moment before: what a battle has brought and the end of
    /// its run can't be parted.
    /// </summary>
    public static void WriteWithUserdata(UserBattleData data)
    {
        Dictionary<string, string> texts = new() { [UserBattleDataPath] = SaveFormat.Write(data) };
        if (waiting is var (_, player)) texts[UserDataPath] = player;
        waiting = null;
        try
        {
            Storage.Current.WriteTogether(texts, byteOrderMark: true);
            Log.Info("=== ReadWrite: write userdata and userbattledata IO ===");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // A full disk must not keep the player in the battle.
            Log.Exception(exception, "=== ReadWrite: the end of the battle couldn't be saved ===");
        }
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
        Storage.Current.DeleteFolder(UserFolder);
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

    private static async Task WriteWhenCalm(int request)
    {
        await Delay.Real(Calm);
        if (request == lastRequest) WriteWaiting();
    }

    private static void WriteWaiting()
    {
        if (waiting is not var (storage, text)) return;
        waiting = null;
        storage.WriteLater(UserDataPath, text, byteOrderMark: true).Forget();
        Log.Info("=== ReadWrite: write userdata IO ===");
    }
}
