/*
 * Reads a small drawn level into a LevelMap and checks its places, stretches and blocks and what
 * lies beyond its edges, then that a wrong header ends in a FormatException that quotes it.
 */
namespace Kelmo.Tests.Kit;

public sealed class LevelMapTests
{
    static readonly string[] lines =
    [
        "// a note",
        "[The village: Town]",
        "",
        "  *",
        " @ ###",
        "######",
        "",
        "[The lake: Sea, sand]",
        "#~~#",
    ];

    /// <summary>Whoever moves a letter moves a thing, and nothing else.</summary>
    [Fact]
    public void A_level_is_what_its_file_shows()
    {
        var map = new LevelMap(lines, endless: "#");
        // Rows count from the bottom, and columns run on through both stretches: 6 + 4 make 10,
        // and column 7 is the second of the lake.
        Assert.Equal((10, new Vector2(1.5f, 1), '*', '~'), (map.Width, map.PlaceOf('@'), map[2, 2], map[7, 0]));
        Assert.Equal(["Town", "Town", "Sea"], new[] { 0, 5, 6 }.Select(x => map.StretchAt(x).Vista));
        Assert.Equal("sand", map.Stretches[1].Soil);
        Assert.Equal([new Block(3, 0, 3, 2), new Block(0, 0, 3, 1), new Block(6, 0, 1, 1), new Block(9, 0, 1, 1)], map.Blocks('#'));
        // Outside the drawing the endless letter fills row 0 and what is below it.
        Assert.Equal(('#', ' ', '#'), (map[-5, 0], map[-5, 1], map[99, -3]));
    }

    [Theory, InlineData("[No land]"), InlineData("[Too: much, of, it]")]
    public void A_wrong_header_is_named(string header) =>
        Assert.Contains(header, Assert.Throws<FormatException>(() => new LevelMap([header, "###"])).Message);
}
