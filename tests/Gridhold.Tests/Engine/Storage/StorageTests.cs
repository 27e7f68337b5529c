namespace Gridhold.Tests;

public sealed class StorageTests : GameTest
{
    [Fact]
    public void A_write_that_breaks_off_anywhere_leaves_the_old_or_the_new_text()
    {
        const string Old = "{ \"gold\": 1 }", New = "{ \"gold\": 22 }";
        for (int power = 0; power < New.Length + 4; power++)
        {
            var storage = new MemoryStorage();
            storage.Write("save", "{}");
            storage.Write("save", Old);
            storage.PowerLeft = power;
            Exception? fault = Record.Exception(() => storage.Write("save", New));
            storage.PowerLeft = int.MaxValue;

            string? found = storage.Load("save", Parse);

            Assert.Equal(fault is null ? New : Old, found);
        }
    }

    [Theory]
    [InlineData("")]
    [InlineData("{ \"gold\"")]
    [InlineData("\0\0\0\0")]
    public void An_unreadable_file_is_kept_aside_and_the_one_before_it_is_used(string broken)
    {
        Files.Write("user/save", "{1}");
        Files.Write("user/save", broken);

        Assert.Equal("{1}", Files.Load("user/save", Parse));
        Assert.Equal(broken, Files.Read("user/save.corrupt-20300107-120000"));

        Files.Write("user/save", "{2}");
        Assert.Equal("{2}", Files.Load("user/save", Parse));
    }

    [Fact]
    public void Without_a_readable_file_there_is_nothing()
    {
        Assert.Null(Files.Load("save", Parse));
        Files.Write("save", "x");
        Assert.Null(Files.Load("save", Parse));
        Assert.False(Files.Exists("save"));
    }

    [Fact]
    public void Later_writes_end_with_the_newest_text()
    {
        for (int i = 0; i <= 100; i++) Files.WriteLater("save", $"{i}");
        Files.WriteLater("other", "o");
        Files.Flush();

        Assert.Equal("100", Files.Read("save"));
        Assert.Equal("o", Files.Read("other"));
    }

    [Fact]
    public void A_later_write_that_fails_is_told()
    {
        ExpectError("save couldn't be written");
        Files.PowerLeft = 1;
        Files.WriteLater("save", "text").Forget();
        Files.Flush();
        Run(0.1);
    }

    [Fact]
    public void A_folder_on_the_disk_keeps_the_text_and_the_one_before_it()
    {
        string root = Directory.CreateTempSubdirectory("gridhold").FullName;
        try
        {
            var storage = new DiskStorage(root);
            storage.Write("user/save", "1");
            storage.Write("user/save", "2", byteOrderMark: true);

            Assert.Equal(["user/save", "user/save.bak"], storage.List("user"));
            Assert.Equal("2", storage.Read("user/save"));
            Assert.Equal([0xEF, 0xBB, 0xBF, (byte)'2'], storage.ReadBytes("user/save"));
            Assert.Equal("1", storage.Read("user/save.bak"));
            Assert.Throws<ArgumentException>(() => storage.Write("../outside", "x"));

            storage.DeleteFolder("user");
            Assert.Empty(storage.List(""));
        }
        finally
        {
            Directory.Delete(root, recursive: true);
        }
    }

    private static string? Parse(string text) =>
        text.StartsWith('{') && text.EndsWith('}') ? text : throw new FormatException("That is no record");
}
