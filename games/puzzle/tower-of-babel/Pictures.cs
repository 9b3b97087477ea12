namespace Kelmo.Games.TorreDeBabel1;

/// <summary>What is seen in this game only. A stone is 62 wide, and a unit of the board.</summary>
static class Pictures
{
    public const float Pixel = 1 / Stone, Stone = 62;

    /// <summary>The middle of the cloud's face; its feet hang below.</summary>
    public const float FaceAt = 168;

    public const int Rows = 14, Columns = 7;
    const float Width = Columns * Stone, Height = Rows * Stone;

    static readonly SKColor wood = Mix(Clay, Sand, 0.25f), brick = Mix(Brick, Sand, 0.45f);

    /// <summary>One for each shape that falls: small houses, still dark.</summary>
    public static readonly Picture[] Stones = [.. new[] { Sun, Coral, Meadow, Sky, Apricot, Lilac, Lake }
        .Select(colour => Pen.Draw(pen => DrawStone(pen, 0, 0, colour)))];

    /// <summary>Lit windows of a storey: an empty one, and those out of which somebody looks.</summary>
    public static readonly Picture[] Windows =
        [LitWindow(null), .. new[] { Cast.Crowd[1], Cast.Children[0], Cast.Crowd[2], Cast.Children[1], Cast.Crowd[5], Cast.Crowd[6], Cast.Children[3] }.Select(LitWindow)];

    public static readonly Picture
        /// <summary>Where a piece will land.</summary>
        Shadow = Pen.Draw(pen =>
        {
            SKPath place = Shape.Box(5 - Stone / 2, 5 - Stone / 2, Stone - 10, Stone - 10, 9);
            pen.Mark(place, Clear(Milk, 0.55f));
            pen.Stroke(place, Clear(Cocoa, 0.55f), 4);
        }),

        /// <summary>The poles between which the bricks lie, and a pale strip for every second column. Its foot is at 0.</summary>
        Shaft = Pen.Draw(pen =>
        {
            for (int column = 0; column < Columns; column++)
                pen.Mark(Shape.Box(column * Stone - Width / 2, -Height - 60, Stone, Height + 60, 0), Clear(Milk, column % 2 == 0 ? 0.55f : 0.42f));
            pen.Piece(() =>
            {
                foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Box(side * (Width / 2 + 8) - 7, -Height - 60, 14, Height + 260, 6), wood, 4);
            });
        }),

        /// <summary>The wall of a finished row, with dark windows.</summary>
        Storey = Pen.Draw(pen =>
        {
            pen.Line = 3;
            pen.Fill(Shape.Box(-Width / 2, -Stone / 2, Width, Stone, 4), Mix(brick, Sand, 0.35f), 4);
            for (int column = 0; column < Columns; column++) pen.Mark(Arch((column - 3) * Stone, 20, 25), Clear(Night, 0.75f));
            pen.Fill(Shape.Box(-Width / 2 - 9, -Stone / 2 - 3, Width + 18, 11, 5), Linen, 3);
        }),

        /// <summary>A small cloud that brings the next piece.</summary>
        Bringer = Pen.Draw(pen => pen.Piece(() => pen.Fill(Shape.Fluff(0, 0, 66, 58, 11), Milk, 5))),

        /// <summary>Lies around a row that is about to be full.</summary>
        Promise = Pen.Draw(pen =>
        {
            SKPath row = Shape.Box(-Width / 2, -Stone / 2, Width, Stone, 10);
            pen.Mark(row, Clear(Sun, 0.3f));
            pen.Stroke(row, Sun, 7);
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
            foreach (var (x, y, colour) in new[]
            {
                (-1, 0, Coral), (1, 0, Sky), (-1, 1, Coral), (0, 1, Meadow), (0, 2, Meadow), (1, 2, Sun), (0, 3, Lilac),
            }) DrawStone(pen, x * Stone, -y * Stone, colour);
        })),

        /// <summary>It was poked, and rains on who stands on the right.</summary>
        Poked = Pen.Draw(pen =>
        {
            foreach (var (x, y) in new[] { (84f, 70f), (216f, 74f), (92f, 122f), (206f, 130f), (72f, 166f), (226f, 170f) })
                pen.Fill(Shape.Drop(x, y, 11), Lake, 2);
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
        CounterPlate = Pen.Draw(pen => Wood.Box(pen, 340, 88, 32, Milk, 5, gleam: false)),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(0, 96, 0.9f, () => Things.UnfinishedTower(pen));
            pen.At(62, 66, 0.8f, () => { DrawStone(pen, 0, 0, Coral); DrawStone(pen, Stone, 0, Coral); DrawStone(pen, 0, -Stone, Coral); });
        });

    /// <summary>A tower of so many floors, seen from afar.</summary>
    public static Picture Tower(int floors) => Pen.Draw(pen =>
    {
        const float Foot = 196, Top = 112, Tall = 520;
        float height = Tall / floors;
        pen.Line = 3.4f;
        for (int i = 0; i < floors; i++)
        {
            float width = float.Lerp(Foot, Top, i / (float)floors);
            SKPath floor = Shape.Box(-width / 2, -(i + 1) * height, width, height, 5);
            pen.Fill(floor, i % 2 == 0 ? brick : Mix(brick, Linen, 0.3f), 4);
            foreach (float x in new[] { -width / 3.4f, 0, width / 3.4f }) pen.Mark(Arch(x, 10, MathF.Min(22, height * 0.31f), -i * height - 4), Sun, floor);
        }
    });

    /// <summary>A window for each row that a level asks for, side by side.</summary>
    public static Picture Wanted(int rows, bool lit) => Pen.Draw(pen =>
    {
        float step = MathF.Min(34, 290f / rows);
        pen.Line = 2.4f;
        for (int i = 0; i < rows; i++)
        {
            SKPath window = Arch((i - (rows - 1) / 2f) * step, step * 0.36f, 11, 11);
            if (lit) pen.Fill(window, Sun, 1);
            else pen.Mark(window, Clear(Night, 0.3f));
        }
    });

    /// <summary>A window with a round top. Its lower edge is at <paramref name="foot"/>.</summary>
    static SKPath Arch(float x, float half, float halfHeight, float foot = 26)
    {
        float top = foot - 2 * halfHeight;
        return Shape.Svg($"M{x - half} {foot}V{top + half}C{x - half} {top - half * 0.33f} {x + half} {top - half * 0.33f} {x + half} {top + half}V{foot}Z");
    }

    static Picture LitWindow(Figure? person) => Pen.Draw(pen =>
    {
        SKPath window = Arch(0, 22, 24);
        pen.Line = 3;
        pen.Fill(window, Mix(Sun, Milk, 0.25f), 2);
        if (person is not null) pen.Inside(window, () => pen.At(0, 6, 0.46f, () => (person with { Mood = Mood.Happy }).DrawPortrait(pen)));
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

    static void DrawStone(Pen pen, float x, float y, SKColor colour) => pen.At(x, y, 1, () =>
    {
        Wood.Block(pen, inner => Shape.Box(inner + 2 - Stone / 2, inner + 2 - Stone / 2, Stone - 4 - 2 * inner, Stone - 7 - 2 * inner, 9), colour, 5, line: 3);
        pen.Mark(Arch(0, 14, 17, 16), Clear(Night, 0.5f));
    });
}
