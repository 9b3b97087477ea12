namespace Kelmo.Games.TorreDeBabel1;

/// <summary>What is seen in this game only. A stone is 60 wide, and a unit of the board.</summary>
static class Pictures
{
    public const float Pixel = 1 / 60f;
    public const int Rows = 14;
    const float Stone = 60, Width = 7 * Stone, Height = Rows * Stone;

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

        /// <summary>The unfinished tower between its poles. Its foot is at 0.</summary>
        Shaft = Pen.Draw(pen =>
        {
            SKPath wall = Shape.Box(-Width / 2, -Height - 40, Width, Height + 40, 6);
            pen.Mark(wall, Mix(Linen, Milk, 0.4f));
            for (int row = 0; row <= Rows; row++)
                for (int column = 0; column < 7; column++)
                    pen.Mark(Shape.Box(column * Stone - Width / 2 + 3, -(row + 1) * Stone + 3, Stone - 6, Stone - 6, 8), Clear(Sand, row % 2 == column % 2 ? 0.42f : 0.26f), wall);
            pen.Piece(() =>
            {
                foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Box(side * (Width / 2 + 10) - 10, -Height - 60, 20, Height + 84, 8), wood, 5);
                pen.Fill(Shape.Box(-Width / 2 - 34, 0, Width + 68, 24, 8), wood, 5);
            });
        }),

        HalfBuilt = Pen.Draw(Things.UnfinishedTower),

        /// <summary>The bricks come out of these clouds, and must not pile up to them.</summary>
        Clouds = Pen.Draw(pen => pen.Piece(() =>
        {
            pen.Fill(Shape.Fluff(0, 0, 285, 44, 17), Milk, 8);
            pen.Fill(Shape.Fluff(-190, 8, 100, 40, 9), Milk, 8);
            pen.Fill(Shape.Fluff(180, 6, 110, 42, 9), Milk, 8);
        })),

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

        /// <summary>Two rows with a gap, for who is shown how it goes.</summary>
        Gap = Pen.Draw(pen =>
        {
            for (int x = -2; x <= 2; x++)
            {
                if (x != 0) DrawStone(pen, x * Stone, 0, Coral, Badge.Heart);
                DrawStone(pen, x * Stone, Stone, x % 2 == 0 ? Sky : Meadow, x % 2 == 0 ? Badge.Drop : Badge.Leaf);
            }
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(0, 96, 0.9f, () => Things.UnfinishedTower(pen));
            pen.At(62, 66, 0.8f, () => { DrawStone(pen, 0, 0, Coral, Badge.Heart); DrawStone(pen, Stone, 0, Coral, Badge.Heart); DrawStone(pen, 0, -Stone, Coral, Badge.Heart); });
        });

    /// <summary>By the rows that a level asks for: the tower as it is planned, and as it is built.</summary>
    public static readonly IReadOnlyDictionary<int, (Picture Plan, Picture Built)> Towers =
        new[] { 5, 10, 20 }.ToDictionary(floors => floors, floors => (Tower(floors, built: false), Tower(floors, built: true)));

    /// <summary>A tower of so many floors, 620 high.</summary>
    public static Picture Tower(int floors, bool built) => Pen.Draw(pen =>
    {
        const float Foot = 104, Top = 52, Whole = 620;
        float height = Whole / floors;
        pen.Line = 3.4f;
        for (int i = 0; i < floors; i++)
        {
            float width = float.Lerp(Foot, Top, i / (float)floors);
            SKPath floor = Shape.Box(-width / 2, -(i + 1) * height, width, height, 5);
            if (!built) { pen.Mark(floor, Clear(Milk, 0.4f)); pen.Stroke(floor, Clear(Cocoa, 0.3f), 3); continue; }
            pen.Fill(floor, i % 2 == 0 ? brick : Mix(brick, Linen, 0.3f), 4);
            float foot = -i * height - 4, window = MathF.Min(44, height * 0.62f);
            pen.Mark(Shape.Svg($"M-10 {foot}V{foot - window + 10}Q-10 {foot - window} 0 {foot - window}Q10 {foot - window} 10 {foot - window + 10}V{foot}Z"), Night, floor);
            if (height > 50) foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Curve(side * 18, foot - window - 14, side * width / 3, foot - window - 14), Clear(Chestnut, 0.5f), 4);
        }
    });

    static Picture StoneOf(SKColor colour, Badge sign) => Pen.Draw(pen => DrawStone(pen, 0, 0, colour, sign));

    static void DrawStone(Pen pen, float x, float y, SKColor colour, Badge sign) => pen.At(x, y, 1, () =>
    {
        Wood.Block(pen, inner => Shape.Box(inner + 3 - Stone / 2, inner + 2 - Stone / 2, Stone - 6 - 2 * inner, Stone - 9 - 2 * inner, 10), colour, 5, line: 3);
        pen.Draw(sign, 0, -2, 11, Clear(Milk, 0.75f));
    });
}
