/*
 * Draws the game's own pictures in code and keeps them in static fields, which the menu, the game
 * and the last picture share. Static fields are filled from top to bottom, so the colours stand
 * above the pictures that use them, and OpenArk above GameIcon. Within a picture, what is drawn
 * later covers what came before. DrawFoot paints the background and calls DrawHull for the ark in
 * the midst of it; the door there, Door and DoorLight must stay in step.
 */
namespace Kelmo.Games.VIdazera3;

/// <summary>The ark from close by, and where it comes to rest.</summary>
static class Pictures
{
    /// <summary>The middle of the ark's door, from the middle of the screen.</summary>
    public static readonly Place Door = (0, 104);

    static readonly SKColor plank = Mix(Clay, Apricot, 0.3f), inside = Mix(Night, Plum, 0.5f), ramp = Mix(Straw, Linen, 0.25f);

    /// <summary>
    /// A copy made by with, so Cast.Noah keeps his own cloth and hand; LastPicture takes the scroll
    /// away again in the same manner.
    /// </summary>
    public static readonly Figure Noah = Cast.Noah with { Cloth = Lake, InRight = Held.Scroll };

    public static readonly Picture
        Foot = Land.Wide(DrawFoot),
        /// <summary>Somebody has come in: it is warm and bright in there.</summary>
        DoorLight = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 0, 190, 170), Clear(Sun, 0.16f));
            pen.Mark(Shape.Oval(0, 0, 150, 140), Clear(Sun, 0.2f));
            // The same outline as the dark opening in DrawHull, so the light, placed at Door,
            // fills it to the edge.
            pen.Gradient(Doorway, -110, 90, Mix(Sun, Milk, 0.6f), Apricot);
        }),
        /// <summary>Behind whoever is called.</summary>
        Shine = Pen.Draw(pen =>
        {
            // Twelve rays, 30 degrees apart, make the full 360; another number of rays needs
            // another angle.
            for (int ray = 0; ray < 12; ray++) pen.At(0, 0, 1, () => pen.Mark(Shape.Svg($"M-9 -84L-20 -136H20L9 -84Z"), Clear(Sun, 0.75f)), ray * 30);
            pen.Mark(Shape.Oval(0, 0, 112, 112), Clear(Sun, 0.5f));
            pen.Mark(Shape.Oval(0, 0, 92, 92), Mix(Sun, Milk, 0.55f));
        }),
        /// <summary>Where somebody stood. They are the same for all, so that one has to remember who it was.</summary>
        PawMarks = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Fill(Shape.Oval(0, -4, 94, 34), Mix(Sand, Straw, 0.4f), 6);
            foreach (var (x, y) in new[] { (-36f, 3f), (34f, -9f) }) pen.Draw(Badge.Paw, x, y, 21, Mix(Clay, Cocoa, 0.6f));
        }),
        MountainTop = Land.Wide(land =>
        {
            land.Sky(Mix(Sky, Lake, 0.1f), Sky, Mix(Sky, Milk, 0.5f), Linen);
            land.Rainbow(700, 480, 430, 19);
            land.Sun(150, 150, 48);
            land.Clouds(Milk, (1130, 150, 1), (70, 330, 0.9f), (1240, 350, 0.8f));
            land.Hill(Mix(Lilac, Sky, 0.4f), 450, 400, 440, 420, 400, 440, 410);
            // Heights run from left to right, and less is higher: 470, the fourth of seven, puts
            // the summit in the middle.
            land.Hill(Mix(Meadow, Sand, 0.3f), 620, 560, 490, 470, 478, 520, 600);
            land.Hill(Mix(Meadow, Linen, 0.12f), 640, 600, 560, 548, 560, 590, 640);
            land.Grow(Meadow);
            land.Grain();
        }),
        OpenArk = Pen.Draw(pen =>
        {
            Things.Ark(pen);
            pen.Line = 3;
            pen.Fill(Shape.Svg($"M-26 -4V-44Q0 -62 26 -44V-4Z"), Mix(Sun, Apricot, 0.4f), 0);
            pen.Fill(Shape.Svg($"M-26 -4H26L42 26H-46Z"), ramp, 3);
        }),
        Afloat = Pen.Draw(Things.Ark),
        /// <summary>Side by side in the door, which is too narrow for two.</summary>
        Elephants = Pen.Draw(pen =>
        {
            pen.Line = 5;
            SKPath hull = Shape.Svg($"M-112 0C-128 -70 -134 -150 -134 -280H460V0Z");
            pen.Fill(hull, plank, 6);
            // The seams begin at -150, beyond the bow, and are cut off by the hull given last.
            for (int row = 1; row < 5; row++) pen.Stroke(Shape.Svg($"M-150 {row * -50}H460"), Mix(plank, Night, 0.3f), 5, hull);
            pen.Fill(Shape.Box(-104, -196, 208, 196, 14), ramp, 6);
            pen.Mark(Shape.Box(-80, -172, 160, 172, 8), inside);
            foreach (int side in new[] { -1, 1 })
            {
                // The bodies reach from -78 to -2 and from 2 to 78, so the two fill the opening
                // from -80 to 80.
                pen.Fill(Shape.Box(side * 40 - 38, -78, 76, 78, 24), Animals.Elephant.Fur, 6);
                pen.At(side * 44, -96, 0.86f, () => (Animals.Elephant with { Temper = Temper.Surprised }).DrawHead(pen), flip: side < 0);
            }
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(0, 70, 0.8f, () => OpenArk.Draw(pen.Canvas));
            pen.At(-56, 62, 0.85f, () => Animals.Lion.DrawHead(pen));
            pen.At(58, 62, 0.85f, () => Animals.Frog.DrawHead(pen));
        });

    /// <summary>
    /// Reaches from -82 to 82 across and from -106 to 90 down. A change alters the opening, its
    /// frame and the light together.
    /// </summary>
    static SKPath Doorway => Shape.Svg($"M-82 90V-40Q-82 -106 0 -106T82 -40V90Z");

    /// <summary>A strip of sky is left beside the bow: the last sun under the black clouds.</summary>
    static void DrawFoot(Land land)
    {
        Pen pen = land.Pen;
        land.Sky(Mix(Night, Plum, 0.4f), Mix(Plum, Lilac, 0.3f), Coral, Sun, Sun);
        land.Glow(110, 380, 300, Sun, 0.8f);
        pen.Mark(Shape.Oval(110, 384, 46, 46), Mix(Sun, Milk, 0.6f));
        // The cloud's kind hangs on its height: those at exactly 226 and 90 are dark, the others
        // near. Whoever moves one of these two must change the test below as well.
        foreach (var (x, y, size) in new[] { (190f, 262f, 0.55f), (20f, 226f, 0.7f), (230f, 160f, 0.8f), (40f, 90f, 0.9f), (250f, 20f, 0.9f) })
            pen.At(x, y, size, () => (y is 226 or 90 ? StormClouds.Dark : StormClouds.Near).Draw(pen.Canvas));
        land.Hill(Mix(Plum, Lilac, 0.4f), 430, 414, 430, 440, 440);
        // Between the hills: the far one stays behind the ark, and the next ones cover the lower
        // edge of its hull, which reaches down to 500.
        DrawHull(pen);
        land.Hill(Mix(Mix(Olive, Meadow, 0.3f), Apricot, 0.12f), 462, 474, 468, 462, 466, 474, 460);
        land.Hill(Mix(Mix(Meadow, Olive, 0.15f), Sun, 0.14f), 560, 590, 620, 628, 620, 590, 560);
        // The darker shape is wider at the foot, 480 to 800 against 494 to 786, and so is left
        // over as an edge on both sides.
        pen.Mark(Shape.Svg($"M556 346H724L800 730H480Z"), Mix(ramp, Plum, 0.45f));
        pen.Mark(Shape.Svg($"M560 346H720L786 730H494Z"), ramp);
        for (int i = 0; i < 7; i++)
        {
            // The gaps widen towards the viewer: 372, 410, 456 and so on to 720. The factor 0.17
            // follows the ramp's slope, 66 outwards over 384 down, so the slats end at its edges.
            float y = 372 + i * (34 + i * 4), half = 80 + (y - 346) * 0.17f;
            pen.Mark(Shape.Box(640 - half, y, 2 * half, 9 + i, 4), Mix(ramp, Clay, 0.6f));
        }
        land.Grain();
    }

    static void DrawHull(Pen pen)
    {
        SKPath hull = Shape.Svg($"M236 -10C250 190 320 380 470 500H1300V-10Z");
        pen.Mark(hull.Move(-12, 4), Mix(Apricot, Sun, 0.4f));
        pen.Mark(hull, plank);
        // A fixed seed gives the same boards at each start. One more call of Next in the loops
        // would change whatever is drawn after it.
        var chance = new Random(5);
        SKColor seam = Mix(plank, Night, 0.4f);
        for (int row = 0; row < 8; row++)
        {
            // A board ends at y + 34 on the left and the next begins at y + 40; the seam, 6 wide
            // at y + 37, closes this gap.
            float y = row * 66 - 20;
            SKPath board = Shape.Svg($"M200 {y - 26}Q720 {y + 34} 1300 {y - 14}V{y + 46}Q720 {y + 94} 200 {y + 34}Z");
            pen.Mark(board, Mix(plank, row % 2 == 0 ? Apricot : Straw, 0.08f + 0.05f * chance.Next(4)), hull);
            pen.Stroke(Shape.Curve(200, y + 37, 720, y + 66, 1300, y + 49), seam, 6, hull);
            for (int grain = 0; grain < 4; grain++)
            {
                float x = 280 + grain * 260 + chance.Next(150), at = y + 10 + chance.Next(24);
                pen.Stroke(Shape.Curve(x, at, x + 50, at + 7, x + 120 + chance.Next(60), at + 4), Clear(seam, 0.35f), 4, hull);
            }
        }
        // Door in the picture's own measure: with the middle at (640, 360), 104 upwards gives 256.
        // Move both together, or the light misses the opening.
        pen.At(640, 256, 1, () =>
        {
            pen.At(0, -6, 1.14f, () => pen.Mark(Doorway, Mix(ramp, Clay, 0.25f)));
            pen.Mark(Doorway, inside);
            pen.Gradient(Doorway, -20, 90, Clear(Apricot, 0), Clear(Apricot, 0.5f));
        });
        foreach (var (x, animal) in new (float, Animal)[] { (1010, Animals.Monkey), (1172, Animals.Fox) })
        {
            // Used twice, to fill the window and to cut off the head that looks out of it.
            SKPath window = Shape.Oval(x, 206, 56, 56);
            pen.Mark(Shape.Oval(x, 206, 70, 70), Mix(plank, Night, 0.3f));
            pen.Mark(window, Mix(Lake, Night, 0.4f));                  // dark, since light is around whoever is called
            pen.Inside(window, () => pen.At(x, 222, 0.8f, () => animal.DrawHead(pen)));
        }
    }
}
