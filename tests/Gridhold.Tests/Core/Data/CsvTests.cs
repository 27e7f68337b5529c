/*
 * Feeds small tables to CSVLoader and checks both the values that arrive and the errors that are
 * reported. Load writes a text as the table "rows" and reads it back into a dictionary of Row,
 * keyed by name. What a cell doesn't set keeps the initial value of its field in Row. Errors lists
 * the messages a test expects from the load before it. The constructor puts the loader into the
 * scene, since the tests reach it through its Instance.
 */
namespace Gridhold.Tests;

/// <summary>Tables as people write them, with their mistakes.</summary>
public sealed class CsvTests : ContentTest
{
    public CsvTests() => new SceneObject("csv").AddComponent<CSVLoader>();

    [Theory]
    [InlineData("\n")]
    [InlineData("\r\n")]
    public void Columns_are_found_by_name_in_any_case(string lineEnd)
    {
        Dictionary<string, Row> rows = Load(string.Join(lineEnd, "NAME, number,unknown,share,isOn,rarity,number", "a,9,?,1.5,TRUE,Rare,7", "", "b,,,,,,8"));
        Assert.Equal(["a", "b"], rows.Keys);
        // Two columns are called number, and the last one counts: 7, not 9.
        Assert.Equal(("a", 7, 1.5f, true, Rarity.Rare), (rows["a"].name, rows["a"].number, rows["a"].share, rows["a"].isOn, rows["a"].rarity));
        // Rows are counted as in the file, with the header as 1 and the blank line as 3, so b is
        // row 4.
        Errors("'share' in row 4", "'isOn' in row 4", "'rarity' in row 4");
    }

    [Theory]
    [InlineData("number", " 12 ", 12)]
    [InlineData("number", "1.5", 5)]
    [InlineData("number", "", 5)]
    [InlineData("isOn", "true", 5)]
    [InlineData("isOn", "1", 5)]
    [InlineData("rarity", "2", 5)]
    [InlineData("rarity", "rare", 5)]
    public void A_cell_that_does_not_fit_is_reported_and_leaves_its_field(string column, string cell, int number)
    {
        // These are the only two cells that fit. 1.5 is not rounded to a whole number, 1 is not a
        // yes, and rarity takes neither a number nor a name in the wrong case.
        bool fits = cell is " 12 " or "true";
        Row row = Load($"name,{column}\na,{cell}")["a"];
        Assert.Equal(number, row.number);
        Assert.Equal(cell == "true", row.isOn);
        Assert.Equal(Rarity.Common, row.rarity);
        if (!fits) Errors($"Error parsing field '{column}' in row 2");
    }

    [Fact]
    public void Short_and_long_rows_are_read_as_far_as_they_go()
    {
        Dictionary<string, Row> rows = Load("name,number\na\nb,6,7,8");
        // The missing cell of a leaves the initial 5, and the surplus 7 and 8 of b are dropped.
        Assert.Equal((5, 6), (rows["a"].number, rows["b"].number));
    }

    [Fact]
    public void Of_rows_with_one_key_the_first_stays_and_one_without_is_left_out()
    {
        Dictionary<string, Row> rows = Load("name,number\na,1\na,2\n,3\nb,4");
        Assert.Equal([1, 4], rows.Values.Select(row => row.number));
        Errors("Duplicate key found: a at row 3", "(4): the row has no key");
    }

    [Fact]
    public void A_missing_table_is_empty()
    {
        Assert.Empty(Await(CSVLoader.Instance.LoadCSV<string, Row>("nowhere", row => row.name)));
        Errors("Failed to load CSV file: nowhere", "Failed to load CSV data from nowhere");
    }

    [Fact]
    public void An_empty_table_has_no_rows() => Assert.Empty(Load(""));

    /// <summary>
    /// A reader that followed the culture would take the point in 1234.5 for a thousands mark in
    /// the first case and get 12345.
    /// </summary>
    [Theory]
    [InlineData(",", ".")]
    [InlineData(",", " ")]
    public void Numbers_are_the_same_in_every_country(string point, string thousands) => ForeignCulture.Run(point, thousands, () =>
        Assert.Equal(1234.5f, Load("name,share\na,1234.5")["a"].share));

    [Fact]
    public void Texts_may_hold_commas_between_quotes()
    {
        // The language is part of the file name, so it must be set before the load.
        Prefs.SetString("loc", "fr");
        Author("tables/localization_fr_tips.csv", "key,content\n a ,\"Un, deux\"\n\nb\na,Trois\nc,Quatre,5");
        Dictionary<string, LocalizationArgs> texts = Await(CSVLoader.Instance.LoadLocalization("tips"));
        Assert.Equal([("a", "Un, deux"), ("c", "Quatre")], texts.Values.Select(text => (text.key, text.content)));
        Errors("Invalid CSV format at line 3: b", "Duplicate key found: a");
    }

    private Dictionary<string, Row> Load(string text)
    {
        Author("tables/rows.csv", text);
        return Await(CSVLoader.Instance.LoadCSV<string, Row>("rows", row => row.name));
    }

    private void Errors(params string[] texts)
    {
        foreach (string text in texts) ExpectError(text);
    }

    public sealed class Row
    {
        public string name = "";
        /// <summary>
        /// Starts at 5 and not 0, so that a field left alone can be told from one set to zero.
        /// </summary>
        public int number = 5;
        public float share;
        public bool isOn;
        public Rarity rarity;
    }
}
