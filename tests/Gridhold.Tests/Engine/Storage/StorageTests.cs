/*
 * Checks that saved texts survive broken writes, unreadable files and failing disks. Most tests
 * use a MemoryStorage, whose PowerLeft limits how much can still be written before it fails; a new
 * MemoryStorage built on another one sees only what reached that disk, as a restarted program
 * would. Load hands the text to Parse and falls back to the copy before it when Parse throws. The
 * last tests use real temporary folders and delete them again.
 */
namespace Gridhold.Tests;

public sealed class StorageTests : GameTest
{
    [Fact]
    public void A_write_that_breaks_off_anywhere_leaves_the_old_or_the_new_text()
    {
        const string Old = "{ \"gold\": 1 }", New = "{ \"gold\": 22 }";
        // Goes a little past the text's length, so the write is cut at each stage and also gets
        // the chance to complete.
        for (int power = 0; power < New.Length + 4; power++)
        {
            var storage = new MemoryStorage();
            storage.Write("save", "{}");
            // The file now has an older copy, "{}". If that turned up after a failed write, the
            // load would have gone back one text too far.
            storage.Write("save", Old);
            storage.PowerLeft = power;
            Exception? fault = Record.Exception(() => storage.Write("save", New));

            string? found = new MemoryStorage(storage).Load("save", Parse);

            // A write that threw must have changed nothing, and one that returned must have taken
            // effect.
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
        // The broken text is moved, not deleted. Its new name carries the time, which can be
        // compared here only because the tests run on a set clock.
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
        // With no earlier copy to fall back on, the result is null, and the unreadable file no
        // longer stands under its name.
        Assert.False(Files.Exists("save"));
    }

    [Fact]
    public void Later_writes_end_with_the_newest_text()
    {
        // None of these writes is awaited; the queue may skip older texts but must not let one
        // land after a newer one.
        for (int i = 0; i <= 100; i++) Files.WriteLater("save", $"{i}");
        Files.WriteLater("other", "o");
        Files.Flush();

        Assert.Equal("100", Files.Read("save"));
        Assert.Equal("o", Files.Read("other"));
    }

    [Fact]
    public void A_later_write_that_fails_is_told_and_tried_again()
    {
        ExpectError("save couldn't be written");
        Files.Write("save", "old");
        Files.PowerLeft = 1;
        Files.WriteLater("save", "text").Forget();
        Files.Flush();
        // Gives the game time to report the failed write, which ExpectError waits for.
        Run(0.1);
        // The disk has the old text, but nobody shall go on from it.
        Assert.Equal("text", Files.Read("save"));
        Assert.Equal("old", new MemoryStorage(Files).Read("save"));

        Files.PowerLeft = int.MaxValue;
        // The text was kept after the failure, so a second flush writes it without a new
        // WriteLater.
        Files.Flush();
        Assert.Equal("text", new MemoryStorage(Files).Read("save"));
    }

    [Fact]
    public void Texts_that_belong_together_are_kept_together_and_never_put_over_newer_ones()
    {
        var seen = new HashSet<string>();
        for (int power = 0; power < 60; power++)
        {
            var disk = new MemoryStorage();
            disk.Write("a", "1");
            disk.Write("b", "1");
            disk.PowerLeft = power;
            disk.WriteLater(new Dictionary<string, string> { ["a"] = "2", ["b"] = "2" });
            disk.Flush();
            var next = new MemoryStorage(disk);
            // Either both texts are old or both are new. A result of 12 or 21 would mean that the
            // pair was torn apart.
            seen.Add($"{next.Read("a")}{next.Read("b")}");

            // The disk is well again, the same game goes on, and so does the next one.
            disk.PowerLeft = int.MaxValue;
            // Whatever the failure left behind, b must still get its 2, while the pending 2 for a
            // must not replace this newer 3.
            disk.Write("a", "3");
            next = new MemoryStorage(disk);
            Assert.Equal(("3", "2"), (next.Read("a"), next.Read("b")));
        }
        Assert.Equal(["11", "22"], seen.Order());
    }

    [Theory]
    [InlineData("{")]
    [InlineData("null")]
    [InlineData("\0\0")]
    [InlineData("[null]")]
    [InlineData("{\"a\":\"Mg==\"}")]
    public void An_unreadable_pledge_holds_nobody_up(string broken)
    {
        Files.Write("a", "1");
        // The storage looks into this file when it starts. Content it can't use must neither throw
        // nor block reading and writing.
        Files.Write("together.json", broken);
        var next = new MemoryStorage(Files);
        Assert.Equal("1", next.Read("a"));
        next.Write("a", "2");
        Assert.Equal("2", new MemoryStorage(next).Read("a"));
    }

    [Fact]
    public void On_a_protected_disk_the_copy_before_an_unreadable_file_is_used_all_the_same()
    {
        Files.Write("save", "{1}");
        Files.Write("save", "?");
        // The unreadable file can't be moved aside now, and that failure must not keep Load from
        // returning the older copy.
        Files.PowerLeft = 0;
        Assert.Equal("{1}", Files.Load("save", Parse));
    }

    [Fact]
    public void What_is_deleted_stays_deleted_even_if_it_was_still_to_be_written()
    {
        Files.Write("user/save", "1");
        Files.PowerLeft = 0;
        // This text stays pending, as the disk takes nothing. The deletion has to drop it too, or
        // the next flush would bring the file back.
        Files.WriteLater("user/save", "2");
        Files.Flush();
        Files.PowerLeft = int.MaxValue;
        Files.DeleteFolder("user");
        Files.Flush();
        Assert.Empty(new MemoryStorage(Files).List(""));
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
            // The byte order mark is on the disk, but Read leaves it out of the text.
            Assert.Equal([0xEF, 0xBB, 0xBF, (byte)'2'], storage.ReadBytes("user/save"));
            Assert.Equal("1", storage.Read("user/save.bak"));
            // A path that leads out of the root folder is refused.
            Assert.Throws<ArgumentException>(() => storage.Write("../outside", "x"));

            storage.DeleteFolder("user");
            Assert.Empty(storage.List(""));
        }
        finally
        {
            Directory.Delete(root, recursive: true);
        }
    }

    [Fact]
    public void A_folder_belongs_to_one_program_at_a_time()
    {
        string root = Directory.CreateTempSubdirectory("gridhold").FullName;
        try
        {
            using (FolderClaim? first = FolderClaim.Take(root))
            {
                Assert.NotNull(first);
                // While the first claim is held, a second gets null instead of waiting or
                // throwing; disposing the first frees the folder.
                Assert.Null(FolderClaim.Take(root));
            }
            using FolderClaim? next = FolderClaim.Take(root);
            // This claim is disposed at the end of the try block, before the folder is deleted.
            Assert.NotNull(next);
        }
        finally
        {
            Directory.Delete(root, recursive: true);
        }
    }

    /// <summary>
    /// Stands in for a real parser: throwing is how it tells Load that a text is unreadable, and
    /// the empty text fails as well.
    /// </summary>
    private static string? Parse(string text) =>
        text.StartsWith('{') && text.EndsWith('}') ? text : throw new FormatException("That is no record");
}
