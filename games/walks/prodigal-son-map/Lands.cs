namespace Kelmo.Games.FilhoProdigo1;

/// <summary>The six screens of map.txt, three above and three below, each with a ground of its own.</summary>
sealed class Lands
{
    public const int Wide = 11, High = 6, Columns = 3, Count = 6;

    /// <summary>Half the height of the view. Above each screen there is room for what stands along the upper edge.</summary>
    public const float View = High / 2f + Room;

    const float Room = 0.42f;

    /// <summary>Their order on the way home, from the pigs to the father.</summary>
    public static readonly int[] Way = [2, 1, 0, 3, 4, 5];

    static readonly Soil[] soils = [Soil.Marble, Soil.Stubble, Soil.Grass, Soil.Grass, Soil.Rock, Soil.Grass];

    static readonly Picture sheaf = Pen.Draw(pen => pen.At(0, 30, 0.62f, () => Things.Sheaf(pen)));

    public Lands()
    {
        Map = new LevelMap(GameFiles.Here.Lines("map.txt"));
        Field = new Field(Map)
        {
            Beyond = 1, Barred = "~HpF",
            Region = (x, y) => soils[At(x, y)],
            Walls = { ['#'] = joined => Above.Wall(Fabric.Brick, joined), ['f'] = Above.Fence, ['r'] = joined => Above.Wall(Fabric.Rock, joined, Pictures.Cliff) },
            Trees = { ['t'] = [Above.Tree, Above.FruitTree, Above.OliveTree], ['T'] = [Above.FruitTree], ['b'] = [Above.Bush], ['s'] = [sheaf], ['w'] = [Above.Well] },
            Floors = { [':'] = Soil.Sand, ['~'] = Soil.Water, ['='] = Soil.Water, ['_'] = Soil.Water },
        };
    }

    public LevelMap Map { get; }

    public Field Field { get; }

    /// <summary>Which one a place belongs to.</summary>
    public static int At(int x, int y) => Math.Clamp(x / Wide, 0, Columns - 1) + (y < High ? Columns : 0);

    public static int At(Vector2 place) => At((int)place.X, (int)place.Y);

    public static Vector2 MiddleOf(int land) => new((land % Columns + 0.5f) * Wide, land < Columns ? 1.5f * High : 0.5f * High);

    /// <summary>Where the camera stands for it.</summary>
    public static Vector2 ViewOf(int land) => MiddleOf(land) + new Vector2(0, Room);

    /// <summary>Two free places side by side on two screens: from the one, and from the other.</summary>
    public IEnumerable<(Vector2 From, Vector2 To)> Borders()
    {
        for (int y = 0; y < 2 * High; y++)
            foreach (int x in new[] { Wide, 2 * Wide })
                if (!Field.IsSolid(x - 1, y) && !Field.IsSolid(x, y)) yield return (Field.Middle(x - 1, y), Field.Middle(x, y));
        for (int x = 0; x < Columns * Wide; x++)
            if (!Field.IsSolid(x, High) && !Field.IsSolid(x, High - 1)) yield return (Field.Middle(x, High), Field.Middle(x, High - 1));
    }
}
