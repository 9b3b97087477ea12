/*
 * Fills three sheets with grounds, things and houses, and builds one screen from a map of letters.
 * The static constructor adds to the sheets once the fields exist. For the screen, At reads a
 * letter, SoilOf turns it into ground and Standing into a thing; Joined looks at the neighbours to
 * link walls and fences.
 */
namespace Art.Gallery;

/// <summary>The land seen from above: its grounds and what stands on them, and how they look together.</summary>
static class AboveSheets
{
    static readonly Sheet soils = new("above-grounds", 170, 130, columns: 5), things = new("above", 130, 130, columns: 10) { Scale = 1 },
        houses = new("above-houses", 330, 260, columns: 3) { Scale = 1 };

    static readonly string[] map =
    [
        "HHHHHHHHHHHHHHHH",
        "HgssssgTgwwwwwgH",
        "HgsHHsssswwwwwOH",
        "HgsHHsgRgwwpwwgH",
        "HgssssgffFfpffgH",
        "eeeeSSSSSggsggmm",
        "tXeeSrrrSCosgmmm",
        "tttBSraaGsssgPgg",
        "AttgSSSSSggNggDg",
    ];

    static readonly Screen land = new("above-land", scene =>
    {
        // Cells are counted from the middle: the two halves of eight columns lie at -4 and +4
        // cells, single columns from -7.5 to 7.5.
        foreach (int left in new[] { 0, 8 }) scene.Add(new Prop(Above.Ground(8, 9, (x, y) => SoilOf(At(x, y)), left), at: ((left - 4) * Above.Cell, 0)));
        // From the top row down, so that things in lower rows come after those behind them.
        for (int y = 8; y >= 0; y--)
            for (int x = 0; x < 16; x++)
                if (Standing(x, y) is Picture picture) scene.Add(new Prop(picture, at: ((x - 7.5f) * Above.Cell, (y - 4) * Above.Cell)));
        foreach (var (who, x, y) in new[] { (Cast.Kiro, 5.4f, 5.5f), (Cast.Nuva, 11f, 2.6f), (Cast.Shepherd, 6f, 1.6f) })
            scene.Add(new Prop(who.Picture(), at: ((x - 7.5f) * Above.Cell, (y - 4.4f) * Above.Cell), scale: 0.65f));
    });

    static AboveSheets()
    {
        // The patch is 2 by 1 cells; the answer for cells outside it gives a border of grass, or
        // of sand around grass itself.
        foreach (Soil soil in Enum.GetValues<Soil>())
            soils.Add(soil.ToString(), Above.Ground(2, 1, (x, y) => (x is 0 or 1) && y == 0 ? soil : soil == Soil.Grass ? Soil.Sand : Soil.Grass));
        things.Add(typeof(Above));
        foreach (Fabric fabric in Enum.GetValues<Fabric>()) things.Add($"Wall, {fabric}", Above.Wall(fabric));
        things.Add("Wall, Brick, Denim", Above.Wall(Fabric.Brick, Sides.None, Denim));
        things.Add("Fence", Above.Fence(Sides.Left | Sides.Right));
        foreach (float open in new[] { 0, 0.5f, 1 })
        {
            things.Add($"Gate {open}", Above.Gate(open));
            things.Add($"SideGate {open}", Above.SideGate(open));
        }
        for (int planks = 1; planks <= 3; planks++) things.Add($"Bridge {planks}", Above.Bridge(planks));
        houses.Add("House, 2 x 2", Above.House(Lake, 2, 2));
        houses.Add("House, 3 x 2", Above.House(Coral));
        houses.Add("House, 4 x 2", Above.House(Plum, 4, 2));
    }

    /// <summary>
    /// y counts upwards, so the last row of the text is y = 0. Outside the map the nearest edge
    /// cell answers.
    /// </summary>
    static char At(int x, int y) => map[Math.Clamp(8 - y, 0, 8)][Math.Clamp(x, 0, 15)];

    /// <summary>
    /// Letters of things fall through to grass, but S brings rock, like the floor r within its
    /// walls.
    /// </summary>
    static Soil SoilOf(char sign) => sign switch
    {
        's' => Soil.Sand,
        'w' => Soil.Water,
        'p' => Soil.Planks,
        'e' => Soil.Earth,
        't' => Soil.Stubble,
        'r' or 'S' => Soil.Rock,
        'm' => Soil.Mud,
        'a' => Soil.Marble,
        _ => Soil.Grass,
    };

    /// <summary>
    /// A letter that is only ground gives null, and the scene then adds nothing on that cell.
    /// </summary>
    static Picture? Standing(int x, int y) => At(x, y) switch
    {
        'H' => Above.Wall(Fabric.Hedge, Joined(x, y, 'H')),
        'S' => Above.Wall(Fabric.Stone, Joined(x, y, 'S')),
        'f' => Above.Fence(Joined(x, y, 'f')),
        'F' => Above.Gate(0.6f),
        'G' => Above.SideGate(1),
        'T' => Above.Tree,
        'O' => Above.OliveTree,
        'P' => Above.Palm,
        'B' => Above.DryBush,
        'R' => Above.Rock,
        'C' => Above.Crate,
        'X' => Above.Tent,
        'A' => Above.AutumnTree,
        'N' => Above.Campfire,
        'D' => Above.Barrel,
        'o' => Above.Hole,
        _ => null,
    };

    /// <summary>
    /// At the edge a cell meets itself through the clamp in At, so the H at (0, 8) gets all four
    /// sides. Only the same letter links: a fence f gets no side towards the gate F.
    /// </summary>
    static Sides Joined(int x, int y, char sign) =>
        (At(x, y + 1) == sign ? Sides.Up : 0) | (At(x + 1, y) == sign ? Sides.Right : 0) | (At(x, y - 1) == sign ? Sides.Down : 0) | (At(x - 1, y) == sign ? Sides.Left : 0);
}
