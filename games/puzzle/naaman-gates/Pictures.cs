/*
 * Draws the gates, the niches behind them and the props of the phases. Gate makes a lattice and
 * its rim as two pictures, and Hanging and Sliding choose where its 0 lies, which is the point it
 * is placed and turned by. Niche and Small both go through Hole, which clips a scene to an opening
 * in the rock. Inside a pen heights grow downward, but GateLook.HandleAt counts upward like the
 * scene, so its sign changes when it is drawn.
 */
namespace Kelmo.Games.HistoriaNaama2;

/// <summary>A gate, and the golden rim that blinks around it.</summary>
/// <param name="Handle">What one takes it by, as large on each gate as on all others.</param>
/// <param name="HandleAt">The handle's place on the gate.</param>
sealed record GateLook(Picture Gate, Picture Rim, float Width, Picture Handle, Vector2 HandleAt);

/// <summary>Gates, and what waits behind them.</summary>
static class Pictures
{
    /// <summary>
    /// Phases divide the drop they need by this to get the scale of Fall, so the picture must
    /// really be this high.
    /// </summary>
    public const float FallHeight = 262;

    /// <summary>Nobody should want to stroke it.</summary>
    public static readonly Beast Bear = Animals.Bear with { Temper = Temper.Angry };

    /// <summary>It hangs from 0.</summary>
    static readonly Picture ring = Pen.Draw(pen => DrawRing(pen, 34));

    /// <summary>Its middle is at 0, and an arrow says where it wants to go.</summary>
    static readonly Picture slidingRing = Knob(0), slantedRing = Knob(90);

    /// <summary>Gates that hang on a nail at their upper left corner, and have a ring.</summary>
    public static readonly GateLook
        Door = Hanging(180, 236), Barrier = Hanging(112, 246), Hatch = Hanging(138, 156), Sluice = Hanging(44, 112, Mix(Sky, Milk, 0.3f));

    /// <summary>Gates that slide have their ring in the middle and lie on a rail.</summary>
    public static readonly GateLook
        Trapdoor = Sliding(400), Support = Sliding(314),
        Slant = Gate(-26, -78, 52, 156, Mix(Sky, Milk, 0.3f), 158, slantedRing, Vector2.Zero);

    public static readonly Picture TapGate = Pen.Draw(pen =>
    {
        Door.Gate.Draw(pen.Canvas);
        // For Door the handle is at (90, -210), which is 210 down on the pen. The ring's middle is
        // 34 lower still, so it hangs around the bottom bar.
        pen.At(Door.HandleAt.X, -Door.HandleAt.Y, 1, () => ring.Draw(pen.Canvas));
    });

    public static readonly Picture
        /// <summary>A way out: its path begins at one's feet, and the sun falls in on the floor.</summary>
        Daylight = Pen.Draw(pen =>
        {
            // Drawn before the niche and outside its clip, so that the light can spill onto the
            // floor. It starts at 122, a little above the arch's foot at 125, and the niche covers
            // the seam.
            pen.Gradient(Shape.Svg($"M-94 122H94L170 206H-170Z"), 122, 206, Clear(Mix(Sun, Milk, 0.6f), 0.75f), Clear(Sun, 0));
            Niche(light =>
            {
                light.Gradient(Shape.Box(-100, -130, 200, 260, 0), -105, 40, Sky, Milk);
                light.Glow(34, -52, 70, Clear(Sun, 0.8f));
                light.Mark(Shape.Oval(34, -52, 21, 21), Sun);
                light.Mark(Shape.Oval(-40, 30, 120, 40), Mix(Meadow, Sky, 0.35f));
                light.Gradient(Shape.Box(-100, 10, 200, 40, 0), 10, 50, Mix(Sky, Milk, 0.35f), Lake);
                light.Mark(Shape.Blob(-120, 40, -40, 34, 30, 42, 120, 32, 120, 130, -120, 130), Meadow);
                light.Mark(Shape.Svg($"M-78 112C-60 84 30 76 -2 38H12C56 74 40 90 84 112Z"), Mix(Linen, Sand, 0.4f));
            }).Draw(pen.Canvas);
        }),
        /// <summary>Nothing but the rock.</summary>
        Hollow = Niche(pen => pen.Gradient(Shape.Box(-100, -130, 200, 260, 0), -105, 110, Mix(Plum, Night, 0.4f), Mix(Plum, Lilac, 0.4f))),
        Blaze = Niche(pen =>
        {
            pen.Gradient(Shape.Box(-100, -130, 200, 260, 0), -105, 110, Mix(Plum, Night, 0.4f), Mix(Pomegranate, Plum, 0.4f));
            pen.Glow(0, 50, 130, Clear(Apricot, 0.8f));
            // The largest flame comes last, to stand in front of the two beside it.
            foreach (var (x, size) in new[] { (-44f, 1.05f), (46f, 1.15f), (0f, 1.55f) }) pen.At(x, 112, size, () => Things.Flames(pen));
        }),
        Nest = Niche(pen =>
        {
            pen.Gradient(Shape.Box(-100, -130, 200, 260, 0), -105, 105, Mix(Sun, Milk, 0.45f), Mix(Apricot, Milk, 0.3f));
            pen.Line = 4;
            // Left edge and width change together, so each band stays centred: widths 52, 76, 100
            // and 52. They are 28 high but only 25 apart, so each covers the edge of the one
            // before.
            for (int i = 0; i < 4; i++) pen.Fill(Shape.Box(-26 - i % 3 * 12, -104 + i * 25, 52 + i % 3 * 24, 28, 14), i % 2 == 0 ? Clay : Straw, 5);
            pen.Mark(Shape.Oval(0, -42, 11, 10), Cocoa);
        }),
        /// <summary>Light, with a plank for the bridge.</summary>
        PlankNiche = Small(Mix(Sky, Milk, 0.45f), pen =>
        {
            // Plank gets its value further down, so it is still null while this field is being
            // set. That holds only as long as the drawing itself runs later, when all fields are
            // filled.
            pen.At(0, 4, 0.64f, () => Plank!.Draw(pen.Canvas), -52);
        }),
        EmptyNiche = Small(Plum, _ => { }),
        SnakeNiche = Small(Plum, pen => pen.At(-8, 58, 0.86f, () => Animals.Snake.Standing.Draw(pen.Canvas))),
        Plank = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Box(-112, -12, 224, 24, 5), Straw, 6);
            foreach (int side in new[] { -1, 1 }) pen.Mark(Shape.Oval(side * 98, 0, 4, 4), Chestnut);
            pen.Stroke(Shape.Svg($"M-80 2H-10M20 -3H76"), Clay, 3);
        }),
        /// <summary>A plank belongs here.</summary>
        MissingPlank = Pen.Draw(pen =>
        {
            // Dashes of 15 with gaps of 9, from -95 to 88, a little shorter than the plank that
            // will cover them.
            for (int i = 0; i < 8; i++) pen.Mark(Shape.Box(i * 24 - 95, -4, 15, 8, 4), Milk);
        }),
        /// <summary>A rock belongs here.</summary>
        MissingRock = Pen.Draw(pen =>
        {
            // Twelve marks, 30 degrees apart, make a full ring between 38 and 45 from the middle.
            for (int i = 0; i < 12; i++) pen.At(0, 0, 1, () => pen.Mark(Shape.Box(-7, -45, 14, 7, 3), Milk), i * 30);
        }),
        /// <summary>Too wide to jump. Its upper edge is at 0.</summary>
        Gap = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Box(-90, 0, 180, 140, 0), 0, 130, Mix(Plum, Night, 0.5f), Mix(Night, Cocoa, 0.5f));
            foreach (int side in new[] { -1, 1 }) pen.Mark(Shape.Blob(side * 96, -2, side * 84, 4, side * 80, 50, side * 88, 140, side * 100, 140), Mix(Heather, Rose, 0.3f));
        }),
        Boulder = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Blob(-48, 8, -36, -36, 4, -50, 42, -30, 50, 10, 28, 44, -24, 46), Mix(Lilac, Silver, 0.4f), 10);
            pen.Stroke(Shape.Curve(-18, -22, -2, -8, -10, 14), Heather, 5);
        }),
        /// <summary>The way that they lie on, with an opening on either side.</summary>
        Ledge = Pen.Draw(pen => pen.Fill(Shape.Box(-190, 0, 380, 34, 12), Mix(Heather, Rose, 0.4f), 7)),
        Rail = Pen.Draw(pen => pen.Fill(Shape.Box(-300, -7, 600, 14, 7), Mix(Plum, Heather, 0.4f), 3)),
        Basin = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Box(-138, -50, 276, 92, 22), Mix(Silver, Lilac, 0.35f), 8);
            pen.Gradient(Shape.Box(-122, -42, 244, 68, 14), -42, 26, Mix(Sky, Milk, 0.2f), Lake);
            pen.Stroke(Shape.Svg($"M-104 -28Q-78 -38 -52 -28T0 -28T52 -28T104 -28"), Clear(Milk, 0.8f), 5);
        }),
        /// <summary>Here water will fall.</summary>
        Drop = Pen.Draw(pen => pen.Fill(Shape.Drop(0, 0, 17), Lake, 5)),
        /// <summary>Water that falls, from 0 down.</summary>
        Fall = Pen.Draw(pen =>
        {
            // It widens from 34 at the top to 60 at the foot. Path, colours and foam follow
            // FallHeight, but the two streaks below end at a fixed 250.
            pen.Gradient(Shape.Svg($"M-17 0H17Q22 100 30 {FallHeight}H-30Q-22 100 -17 0Z"), 0, FallHeight, Mix(Sky, Lake, 0.3f), Mix(Sky, Milk, 0.4f));
            foreach (float x in new[] { -8f, 7 }) pen.Stroke(Shape.Curve(x, 8, x * 1.2f, 120, x * 1.7f, 250), Clear(Milk, 0.75f), 4);
            pen.Mark(Shape.Fluff(0, FallHeight, 52, 17, 7), Milk);
        }),
        /// <summary>His helmet, upside down, is a bowl; somebody lives in it.</summary>
        FishBowl = Pen.Draw(pen =>
        {
            // The fish comes first, so that the bowl drawn later hides its lower part.
            pen.At(0, -62, 0.5f, () => Animals.OrangeFish.Draw(pen), -64);
            // Six pieces fan out evenly, from a turn of 62 at x = -42 to -63 at x = 43. The bowl
            // then covers their upper ends.
            for (int i = 0; i < 6; i++) pen.At(i * 17 - 42, -12, 1, () => pen.Fill(Shape.Blob(-8, 0, -11, 20, 0, 36, 11, 20, 8, 0), i % 2 == 0 ? Milk : Sky, 4), 62 - i * 25);
            pen.Fill(Shape.Svg($"M-50 -52H50C50 -14 28 2 0 2S-50 -14 -50 -52Z"), Mix(Sun, Clay, 0.45f), 8);
            pen.Fill(Shape.Box(-56, -60, 112, 16, 7), Sun, 4);
            foreach (int side in new[] { -1, 1 }) pen.Mark(Shape.Drop(side * 34, -82, 9), Lake);
        }),
        /// <summary>Still to be won.</summary>
        EmptyHeart = Pen.Draw(pen =>
        {
            Ui.Silhouette(Ui.Heart, Cocoa).Draw(pen.Canvas);
            // The same heart at 0.8 on top of the dark one leaves a dark rim all around.
            pen.At(0, 0, 0.8f, () => Ui.Silhouette(Ui.Heart, Mix(Milk, Rose, 0.4f)).Draw(pen.Canvas));
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(14, 0, 0.94f, () => Daylight.Draw(pen.Canvas));
            // The 0 of TapGate is its nail, so the turn of 24 swings the door aside from its upper
            // corner and shows the daylight behind it.
            pen.At(-64, -97, 0.94f, () => TapGate.Draw(pen.Canvas), 24);
            pen.At(-44, 96, 0.82f, () => Cast.Naaman.Draw(pen, Pose.Point));
        });

    /// <summary>
    /// With 0 at the upper left corner the gate turns about its nail. The handle sits 26 above the
    /// lower edge: for Hatch at (69, -130). The ring is passed by value here, so its field must
    /// stand before the gates in this class, or they would keep a null.
    /// </summary>
    static GateLook Hanging(float width, float height, SKColor? colour = null) => Gate(0, 0, width, height, colour ?? Sun, width, ring, new(width / 2, 26 - height), nail: true);

    /// <summary>
    /// Here 0 is the middle: Support reaches from -157 to 157, and its handle sits at 0.
    /// </summary>
    static GateLook Sliding(float width) => Gate(-width / 2, -24, width, 48, Sun, width, slidingRing, Vector2.Zero);

    static Picture Knob(float turned) => Pen.Draw(pen =>
    {
        pen.Mark(Shape.Oval(0, 0, 32, 32), Milk);
        DrawRing(pen, 0);
        // The arrow points left when not turned; a turn of 90 sets it along the upright Slant.
        pen.At(0, 0, 1, () => pen.Mark(Shape.Round(3, -20, 0, 1, -20, 1, -8, 19, -8, 19, 8, 1, 8, 1, 20), Cocoa), turned);
    });

    static void DrawRing(Pen pen, float y)
    {
        // The wider dark stroke goes first, and the coral one leaves (25 - 16) / 2 = 4.5 of it on
        // both sides. The gleam below follows the same radius of 36.
        pen.Stroke(Shape.Oval(0, y, 36, 36), Cocoa, 25);
        pen.Stroke(Shape.Oval(0, y, 36, 36), Coral, 16);
        pen.Stroke(Shape.Svg($"M-27 {y - 24}A36 36 0 0 1 -6 {y - 36}"), Clear(Milk, 0.7f), 5);
    }

    /// <summary>A lattice: one looks through it.</summary>
    static GateLook Gate(float x, float y, float width, float height, SKColor colour, float room, Picture handle, Vector2 handleAt, bool nail = false) => new(Pen.Draw(pen =>
    {
        // The room given to Gate ends up as GateLook.Width, which phases pass to the drag
        // behaviours. It need not be the drawn width: Slant is 52 wide but gives 158, close to its
        // length of 156.
        const float Frame = 12, Mesh = 62, Rungs = 118;
        pen.Line = 3.5f;
        // Bars stop short of the far frame. Door, 180 wide, gets them at 62 and 124, since 186 is
        // past 160.8; Sluice, 44 wide, gets none.
        for (float at = x + Mesh; at < x + width - Frame * 1.6f; at += Mesh) pen.Fill(Shape.Box(at - 3.5f, y + 4, 7, height - 8, 2), Mix(colour, Clay, 0.35f), 2);
        for (float at = y + Rungs; at < y + height - Frame * 4; at += Rungs) pen.Fill(Shape.Box(x + 4, at - 3.5f, width - 8, 7, 2), Mix(colour, Clay, 0.2f), 2);
        pen.Piece(() =>
        {
            // The frame comes after the lattice, whose ends begin 4 inside the edge, and so hides
            // them.
            foreach (float side in new[] { y, y + height - Frame }) pen.Fill(Shape.Box(x, side, width, Frame, 5), colour, 4);
            foreach (float side in new[] { x, x + width - Frame }) pen.Fill(Shape.Box(side, y, Frame, height, 5), colour, 4);
        });
        // The nail is always drawn near 0, which fits only gates whose corner is there, as Hanging
        // makes them.
        if (nail) pen.Fill(Shape.Oval(4, 4, 9, 9), Silver, 3);
    }), Pen.Draw(pen =>
    {
        // The rim runs 7 outside the gate: a broad faint stroke, then a narrow bright one, whose
        // inner edge stays 2.5 clear of the gate.
        pen.Stroke(Shape.Box(x - 7, y - 7, width + 14, height + 14, 15), Clear(Milk, 0.6f), 20);
        pen.Stroke(Shape.Box(x - 7, y - 7, width + 14, height + 14, 15), Milk, 9);
    }), room, handle, handleAt);

    /// <summary>What is seen through an arch in the rock.</summary>
    static Picture Niche(Action<Pen> inside) => Hole(Arch(98), Arch(114), pen => pen.At(0, 0, 1.16f, () => inside(pen)));

    /// <summary>
    /// The top is at -half - 27, so 98 gives -125 and 114 gives -141. Both end at 125, which leaves
    /// a border of 16 at the sides and above but none at the foot.
    /// </summary>
    static SKPath Arch(float half) => Shape.Svg($"M{-half} 125V-30C{-half} {-half - 16} {-half * 0.6f} {-half - 27} 0 {-half - 27}S{half} {-half - 16} {half} -30V125Z");

    /// <summary>
    /// The opening is exactly as large as Hatch, so a closed hatch hides it; the border stands out
    /// by 10 on all sides.
    /// </summary>
    static Picture Small(SKColor colour, Action<Pen> inside) => Hole(Shape.Box(-69, -78, 138, 156, 16), Shape.Box(-79, -88, 158, 176, 22), pen =>
    {
        pen.Gradient(Shape.Box(-80, -90, 160, 180, 0), -70, 70, Mix(colour, Plum, 0.15f), Mix(colour, Milk, 0.15f));
        inside(pen);
    });

    static Picture Hole(SKPath hole, SKPath edge, Action<Pen> inside) => Pen.Draw(pen =>
    {
        // The border is filled whole, and the scene is then painted over it within the hole. A
        // scene must therefore cover the entire hole, or the border's colour shows through.
        pen.Mark(edge, Mix(Heather, Linen, 0.35f));
        pen.Inside(hole, () => inside(pen));
    });
}
