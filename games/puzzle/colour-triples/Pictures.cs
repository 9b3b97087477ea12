namespace Kelmo.Games.SauloJesus2;

/// <summary>What only this game draws: panes of glass, lanterns of any size, and the man who makes them.</summary>
static class Pictures
{
    /// <summary>A pane's width and height.</summary>
    public const float Cell = 60;

    public const float BeamLength = 100, WallWidth = 480;

    public static readonly IReadOnlyList<SignedColour> Colours = [SignedColour.Red, SignedColour.Yellow, SignedColour.Blue, SignedColour.Green];

    public static readonly IReadOnlyDictionary<SignedColour, Picture>
        Panes = Colours.ToDictionary(it => it, it => Pen.Draw(pen => DrawPane(pen, it, 0, 0))),
        /// <summary>A soft spot of coloured light.</summary>
        Lights = Colours.ToDictionary(it => it, it => Pen.Draw(pen => pen.Glow(0, 0, 190, Clear(Mix(it.Colour, Milk, 0.12f), 0.95f)))),
        /// <summary>It begins at 0, goes to the right and grows broader.</summary>
        Beams = Colours.ToDictionary(it => it, it => Pen.Draw(pen => pen.Mark(Shape.Svg($"M0 -16L{BeamLength} -50V50L0 16Z"), Clear(Mix(it.Colour, Sun, 0.45f), 0.6f))));

    public static readonly Figure LampMaker = new()
    {
        Skin = Honey, Hair = Hair.Curly, HairColour = Silver, Beard = Beard.Moustache, Old = true, Head = Head.Cap, HeadCloth = Coral, Cloth = Sand, Under = Linen, Trim = Coral, Apron = Clay,
    };

    /// <summary>With a little lantern in his hand, in which all colours burn.</summary>
    public static readonly Figure Ananias = Cast.Ananias with { InRight = HeldLantern, Stance = Pose.Stand with { Right = new(64, -92) } };

    /// <summary>On the wall, where no light has fallen yet.</summary>
    public static readonly SKColor Shadow = Clear(Mix(Denim, Plum, 0.5f), 0.8f);

    static readonly SKColor brass = Mix(Sun, Clay, 0.4f), sky = Mix(Sky, Milk, 0.5f);

    public static readonly Picture
        /// <summary>The board. Its lowest row stands on 0.</summary>
        Board = Pen.Draw(pen => DrawLantern(pen, ESJ2_Game.gridWidth, ESJ2_Game.gridHeigth, (_, _) => null)),
        /// <summary>For the three that come next; it hangs on a chain.</summary>
        Next = Pen.Draw(pen =>
        {
            pen.Stroke(Shape.Svg($"M0 -250V-440"), brass, 7);
            DrawLantern(pen, 1, 3, (_, _) => null);
        }),
        Full = Pen.Draw(pen => DrawLantern(pen, 3, 4, PaneAt)),
        /// <summary>Full to the roof: the next pane bumps against it and finds no room. Its middle is 0.</summary>
        Stuffed = Pen.Draw(pen => pen.At(0, 104, 0.78f, () =>
        {
            pen.Mark(Shape.Fluff(100, -236, 46, 26, 8), Clear(Mushroom, 0.8f));
            DrawLantern(pen, 3, 3, PaneAt, hasRoof: false);
            pen.At(0, -222, 1, () => DrawPane(pen, SignedColour.Red, 0, 0), 14);
            foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Curve(side * 46, -250, side * 56, -228, side * 52, -204), Clear(Milk, 0.8f), 7);
        })),
        /// <summary>The light below a falling pane, a cell high. Its foot is at 0.</summary>
        Beam = Pen.Draw(pen => pen.Mark(Shape.Box(-27, -Cell, 54, Cell, 0), Clear(Milk, 0.4f))),
        /// <summary>Around a pane that will be one of three.</summary>
        Rim = Pen.Draw(pen => pen.Stroke(Shape.Box(-28, -28, 56, 56, 10), Sun, 8)),
        /// <summary>Behind three that have lit up.</summary>
        Rays = Pen.Draw(pen => pen.Glow(0, 0, 150, Clear(Sun, 0.9f))),
        Frame = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Fill(Shape.Box(-WallWidth / 2 - 12, -WallWidth * 5 / 12 - 12, WallWidth + 24, WallWidth * 5 / 6 + 24, 16), brass, 7);
        }),
        /// <summary>Behind the number of parts that are left.</summary>
        Tag = Pen.Draw(pen => Wood.Box(pen, 112, 76, 24, Milk, 6, gleam: false)),
        GameIcon = Pen.Draw(pen =>
        {
            pen.Glow(0, 0, 160, Clear(Sun, 0.7f));
            pen.At(0, 104, 0.75f, () => DrawLantern(pen, 3, 3, PaneAt));
        });

    /// <summary>It hangs close in front, with a light of its own colour.</summary>
    public static Picture HangingLamp(SignedColour colour) => Pen.Draw(pen =>
    {
        SKColor near = Mix(Clay, Chestnut, 0.5f);
        pen.Glow(0, 0, 150, Clear(colour.Colour, 0.5f));
        pen.Stroke(Shape.Svg($"M0 -60V-500"), near, 7);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Blob(0, -52, 46, -26, 50, 16, 0, 52, -50, 16, -46, -26), colour.Colour, 9);
            pen.Fill(Shape.Round(6, -26, -72, 26, -72, 38, -46, -38, -46), near, 4);
            pen.Fill(Shape.Round(6, -26, 44, 26, 44, 14, 66, -14, 66), near, 4);
        });
        pen.Stroke(Shape.Curve(-22, -44, -32, 0, -18, 44), near, 6);
        pen.Stroke(Shape.Curve(22, -44, 32, 0, 18, 44), near, 6);
    });

    public static void DrawPane(Pen pen, SignedColour it, float x, float y) => pen.At(x, y, 1, () =>
    {
        SKPath pane = Shape.Box(-28, -28, 56, 56, 10);
        pen.Line = 3;
        pen.Fill(pane, it.Colour, 5);
        pen.Inside(pane, () => pen.Glow(-8, -10, 32, Clear(Milk, 0.5f)));
        pen.Draw(it.Sign, 0, 0, 17, it.Ink);
    });

    /// <summary>Two small arrows that go round, in corners where no pane lies on the button.</summary>
    public static void DrawTurning(Pen pen)
    {
        foreach (int degrees in new[] { 0, 180 })
            pen.At(0, 0, 1, () =>
            {
                pen.Stroke(Shape.Curve(17, -36, 29, -31, 34, -22), Cocoa, 5);
                pen.Mark(Shape.Round(2, 25, -24, 43, -24, 35, -12), Cocoa);
            }, degrees);
    }

    /// <summary>Beside the three panes, on the button that swaps their ends: one end goes up, the other one down.</summary>
    public static readonly Picture Swapping = Pen.Draw(pen =>
    {
        foreach (int degrees in new[] { 0, 180 })
            pen.At(0, 0, 1, () =>
            {
                pen.Stroke(Shape.Svg($"M32 20V-8"), Cocoa, 5);
                pen.Mark(Shape.Round(2, 22, -8, 42, -8, 32, -24), Cocoa);
            }, degrees);
    });

    /// <summary>The three panes have become light.</summary>
    public static void LightUp(SceneObject pane)
    {
        pane.StopTweens();
        pane.Order = 1;
        pane.ScaleTo(1.7f, 0.5f, Ease.OutQuad);
        pane.FadeTo(0, 0.55f, Ease.InQuad).Then(pane.Destroy);
    }

    static SignedColour? PaneAt(int x, int y) => Colours[(x + 2 * y) % Colours.Count];

    static void HeldLantern(Pen pen) => pen.At(6, 12, 0.35f, () =>
    {
        pen.Line = 8;
        pen.Glow(0, -90, 230, Clear(Sun, 0.6f));
        DrawLantern(pen, 2, 3, PaneAt);
    });

    /// <summary>Brass around so many panes, with a roof and a ring. Its foot is at 0.</summary>
    static void DrawLantern(Pen pen, int columns, int rows, Func<int, int, SignedColour?> pane, bool hasRoof = true)
    {
        float width = columns * Cell, height = rows * Cell, half = width / 2;
        SKPath inside = Shape.Box(-half - 6, -height - 10, width + 12, height + 12, 6);
        if (hasRoof) pen.Stroke(Shape.Oval(0, -height - 72, 15, 15), brass, 7);
        pen.Gradient(inside, -height, 0, sky, Mix(Sky, Lake, 0.25f));
        pen.Inside(inside, () => pen.Glow(0, -30, MathF.Max(width, 240) * 0.9f, Clear(Sun, 0.5f)));           // a flame burns below
        for (int x = 0; x < columns; x++)
            for (int y = 0; y < rows; y++)
            {
                float left = x * Cell - half, top = -(y + 1) * Cell;
                if (pane(x, y) is SignedColour glass) DrawPane(pen, glass, left + Cell / 2, top + Cell / 2);
                else pen.Mark(Shape.Box(left + 2.5f, top + 2.5f, Cell - 5, Cell - 5, 9), y == rows - 1 && rows > 4 ? Clear(Coral, 0.3f) : Clear(Milk, 0.28f));
            }
        pen.Piece(() =>
        {
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Box(side * (half + 10) - 8, -height - 10, 16, height + 14, 5), brass, 4);
            pen.Fill(Shape.Box(-half - 26, 1, width + 52, 24, 9), brass, 6);
            if (hasRoof)
                pen.Fill(Shape.Round(12, -half - 32, -height - 4, half + 32, -height - 4, half * 0.5f + 8, -height - 56, -half * 0.5f - 8, -height - 56), brass, 7);
        });
    }
}
