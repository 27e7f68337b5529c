using System.Reflection;

namespace Gridhold;

/// <summary>The player's record, from the file and back.</summary>
public static partial class GameData
{
    public static void InitUserdata()
    {
        userData = Complete(ReadWrite.ReadUserData());
        userData.OnCheckExpiredData();
    }

    /// <summary>The record with everything that this game expects in one; a new player's without any.</summary>
    public static UserData Complete(UserData? saved)
    {
        var fresh = new UserData();
        fresh.Init();
        return saved is null ? fresh : MergeUserData(saved, fresh);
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

    public static void OnSave()
    {
        userData.userAccount.saveTime = TimeManager.Instance.GetCurrentTimeSpan();
        ReadWrite.WriteUserdata(userData);
    }

    private static FieldInfo[] FieldsOf(Type type) => type.GetFields(BindingFlags.Public | BindingFlags.Instance);
}
