/*
 * Checks the texts that put a list or a small record into one table cell. Lists are joined with &
 * and records are JSON with ^ for the comma, since a comma would end the cell.
 */
namespace Gridhold.Tests;

public sealed class ListAssetsParserTests
{
    [Fact]
    public void Lists_are_split_at_every_mark()
    {
        Assert.Empty(ListAssetsParser.ParseListedString(""));
        // A mark at the end opens one more, empty item, whereas an empty text has no items.
        Assert.Equal(["x", "y", ""], ListAssetsParser.ParseListedString("x&y&"));
        Assert.Equal([1, 1, 0], ListAssetsParser.ParseListedString("x&y&", item => item.Length));
        Assert.Equal("1&2&3", ListAssetsParser.IEnumerableToListedString([1, 2, 3], number => $"{number}"));
        Assert.Equal("", ListAssetsParser.IEnumerableToListedString([1], _ => ""));
    }

    [Theory]
    [InlineData("{\"x\":1^\"y\":2}")]
    [InlineData("\"{\"\"x\"\":1^\"\"y\"\":2}\"")]
    public void Records_are_read_with_and_without_the_quotes_of_a_spreadsheet(string cell) =>
        Assert.Equal(new Pair(1, 2), ListAssetsParser.DeserializeObject<Pair>(cell));

    [Fact]
    public void Written_records_fit_into_a_cell()
    {
        string cell = ListAssetsParser.SerializeObject(new Pair(1, 2));
        Assert.DoesNotContain(",", cell);
        Assert.Equal(new Pair(1, 2), ListAssetsParser.DeserializeObject<Pair>(cell));
    }

    /// <summary>
    /// A record compares by value, which the equality checks rely on.
    /// </summary>
    private sealed record Pair(int x, int y);
}
