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

    /// <summary>Waits behind the gate. All of them kneel before Nineveh at the end.</summary>
    public Figure Friend => Name switch
    {
        "beach" => Cast.Crowd[1],
        "dunes" => Cast.Crowd[4],
        "gardens" => Cast.Crowd[5],
        "road" => Cast.Crowd[2],
        _ => Cast.KingOfNineveh,
    };

    public Field Field => Name switch
    {
        "beach" => Make(Soil.Sand, Soil.Sand, Fabric.Rock, null, Above.Palm),
        "dunes" => Make(Soil.Sand, Soil.Sand, Fabric.Rock, Mix(Heather, Rose, 0.5f), Above.Palm, Above.DryBush, Above.Palm, Above.Rock),
        "gardens" => Make(Soil.Grass, Soil.Grass, Fabric.Hedge, Mix(Cypress, Olive, 0.45f), Above.FruitTree, Above.Bush, Above.OliveTree),
        "road" => Make(Soil.Rock, Soil.Grass, Fabric.Brick, Mix(Coral, Brick, 0.5f), Above.Cypress, Above.OliveTree, Above.DryBush),
        _ => Make(Soil.Marble, Soil.Marble, Fabric.Brick, Denim, Above.Palm, Above.Cypress),
    };

    /// <summary>Between the trees, so that the arrows don't lie on a thicket.</summary>
    static readonly Picture clearing = Pen.Draw(_ => { });

    /// <param name="colour">Of the walls, when it isn't their usual one: boxes and holes have to stand out.</param>
    Field Make(Soil path, Soil under, Fabric wall, SkiaSharp.SKColor? colour, params Picture[] trees) => new(Map)
    {
        Path = path, Under = under, Beyond = 4,
        Trees = { ['t'] = trees.Length == 1 ? trees : [.. trees.SelectMany(tree => new[] { tree, clearing, clearing })] },
        Floors = { ['~'] = Soil.Water }, Barred = "~",
        Walls = { ['#'] = joined => Above.Wall(wall, joined, colour) },
    };
}
