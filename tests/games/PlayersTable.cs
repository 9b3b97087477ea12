namespace Kelmo.Tests.Games;

/// <summary>
/// What the players have met, in the folder that PLAYERS names: table.md has a row for each game and player, always the newest one. Beside it
/// lie a diary of each way, and pictures, named by the second, of where somebody was left alone.
/// </summary>
static class PlayersTable
{
    static readonly string? folder = Environment.GetEnvironmentVariable("PLAYERS");
    static readonly System.Threading.Lock writing = new();

    static readonly string[] head =
    [
        "| game | who | age | reached | seconds | level | won at once | lost games | lost hearts | by obeying |"
            + " longest silence | hands while led | shown by | hands later | most at once | presses ended |",
        "|---|---|---|---|---|---|---|---|---|---|---|---|---|---|---|---|",
    ];

    public static void Write(string game, string who, string row, IEnumerable<string> diary)
    {
        if (folder is null) return;
        Directory.CreateDirectory(folder);
        File.WriteAllLines(Path.Combine(folder, $"{game}, {who}.txt"), diary);
        lock (writing)
        {
            string table = Path.Combine(folder, "table.md"), begin = $"| {game} | {who} |";
            IEnumerable<string> others = File.Exists(table) ? File.ReadAllLines(table).Skip(head.Length).Where(it => !it.StartsWith(begin, StringComparison.Ordinal)) : [];
            File.WriteAllLines(table, [.. head, .. others.Append($"{begin} {row} |").Order(StringComparer.Ordinal)]);
        }
    }

    public static void Save(Play play, string who)
    {
        if (folder is not null) play.Picture(Path.Combine(Directory.CreateDirectory(folder).FullName, $"{World.Current.Scenes.Game!.Owner}, {who}, {Time.RealNow:0}.png"));
    }
}
