namespace Kelmo.Tests.Engine;

public sealed class PreferenceTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("kelmo-test").FullName;
    readonly World world = new();

    string File => Path.Combine(folder, "data", "settings.json");

    [Fact]
    public void Values_are_there_again_after_a_restart()
    {
        world.Preferences = new PreferenceFile(File);
        Preferences.SetInt("LanguageID", 2);
        Preferences.SetFloat("volume", 0.4f);
        Preferences.SetString("email", "ana@example.org");
        Preferences.SetString("gone", "x");
        Preferences.Delete("gone");
        Preferences.Save();

        world.Preferences = new PreferenceFile(File);
        Assert.Equal(2, Preferences.GetInt("LanguageID"));
        Assert.Equal(0.4f, Preferences.GetFloat("volume"));
        Assert.Equal("ana@example.org", Preferences.GetString("email"));
        Assert.False(Preferences.Has("gone"));
        Assert.Equal(7, Preferences.GetInt("email", 7));              // another kind of value counts as none
        if (!OperatingSystem.IsWindows()) Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, System.IO.File.GetUnixFileMode(File));
    }

    [Theory]
    [InlineData("{ \"LanguageID\": 1, ")]
    [InlineData("{ \"LanguageID\": 1, \"LanguageID\": 2 }")]
    [InlineData("[]")]
    [InlineData("")]
    public void A_damaged_file_is_kept_aside(string damaged)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(File)!);
        System.IO.File.WriteAllText(File, damaged);
        world.Preferences = new PreferenceFile(File);
        Preferences.SetInt("age", 3);
        Preferences.Save();

        Assert.Equal(damaged, System.IO.File.ReadAllText(File + ".damaged-1"));
        Assert.Equal(3, new PreferenceFile(File).Get("age", 0));
    }

    /// <summary>A backup or a virus scanner looks at it just as the program starts.</summary>
    [Fact]
    public void A_file_that_another_program_holds_for_a_moment_is_waited_for()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(File)!);
        System.IO.File.WriteAllText(File, "{ \"LanguageID\": 2 }");
        FileStream held = new(File, FileMode.Open, FileAccess.ReadWrite, FileShare.None);
        new System.Threading.Thread(() =>
        {
            System.Threading.Thread.Sleep(100);
            held.Dispose();
        }).Start();
        Assert.Equal(2, new PreferenceFile(File).Get("LanguageID", 0));
    }

    /// <summary>What the program knows by then is stored again with the next change.</summary>
    [Theory, InlineData("{ \"age\": 4, "), InlineData(""), InlineData(null)]
    public void A_file_that_is_damaged_or_deleted_meanwhile_takes_nothing_along(string? left)
    {
        world.Preferences = new PreferenceFile(File);
        Preferences.SetInt("age", 4);
        Preferences.SetInt("gone", 1);
        Preferences.Save();
        if (left is null) System.IO.File.Delete(File);
        else System.IO.File.WriteAllText(File, left);
        Preferences.SetFloat("volume", 0.4f);
        Preferences.Delete("gone");
        Preferences.Save();
        foreach (PreferenceFile settings in new[] { world.Preferences, new PreferenceFile(File) })
            Assert.Equal((4, 0.4f, false), (settings.Get("age", 0), settings.Get("volume", 0f), settings.Has("gone")));
    }

    /// <summary>A killed program leaves the beginning of a file. Another one may be writing the same right now, and the folder is the family's.</summary>
    [Fact]
    public void An_old_beginning_of_a_file_goes_when_one_of_its_kind_is_written()
    {
        string card = Path.Combine(folder, "My card 2.png"), old = Path.Combine(folder, "My card 1.png.4711.new"), fresh = $"{card}.4712.new", theirs = Path.Combine(folder, "Zoo.png.2025.new");
        foreach (string left in new[] { old, fresh, theirs }) System.IO.File.WriteAllText(left, "half");
        foreach (string left in new[] { old, theirs }) System.IO.File.SetLastWriteTimeUtc(left, DateTime.UtcNow.AddHours(-1));
        Assert.True(UserFiles.Write(card, [1, 2]));
        Assert.Equal([card, fresh, theirs], Directory.GetFiles(folder).Order());
    }

    [Fact]
    public void Without_a_place_to_write_the_program_goes_on_and_says_so_once()
    {
        var said = new List<string>();
        world.Log.Sink = said.Add;
        System.IO.File.WriteAllText(Path.Combine(folder, "data"), "a file where the folder should be");
        world.Preferences = new PreferenceFile(File);
        for (int i = 1; i <= 3; i++)
        {
            Preferences.SetInt("age", i);
            Preferences.Save();
        }
        Assert.Equal(3, Preferences.GetInt("age"));
        Assert.Single(said);
        Assert.Empty(world.Log.Errors);
    }

    [Fact]
    public void A_folder_in_the_place_of_the_settings_is_kept_aside_and_they_are_stored()
    {
        Directory.CreateDirectory(Path.Combine(File, "something of somebody"));
        world.Preferences = new PreferenceFile(File);
        Preferences.SetInt("age", 3);
        Preferences.Save();
        Assert.True(Directory.Exists(Path.Combine(File + ".damaged-1", "something of somebody")));
        Assert.Equal(3, new PreferenceFile(File).Get("age", 0));
    }

    [Fact]
    public void Settings_that_an_editor_has_saved_with_a_byte_order_mark_are_read()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(File)!);
        System.IO.File.WriteAllText(File, "{ \"age\": 3 }", new System.Text.UTF8Encoding(true));
        Assert.Equal(3, new PreferenceFile(File).Get("age", 0));
    }

    [Fact]
    public void Two_programs_don_t_undo_each_other()
    {
        var first = new PreferenceFile(File);
        var second = new PreferenceFile(File);
        first.Set("age", System.Text.Json.Nodes.JsonValue.Create(1));
        first.Save();
        second.Set("LanguageID", System.Text.Json.Nodes.JsonValue.Create(2));
        second.Save();
        Assert.Equal(1, new PreferenceFile(File).Get("age", 0));
        Assert.Equal(2, new PreferenceFile(File).Get("LanguageID", 0));
    }

    [Fact]
    public void Two_programs_that_store_at_the_same_moment_lose_nothing()
    {
        const int Times = 100;
        Parallel.For(0, 2, number =>
        {
            var own = new PreferenceFile(File);
            for (int i = 0; i < Times; i++)
            {
                own.Set($"{number}.{i}", System.Text.Json.Nodes.JsonValue.Create(i));
                own.Save();
                System.Threading.Thread.Sleep(4);                     // who never rests leaves the other no turn
            }
        });
        var all = new PreferenceFile(File);
        Assert.Equal(2 * Times, Enumerable.Range(0, 2 * Times).Count(i => all.Has($"{i % 2}.{i / 2}")));
    }

    public void Dispose()
    {
        world.Dispose();
        Directory.Delete(folder, recursive: true);
    }
}
