using System.Collections;
using System.Reflection;

namespace Gridhold;

/// <summary>The player's record, from the file and back.</summary>
public static partial class GameData
{
    private static bool isHoldingSaves;

    public static void InitUserdata()
    {
        userData = Complete(ReadWrite.ReadUserData());
        userData.OnCheckExpiredData();
        ReadWrite.KeepWhatIsLost(userData);
    }

    /// <summary>The record with everything that this game expects in one; a new player's without any.</summary>
    public static UserData Complete(UserData? saved)
    {
        var fresh = new UserData();
        fresh.Init();
        if (saved is null) return fresh;
        DropNothings(saved);
        UserData record = MergeUserData(saved, fresh);
        record.Fit();
        return record;
    }

    /// <summary>
    /// Fills the gaps of a record that an older game wrote: missing parts, and missing texts, lists and records within a
    /// part. What is there stays as it is.
    /// </summary>
    public static UserData MergeUserData(UserData savedUserData, UserData defaultUserData)
    {
        var merged = new UserData();
        foreach (FieldInfo field in FieldsOf(typeof(UserData)))
        {
            object standard = field.GetValue(defaultUserData)!;
            object? saved = field.GetValue(savedUserData);
            if (saved is not null)
            {
                foreach (FieldInfo member in FieldsOf(field.FieldType))
                {
                    if (member.GetValue(saved) is null) member.SetValue(saved, member.GetValue(standard));
                }
            }
            field.SetValue(merged, saved ?? standard);
        }
        return merged;
    }

    /// <summary>
    /// Nothing is saved until <see cref="ReleaseSaves"/>. A save says until when the time away has been counted, and at the
    /// start it is added one part after another.
    /// </summary>
    public static void HoldSaves() => isHoldingSaves = true;

    public static void ReleaseSaves()
    {
        isHoldingSaves = false;
        OnSave();
    }

    public static void OnSave()
    {
        if (isHoldingSaves) return;
        userData.userAccount.saveTime = TimeManager.Instance.GetCurrentTimeSpan();
        ReadWrite.WriteUserdata(userData);
    }

    /// <summary>Takes out the entries of lists and maps that are none. Nobody who reads them expects one.</summary>
    private static void DropNothings(object? record)
    {
        switch (record)
        {
            case null or string or ValueType:
                return;
            case IDictionary map:
                foreach (object key in map.Keys.Cast<object>().Where(key => map[key] is null).ToArray()) map.Remove(key);
                foreach (object entry in map.Values) DropNothings(entry);
                return;
            case IList list:
                while (list.Contains(null)) list.Remove(null);
                foreach (object entry in list) DropNothings(entry);
                return;
            default:
                foreach (FieldInfo field in FieldsOf(record.GetType())) DropNothings(field.GetValue(record));
                return;
        }
    }

    private static FieldInfo[] FieldsOf(Type type) => type.GetFields(BindingFlags.Public | BindingFlags.Instance);
}
