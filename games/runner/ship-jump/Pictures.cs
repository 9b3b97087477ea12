/*
 * Draws by code the skies, the dangers and the ship's fittings that the game, menu and final
 * scenes show, and holds the two colours the deck shares with them. Things that stand, such as the
 * crate and the galley, have their foot near y 0 and reach up into negative y, so that they can be
 * placed by their feet. The barrel is split in two, an end that turns and a belly that does not,
 * and GameScene puts them together. Later shapes cover earlier ones, so the order of calls within
 * a picture matters.
 */
namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>What only this ship has.</summary>
static class Pictures
{
    /// <summary>Of the planks, and of the rail.</summary>
    public static readonly SKColor Wood = Mix(Apricot, Sand, 0.5f), Paint = Mix(Lake, Sky, 0.25f);

    /// <summary>
    /// Static fields get their values from top to bottom, so Wood and Paint must stay above the
    /// pictures that use them.
    /// </summary>
    public static readonly Picture
        /// <summary>Dark enough for a storm, and light enough at its foot that everything on deck is seen.</summary>
        StormSky = Land.Wide(land =>
        {
            land.Sky(Mix(Night, Denim, 0.3f), Mix(Denim, Plum, 0.35f), Mix(Denim, Lilac, 0.5f), Mix(Lilac, Sky, 0.5f));
            land.Put(pen => StormClouds.Dark.Draw(pen.Canvas), (170, 50, 1), (640, 24, 1.15f), (1110, 60, 1));
            land.Grain(0.7f);
        }),
        SunnySky = Land.Wide(land =>
        {
            land.DaySky();
            land.Clouds(Milk, (220, 130, 1), (980, 190, 0.8f));
            land.Water(340, Sky, Lake, Denim);
            land.Grain(0.7f);
        }),
        Sun = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 0, 120, 120), Clear(Milk, 0.25f));
            pen.Mark(Shape.Oval(0, 0, 86, 86), Clear(Milk, 0.35f));
            pen.Mark(Shape.Oval(0, 0, 56, 56), Pal.Sun);
        }),
        Bolt = Pen.Draw(pen =>
        {
            // After the rounding come eleven pairs of x and y: down one side to the tip at (4,
            // 300), and back up the other.
            SKPath bolt = Shape.Round(5, -10, -20, 38, -20, 30, 70, 76, 70, 36, 168, 74, 168, 4, 300, 22, 196, -14, 196, 16, 100, -26, 100);
            // The wide, faint stroke lies under the bright bolt and shows around it as a glow.
            pen.Stroke(bolt, Clear(Pal.Sun, 0.3f), 26);
            pen.Mark(bolt, Milk);
        }),
        /// <summary>Over the sea, as long as the storm lasts.</summary>
        Gloom = Pen.Draw(pen => pen.Mark(Shape.Box(-645, -60, 1290, 260, 0), Clear(Mix(Night, Denim, 0.5f), 0.38f))),
        /// <summary>The cook looks out of his galley for his cat.</summary>
        Galley = Pen.Draw(pen =>
        {
            // This one shape is the pane, the edge that cuts off the cook, and the frame.
            SKPath window = Shape.Box(-72, -160, 144, 112, 12);
            pen.Piece(() => pen.Fill(Shape.Box(-130, -190, 260, 196, 8), Mix(Lake, Sky, 0.45f), 8));
            pen.Mark(window, Mix(Pal.Sun, Milk, 0.3f));
            pen.Inside(window, () => pen.At(0, 18, 1.05f, () => Cast.Crowd[0].Draw(pen, Pose.Wave, shadow: false)));
            // Drawn after the cook, so that the frame covers the line where he is cut off.
            pen.Stroke(window, Chestnut, 9);
            pen.Piece(() => pen.Fill(Shape.Round(6, -150, -186, -126, -232, 126, -232, 150, -186), Coral, 8));
        }),
        Post = Pen.Draw(pen => pen.Piece(() => pen.Fill(Shape.Svg($"M-13 6V-14L-7 -30V-62L-13 -78V-100H13V-78L7 -62V-30L13 -14V6Z"), Paint, 5))),
        NearPost = Pen.Draw(pen => pen.Piece(() => pen.Fill(Shape.Box(-22, -10, 44, 130, 8), Mix(Paint, Night, 0.5f), 7))),
        Shadow = Pen.Draw(pen => pen.Shadow(0, 0, 56)),
        BarrelEnd = Pen.Draw(DrawBarrelEnd),
        /// <summary>Goes away from us behind its round end; it looks the same however far it has rolled.</summary>
        BarrelBelly = Pen.Draw(pen => pen.Piece(() =>
        {
            // Runs from the middle of the end up to the right, almost as wide as the end's 112, so
            // that the end hides where it starts.
            SKPath belly = Shape.Tube(Shape.Curve(0, 0, 20, -13, 40, -24), 110);
            pen.Fill(belly, Brick, 7);
            // The hoops are whole ovals, and belly cuts off what would stick out.
            foreach (var (x, y) in new[] { (14f, -9f), (36, -22) }) pen.Stroke(Shape.Oval(x, y, 54, 54), Heather, 9, belly);
        })),
        /// <summary>Painted like toys, so that they are seen on the planks.</summary>
        Crate = Pen.Draw(pen =>
        {
            pen.Shadow(4, 0, 62);
            pen.Piece(() =>
            {
                SKColor dark = Mix(Denim, Night, 0.35f);
                SKPath front = Shape.Box(-52, -78, 84, 78, 5);
                // Side and top reach two units under the front, which is drawn after them (x 30
                // against its edge at 32, y -76 against -78), so no gap shows between them.
                pen.Fill(Shape.Round(4, 30, -76, 56, -98, 56, -20, 30, 0), dark, 4);
                pen.Fill(Shape.Round(4, -52, -76, -26, -98, 56, -98, 32, -76), Mix(Denim, Sky, 0.6f), 4);
                pen.Fill(front, Denim, 5);
                // The front is 84 wide from -52, so lines at -24 and 4 part it into three boards
                // of 28.
                foreach (float x in new[] { -24f, 4 }) pen.Stroke(Shape.Curve(x, -78, x, 0), dark, 5, front);
                foreach (float y in new[] { -66f, -12 }) pen.Stroke(Shape.Curve(-52, y, 32, y), Mix(Denim, Sky, 0.45f), 15, front);
                // The nails sit on the two cross boards, ten units in from the front's left and
                // right edges.
                foreach (var (x, y) in new[] { (-42f, -66f), (22, -66), (-42, -12), (22, -12) }) pen.Mark(Shape.Oval(x, y, 4, 4), Pal.Sun);
            });
        }),
        Anchor = Pen.Draw(pen =>
        {
            pen.Shadow(0, 0, 60);
            pen.At(0, -48, 1.2f, () => Things.Anchor(pen), 14);
        }),
        /// <summary>Washes over the deck and hurts nobody.</summary>
        Wash = Pen.Draw(pen =>
        {
            // Each oval is 0.3 times as high as wide, 40 by 12 for instance, so that the foam lies
            // flat on the deck.
            foreach (var (x, y, size) in new[] { (-70f, 4f, 30f), (64, 5, 34), (-30, -2, 40), (22, 2, 44) })
                pen.Mark(Shape.Oval(x, y, size, size * 0.3f), Clear(Milk, 0.85f));
        }),
        /// <summary>A stretch of deck for small windows.</summary>
        Planks = Pen.Draw(pen =>
        {
            // Each board is 31 high but only 30 further down than the last; the one unit of
            // overlap keeps gaps from showing.
            for (int i = 0; i < 5; i++) pen.Mark(Shape.Box(-420, i * 30, 840, 31, 0), i % 2 == 0 ? Wood : Mix(Wood, Milk, 0.14f));
        }),
        /// <summary>He looks out of it, and is all right.</summary>
        KiroInBarrel = Pen.Draw(pen =>
        {
            pen.Shadow(0, 0, 76);
            // Drawn before the barrel, which then hides the lower part of him.
            pen.At(0, -42, 0.85f, () => (Cast.Kiro with { Mood = Mood.Surprised }).Draw(pen, Pose.Wave, shadow: false));
            pen.At(0, 0, 1.08f, () => Things.Barrel(pen));
        }),
        GameIcon = Pen.Draw(pen =>
        {
            SKPath window = Shape.Oval(0, 0, 100, 100);
            pen.Gradient(window, -100, 60, Lilac, Pal.Sun);
            pen.Inside(window, () =>
            {
                // Goes out to 110 on both sides, beyond the round window's 100, so that the window
                // alone shapes the edge.
                pen.Mark(Shape.Svg($"M-110 40L110 64V110H-110Z"), Wood);
                pen.At(-4, 18, 0.62f, () => Cast.Kiro.Draw(pen, Pose.Rise));
                pen.At(10, 50, 0.5f, () => DrawBarrelEnd(pen));
            });
            pen.Stroke(window, Cocoa, 6);
        });

    /// <summary>Turns around its middle.</summary>
    static void DrawBarrelEnd(Pen pen) => pen.Piece(() =>
    {
        SKPath rim = Shape.Oval(0, 0, 56, 56), lid = Shape.Oval(0, 0, 44, 44);
        pen.Fill(rim, Heather, 6);
        pen.Fill(lid, Clay, 6);
        // The lines run the full 44 up and down, but at x 22 the lid is only about 38 high from
        // its middle; lid cuts off the rest.
        foreach (float x in new[] { -22f, 0, 22 }) pen.Stroke(Shape.Curve(x, -44, x, 0, x, 44), Shade(Clay), 5, lid);
        // Off the middle, so that one can see the barrel turn.
        pen.Mark(Shape.Oval(12, -16, 8, 8), Cocoa, lid);
    });
}
