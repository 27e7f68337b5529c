/*
 * Starts the game from player records whose numbers, names and lists have been replaced by odd
 * ones. The first two tests assert nothing themselves: they fail when starting, running or opening
 * a feature throws. Change and Changed call each other to walk a record by reflection and alter it
 * in place, according to the kind named in the test's table. The last test takes a chapter past
 * the end through start, save and reading back.
 */
using System.Collections;
using System.Reflection;

namespace Gridhold.Tests;

/// <summary>Records that no game of today would write: newer ones, edited ones, damaged ones.</summary>
public sealed class StrangeRecordTests : UiTest
{
    [Theory]
    [InlineData("zero")]
    [InlineData("-1")]
    [InlineData("max")]
    [InlineData("min")]
    [InlineData("empty lists")]
    [InlineData("null entries")]
    [InlineData("unknown names")]
    public void It_opens_whatever_it_holds(string kind)
    {
        StartToHome(change: player => Change(player, kind));
        Run(3);
    }

    [Theory]
    [InlineData("zero")]
    [InlineData("max")]
    [InlineData("min")]
    [InlineData("empty lists")]
    [InlineData("null entries")]
    [InlineData("unknown names")]
    public void So_does_everything_in_it_that_a_player_has_visited(string kind)
    {
        StartToHome(change: static player => (player.userProgress.normalProgress.chapter, player.userProgress.normalProgress.level) = (7, 5));
        VisitFeatures();
        // The record that the visits have filled must be fetched before the second start puts
        // another one in its place.
        UserData played = GameData.userData;
        StartToHome(change: player =>
        {
            // Without the progress most features would be closed.
            UserProgress progress = played.userProgress;
            // For the time of the change, the new player's progress takes the place of the visited
            // one. Change therefore spoils an object that the copy below throws away, and the real
            // progress comes back untouched.
            played.userProgress = player.userProgress;
            Change(played, kind);
            played.userProgress = progress;
            // The callback can only alter the record it is given, not replace it, so each field of
            // the visited record is copied into it.
            foreach (FieldInfo part in typeof(UserData).GetFields()) part.SetValue(player, part.GetValue(played));
        });
        VisitFeatures();
    }

    [Fact]
    public void Who_comes_from_a_chapter_beyond_the_last_stands_at_the_end_and_loses_nothing_for_good()
    {
        StartToHome(change: static player =>
        {
            (player.userProgress.normalProgress.chapter, player.userProgress.normalProgress.level) = (99, 3);
            // The save time becomes the ending of the kept file's name, userdata.json.kept-1234,
            // which is read at the end.
            player.userAccount.saveTime = 1234;
        });
        int last = GameData.AllChapter.Keys.Max();
        ProgressData progress = GameData.userData.userProgress.normalProgress;
        // Chapter 99, level 3 becomes the last chapter at its highest level, ready to unlock the
        // next sector.
        Assert.Equal((last, GameData.AllChapter[last].totalLevel, true), (progress.chapter, progress.level, progress.isReadyToUnlockSector));
        GameData.OnSave();
        ReadWrite.Flush();
        Assert.Equal(last, ReadWrite.ReadUserData()!.userProgress.normalProgress.chapter);
        Assert.Equal(99, SaveFormat.Read<UserData>(Files.Read("user/userdata.json.kept-1234")!)!.userProgress.normalProgress.chapter);
    }

    private void VisitFeatures()
    {
        // Where is lazy, so whether a feature is unlocked is asked when its turn comes, after the
        // earlier ones have been visited.
        foreach (FeatureType feature in Enum.GetValues<FeatureType>().Where(FeatureHandler.HasAction).Where(GlobalFeatureData.CheckIsUnlock))
        {
            new FeatureHandler { feature = feature }.OnFeature();
            Run(0.5);
            for (int i = 0; i < 6 && !UIMain.Instance.CheckIsNoActiveUI(); i++)
            {
                Player.Press(KeyCode.Escape);
                Run(0.4);
            }
        }
    }

    /// <summary>Changes every value below an object that can hold such a thing.</summary>
    private static void Change(object record, string kind)
    {
        foreach (FieldInfo field in record.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance))
        {
            if (field.Name == nameof(UserProgress.isFirstGame)) continue;
            object? value = field.GetValue(record);
            field.SetValue(record, Changed(value, field.FieldType, kind));
        }
    }

    /// <summary>
    /// Gives back the value to store: a new one for numbers and strings, the same object for maps,
    /// lists and records, which are changed in place. The declared type is passed along because the
    /// element types are read from its generic arguments, so a map or list must be declared as a
    /// generic type.
    /// </summary>
    private static object? Changed(object? value, Type type, string kind)
    {
        switch (value)
        {
            case int: return kind switch { "zero" => 0, "-1" => -1, "max" => int.MaxValue, "min" => int.MinValue, _ => value };
            case long: return kind switch { "zero" => 0L, "-1" => -1L, "max" => long.MaxValue, "min" => long.MinValue, _ => value };
            case string when kind == "unknown names": return "never_heard_of";
            case IDictionary map:
                // The keys are copied because the loop writes to the map it walks. With "null
                // entries" a map of objects keeps its keys and loses its values, while a map of
                // numbers stays as it is.
                foreach (object key in map.Keys.Cast<object>().ToArray()) map[key] = kind == "null entries" && !type.GenericTypeArguments[1].IsValueType ? null : Changed(map[key], type.GenericTypeArguments[1], kind);
                if (kind == "empty lists") map.Clear();
                if (kind == "unknown names" && type.GenericTypeArguments[0] == typeof(string))
                {
                    Type entry = type.GenericTypeArguments[1];
                    // The unknown key gets a value of the right type: 1, the unknown name, or the
                    // map's first value, which both keys then share. An empty map gets a newly
                    // created one.
                    map["never_heard_of"] = entry == typeof(int) ? 1 : entry == typeof(string) ? "never_heard_of" : map.Values.Cast<object?>().FirstOrDefault() ?? Activator.CreateInstance(entry);
                }
                return map;
            case IList list:
                for (int i = 0; i < list.Count; i++) list[i] = Changed(list[i], type.GenericTypeArguments[0], kind);
                if (kind == "empty lists") list.Clear();
                // Unlike in a map, the entries of a list stay and a null is added behind them: two
                // entries become three.
                if (kind == "null entries" && !type.GenericTypeArguments[0].IsValueType) list.Add(null);
                return list;
            // Booleans, enums and other value types stay as they are. Null has to stop here too,
            // since Change asks the object for its type.
            case null or string or ValueType: return value;
            default:
                // Nested records are walked the same way, so a record must not lead back to
                // itself, or the walk would never end.
                Change(value, kind);
                return value;
        }
    }
}
