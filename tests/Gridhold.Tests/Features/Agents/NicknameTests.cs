/*
 * Checks the pools that nicknames are drawn from and the names NicknameGenerator makes of them.
 * The pools are read once from the game's own data and shared by all tests, while the constructor
 * hands them to GameData before each test, since the generator is static and takes no pools as
 * arguments. The tests pin the pool sizes, then the number range, the script of each region and
 * the repeatability of names made from a seed.
 */
namespace Gridhold.Tests;

/// <summary>What simulated players are called.</summary>
public sealed class NicknameTests : GameTest
{
    private static readonly NicknamePools pools = Load();

    public NicknameTests() => (GameData.nicknames, GameData.userData) = (pools, new UserData { userServer = new UserServer { initialUserID = 10000 } });

    /// <summary>A pool that grows or shrinks gives everybody another name.</summary>
    [Fact]
    public void The_pools_keep_their_sizes()
    {
        List<string>[] languages =
        [
            pools.languagePool_1, pools.languagePool_2, pools.languagePool_3, pools.languagePool_4, pools.languagePool_5, pools.languagePool_6, pools.languagePool_7,
            pools.languagePool_8, pools.languagePool_9, pools.languagePool_10, pools.languagePool_11, pools.languagePool_12, pools.languagePool_13, pools.languagePool_14,
        ];
        // Counts are compared in the order of the array above, so a failure at the third number
        // means languagePool_3.
        Assert.Equal([197, 100, 98, 100, 50, 103, 106, 65, 109, 114, 118, 55, 52, 53], languages.Select(static pool => pool.Count));
        // Repeated entries count as well: 197 against 196 means languagePool_1 holds one name
        // twice, and removing the double would also change the pool's size.
        Assert.Equal([196, 100, 97, 100, 50, 103, 106, 65, 109, 113, 118, 55, 52, 53], languages.Select(static pool => pool.Distinct().Count()));
        List<string>[] words = [pools.corePool1, pools.corePool2, pools.symbolPool, pools.characterPool, pools.emojiPool];
        Assert.Equal([463, 325, 11, 26, 6], words.Select(static pool => pool.Count));
        Assert.Equal([424, 58, 11, 26, 6], words.Select(static pool => pool.Distinct().Count()));
        Assert.DoesNotContain(languages.Concat(words).SelectMany(static pool => pool), static name => name.Contains('<') || name.Contains('>') || name.Trim().Length == 0);
    }

    [Fact]
    public void Numbers_lie_above_the_players_own()
    {
        // The slice cuts off the two letters "ID". Both bounds are included, so the seed may add 0
        // to 4999 to the initial ID.
        for (int seed = 1; seed < 300; seed++) Assert.InRange(int.Parse(NicknameGenerator.GenerateByInitialUserID(seed, 10000)[2..]), 10000, 14999);
        // At the upper end of int the sum must not wrap to a negative number: 2147483647 plus at
        // most 4999 still begins with 21474.
        Assert.StartsWith("ID21474", NicknameGenerator.GenerateByInitialUserID(1, int.MaxValue), StringComparison.Ordinal);
    }

    [Theory]
    [InlineData(RegionType.JPN, '\u3040', '\u9FFF')]
    [InlineData(RegionType.KOR, '\uAC00', '\uD7A3')]
    [InlineData(RegionType.THA, '\u0E00', '\u0E7F')]
    [InlineData(RegionType.RUS, '\u0400', '\u04FF')]
    [InlineData(RegionType.USA, 'A', 'Z')]
    public void Regions_write_in_their_own_script(RegionType region, char first, char last)
    {
        // Only the first character is checked.
        for (int seed = 1; seed < 100; seed++) Assert.InRange(NicknameGenerator.GenerateByRegion(seed, region)[0], first, last);
    }

    [Fact]
    public void Composed_names_repeat_for_their_seed_and_vary_between_seeds()
    {
        string[] names = [.. Enumerable.Range(100000, 1000).Select(NicknameGenerator.Generate)];
        Assert.Equal(names, Enumerable.Range(100000, 1000).Select(NicknameGenerator.Generate));
        Assert.True(names.Distinct().Count() > 700);
        Assert.Contains(names, static name => name.StartsWith('(') && name.EndsWith(')') && name.Length > 6);
        // Some names are nothing but one entry of the emoji pool.
        Assert.Contains(names, pools.emojiPool.Contains);
        Assert.NotEmpty(NicknameGenerator.Generate(0));
    }

    private static NicknamePools Load() =>
        Newtonsoft.Json.JsonConvert.DeserializeObject<NicknamePools>(File.ReadAllText(Content.Find("data", "nicknames")!))!;
}
