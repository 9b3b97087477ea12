/*
 * Checks the table of weeks against the games on the shelf, and then what a chosen week changes.
 * Themes.All gives the rows, and GameShelf.For turns a theme, with or without an age, into the
 * games offered; the tests compare the two for number, order, ages and pictures. The tests of
 * files and texts first read without a week, then set AppController.SELECTED_WEEK and read the
 * same names again. They make a World before they touch that static choice.
 */
using System.Text;
using SkiaSharp;

namespace Kelmo.Tests.Kit;

public sealed class ShelfTests
{
    [Fact]
    public void The_table_has_a_row_for_every_week_and_knows_every_game()
    {
        // The first value of the enum has no row. The rest must stand in the table in the order of
        // their values, so a new theme needs its row in the right place.
        Assert.Equal(Enum.GetValues<AppConstants.Theme>()[1..], Themes.All.Select(row => row.Theme));
        Assert.All(Themes.All, row => Assert.Equal(row.Name, row.Theme.ToString()));
        Assert.All(Themes.All, row => Assert.All([row.Title.Pt, row.Title.En, row.Title.Es], title => Assert.InRange(title.Length, 3, 26)));
        Assert.All(Themes.All, row => Assert.Equal(row.Games.Distinct(), row.Games));
        // A game that no week offers fails here unless its key is one of these two.
        Assert.Empty(GameShelf.All.Where(game => !game.OfferedIn.Any()).Select(game => game.Key).Except(["kit-demo", "theme-book"]));        // for engineers and writers
    }

    [Theory]
    [InlineData(AppConstants.Theme.obompastor, AppConstants.Age.four_five, true)]
    [InlineData(AppConstants.Theme.obompastor, (AppConstants.Age)0, true)]
    [InlineData(AppConstants.Theme.obompastor, AppConstants.Age.two_three, false)]           // too hard
    [InlineData(AppConstants.Theme.criancao, AppConstants.Age.four_five, false)]             // another week
    public void A_game_is_offered_in_its_weeks_to_children_of_its_ages(AppConstants.Theme theme, AppConstants.Age age, bool offered) =>
        Assert.Equal(offered, GameShelf.For(theme, age).Any(game => game.Key == "shepherd-water-balloons"));

    [Fact]
    public void Every_week_has_five_games_for_the_smallest_and_two_of_them_are_not_those_of_the_week_before()
    {
        // The weeks keep the order of the table, so that index i below means the same week in
        // both.
        string[][] weeks = [.. Themes.All.Select(row => GameShelf.For(row.Theme, AppConstants.Age.two_three).Select(game => game.Key).ToArray())];
        // The first week is compared with the last, as the table goes round. Except leaves the
        // games that are new: with five games, of which three were there the week before, two
        // remain and the week passes.
        Assert.Empty(Themes.All.Where((_, i) => weeks[i].Length < 5 || weeks[i].Except(weeks[i == 0 ? ^1 : i - 1]).Count() < 2).Select(row => row.Name));
    }

    [Fact]
    public void All_games_of_a_theme_are_here()
    {
        // Without an age nothing is filtered out, so both sides must agree in order too; a key in
        // the table that has no game would shift the rest and fail.
        Assert.Equal(Themes.All.SelectMany(row => row.Games), Themes.All.SelectMany(row => GameShelf.For(row.Theme).Select(game => game.Key)));
    }

    /// <summary>Who can't read finds a game again by its picture alone, as large as it is on its card.</summary>
    [Fact]
    public void No_picture_on_a_shelf_can_be_taken_for_another()
    {
        const int Side = 16;                                          // what is left of it at a glance
        const double Apart = 18;                                      // of 255; two kings in the same dress are 14 apart
        using var world = new World();
        // Keeps the glance of each picture, so that one which comes back in a later week isn't
        // drawn again.
        var glances = new Dictionary<Picture, byte[]>();
        foreach (ThemeRow row in Themes.All)
        {
            AppController.SELECTED_WEEK = row.Theme;                  // some show something of it
            (string Key, byte[] Look)[] games = [.. GameShelf.For(row.Theme).Select(game => (game.Key, Known(game.Icon)))];
            // Skip(i + 1) takes each pair once: five games make ten pairs. A glance has 16 × 16 ×
            // 4 = 1024 bytes, and a pair fails when these differ by less than 18 on average. The
            // message names the week and both games.
            Assert.Empty(games
                .SelectMany((game, i) => games.Skip(i + 1).Select(other => (row.Name, game, other)))
                .Where(pair => pair.game.Look.Zip(pair.other.Look, (a, b) => Math.Abs(a - b)).Average() < Apart)
                .Select(pair => $"{pair.Name}: {pair.game.Key}, {pair.other.Key}"));
        }

        byte[] Known(Picture icon) => glances.TryGetValue(icon, out byte[]? look) ? look : glances[icon] = Glance(icon);

        static byte[] Glance(Picture icon)
        {
            SKRect seen = icon.Seen;
            // The longer side fills the card of 128 pixels: a picture 256 wide is drawn at half
            // its size. Small and large pictures are thus compared at the same size.
            float scale = Side * 8 / MathF.Max(seen.Width, seen.Height);
            using var card = new SKBitmap(new SKImageInfo(Side * 8, Side * 8, SKColorType.Rgba8888, SKAlphaType.Premul));
            using var small = new SKBitmap(card.Info.WithSize(Side, Side));
            using var canvas = new SKCanvas(card);
            canvas.Clear(Art.Pal.Sky);
            // The last transform works on the picture first: its middle goes to the origin, is
            // scaled there and then moves to the middle of the card. In another order the scale
            // would shift it too.
            canvas.Translate(Side * 4, Side * 4);
            canvas.Scale(scale);
            canvas.Translate(-seen.MidX, -seen.MidY);
            icon.Draw(canvas);
            // The mipmaps blend the pixels on the way from 128 to 16; without them fine lines
            // could drop out or stay by chance.
            card.ScalePixels(small, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            return small.Bytes;
        }
    }

    [Fact]
    public void A_file_of_the_week_goes_before_the_common_one()
    {
        using var world = new World();
        var files = new GameFiles("test-game");
        Assert.Equal(["meadow", "hill"], files.Json<string[]>("levels.json"));
        AppController.SELECTED_WEEK = AppConstants.Theme.obompastor;
        Assert.Equal(["sheepfold"], files.Json<string[]>("levels.json"));
        Assert.Equal(["ab", "cd"], files.Lines("room.txt"));
        Assert.Throws<FileNotFoundException>(() => files.Text("cellar.txt"));
        // This file exists but holds no JSON, and the error must name it.
        Assert.Contains("room.txt", Assert.Throws<FormatException>(() => files.Json<string[]>("room.txt")).Message);
    }

    [Fact]
    public void A_week_says_differently_what_stands_in_its_own_texts_also_when_newer_ones_came_from_a_server()
    {
        using var world = new World();
        Assert.Equal("Sheep, How good!, See you soon!", Read());
        AppController.SELECTED_WEEK = AppConstants.Theme.obompastor;
        // The week has no title of its own, so the common one shows. Its own end lines replace the
        // common ones as a group: end.2 is not found, and Join writes the null as nothing.
        Assert.Equal("Sheep, He knows each one!, ", Read());
        GameData.Use("test-game", new Dictionary<string, byte[]> { ["texts.json"] = Newer("title"), ["texts.24.json"] = Newer("end.2") });
        // Newer texts go over the built-in ones term by term: end.1 is not among them and stays as
        // the week had it.
        Assert.Equal("Newer, He knows each one!, Newer", Read());
        AppController.SELECTED_WEEK = AppConstants.Theme.criancao;
        Assert.Equal("Newer, How good!, See you soon!", Read());
        // A list where an object of terms belongs is refused on arrival, not when a text is first
        // read.
        Assert.Throws<FormatException>(() => GameData.Use("test-game", new Dictionary<string, byte[]> { ["texts.24.json"] = "[1]"u8.ToArray() }));

        static string Read() => string.Join(", ", new[] { "title", "end.1", "end.2" }.Select(term => TextTable.Of("test-game").Find(term)?.En));
        static byte[] Newer(string term) => Encoding.UTF8.GetBytes($$"""{ "{{term}}": { "pt": "Novo", "en": "Newer", "es": "Nuevo" } }""");
    }
}
