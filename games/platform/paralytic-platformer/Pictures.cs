/*
 * Turns shapes into the pictures the level is built from, with 0 as the height one stands on and
 * negative y above it. Fixed pictures lie in static fields, and Scenery finds the others by a
 * letter. House and Jetty draw by size and keep each result in one shared dictionary, so a second
 * call with the same size gets the same Picture. Static fields are filled from top to bottom, so
 * colours must stay above the pictures that use them.
 */
using System.Collections.Concurrent;

namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>The lake, the houses and the ground of Capernaum. A step of the level is 72 wide, and one walks on 0.</summary>
static class Pictures
{
    /// <summary>
    /// Sizes in steps are multiplied by this before drawing: a house 3 wide is 216 across, as are
    /// the boards of Raft and Lift, from -108 to 108.
    /// </summary>
    public const float Step = 72;

    /// <summary>Further down than the view ever goes.</summary>
    public const float LakeDepth = 256;

    /// <summary>
    /// The key is what is drawn, width, height and kind; Jetty has no kind and puts 0. Nothing is
    /// taken out again. Two threads asking at once may both draw, but one picture is kept and both
    /// get it.
    /// </summary>
    static readonly ConcurrentDictionary<(string, int, int, int), Picture> drawn = new();

    static readonly SKColor wave = Mix(Lake, Sky, 0.35f), deep = Mix(Lake, Denim, 0.25f), shade = Clear(Denim, 0.2f);
    /// <summary>
    /// DrawHouse takes wall and door with the same index, which House has cut to the length of
    /// walls. So doors must have at least as many colours as walls.
    /// </summary>
    static readonly SKColor[] walls = [Mix(Linen, Milk, 0.5f), Milk, Mix(Linen, Milk, 0.2f), Mix(Milk, Rose, 0.14f)], doors = [Denim, Olive, Plum, Lake];

    public static readonly Picture
        Crate = Small(Things.Crate, 0.9f),
        Raft = Pen.Draw(pen => pen.Piece(() =>
        {
            foreach (int end in new[] { -1, 1 }) pen.Fill(Shape.Box(end * 66 - 14, 2, 28, 26, 13), Chestnut, 4);
            Boards(pen, -108, 216, Straw);
        })),
        Lift = Pen.Draw(pen =>
        {
            // The rope goes from both ends of the boards up to the ring at -88. The boards are
            // drawn last and cover its ends at y 4.
            pen.Fill(Shape.Tube(Shape.Svg($"M-96 4L0 -86L96 4"), 6), Clay, 2);
            pen.Fill(Shape.Oval(0, -88, 11, 11), Chestnut, 3);
            pen.Piece(() => Boards(pen, -108, 216, Apricot));
        }),
        Waves = new(canvas =>
        {
            var pen = new Pen(canvas);                                // beyond the frame on both sides, so that no seam is seen
            // One swell is 72 long, just a Step, so the line has the same height and slope at -36
            // and at 36, and tiles meet without a break. Changing Step means changing these
            // numbers too.
            pen.Mark(Shape.Svg($"M-108 -104Q-90 -116 -72 -104T-36 -104T0 -104T36 -104T72 -104T108 -104V200H-108Z"), Clear(wave, 0.94f));
            pen.Mark(Shape.Svg($"M-108 -70Q-90 -80 -72 -70T-36 -70T0 -70T36 -70T72 -70T108 -70V200H-108Z"), Clear(deep, 0.55f));
            // Traces the upper line of the first wave again without closing it, so the foam
            // doesn't run down the sides.
            pen.Stroke(Shape.Svg($"M-108 -104Q-90 -116 -72 -104T-36 -104T0 -104T36 -104T72 -104T108 -104"), Clear(Milk, 0.85f), 5);
        }, new SkiaSharp.SKRect(-Step / 2, -LakeDepth / 2, Step / 2, LakeDepth / 2))
        { Repeats = true },
        /// <summary>A sailcloth over the street: the title is read on it.</summary>
        Canopy = Pen.Draw(pen =>
        {
            const int Scallops = 14;
            const float Wide = 1320f / Scallops;
            SKPath cloth = Shape.Build(b =>
            {
                b.MoveTo(660, -20);
                b.LineTo(660, 160);
                // Goes from right to left in arcs of 1320 / 14, about 94.3. The last ends at -660,
                // right below the next corner. A control point at 226 lets each arc hang down to
                // 193, halfway between 160 and 226.
                for (int i = 1; i <= Scallops; i++) b.QuadTo(660 - (i - 0.5f) * Wide, 226, 660 - i * Wide, 160);
                b.LineTo(-660, -20);
                b.Close();
            });
            pen.Fill(cloth, Mix(Lake, Denim, 0.45f), 10);
            pen.Mark(Shape.Box(-660, 148, 1320, 10, 0), Clear(Milk, 0.7f), cloth);
        }),
        Thorns = Small(Things.Thorns, 0.5f),
        Bee = Pen.Draw(pen => pen.At(0, 0, 0.95f, () => Animals.Bee.Draw(pen), flip: true)),
        FullHouse = Pen.Draw(DrawFullHouse),
        Temple = Pen.Draw(pen => pen.At(0, 0, 2.2f, () => Things.Temple(pen))),
        OpenRoof = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Svg($"M-180 0H100L180 560H-260Z"), Clear(Milk, 0.45f));
            // The hole reaches from y -30 to 82, and the friends stand at 132. Being drawn inside
            // it, they show just their upper parts, as if looking down from the roof.
            SKPath hole = Shape.Box(-210, -30, 340, 112, 14);
            pen.Mark(hole, Mix(Sky, Milk, 0.3f));
            pen.Inside(hole, () =>
            {
                for (int i = 0; i < 4; i++) pen.At(i * 82 - 163, 132, 0.72f, () => Cast.FourFriends[i].Draw(pen, Pose.Stand, shadow: false));
            });
            pen.Stroke(hole, Clay, 8);
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 4, 104, 60), Clear(Sun, 0.35f));
            // Takes the third running picture, so Run must hold at least three.
            pen.At(0, 66, 0.86f, () => Team.Of(Cast.Paralytic).Run[2].Draw(pen.Canvas));
        });

    /// <summary>For the three best times.</summary>
    public static readonly Picture[] Medals = [.. new[] { Sun, Silver, Clay }.Select((metal, i) => Pen.Draw(pen =>
    {
        // The first metal has index 0 but shows a 1; BestTimes therefore asks for place - 1.
        pen.Fill(Shape.Oval(0, 0, 28, 28), metal, 6);
        new TextBlock($"{i + 1}", new TextStyle(32, On(metal), Weight.Bold)).Draw(pen.Canvas, 0, 0);
    }))];

    /// <summary>What only stands about.</summary>
    public static readonly IReadOnlyDictionary<char, Picture[]> Scenery = new Dictionary<char, Picture[]>
    {
        ['p'] = [Small(Things.Palm, 0.9f)],
        ['o'] = [Small(Things.OliveTree, 0.85f), Small(Things.FigTree, 0.85f)],
        ['c'] = [Small(Things.CypressTree, 0.9f)],
        ['u'] = [Small(pen => Things.Bush(pen, Olive), 0.7f)],
        ['f'] = [.. new[] { Coral, Lilac, Sun, Rose }.Select(colour => Small(pen => Things.Flower(pen, colour), 0.42f))],
        ['r'] = [Small(Things.Reeds, 0.55f)],
        ['B'] = [Small(Things.Boat, 0.8f)],
        ['w'] = [Small(Things.Well, 0.6f)],
        ['m'] = [Small(Things.MarketStall, 0.7f)],
        ['j'] = [Small(pen => Things.Jar(pen, Plum), 0.5f), Small(Things.FruitBasket, 0.5f), Small(Things.StoneJar, 0.5f)],
        ['s'] = [Small(Things.Signpost, 0.6f)],
        ['i'] = [.. Enumerable.Range(0, 5).Select(i => Pen.Draw(pen => DrawHouseFront(pen, i)))],
        ['k'] = [Pen.Draw(DrawWashing)],
    };

    /// <summary>A house with a flat roof, its upper left corner at 0.</summary>
    public static Picture House(int wide, int high, int kind) => drawn.GetOrAdd(("House", wide, high, kind % walls.Length),
        _ => Pen.Draw(pen => DrawHouse(pen, wide * Step, high * Step, kind % walls.Length)));

    /// <summary>Boards on posts, their upper left corner at 0.</summary>
    public static Picture Jetty(int wide, int high) => drawn.GetOrAdd(("Jetty", wide, high, 0), _ => Pen.Draw(pen =>
    {
        // Posts stand 1.94 steps apart, starting at 22: a jetty 3 wide gets them at 22 and about
        // 162, one 5 wide gets a third at about 301. Even a width of 1 has one.
        for (float x = 22; x < wide * Step; x += Step * 1.94f)
            pen.Mark(Shape.Box(x - 8, 10, 16, high * Step - 6, 5), Mix(Chestnut, Linen, high > 1 ? 0.55f : 0));
        // Comes after the posts, whose tops begin at y 10 and would otherwise lie over the boards.
        pen.Piece(() => Boards(pen, 0, wide * Step, Straw));
    }));

    static void Boards(Pen pen, float from, float width, SKColor colour)
    {
        SKPath board = Shape.Box(from, 0, width, 28, 8);
        pen.Fill(board, colour, 6);
        // Seams are half a step apart and stop 10 before the end, so no sliver of a board is left.
        // A width of 216 has five seams and so six boards.
        for (float x = from + 36; x < from + width - 10; x += 36) pen.Stroke(Shape.Curve(x, 2, x, 30), Shade(colour), 4, board);
    }

    /// <summary>White in the sun, blue in the shade; from some windows somebody looks out.</summary>
    static void DrawHouse(Pen pen, float width, float height, int kind)
    {
        pen.Piece(() =>
        {
            SKPath wall = Shape.Box(8, 10, width - 16, height - 6, 4);
            pen.Fill(wall, walls[kind], 10);
            // One worn patch for each 16000 of area, with a last one for the rest: 3 by 3 steps
            // give three. The remainders scatter them without chance, at x 20, 151 and 126 there.
            // Width and height must be over 60, which one step already is.
            for (int i = 0; i < width * height / 16000; i++)
                pen.Mark(Shape.Box(20 + i * 131 % (width - 60), 40 + i * 83 % (height - 60), 26, 12, 5), Mix(walls[kind], Sand, 0.35f), wall);
            pen.Mark(Shape.Box(0, 20, width, 24, 0), shade, wall);
            pen.Mark(Shape.Box(width - 46, 0, 60, height + 20, 0), shade, wall);
            // The ledge comes after wall and shadows to cover their upper edge; its top at 0 is
            // the roof one walks on.
            pen.Fill(Shape.Box(0, 0, width, 22, 6), Clay, 5);
        });
        for (float x = 30; x < width - 20; x += 56) pen.Fill(Shape.Oval(x, 33, 6, 6), Chestnut, 2);
        float door = kind % 2 == 0 ? width * 0.32f : width * 0.66f;
        pen.Fill(Shape.Svg($"M{door - 32} {height}V{height - 76}Q{door - 32} {height - 108} {door} {height - 108}T{door + 32} {height - 76}V{height}Z"), doors[kind], 5);
        // Starting with the kind, houses of different kinds begin with different windows.
        int number = kind;
        // In the lowest 160 a window needs more than 84 between its middle and the door's: 32 for
        // half the door and 52 for half the window with shutters. In a house 5 wide and 3 high of
        // kind 0 the door is at 115, so the window at 78 is left out and the one at 250 stays.
        // Number counts just the windows drawn.
        for (float y = 96; y < height - 44; y += 144)
            for (float x = 78; x < width - 60; x += 172)
                if (y < height - 160 || MathF.Abs(x - door) > 84) DrawWindow(pen, x, y, number++);
    }

    static void DrawWindow(Pen pen, float x, float y, int number)
    {
        SKPath window = Shape.Box(x - 32, y - 36, 64, 70, 22);
        pen.Fill(window, Mix(Night, Denim, 0.5f), 0);
        // Windows 1, 4, 7 and so on stay empty, two of three have a face. Crowd must hold at least
        // ten figures.
        if (number % 3 != 1) pen.Inside(window, () => pen.At(x, y + 12, 0.62f, () => Cast.Crowd[number % 10].DrawPortrait(pen)));
        pen.Fill(Shape.Box(x - 40, y + 28, 80, 13, 5), Clay, 3);
        // One colour further than the number, so the first window's shutters differ from the door
        // of its house.
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Box(x + side * 43 - 9, y - 34, 18, 62, 4), doors[(number + 1) % doors.Length], 3);
    }

    /// <summary>Large and pale, since it stands further back; somebody looks out of its upper window.</summary>
    static void DrawHouseFront(Pen pen, int number)
    {
        const float Size = 3.1f;
        pen.At(0, 0, Size, () => Buildings.TallHouse(pen, Mix(walls[number % walls.Length], Sky, 0.12f), number % 2 == 0 ? Mix(Lake, Linen, 0.35f) : Mix(Coral, Linen, 0.3f)));
        // The window is drawn outside the scaled block above, so its measures are multiplied by
        // Size here. Its place, -11 or 21, changes with even and odd numbers.
        float x = (number % 2 == 0 ? -11 : 21) * Size;
        SKPath window = Shape.Box(x - 9 * Size, -110 * Size, 18 * Size, 26 * Size, 20);
        // For the five fronts this picks figures 1, 4, 7, 0 and 3, so no face comes twice.
        pen.Inside(window, () => pen.At(x, -90 * Size, 0.56f, () => Cast.Crowd[(number * 3 + 1) % 10].DrawPortrait(pen)));
    }

    /// <summary>Two posts and what dries between them.</summary>
    static void DrawWashing(Pen pen)
    {
        foreach (float x in new[] { -6f, 4 * Step - 30 }) pen.Fill(Shape.Box(x, -168, 11, 170, 5), Chestnut, 3);
        pen.Stroke(Shape.Curve(0, -160, 2 * Step - 12, -140, 4 * Step - 24, -160), Chestnut, 5);
        // Each piece hangs from -148 and high is its length: 70 brings the lower corners to -78,
        // well above the ground.
        foreach (var (x, colour, high) in new[] { (26f, Coral, 70f), (92, Milk, 54), (150, Lake, 78), (212, Sun, 60) })
            pen.Fill(Shape.Svg($"M{x} -148H{x + 46}L{x + 50} {high - 148}Q{x + 24} {high - 138} {x - 3} {high - 148}Z"), colour, 5);
    }

    /// <summary>One looks into it: Jesus speaks, and there is no room left. 14 steps wide and 5 high, its upper left corner at 0.</summary>
    static void DrawFullHouse(Pen pen)
    {
        const float Width = 14 * Step, Height = 5 * Step;
        pen.Piece(() => pen.Fill(Shape.Box(4, 8, Width - 8, Height - 4, 8), Linen, 8));
        SKPath room = Shape.Box(36, 44, Width - 72, Height - 44, 18);
        pen.Gradient(room, 44, Height, Mix(Sun, Linen, 0.55f), Mix(Apricot, Linen, 0.6f));
        pen.Inside(room, () =>
        {
            pen.Mark(Shape.Svg($"M{Width / 2 - 70} 40H{Width / 2 + 70}L{Width / 2 + 190} {Height}H{Width / 2 - 190}Z"), Clear(Milk, 0.5f));
            for (int i = 0; i < 9; i++)
            {
                float x = 76 + i * (Width - 152) / 8;
                // Nine places lie 107 apart; the fifth, right in the middle, is left free for
                // Jesus.
                if (MathF.Abs(x - Width / 2) < 90) continue;
                Figure guest = Cast.Crowd[i];
                pen.At(x, Height - 44 + i % 2 * 16, 0.92f, () => guest.Draw(pen, guest.Stance), flip: x > Width / 2);
            }
            // Drawn between the two rows, he stands before the guests and behind the listeners.
            pen.At(Width / 2, Height - 22, 1.12f, () => Cast.Jesus.Draw(pen, Pose.Welcome));
            for (int i = 0; i < 8; i++)
            {
                float x = 120 + i * (Width - 240) / 7;
                // Eight places lie about 110 apart. The two in the middle are only 55 from it and
                // are left out, so six listeners remain and Jesus can be seen.
                if (MathF.Abs(x - Width / 2) < 110) continue;
                Figure listener = Cast.Crowd[(i + 4) % 10];
                // Their feet are 34 below the floor, and the edge of the room cuts them off, which
                // brings them nearer to the viewer.
                pen.At(x, Height + 34, 0.92f, () => listener.Draw(pen, listener.Stance with { Behind = true }));
            }
        });
        pen.Stroke(room, Shade(Linen), 7);
        pen.Piece(() =>
        {
            // Two halves of the roof leave a gap of 148 in the middle, a little over two steps.
            // The tiles taken out are piled to the left of it.
            pen.Fill(Shape.Box(0, 0, Width / 2 - 74, 26, 7), Clay, 5);
            pen.Fill(Shape.Box(Width / 2 + 74, 0, Width / 2 - 74, 26, 7), Clay, 5);
        });
        for (int i = 0; i < 5; i++)
            pen.At(Width / 2 - 92 - i * 9, -4 - i * 11, 1, () => pen.Fill(Shape.Box(-26, -10, 52, 12, 4), i % 2 == 0 ? Brick : Clay, 3), i * 2 - 3);
    }

    /// <summary>
    /// Scales around 0, so what stands on the ground still does so at any size.
    /// </summary>
    static Picture Small(Action<Pen> draw, float size) => Pen.Draw(pen => pen.At(0, 0, size, () => draw(pen)));
}
