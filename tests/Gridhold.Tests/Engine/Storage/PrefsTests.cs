/*
 * Checks that preferences reach the storage after a tick, without a shutdown, and that secret ones
 * are unreadable in the file and under another password. StartAgain plays a new program start over
 * the same files.
 */
namespace Gridhold.Tests;

public sealed class PrefsTests : GameTest
{
    [Fact]
    public void Values_outlive_the_program_without_a_clean_exit()
    {
        Prefs.SetInt("sound", -1);
        Prefs.SetFloat("volume", 0.1f);
        Prefs.SetString("loc", "日本語");
        // An empty key is dropped without an error, as Has shows further down.
        Prefs.SetString("", "nowhere");
        Tick();
        StartAgain();

        Assert.Equal(-1, Prefs.GetInt("sound", 1));
        Assert.Equal(0.1f, Prefs.GetFloat("volume"));
        Assert.Equal("日本語", Prefs.GetString("loc"));
        Assert.False(Prefs.Has(""));
        Assert.Equal(7, Prefs.GetInt("absent", 7));

        Prefs.Delete("loc");
        Tick();
        StartAgain();
        Assert.False(Prefs.Has("loc"));
    }

    [Fact]
    public void Secrets_are_read_with_their_password_only()
    {
        SecretPrefs.Open("password", "salt");
        SecretPrefs.SetString("token", "bearer of news");
        Tick();
        Files.Flush();

        Assert.Equal("bearer of news", SecretPrefs.GetString("token"));
        Assert.DoesNotContain("bearer", Files.Read("prefs.json"));

        // A wrong password doesn't throw; the value counts as absent and the default is returned.
        SecretPrefs.Open("another", "salt");
        Assert.Equal("none", SecretPrefs.GetString("token", "none"));
    }

    private void StartAgain()
    {
        // Another storage in between makes the preferences forget what they have read.
        Storage.Current = new MemoryStorage();
        // The preferences have to be asked once while the other storage is in place, so the answer
        // itself doesn't matter.
        Prefs.Has("");
        Storage.Current = Files;
    }
}
