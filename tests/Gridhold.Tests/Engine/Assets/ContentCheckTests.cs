/*
 * Runs the template and reference checks over two small templates and two table rows, and compares
 * the faults they tell with the expected ones. The rows live in the static RowSets, which is
 * therefore cleared before and after.
 */
namespace Gridhold.Tests;

public sealed class ContentCheckTests : ContentTest
{
    [Fact]
    public void Every_marked_field_is_followed_and_each_fault_told_once()
    {
        Author("templates/popup_fine.xml", "<rect/>");
        Author("templates/popup_bad.xml", "<rect>\n<label text='a' colour='x'/><Animator machine='none'/></rect>");
        RowSets.Clear();
        RowSets.Add(typeof(CheckedItem),
        [
            new ContentRow("coin", new CheckedItem { popup = "fine" }, "content/tables/item.csv", 2),
            new ContentRow("gem", new CheckedItem { popup = "gone", parts = [new CheckedPart { item = "coin" }, new CheckedPart { item = "dust" }] }, "content/tables/item.csv", 3),
        ]);
        ExpectError("popup_bad");
        var faults = new List<string>();
        int count = ContentCheck.Run([new TemplateCheck(), new ReferenceCheck()], faults.Add);
        RowSets.Clear();

        Assert.Equal(faults.Count, count);
        Assert.Contains("content/templates/popup_bad.xml(2): A label has no colour", faults);
        Assert.Contains("popup_bad: there is no machine \"none\"", faults);
        Assert.Contains("content/tables/item.csv(3): gem, popup: there is no template popup_gone", faults);
        Assert.Contains("content/tables/item.csv(3): gem, parts.item: there is no CheckedItem dust", faults);
        // Two faults from popup_bad and two from the gem row. The coin row, its template and the
        // part that refers to it add none.
        Assert.Equal(4, faults.Count);
    }

    private sealed class CheckedItem
    {
        /// <summary>
        /// The prefix is put before the value, so "gone" is looked for as popup_gone.
        /// </summary>
        [TemplateRef("popup_")] public string popup = "";
        /// <summary>
        /// Carries no mark itself, yet the check goes into its entries and reports the path as
        /// parts.item.
        /// </summary>
        public List<CheckedPart> parts = [];
    }

    private sealed class CheckedPart
    {
        [Ref(typeof(CheckedItem))] public string item = "";
    }
}
