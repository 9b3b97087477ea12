namespace Kelmo.Games.TorreDeBabel1;

/// <summary>What is seen in this game only. A stone is 62 wide, and a unit of the board.</summary>
static class Pictures
{
    public const float Pixel = 1 / Stone, Stone = 62;

    /// <summary>How high the tower beside the board will be.</summary>
    public const float TowerHeight = 520;

    /// <summary>The middle of the cloud's face; its feet hang below.</summary>
    public const float FaceAt = 168;

    public const int Rows = 14;
    const float Width = 7 * Stone, Height = Rows * Stone;

    static readonly SKColor wood = Mix(Clay, Sand, 0.25f), brick = Mix(Brick, Sand, 0.45f);

    /// <summary>One for each shape that falls. A second sign beside the colour, for children who see colours differently.</summary>
    public static readonly Picture[] Stones =
    [
        StoneOf(Sun, Badge.Star), StoneOf(Coral, Badge.Heart), StoneOf(Meadow, Badge.Leaf), StoneOf(Sky, Badge.Drop),
        StoneOf(Apricot, Badge.Flower), StoneOf(Lilac, Badge.Moon), StoneOf(Lake, Badge.Star),
    ];

    public static readonly Picture
        /// <summary>Where a piece will land.</summary>
        Shadow = Pen.Draw(pen =>
        {
            SKPath place = Shape.Box(5 - Stone / 2, 5 - Stone / 2, Stone - 10, Stone - 10, 9);
            pen.Mark(place, Clear(Milk, 0.55f));
            pen.Stroke(place, Clear(Cocoa, 0.55f), 4);
        }),

        /// <summary>The wall between its poles, with pale windows. Its foot is at 0.</summary>
        Shaft = Pen.Draw(pen =>
        {
            SKPath wall = Shape.Box(-Width / 2, -Height - 40, Width, Height + 40, 6);
            pen.Gradient(wall, -Height, 0, Mix(Milk, Sky, 0.25f), Mix(Linen, Sand, 0.35f));
            for (int row = 0; row <= Rows; row++)
                for (int column = 0; column < 7; column++)
                    pen.Mark(Shape.Box(column * Stone - Width / 2 + 3, -(row + 1) * Stone + 3, Stone - 6, Stone - 6, 8), Clear(Sand, row % 2 == column % 2 ? 0.42f : 0.22f), wall);
            foreach (var (x, y) in new[] { (-1.5f, 2f), (1.5f, 5.5f), (-1.5f, 9f) })
            {
                float left = (x - 1) * Stone, right = (x + 1) * Stone, foot = -y * Stone, arch = foot - 1.6f * Stone;
                pen.Mark(Shape.Svg($"M{left} {foot}V{arch}C{left} {arch - 1.2f * Stone} {right} {arch - 1.2f * Stone} {right} {arch}V{foot}Z"), Clear(Clay, 0.16f));
                pen.Mark(Shape.Box(left - 10, foot, 2 * Stone + 20, 12, 5), Clear(Clay, 0.22f));
            }
            pen.Piece(() =>
            {
                foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Box(side * (Width / 2 + 10) - 10, -Height - 60, 20, Height + 84, 8), wood, 5);
                pen.Fill(Shape.Box(-Width / 2 - 34, 0, Width + 68, 24, 8), wood, 5);
            });
        }),

        HalfBuilt = Pen.Draw(Things.UnfinishedTower),

        /// <summary>The bricks come out of this cloud, and must not pile up to it. It looks down at them.</summary>
        Clouds = Pen.Draw(pen =>
        {
            pen.Piece(() =>
            {
                pen.Fill(Shape.Fluff(0, 0, 285, 44, 17), Milk, 8);
                pen.Fill(Shape.Fluff(-190, 8, 100, 40, 9), Milk, 8);
                pen.Fill(Shape.Fluff(170, 0, 110, 52, 9), Milk, 8);
            });
            pen.At(FaceAt, 4, 1.25f, () => DrawFace(pen, isPoked: false));
        }),

        /// <summary>What a lost tower looks like: bricks with gaps between them, up to the cloud.</summary>
        Pile = Pen.Draw(pen => pen.At(0, 80, 0.72f, () =>
        {
            foreach (var (x, y, colour, sign) in new[]
            {
                (-1, 0, Coral, Badge.Heart), (1, 0, Sky, Badge.Drop), (-1, 1, Coral, Badge.Heart), (0, 1, Meadow, Badge.Leaf), (0, 2, Meadow, Badge.Leaf), (1, 2, Sun, Badge.Star), (0, 3, Lilac, Badge.Moon),
            }) DrawStone(pen, x * Stone, -y * Stone, colour, sign);
        })),

        /// <summary>It was poked, and rains on who stands on the right.</summary>
        Poked = Pen.Draw(pen =>
        {
            foreach (var (x, y) in new[] { (84f, 70f), (216f, 74f), (92f, 122f), (206f, 130f), (72f, 166f), (226f, 170f) }) pen.Fill(Shape.Drop(x, y, 11), Lake, 2);
            pen.Piece(() =>
            {
                pen.Fill(Shape.Fluff(20, 0, 240, 40, 15), Mix(Milk, Denim, 0.3f), 7);
                pen.Fill(Shape.Fluff(120, 4, 120, 46, 9), Mix(Milk, Denim, 0.3f), 7);
            });
            pen.At(6, 4, 1.3f, () => DrawFace(pen, isPoked: true));
        }),

        /// <summary>Runs over a row that is full.</summary>
        Flash = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-Width / 2, -Stone / 2, Width, Stone, 12), Clear(Milk, 0.95f));
            pen.Mark(Shape.Box(-Width / 2, -10, Width, 20, 10), Clear(Sun, 0.8f));
        }),
        Crumb = Pen.Draw(pen => { pen.Line = 3; pen.Fill(Shape.Box(-8, -6, 16, 12, 3), brick, 2); }),
        CounterPlate = Pen.Draw(pen => Wood.Box(pen, 340, 58, 29, Milk, 5, gleam: false)),
        Thought = Pen.Draw(pen =>
        {
            pen.Piece(() => pen.Fill(Shape.Fluff(0, 0, 64, 60, 11), Milk, 5));
            pen.Fill(Shape.Oval(8, 74, 11, 9), Milk, 2);
            pen.Fill(Shape.Oval(16, 96, 7, 6), Milk, 1);
        }),

        GameIcon = Pen.Draw(pen =>
        {
            pen.At(0, 96, 0.9f, () => Things.UnfinishedTower(pen));
            pen.At(62, 66, 0.8f, () => { DrawStone(pen, 0, 0, Coral, Badge.Heart); DrawStone(pen, Stone, 0, Coral, Badge.Heart); DrawStone(pen, 0, -Stone, Coral, Badge.Heart); });
        });

    /// <summary>By the rows that a level asks for: the tower as it is planned, and as it is built.</summary>
    public static readonly IReadOnlyDictionary<int, (Picture Plan, Picture Built)> Towers =
        new[] { 5, 10, 20 }.ToDictionary(floors => floors, floors => (Tower(floors, built: false), Tower(floors, built: true)));

    /// <summary>A tower of so many floors.</summary>
    public static Picture Tower(int floors, bool built) => Pen.Draw(pen =>
    {
        const float Foot = 196, Top = 112;
        float height = TowerHeight / floors;
        pen.Line = 3.4f;
        for (int i = 0; i < floors; i++)
        {
            float width = float.Lerp(Foot, Top, i / (float)floors);
            SKPath floor = Shape.Box(-width / 2, -(i + 1) * height, width, height, 5);
            if (!built) { pen.Mark(floor, Clear(Milk, 0.6f)); pen.Stroke(floor, Clear(Cocoa, 0.45f), 3); continue; }
            pen.Fill(floor, i % 2 == 0 ? brick : Mix(brick, Linen, 0.3f), 4);
            float foot = -i * height - 4, window = MathF.Min(44, height * 0.62f);
            foreach (float x in new[] { -width / 3.4f, 0, width / 3.4f })
                pen.Mark(Shape.Svg($"M{x - 10} {foot}V{foot - window + 10}Q{x - 10} {foot - window} {x} {foot - window}Q{x + 10} {foot - window} {x + 10} {foot - window + 10}V{foot}Z"), Night, floor);
            if (height > 50) pen.Stroke(Shape.Curve(-width / 2 + 8, foot - window - 14, width / 2 - 8, foot - window - 14), Clear(Chestnut, 0.5f), 4);
        }
    });

    /// <summary>Wide eyes, or eyes pressed shut.</summary>
    static void DrawFace(Pen pen, bool isPoked)
    {
        foreach (int side in new[] { -1, 1 })
        {
            if (isPoked) pen.Stroke(Shape.Svg($"M{side * 24} -12L{side * 12} -5L{side * 24} 2"), Cocoa, 4.5f);
            else
            {
                pen.Mark(Shape.Oval(side * 18, -4, 6, 8), Cocoa);
                pen.Mark(Shape.Oval(side * 18 + 1.5f, -7, 2, 2.6f), Milk);
            }
            pen.Mark(Shape.Oval(side * 32, 8, 7, 5), Clear(Coral, 0.45f));
        }
        pen.Mark(Shape.Oval(0, 12, isPoked ? 7 : 5, isPoked ? 8 : 5), Cocoa);
    }

    static Picture StoneOf(SKColor colour, Badge sign) => Pen.Draw(pen => DrawStone(pen, 0, 0, colour, sign));

    static void DrawStone(Pen pen, float x, float y, SKColor colour, Badge sign) => pen.At(x, y, 1, () =>
    {
        Wood.Block(pen, inner => Shape.Box(inner + 3 - Stone / 2, inner + 2 - Stone / 2, Stone - 6 - 2 * inner, Stone - 9 - 2 * inner, 10), colour, 5, line: 3);
        pen.Draw(sign, 0, -2, 11, Clear(Milk, 0.75f));
    });
}
