/*
 * Tests that TuneShelf.Take keeps a made tune in a folder and gives it back until its file is
 * damaged. Make counts its calls, which shows whether a tune came from the shelf.
 */
using Sound;

namespace Kelmo.Tests.Sound;

public sealed class TuneShelfTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("kelmo-music").FullName;
    int made;

    [Fact]
    public void A_tune_is_made_once_and_again_when_its_file_is_damaged_or_it_sounds_otherwise()
    {
        Assert.Equal([3, 3, 3, 3], Take("home", 4));
        Assert.Equal([3, 3, 3, 3], Take("home", 4));
        Assert.Equal(1, made);
        Take("home in other clothes", 4);
        Assert.Equal(2, made);

        string[] files = Directory.GetFiles(folder);
        Assert.Equal(2, files.Length);                                // nothing half written is left
        // Three bytes can't hold four samples of two bytes each, so the file can't pass for a
        // whole tune.
        foreach (string file in files) File.WriteAllBytes(file, [3, 0, 3]);
        Assert.Equal([3, 3, 3, 3], Take("home", 4));
        // Only "home" was asked for again, so one more is made and not two.
        Assert.Equal(3, made);
    }

    [Fact]
    public void Without_a_place_to_write_there_is_music_all_the_same()
    {
        // A file stands where the folder should be, so nothing can be stored below it.
        string file = Path.Combine(folder, "a file");
        File.WriteAllText(file, "");
        Assert.Equal([3, 3], TuneShelf.Take(file, "home", 2, () => Make(2)).Span.ToArray());
    }

    short[] Take(string name, int samples)
    {
        using Strip<short> tune = TuneShelf.Take(folder, name, samples, () => Make(samples));
        return tune.Span.ToArray();
    }

    Strip<short> Make(int samples)
    {
        made++;
        var tune = new Strip<short>(samples);
        tune.Span.Fill(3);
        return tune;
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
