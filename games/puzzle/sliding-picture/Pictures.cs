/*
 * Draws what surrounds the painted panels: the wall with its door, the light in slit and openings,
 * the handle, the candle with its lantern, and the game's icon. Hall is laid out in the land's
 * coordinates, where 640 is added to the door's own x; the others are drawn about an origin of
 * their own, with y growing downwards, for scenes to place and scale. Bevel and Opening are made
 * for a given panel size, as stages cut their painting differently. WhyLost joins several of these
 * pictures with parts of a painting into the small scene shown after a loss.
 */
namespace Kelmo.Games.CaminhoVerdadeVida1;

/// <summary>The hall, the door, and the light that comes through it.</summary>
static class Pictures
{
    /// <summary>The door's edge, at which it opens.</summary>
    public const float DoorRight = 352;

    /// <summary>
    /// Slit and LightOnFloor share it, so the light on the floor starts as wide as the slit, from 0
    /// to 50, and spreads until it reaches from 30 to 170 at its near end.
    /// </summary>
    public const float SlitWidth = 50;

    /// <summary>
    /// DoorLeft counts from the middle like DoorRight, which makes the door 682 wide; BandAt is a
    /// height in the land, counted downwards.
    /// </summary>
    const float DoorLeft = -330, BandAt = 616;

    /// <summary>The door's own colour.</summary>
    public static readonly SKColor Paint = Mix(Lake, Night, 0.5f);

    /// <summary>
    /// Keep these above the pictures: static fields are filled from top to bottom, and a picture
    /// drawn before them would get empty colours.
    /// </summary>
    static readonly SKColor stone = Mix(Night, Plum, 0.3f), metal = Mix(Straw, Chestnut, 0.25f);

    public static readonly Picture
        Hall = Land.Wide(land =>
        {
            land.StoneWall(stone, pattern: 5);
            land.Slabs(640, Mix(stone, Night, 0.25f));
            // 146 is 640 - 494, the lantern's x in StageScene: whoever moves one has to move the
            // other, or the wall glows where no lantern stands.
            land.Glow(146, 470, 330, Apricot, 0.5f);
            // The frame reaches 46 beyond the door at the left but 106 at the right, and the dark
            // recess drawn next 14 and 74: the door opens at its right edge, so the room is needed
            // there.
            land.Pen.Mark(Shape.Box(640 + DoorLeft - 46, -20, DoorRight - DoorLeft + 92 + 60, 760, 0), Mix(stone, Lilac, 0.25f));
            land.Pen.Mark(Shape.Box(640 + DoorLeft - 14, -20, DoorRight - DoorLeft + 88, 760, 0), Mix(Night, Cocoa, 0.4f));
            land.Pen.Mark(Shape.Box(640 + DoorLeft, -20, DoorRight - DoorLeft, 760, 0), Paint);
            // Seams lie 86 apart and start at 1, since the door's edge needs none; the last one is
            // at 602, which leaves 80 for the eighth plank.
            for (int i = 1; i < 8; i++) land.Pen.Mark(Shape.Box(640 + DoorLeft + i * 86, -20, 4, 760, 0), Mix(Paint, Night, 0.5f));
            // The band's shadow comes first and ends 8 below the band, so only that strip stays
            // visible.
            land.Pen.Mark(Shape.Box(640 + DoorLeft, BandAt + 6, DoorRight - DoorLeft, 52, 0), Mix(Paint, Night, 0.6f));
            land.Pen.Gradient(Shape.Box(640 + DoorLeft, BandAt, DoorRight - DoorLeft, 50, 0), BandAt, BandAt + 50, Mix(metal, Milk, 0.15f), Mix(metal, Chestnut, 0.25f));
            for (int i = 0; i < 8; i++) land.Pen.Mark(Shape.Oval(640 + DoorLeft + 42 + i * 86, BandAt + 25, 11, 11), Mix(metal, Chestnut, 0.5f));
            land.Grain(0.6f);
        }),
        /// <summary>Between door and wall, from its edge to the right.</summary>
        Slit = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Box(0, -362, SlitWidth, 724, 0), -362, 362, Mix(Sky, Milk, 0.35f), Mix(Sun, Milk, 0.75f), Mix(Sun, Milk, 0.75f), Mix(Meadow, Milk, 0.4f));
        }),
        LightOnFloor = Pen.Draw(pen => pen.Gradient(Shape.Round(2, 0, -90, SlitWidth, -90, SlitWidth * 3.4f, 4, SlitWidth * 0.6f, 4), -90, 4, Clear(Mix(Sun, Milk, 0.5f), 0.75f), Clear(Sun, 0.25f))),
        Handle = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Fill(Shape.Oval(0, 0, 20, 20), metal, 5);
            pen.Fill(Shape.Tube(Shape.Oval(0, 48, 34, 42), 13), metal, 4);
        }),
        Wax = Pen.Draw(pen =>
        {
            // The candle's foot is at 0 and it grows upwards, so a change of its height by scaling
            // leaves the foot where it stands.
            pen.Fill(Shape.Box(-32, -190, 64, 190, 10), Milk, 9);
            pen.Mark(Shape.Box(-32, -176, 12, 60, 6).Plus(Shape.Box(14, -180, 12, 96, 6)), Mix(Linen, Sun, 0.25f));
        }),
        Glow = Pen.Draw(pen => pen.Glow(0, -30, 230, Clear(Apricot, 0.5f))),
        Smoke = Pen.Draw(pen => pen.Stroke(Shape.Curve(0, 0, 14, -36, -12, -74, 10, -116), Clear(Milk, 0.6f), 9)),
        LanternBack = Pen.Draw(pen => pen.Mark(Shape.Round(14, -92, -46, 92, -46, 78, -356, -78, -356), Clear(Mix(Sun, Apricot, 0.5f), 0.22f))),
        LanternFront = Pen.Draw(pen =>
        {
            pen.Line = 7;
            pen.Piece(() =>
            {
                pen.Fill(Shape.Tube(Shape.Oval(0, -452, 30, 30), 13), metal, 4);
                pen.Fill(Shape.Round(12, -104, -352, 0, -440, 104, -352), metal, 11);
                pen.Fill(Shape.Box(-112, -366, 224, 26, 10), metal, 6);
                // One post, mirrored by its sign: 76 to 92 at the top, 90 to 106 at the foot.
                foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Round(3, side * 76, -350, side * 92, -350, side * 106, -40, side * 90, -40), metal, 4);
                pen.Fill(Shape.Box(-120, -62, 240, 62, 12), metal, 11);
            });
        }),
        /// <summary>A piece of the door, for small windows, and the light behind it.</summary>
        Planks = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-460, -140, 920, 280, 0), stone);
            pen.Mark(Shape.Box(-306, -140, 272, 280, 0), Paint);
        }),
        Daylight = Pen.Draw(pen => pen.Gradient(Shape.Box(-118, -118, 236, 236, 0), -118, 118, Mix(Sun, Milk, 0.5f), Milk)),
        GameIcon = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Fill(Shape.Box(-92, -92, 184, 184, 16), Paint, 8);
            // Cells row by row, 82 apart with pieces of 74, so 8 stay free between them. The last,
            // at the lower right, is the gap: it has the sun's colour and no lamb.
            for (int i = 0; i < 4; i++)
                pen.At(i % 2 * 82 - 41, i / 2 * 82 - 41, 1, () =>
                {
                    SKPath piece = Shape.Box(-37, -37, 74, 74, 8);
                    pen.Fill(piece, i == 3 ? Sun : Mix(Clay, Sand, 0.6f), i == 3 ? 0 : 5);
                    // The shift takes back the cell's own offset, so all three pieces show parts
                    // of one head at (0, 4): for the first cell -41 + 41 and -41 + 45.
                    if (i != 3) pen.Inside(piece, () => pen.At(41 - i % 2 * 82, 45 - i / 2 * 82, 1.4f, () => Animals.Lamb.DrawHead(pen)));
                });
            // An arrow from the lower left piece into the light, the only way that piece could go
            // to the right.
            pen.Fill(Shape.Round(3, -14, 32, 18, 32, 18, 16, 50, 41, 18, 66, 18, 50, -14, 50), Olive, 4);
        });

    /// <summary>Around every panel: it is a board of its own.</summary>
    public static Picture Bevel(float side) => Pen.Draw(pen =>
    {
        float half = side / 2;
        pen.Stroke(Shape.Box(2 - half, 2 - half, side - 4, side - 4, 8), Mix(Cocoa, Chestnut, 0.4f), 5);
        // Only the left and the upper edge shine, as if light fell from the upper left.
        pen.Stroke(Shape.Curve(8 - half, half - 10, 8 - half, 8 - half), Clear(Milk, 0.45f), 4);
        pen.Stroke(Shape.Curve(8 - half, 8 - half, half - 10, 8 - half), Clear(Milk, 0.45f), 4);
    });

    /// <summary>Where a panel is missing, one sees how thick the door is, and nothing but light behind it.</summary>
    public static Picture Opening(float side) => Pen.Draw(pen =>
    {
        // Four slanted faces of this width cover the rim of the light. A panel of 264 has its
        // corners at 132 and the inner ones at 108, so 216 of light remain. The upper face is
        // darkest and the lower one brightest, because the light lies on it.
        const float Deep = 24;
        float far = side / 2, near = far - Deep;
        pen.Gradient(Shape.Box(-far, -far, side, side, 0), -far, far, Mix(Sun, Milk, 0.35f), Mix(Sun, Milk, 0.75f));
        pen.Mark(Shape.Svg($"M{-far} {-far}H{far}L{near} {-near}H{-near}Z"), Mix(Cocoa, Night, 0.3f));
        pen.Mark(Shape.Svg($"M{-far} {-far}L{-near} {-near}V{near}L{-far} {far}Z"), Mix(Cocoa, Chestnut, 0.5f));
        pen.Mark(Shape.Svg($"M{far} {-far}L{near} {-near}V{near}L{far} {far}Z"), Mix(Cocoa, Chestnut, 0.5f));
        pen.Mark(Shape.Svg($"M{-far} {far}L{-near} {near}H{near}L{far} {far}Z"), Mix(Straw, Chestnut, 0.25f));
    });

    /// <summary>
    /// Keep it below the lantern's pictures and Smoke, which it draws. The order inside matters
    /// too: the stub stands on the lantern's base at -62, before the glass and behind the posts.
    /// </summary>
    static readonly Picture burnt = Pen.Draw(pen =>
    {
        pen.At(0, 90, 0.46f, () =>
        {
            LanternBack.Draw(pen.Canvas);
            pen.At(0, -62, 1, () => pen.Fill(Shape.Box(-32, -18, 64, 18, 7), Milk, 4));
            pen.At(0, -86, 1.3f, () => Smoke.Draw(pen.Canvas));
            LanternFront.Draw(pen.Canvas);
        });
    });

    /// <summary>The light has gone out, the picture isn't whole, and Kiro looks through the gap.</summary>
    public static Why WhyLost()
    {
        // The same picture serves a loss at any stage, cut in two by two whatever the stage's own
        // board is.
        const float Panel = Paintings.Side / 2;
        Picture[] parts = PictureParts.Cut(Paintings.Way, 2, 2);
        // Scaled from 264 to 118, which is also the distance between the places below, so panels
        // touch without overlapping.
        SceneObject Part(int part, float x, float y) => new Prop(parts[part], at: (x, y), scale: 118 / Panel) { new Prop(Bevel(Panel)) };
        // Parts 1 and 0 have changed places and part 3 is left out; its cell at the lower right
        // becomes the gap.
        return new Why(burnt,
            new Prop(Planks, flip: true), Part(1, 60, 59), Part(0, 178, 59), Part(2, 60, -59),
            new SceneObject("Gap", at: (178, -59))
            {
                new Clip(116, 116, 4), new Prop(Daylight), new Person(Cast.Kiro with { Mood = Mood.Sad }, at: (0, -158), scale: 1.4f, Gesture.Idle),
            });
    }
}
