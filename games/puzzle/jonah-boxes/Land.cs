using System.Globalization;

namespace Kelmo.Games.HistoriaJonas2;

/// <summary>A land on the way, from levels.txt, and how it looks.</summary>
sealed record Land(string Name, float Seconds, LevelMap Map)
{
    /// <summary>As many as the file has.</summary>
    public const int Count = 5;

    public static string SceneOf(int number) => $"HistoriaDeJo2_Level{number + 1}";

    public static Land Read(int number)
    {
        string[] lines = GameFiles.Here.Lines("levels.txt");
        int[] headers = [.. Enumerable.Range(0, lines.Length).Where(i => lines[i].StartsWith('['))];
        int from = headers[number], to = number + 1 < headers.Length ? headers[number + 1] : lines.Length;
        string[] header = lines[from].Trim('[', ']').Split(": ");
        return new Land(header[0], float.Parse(header[1], CultureInfo.InvariantCulture), new LevelMap(lines[(from + 1)..to]));
    }

    /// <summary>Reaches into the picture close in front.</summary>
    public Picture Crown => Name is "gardens" or "road" ? Above.OliveTree : Above.Palm;

    public Field Field => Name switch
    {
        "beach" => Make(Soil.Sand, Soil.Sand, Fabric.Rock, Above.Palm),
        "dunes" => Make(Soil.Sand, Soil.Sand, Fabric.Rock, Above.Palm, Above.DryBush, Above.Palm, Above.Rock),
        "gardens" => Make(Soil.Earth, Soil.Grass, Fabric.Hedge, Above.FruitTree, Above.Bush, Above.OliveTree),
        "road" => Make(Soil.Stubble, Soil.Earth, Fabric.Brick, Above.Cypress, Above.OliveTree, Above.DryBush),
        _ => Make(Soil.Marble, Soil.Marble, null, Above.Palm, Above.Cypress),
    };

    /// <param name="wall">Left out, it is the blue bricks of the city.</param>
    Field Make(Soil path, Soil under, Fabric? wall, params Picture[] trees) => new(Map)
    {
        Path = path, Under = under, Beyond = 4, Trees = { ['t'] = trees }, Floors = { ['~'] = Soil.Water }, Barred = "~",
        Walls = { ['#'] = joined => wall is Fabric fabric ? Above.Wall(fabric, joined) : Pictures.BlueWall(joined) },
    };
}
