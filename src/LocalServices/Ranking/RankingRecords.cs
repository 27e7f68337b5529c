/*
 * Loads the leaderboard rows and activity players from one file at first use, then hands out the
 * live lists. Whoever changes them must call Save, or the change stays in memory only.
 */
using Newtonsoft.Json;

namespace Gridhold.LocalServices;

/// <summary>What the ranking service keeps, in the game's storage.</summary>
internal sealed class RankingRecords(Storage storage)
{
    private const string Path = "services/ranking.json";

    /// <summary>
    /// A null in the file is skipped on reading, so the lists keep their empty defaults.
    /// </summary>
    private static readonly JsonSerializerSettings format = new() { NullValueHandling = NullValueHandling.Ignore };

    private Content? content;

    /// <summary>When the player's world began. Rivals have got stronger since.</summary>
    public DateTime Opened => Kept.opened;

    public List<LeaderboardRow> Rows => Kept.rows;

    public List<ActivityPlayer> Players => Kept.players;

    private Content Kept
    {
        get
        {
            if (content is not null) return content;
            content = storage.Load(Path, static text => JsonConvert.DeserializeObject<Content>(text, format));
            if (content is null)
            {
                // The new content is saved at once so that the opening time stays the same after a
                // restart. It must be assigned first, because Save writes the field.
                content = new Content { opened = Clock.UtcNow };
                Save();
            }
            return content;
        }
    }

    /// <summary>
    /// Reads the field and not Kept, so Rows, Players or Opened must have been used before.
    /// </summary>
    public void Save() => storage.WriteLater(Path, JsonConvert.SerializeObject(content)).Forget();

    private sealed class Content
    {
        public DateTime opened;
        public List<LeaderboardRow> rows = [];
        public List<ActivityPlayer> players = [];
    }
}
