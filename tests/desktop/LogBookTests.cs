using Kelmo.Desktop;

namespace Kelmo.Tests.Desktop;

public sealed class LogBookTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("kelmo-log").FullName;

    string[] Files => [.. Directory.GetFiles(folder).Select(Path.GetFileName).Order()!];

    [Fact]
    public void A_full_book_is_laid_aside_and_the_disk_never_fills()
    {
        using (var book = new LogBook(folder))
            for (int i = 0; i < 20_000; i++) book.Write($"{i} {new string('x', 80)}");
        Assert.Equal(["kelmo.log", "kelmo.old.log"], Files);
        Assert.InRange(Directory.GetFiles(folder).Sum(file => new FileInfo(file).Length), 500_000, 1_100_000);
        Assert.Contains("19999 ", File.ReadLines(Path.Combine(folder, "kelmo.log")).Last());
    }

    [Fact]
    public void Two_programs_write_into_one_book()
    {
        using var first = new LogBook(folder);
        using var second = new LogBook(folder);
        for (int i = 0; i < 50; i++)
        {
            first.Write($"first {i}");
            second.Write($"second {i}");
        }
        string[] lines = File.ReadAllLines(Path.Combine(folder, "kelmo.log"));
        Assert.Equal(50, lines.Count(line => line.Contains("first")));
        Assert.Equal(50, lines.Count(line => line.Contains("second")));
    }

    [Fact]
    public void What_is_written_in_every_frame_is_soon_left_out()
    {
        using var world = new World();
        var lines = new List<string>();
        world.Log.Sink = lines.Add;
        for (int i = 0; i < 1000; i++) world.Log.Write("The river rises");
        world.Log.Write("The river falls");
        Assert.InRange(lines.Count, 2, 30);
        Assert.Equal("The river falls", lines[^1]);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
