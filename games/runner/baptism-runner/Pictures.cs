/*
 * Draws the pictures of the baptism runner from shapes and colours, for the menu, the ride and the
 * last picture. Most are static fields, built once and shared; River makes a new trail at each
 * call, and Letter draws into the pen it is given. Here y grows downwards, unlike in the scenes,
 * so what rises above its foot has negative numbers. What is drawn later covers what came before,
 * so the order of the strokes within a picture matters.
 */
namespace Kelmo.Games.BatismoNuva;

/// <summary>John's dry land at noon, and the river that comes with Nuva through it. What stands in a lane has its foot at 0.</summary>
static class Pictures
{
    /// <summary>
    /// These must stay above the pictures: static fields are set in the order they are written, and
    /// Ground hands over ground and lane while it is being built. Further down they would still be
    /// empty colours then.
    /// </summary>
    static readonly SKColor ground = Mix(Clay, Sand, 0.45f), lane = Mix(Sand, Apricot, 0.22f), water = Mix(Lake, Sky, 0.4f);

    public static readonly Rider Nuva = new(Animals.Ostrich, Cast.Nuva);

    /// <summary>
    /// The sky and three strips of hills, the farthest first. Each nearer hill line lies lower, at
    /// 240 to 330, then 330 to 366, then 376 to 398, so the farther ones stay visible above it.
    /// </summary>
    public static readonly Vista Desert = new(
        Land.Wide(land =>
        {
            land.Sky(Mix(Sky, Lake, 0.15f), Mix(Sky, Milk, 0.35f), Mix(Sky, Milk, 0.75f), Milk);
            land.Sun(760, 130, 62, Milk);
            land.Grain();
        }),
        Strip(1536, land => land.Hill(Mix(Peach, Milk, 0.45f), 330, 250, 300, 240, 320, 280)),
        Strip(2048, land =>
        {
            land.Hill(Mix(Peach, Sand, 0.4f), 360, 330, 366, 340, 356, 336);
            land.Put(Cliff, Mix(Peach, Clay, 0.3f), (330, 362, 1.25f), (1180, 364, 1.5f), (1660, 360, 0.9f));
        }),
        Strip(2560, land =>
        {
            land.Hill(Mix(Sand, Peach, 0.4f), 396, 376, 398, 380, 392, 378);
            land.Put(Cliff, Mix(Peach, Clay, 0.45f), (620, 400, 1), (1900, 400, 0.8f));
        }));

    /// <summary>
    /// For the ground, each spot on a border gives two cracks of the same size, one 56 above it and
    /// one 56 below and 90 further on: a spot at (400, 300) gives (400, 244) and (490, 356).
    /// </summary>
    public static readonly Picture
        Ground = LaneGround.Of(ground, land => land.Put(Crack, Mix(Clay, Sand, 0.35f),
            [.. LaneGround.Borders(130, 210).SelectMany(it => new[] { (it.X, it.Y - 56, it.Size), (it.X + 90, it.Y + 56, it.Size) })]), lane),
        Cactus = Pen.Draw(pen =>
        {
            pen.At(0, 0, 1.2f, () => Things.Cactus(pen));
            pen.At(46, -132, 0.75f, () => Animals.Bee.Draw(pen));
        }),
        Rocks = Pen.Draw(pen =>
        {
            pen.At(26, 0, 1.5f, () => Things.Rock(pen));
            pen.At(-50, 6, 0.95f, () => Things.Rock(pen));
            // The smallest rock comes last because it lies on top of the other two and has to
            // cover them.
            pen.At(-8, -62, 0.8f, () => Things.Rock(pen), 10);
        }),
        Thistles = Pen.Draw(pen => pen.At(0, 0, 1.35f, () => Things.Thorns(pen))),
        Ripple = Pen.Draw(pen => pen.Stroke(Shape.Curve(-26, 0, -13, -9, 0, 0, 13, 9, 26, 0), Milk, 6)),
        /// <summary>Clouds in a ring, with light from behind.</summary>
        OpenSky = Pen.Draw(pen =>
        {
            // The light widens from 300 at the clouds to 500 at the bottom, where it has faded to
            // nothing. It comes first, so that the ovals and clouds hide its upper edge.
            pen.Gradient(Shape.Svg($"M-150 0L150 0L250 430L-250 430Z"), 0, 430, Glow(0.8f), Glow(0));
            pen.Mark(Shape.Oval(0, 0, 235, 82), Mix(Sun, Milk, 0.45f));
            pen.Mark(Shape.Oval(0, 6, 190, 60), Mix(Sun, Milk, 0.75f));
            for (int i = 0; i < 16; i++)
            {
                // Sixteen clouds, 22.5 degrees apart, on a flat ring. The first eight have a sine
                // of 0 or more and make up the lower, nearer half, in another shade: number 4 sits
                // at the bottom (0, 92), number 12 at the top (0, -92). The drawing reads the
                // loop's own i, so it must run within the same turn; afterwards it would find 16.
                float angle = i * MathF.Tau / 16;
                pen.At(272 * MathF.Cos(angle), 92 * MathF.Sin(angle), 1, () => pen.Mark(Shape.Fluff(0, 0, 64, 27, 6), Mix(Milk, Sky, i < 8 ? 0.05f : 0.22f)));
            }
        }),
        /// <summary>Rings around who stands in the river.</summary>
        Rings = Pen.Draw(pen =>
        {
            // Each ring is 0.17 as high as it is wide, so that it lies flat on the water: 112
            // gives 19, 212 gives 36. The wider, the fainter.
            foreach (var (width, strength) in new[] { (112f, 0.95f), (160, 0.6f), (212, 0.35f) })
                pen.Stroke(Shape.Oval(0, 0, width, width * 0.17f), Clear(Milk, strength), 6);
        }),
        /// <summary>It won't look. Nuva does, over its tail.</summary>
        HeadInTheSand = Pen.Draw(pen =>
        {
            Bird ostrich = Animals.Ostrich;
            pen.Shadow(0, 2, 90);
            foreach (float x in new[] { -14f, 20 }) pen.Piece(() => pen.Fill(Shape.Tube(Shape.Svg($"M{x} -66L{x} -6H{x + 16}"), 11), Sand, 4));
            // Drawn before the body, which then covers her lower part, so that she looks out from
            // behind it.
            pen.At(-34, -52, 0.8f, () => (Cast.Nuva with { Mood = Mood.Sad }).Draw(pen, Pose.Stand, Look.Open));
            pen.Piece(() => pen.Fill(Shape.Tube(Shape.Curve(52, -96, 96, -118, 118, -70, 116, 0), 24), Rose, 6));
            pen.Piece(() =>
            {
                pen.Fill(Shape.Blob(-112, -128, -84, -122, -58, -104, -60, -84, -96, -98), Milk, 5);
                pen.Fill(Shape.Blob(-78, -92, -30, -112, 40, -116, 74, -92, 50, -58, -10, -48, -60, -62), ostrich.Feathers, 9);
                pen.Fill(Shape.Blob(-60, -92, -10, -100, 30, -86, 0, -68, -44, -72), Milk, 5);
            });
            // The heap comes last, over the end of the neck at (116, 0). No head is drawn at all,
            // so moving the heap or the neck alone would show the open end.
            pen.Piece(() => pen.Fill(Shape.Blob(78, 6, 96, -16, 118, -22, 142, -14, 156, 6), ground, 5));
        }),
        GameIcon = Pen.Draw(pen =>
        {
            SKPath window = Shape.Oval(0, 0, 100, 100);
            pen.Gradient(window, -100, 60, Mix(Sky, Lake, 0.2f), Mix(Sky, Milk, 0.6f));
            pen.Inside(window, () =>
            {
                pen.Mark(Shape.Oval(0, 128, 150, 72), ground);
                pen.At(-6, 88, 0.74f, () => Nuva.Draw(pen, new Moment(0.2f, Moves: true)));
            });
            // The frame is drawn after and outside the clipped part; within it, the outer half of
            // the line would be cut off.
            pen.Stroke(window, Cocoa, 6);
        });

    /// <summary>Reeds and flowers grow where it has been.</summary>
    public static LaneTrail River() => new()
    {
        Bands = [(104, Meadow), (82, Mix(water, Denim, 0.5f)), (72, water)],
        Ahead = Clear(Mix(Sky, Milk, 0.5f), 0.75f), Leads = 4.4f, Guessed = 6, Mark = Ripple, SownApart = 1.1f,
        Sown =
        [
            Plant(Growth.Reed, Olive, 0.9f), Plant(Growth.Flower, Coral, 1.5f), Plant(Growth.Flower, Milk, 1.4f),
            Plant(Growth.Reed, Cypress, 0.7f), Plant(Growth.Flower, Heather, 1.5f),
        ],
    };

    /// <summary>The farthest first.</summary>
    public static IEnumerable<Picture> Layers => [Desert.Sky, Desert.Far, Desert.Middle, Desert.Near, Ground];

    /// <summary>A drop of the Jordan, in a thirsty land.</summary>
    public static void Letter(Pen pen, string letter)
    {
        // A drop from -58 to 58, so it is centred on 0 and doesn't stand on it like the dangers.
        // The arc is half an ellipse: its middle at 12 and its radius of 46 give the lower end.
        pen.Fill(Shape.Svg($"M0 -58C14 -38 50 -18 50 12A50 46 0 0 1 -50 12C-50 -18 -14 -38 0 -58Z"), Mix(Lake, Denim, 0.35f), 8);
        new TextBlock(letter, new TextStyle(66, Milk, Weight.Bold)).Draw(pen.Canvas, 0, 12);
    }

    /// <summary>
    /// Grows from (0, 0), so a plant of any size keeps its root in the same place.
    /// </summary>
    static Picture Plant(Action<Pen, SKColor> grown, SKColor colour, float size) => Pen.Draw(pen => pen.At(0, 0, size, () => grown(pen, colour)));

    /// <summary>
    /// The grain comes after the drawing, so that it lies over the hills and cliffs too.
    /// </summary>
    static Picture Strip(float width, Action<Land> draw) => Land.Strip(land =>
    {
        draw(land);
        land.Grain();
    }, width);

    static void Crack(Pen pen, SKColor colour)
    {
        // The long crack first, then two short branches that begin exactly at its bends, (-12, -4)
        // and (8, 4). Whoever moves a bend must move its branch too.
        pen.Stroke(Shape.Svg($"M-34 6L-12 -4L8 4L34 -6"), colour, 4);
        pen.Stroke(Shape.Svg($"M-12 -4L-18 -14M8 4L14 14"), colour, 4);
    }

    /// <summary>A white rock with steps.</summary>
    static void Cliff(Pen pen, SKColor colour)
    {
        SKPath rock = Shape.Round(10, -110, 4, -96, -60, -50, -66, -40, -110, 30, -116, 46, -74, 88, -66, 112, 4);
        pen.Gradient(rock, -116, 4, Mix(colour, Milk, 0.6f), colour);
        pen.Mark(Shape.Round(8, 30, -116, 46, -74, 88, -66, 112, 4, 40, 4, 20, -60), Clear(Shade(colour), 0.35f), rock);
        foreach (var (x, y, width) in new[] { (-84f, -34f, 70f), (-30, -84, 44), (-50, -14, 90) })
            pen.Mark(Shape.Box(x, y, width, 7, 3), Clear(Milk, 0.6f), rock);
    }
}
