/*
 * Paints the game's pictures as static fields: the hold and the views outside, plank, cheese,
 * waves, cargo and speed buttons. Drawing routines are handed to Pen.Draw or Land.Wide, and
 * DrawHull, DrawCheese, Waves and Piece hold the shapes that several pictures share. The fields
 * are filled in the order in which they stand, so a value that is read at once must be declared
 * above its reader. Measures taken from Hold and Sailors keep the pictures in step with the places
 * where they are used.
 */
using SkiaSharp;

namespace Kelmo.Games.NaufragioDePaulo1;

/// <summary>What only this game draws: the hold, its cargo, and the cheese.</summary>
static class Pictures
{
    /// <summary>
    /// From centre to centre of two neighbouring buttons: (speed - 1) * 96 gives -96, 0 and 96. The
    /// lit place in SpeedBars is 96 wide by its own numbers, so those must change along with this
    /// one.
    /// </summary>
    public const float SpeedsApart = 96;

    /// <summary>As it is drawn.</summary>
    public const float CheeseRadius = 36;

    const float PieceHeight = 56;

    /// <summary>
    /// Must stay above the pictures: Waves is called while the fields below are being filled and
    /// takes sea by value. Declared later, it would still be the default colour.
    /// </summary>
    static readonly SKColor hull = Mix(Mix(Lilac, Rose, 0.55f), Linen, 0.15f), timber = Mix(Clay, Apricot, 0.2f), sea = Mix(Lake, Sky, 0.35f), hole = Mix(Apricot, Clay, 0.25f);

    public static readonly Picture
        /// <summary>The hold alone, and what lies beside it: the ship's side with porthole and buttons.</summary>
        Inside = Land.Wide(land =>
        {
            DrawHull(land);
            land.Grain(0.5f);
        }),
        WholeHold = Land.Wide(land =>
        {
            DrawHull(land);
            land.Floor(590, timber);
            land.Grain(0.5f);
        }),
        /// <summary>Sun that falls in below a crate that has gone.</summary>
        Beam = Pen.Draw(pen => pen.Gradient(Shape.Round(4, -62, 0, 62, 0, 130, 480, -130, 480), 0, 480, Clear(Mix(Sun, Milk, 0.35f), 0.6f), Clear(Mix(Sun, Milk, 0.5f), 0.16f))),
        Outboard = Pen.Draw(pen =>
        {
            // Ends 6 short of Hold.Left, beneath the 18 wide post that is drawn afterwards and
            // hides the edge.
            SKPath side = Shape.Box(-650, -370, 650 + Hold.Left - 6, 740, 0);
            pen.Mark(side, timber);
            // Eight seams 92 apart, from -282 down to 362.
            for (int i = 0; i < 8; i++) pen.Mark(Shape.Box(-650, -282 + i * 92, 650 + Hold.Left, 7, 0), Mix(timber, Cocoa, 0.35f), side);
            pen.Mark(Shape.Box(Hold.Left - 18, -370, 18, 740, 0), Mix(timber, Linen, 0.35f));
            pen.Mark(Shape.Box(Hold.Right, -370, 20, 740, 0), Mix(timber, Linen, 0.35f));
        }),
        Deck = Scenery.ShipDeck.In(Daylight.Dawn),
        Plank = Pen.Draw(pen =>
        {
            // Centred on its origin and sized by Sailors, so the wood reaches from -150 to 150 and
            // from -16 to 16. Other measures there change the plank here, but not the grain below,
            // whose last stroke ends at 116.
            SKPath plank = Shape.Box(-Sailors.Width / 2, -Sailors.Thick / 2, Sailors.Width, Sailors.Thick, 8);
            pen.Fill(plank, Straw, 5);
            foreach (float x in new[] { -112f, -20, 70 }) pen.Stroke(Shape.Curve(x, -2, x + 20, 1, x + 46, -2), Clay, 3.5f, plank);
        }),
        Cheese = Pen.Draw(pen => DrawCheese(pen, bitten: false)),
        BittenCheese = Pen.Draw(pen => DrawCheese(pen, bitten: true)),
        OpenSea = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Box(-320, -130, 640, 260, 0), -130, 90, Mix(Sky, Lake, 0.15f), Mix(Sky, Milk, 0.6f));
            foreach (var (x, y, wide) in new[] { (-20f, -74f, 60f), (250, -40, 46) }) pen.Mark(Shape.Fluff(x, y, wide, wide * 0.36f, 7), Milk);
        }),
        Plate = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Svg($"M-74 0H74Q56 30 0 30T-74 0Z"), Milk, 6);
            pen.Stroke(Shape.Curve(-58, 10, 0, 18, 58, 10), Denim, 5);
        }),
        Outside = Pen.Draw(pen =>
        {
            // A square, though it is seen through a round window: Porthole clips it to a circle of
            // radius 106, and the frame lies over the rim.
            pen.Gradient(Shape.Box(-112, -112, 224, 224, 0), -112, 80, Mix(Sky, Lake, 0.15f), Mix(Sky, Milk, 0.6f));
            pen.Mark(Shape.Oval(46, -46, 25, 25), Mix(Sun, Milk, 0.25f));
            pen.Mark(Shape.Fluff(-46, -58, 34, 13, 7), Milk);
            pen.Mark(Shape.Blob(-112, 90, -84, 26, -46, 4, 0, 30, 50, 24, 112, 60, 112, 112, -112, 112), Mix(Meadow, Sky, 0.2f));
            pen.At(-44, 12, 0.3f, () => Growth.Palm(pen, Olive));
        }),
        SeaOutside = Waves(120, 260, sea, 1),
        Slops = Waves(160, 90, Mix(sea, Lake, 0.3f), 0.86f),
        PortholeFrame = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Tube(Shape.Oval(0, 0, 112, 112), 22), Mix(Sun, Clay, 0.25f), 5);
            for (int i = 0; i < 8; i++)
            {
                // SinCos gives the sine first, hence y before x. The half step puts the first bolt
                // at 22.5 degrees, about (103, 43), so none sits exactly at the top or at the
                // side.
                var (y, x) = MathF.SinCos((i + 0.5f) * MathF.Tau / 8);
                pen.Mark(Shape.Oval(x * 112, y * 112, 4.5f, 4.5f), Mix(Clay, Cocoa, 0.4f));
            }
        }),
        Stack = Pen.Draw(pen =>
        {
            // Cargo is declared further down and is still null while this field is filled. That
            // works only because the routine runs later, when the picture is drawn; reading Cargo
            // outside it would fail. The numbers are x, y, row and kind.
            foreach (var (x, y, row, kind) in new[] { (-78f, -30f, 3, 0), (78f, -30f, 3, 1), (0f, -92f, 2, 0), (-10f, -154f, 3, 1) }) pen.At(x, y, 1, () => Cargo![row][kind].Draw(pen.Canvas));
        }),
        GameIcon = Pen.Draw(pen =>
        {
            // The plank comes first, for the cheese overlaps it: its lower edge is at 46.6, the
            // plank's top at about 34.
            pen.At(0, 44, 0.62f, () => Plank.Draw(pen.Canvas));
            pen.At(0, -2, 1.35f, () => DrawCheese(pen, bitten: false));
        });

    /// <summary>For each row of the wall two that alternate.</summary>
    public static readonly Picture[][] Cargo = [.. new[] { 3, 4, 5, 6 }.Select((count, row) => new[] { 0, 1 }.Select(kind => Piece(row, kind, (Hold.Right - Hold.Left - 24) / count - 8)).ToArray())];

    /// <summary>Slow, quicker, quick: so the cheese flies. Around each enough is left of the button to see that it is one.</summary>
    public static readonly Action<Pen>[] Speeds = [Whole(Animals.Snail, 1), Head(Animals.Donkey, 0.76f), Head(Animals.Horse, 0.76f)];

    /// <summary>A board for three buttons, on which the chosen place is lit. Below each the cheese flies as quickly as it will.</summary>
    public static readonly Picture[] SpeedBars = [.. new[] { Meadow, Sun, Coral }.Select((colour, chosen) => Pen.Draw(pen =>
    {
        pen.Fill(Shape.Box(-146, -54, 292, 142, 44), Mix(timber, Night, 0.5f), 4);
        // For chosen 0 the light covers -144 to -48, for 2 it covers 48 to 144, which leaves 2 of
        // the board free at either end.
        pen.Fill(Shape.Box(-48 + (chosen - 1) * SpeedsApart, -52, 96, 138, 42), colour, 5);
        for (int speed = 0; speed < 3; speed++)
            pen.At((speed - 1) * SpeedsApart, 62, 1, () =>
            {
                // The quicker the cheese, the farther right it sits, by 0, 9 or 18, which makes
                // room for the lines behind it.
                pen.At(speed * 9, 0, 0.42f, () => DrawCheese(pen, bitten: false));
                // The slowest gets no lines, as the condition fails at speed 0. At speed 2 they
                // start at -2; the middle one runs to -28, the outer two stop 5 earlier.
                for (int line = -1; line <= 1 && speed > 0; line++) pen.Stroke(Shape.Svg($"M{speed * 9 - 20} {line * 9}H{speed * 9 - 20 - speed * 13 + Math.Abs(line) * 5}"), Milk, 4.5f);
            });
    }))];

    static Action<Pen> Whole(Animal animal, float size) => pen => pen.At(0, 26, size, () => animal.Draw(pen));

    static Action<Pen> Head(Animal animal, float size) => pen => pen.At(0, 4, size, () => animal.DrawHead(pen));

    /// <summary>The ship's far side from within, and over it the sky: the cargo lies there like a lid.</summary>
    static void DrawHull(Land land)
    {
        // Turns a height counted upwards from the middle of the scene into one counted downwards
        // from the top of a picture 720 high: 100 would become 260.
        const float Rail = 360 - Hold.Rail;
        // Sky and clouds must come before the side, which covers whatever reaches below the rail.
        land.DaySky();
        land.Clouds(Milk, (470, 96, 0.8f), (800, 170, 1), (1130, 90, 0.9f), (130, 180, 0.8f));
        SKPath side = Shape.Box(-10, Rail, 1300, 480, 0);
        land.Pen.Gradient(side, Rail, 720, Mix(hull, Milk, 0.12f), hull);
        // Seams 72 apart whose middle control point lies 14 lower than their ends, so that the
        // hull looks bulging.
        for (int i = 1; i < 7; i++) land.Pen.Stroke(Shape.Curve(-10, Rail + i * 72, 640, Rail + 14 + i * 72, 1290, Rail + i * 72), Mix(hull, Shade(hull), 0.5f), 5, side);
        land.Pen.Mark(Shape.Box(-10, Rail - 12, 1300, 26, 8), timber);
        land.Pen.Mark(Shape.Box(-10, Rail + 8, 1300, 7, 0), Shade(timber));
    }

    static void DrawCheese(Pen pen, bool bitten)
    {
        const float Radius = CheeseRadius;
        // The slice's outer corners lie at x 42, beyond the rim at 36, so the cut goes right
        // through the edge and leaves no thin arc standing.
        SKPath wheel = Shape.Oval(0, 0, Radius, Radius), slice = Shape.Svg($"M2 2L{Radius + 6} {-Radius * 0.95f}L{Radius + 6} {-Radius * 0.05f}Z");
        if (!bitten) pen.Fill(wheel, Mix(Sun, Apricot, 0.75f), 5);    // where a slice is missing one looks inside
        // With a bite there is no darker wheel beneath, so the gap shows whatever lies behind the
        // cheese.
        pen.Fill(bitten ? wheel.Minus(Shape.Fluff(26, -24, 22, 22, 6)) : wheel.Minus(slice), Sun, 5);
        foreach (var (x, y, r) in new[] { (-13f, -13f, 7.5f), (9f, 17f, 8.5f), (-15f, 12f, 5f), (5f, -22f, 4.5f), (-3f, 1f, 3.5f) }) pen.Mark(Shape.Oval(x, y, r, r), hole, wheel);
    }

    /// <summary>Rolls on without a seam; its crest is near the upper edge.</summary>
    static Picture Waves(float length, float height, SKColor colour, float opacity) => new(canvas =>
    {
        var pen = new Pen(canvas);
        // The water line is 12 below the upper edge. The curve rises only half as far as its
        // control point, 6.5 of 13, so crest and stroke stay inside the picture: at height 260 the
        // line is at -118, the crest at -124.5, the edge at -130.
        float half = length / 2, top = 12 - height / 2;
        // T mirrors the control point, so a crest is followed by an equal trough. Both ends have
        // the same height and slope, which is what lets copies join.
        SKPath crest = Shape.Svg($"M{-half} {top}Q{-half / 2} {top - 13} 0 {top}T{half} {top}");
        pen.Mark(Shape.Svg($"M{-half} {top}Q{-half / 2} {top - 13} 0 {top}T{half} {top}V{height / 2}H{-half}Z"), Clear(colour, opacity));
        // A second layer 26 lower, bent the other way: it has its trough where the first has its
        // crest.
        pen.Mark(Shape.Svg($"M{-half} {top + 26}Q{-half / 2} {top + 38} 0 {top + 26}T{half} {top + 26}V{height / 2}H{-half}Z"), Clear(Lake, 0.4f));
        pen.Stroke(crest, Clear(Milk, 0.85f), 5);
    }, new SKRect(-length / 2, -height / 2, length / 2, height / 2))
    { Repeats = true };

    /// <summary>A long chest, a barrel that lies, a crate, a jar that lies in straw.</summary>
    static Picture Piece(int row, int kind, float width) => Pen.Draw(pen =>
    {
        const float Half = PieceHeight / 2;
        // Kind 0 takes the row's full colour and the other a mixed one, so that neighbours differ.
        // The arms with a discard must come after the exact ones; row 3 falls through to the last
        // two.
        SKColor colour = (row, kind) switch
        {
            (0, 0) => Coral,
            (0, _) => Mix(Coral, Rose, 0.5f),
            (1, 0) => Apricot,
            (1, _) => Mix(Apricot, Linen, 0.4f),
            (2, 0) => Meadow,
            (2, _) => Mix(Meadow, Linen, 0.4f),
            (_, 0) => Lilac,
            _ => Mix(Lilac, Milk, 0.4f),
        };
        // The width comes from Cargo, which divides the hold by 3 to 6 pieces, so details are
        // placed from the ends or as fractions of it. Row 1 has corners of 24, nearly half the
        // height of 56, which makes its ends round.
        SKPath box = Shape.Box(-width / 2, -Half, width, PieceHeight, row == 1 ? 24 : 10);
        pen.Fill(box, colour, 6);
        switch (row)
        {
            case 0:
                pen.Mark(Shape.Box(-width / 2, -8, width, 6, 0), Shade(colour), box);
                foreach (float x in new[] { -width / 3, width / 3 }) pen.Mark(Shape.Box(x - 8, -Half, 16, PieceHeight, 0), Sun, box);
                pen.Fill(Shape.Box(-13, -14, 26, 26, 7), Sun, 3);
                break;
            case 1:
                foreach (float x in new[] { -width / 2 + 34, width / 2 - 34 }) pen.Mark(Shape.Box(x - 6, -Half, 12, PieceHeight, 0), Mix(colour, Cocoa, 0.55f), box);
                foreach (float y in new[] { -9f, 9 }) pen.Stroke(Shape.Svg($"M{-width / 2} {y}H{width / 2}"), Shade(colour), 4, box);
                break;
            case 2:
                pen.Stroke(Shape.Svg($"M{-width / 2 + 10} {Half - 8}L{width / 2 - 10} {8 - Half}"), Shade(colour), 11, box);
                // Drawn after the diagonal, so that the frame covers the ends of the brace.
                pen.Stroke(Shape.Box(-width / 2 + 6, 6 - Half, width - 12, PieceHeight - 12, 6), Mix(colour, Cypress, 0.4f), 9, box);
                break;
            default:
                pen.Stroke(Shape.Curve(-width / 2 + 18, 0, -width / 4, -10, 0, 0, width / 4, 10, width / 2 - 18, 0), Milk, 6, box);
                foreach (float x in new[] { -width / 2 + 12, width / 2 - 12 }) pen.Mark(Shape.Box(x - 5, -Half, 10, PieceHeight, 0), Plum, box);
                break;
        }
    });
}
