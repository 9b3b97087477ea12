/*
 * Draws walls, gates, doors, fences, tombs, a bridge and a column, mostly standing on y = 0.
 * Masonry is laid by Stones, and openings, bars, leaves or posts follow on top of it. The four
 * public tombs are one drawing, Tomb, steered by three flags, and Door and CityGate share
 * DrawDoor. Wall and Fence keep to an exact width so that copies can be set in a row.
 */
namespace Art;

public static partial class Things
{
    /// <summary>A door with bars.</summary>
    public static void PrisonDoor(Pen pen)
    {
        pen.Piece(() => Stones(pen, Shape.Svg($"M-70 0V-110Q-70 -176 0 -176Q70 -176 70 -110V0Z"), 34, 24));
        pen.Fill(Shape.Svg($"M-46 0V-106Q-46 -150 0 -150Q46 -150 46 -106V0Z"), Night, 0);
        pen.Piece(() =>
        {
            // The opening is an arch with its top at -150, so only the middle bar can be 148 high.
            // At the outer edge of the side bars, x = 33, the arch is down to about -140, hence
            // their 136.
            foreach (float x in new[] { -28f, 0f, 28f }) pen.Fill(Shape.Box(x - 5, x == 0 ? -148 : -136, 10, x == 0 ? 148 : 136, 4), Heather, 3);
            pen.Fill(Shape.Box(-46, -76, 92, 13, 4), Heather, 3);
        });
        pen.Fill(Shape.Box(20, -84, 24, 30, 5), Straw, 3);
        pen.Mark(Shape.Oval(32, -70, 4, 4), Cocoa);
    }

    /// <summary>A piece of a city wall; pieces fit side by side every 160 units.</summary>
    public static void Wall(Pen pen) => pen.Piece(() =>
    {
        // The width is exactly the 160 of the step, from -80 to 80. The battlements reach down to
        // -124 and so cover the upper edge of the stones at -130.
        Stones(pen, Shape.Box(-80, -130, 160, 130, 3), 40, 26);
        pen.Fill(Shape.Svg($"M-80 -160H-46V-142H-17V-160H17V-142H46V-160H80V-124H-80Z"), Straw, 5);
    });

    public static void CityGate(Pen pen)
    {
        pen.Shadow(0, 0, 130);
        foreach (float x in new[] { -94f, 94f })
            pen.Piece(() =>
            {
                Stones(pen, Shape.Box(x - 38, -206, 76, 206, 4), 38, 26);
                pen.Fill(Shape.Svg($"M{x - 46} -240H{x - 22}V-224H{x - 10}V-240H{x + 10}V-224H{x + 22}V-240H{x + 46}V-198H{x - 46}Z"), Straw, 5);
            });
        // The towers' inner edges are at -56 and 56; the wall between them goes to -60 and 60 and
        // is drawn later, so it laps 4 units over each and leaves no gap.
        pen.Piece(() => Stones(pen, Shape.Box(-60, -178, 120, 178, 4), 40, 26));
        DrawDoor(pen, 0, 92, 136, Clay);
    }

    /// <summary>A rock tomb like a small cave, with its round stone rolled away.</summary>
    public static void OpenTomb(Pen pen) => Tomb(pen, open: true);

    /// <summary>Still empty and dark: its stone waits beside it.</summary>
    public static void NewTomb(Pen pen) => Tomb(pen, open: true, isLit: false);

    public static void ClosedTomb(Pen pen) => Tomb(pen, open: false);

    /// <summary>For a <see cref="RoundStone"/> that somebody rolls away.</summary>
    public static void TombWithoutStone(Pen pen) => Tomb(pen, open: false, hasStone: false);

    /// <summary>
    /// With open, the stone stands aside at x = 98; otherwise it is in the middle, before the
    /// opening. hasStone: false leaves it out and shows the dark opening even when open is false.
    /// isLit counts only together with open.
    /// </summary>
    static void Tomb(Pen pen, bool open, bool hasStone = true, bool isLit = true)
    {
        pen.Shadow(0, 0, 150);
        pen.Piece(() =>
        {
            SKPath hill = Shape.Round(40, -150, 0, -128, -110, -50, -164, 50, -158, 124, -100, 150, 0);
            pen.Fill(hill, rock, 9);
            pen.Mark(Shape.Blob(-106, -90, -76, -126, -44, -136, -60, -108), Light(rock), hill);
            // The opening goes down to 4, below the hill's foot at 0, and the hill path is passed
            // to hold it in.
            pen.Mark(Shape.Svg($"M-44 4V-56Q-44 -104 0 -104Q44 -104 44 -56V4Z"), open || !hasStone ? Mix(Cocoa, Plum, 0.4f) : Shade(rock), hill);
            if (open && isLit) pen.Mark(Shape.Svg($"M-24 4V-46Q-24 -84 0 -84Q24 -84 24 -46V4Z"), Mix(Sun, Milk, 0.4f), hill);
        });
        if (hasStone) pen.At(open ? 98 : 0, 0, 1, () => RoundStone(pen));
        // Only the flower at -122 is below -100 and gets Coral; the one at -96 gets Lilac.
        foreach (float x in new[] { -122f, -96f }) pen.At(x, 6, 0.5f, () => Flower(pen, x < -100 ? Coral : Lilac));
    }

    public static void Bridge(Pen pen)
    {
        // The outline follows the road and comes back under the arch. In the middle the road is at
        // -70 and the arch at -66, so only 4 units of stone are left: a higher arch needs a higher
        // road.
        pen.Piece(() => Stones(pen, Shape.Svg($"M-150 0V-30Q0 -110 150 -30V0H96C90 -50 40 -66 0 -66C-40 -66 -90 -50 -96 0Z"), 34, 24));
        pen.Fill(Shape.Tube(Shape.Arc(-150, -40, 0, -116, 150, -40), 13), Linen, 4);
    }

    public static void Column(Pen pen) => pen.Piece(() =>
    {
        SKPath shaft = Shape.Round(2, -20, -8, -17, -196, 17, -196, 20, -8);
        pen.Fill(shaft, Milk, 7);
        foreach (float x in new[] { -7f, 6f }) pen.Stroke(Shape.Curve(x, -190, x * 1.2f, -10), Mix(Milk, Sand, 0.8f), 4, shaft);
        // Foot and head come after the shaft and hide its ends at -8 and -196.
        pen.Fill(Shape.Box(-30, -14, 60, 14, 5), Sand, 4);
        pen.Fill(Shape.Box(-30, -212, 60, 18, 7), Sand, 4);
    });

    public static void Door(Pen pen) => DrawDoor(pen, 0, 84, 148, Clay);

    /// <summary>A door that is wide open: light falls out.</summary>
    public static void OpenDoor(Pen pen)
    {
        pen.Piece(() =>
        {
            pen.Fill(Shape.Svg($"M-50 0V-102Q-50 -156 0 -156Q50 -156 50 -102V0Z"), Linen, 5);
            pen.Mark(Shape.Svg($"M-40 0V-100Q-40 -145 0 -145Q40 -145 40 -100V0Z"), Mix(Sun, Milk, 0.45f));
        });
        // The leaf hangs at x = 42, and its free edge ends at 16, below the ground line, which
        // makes it seem to swing towards the viewer.
        pen.Piece(() => Planks(pen, Shape.Round(5, 42, 0, 42, -124, 92, -106, 92, 16), Clay, -76, -30));
        pen.Fill(Shape.Oval(82, -46, 5, 5), Sun, 1);
    }

    /// <summary>A gate in a fence.</summary>
    public static void Gate(Pen pen)
    {
        pen.Shadow(0, 0, 84);
        pen.Piece(() =>
        {
            foreach (float y in new[] { -72f, -34f }) pen.Fill(Shape.Box(-70, y, 140, 15, 5), Clay, 4);
            pen.Fill(Shape.Tube(Shape.Curve(-58, -26, 58, -66), 13), Clay, 4);
        });
        // Posts come last to cover the ends of the rails. OpenGate has the same posts and shadow,
        // so one can take the place of the other; keep them equal.
        foreach (float x in new[] { -82f, 64f }) pen.Fill(Shape.Box(x, -100, 20, 100, 7), Chestnut, 4);
    }

    /// <summary>A gate in a fence, swung out of the way: whoever belongs there walks in between its posts.</summary>
    public static void OpenGate(Pen pen)
    {
        pen.Shadow(0, 0, 84);
        pen.Piece(() =>
        {
            // Each rail starts behind the left post and sinks by about 17 units on its way out to
            // -142.
            foreach (float y in new[] { -72f, -34f }) pen.Fill(Shape.Round(4, -74, y, -74, y + 15, -142, y + 33, -142, y + 16), Clay, 4);
            pen.Fill(Shape.Tube(Shape.Curve(-136, -8, -80, -66), 12), Clay, 4);
        });
        foreach (float x in new[] { -82f, 64f }) pen.Fill(Shape.Box(x, -100, 20, 100, 7), Chestnut, 4);
    }

    /// <summary>A piece of fence; pieces fit side by side every 120 units.</summary>
    public static void Fence(Pen pen)
    {
        // Rails end exactly at -60 and 60, so they meet those of the next piece. The pales follow,
        // to stand before them.
        pen.Piece(() => { foreach (float y in new[] { -58f, -30f }) pen.Fill(Shape.Box(-60, y, 120, 13, 3), Clay, 3); });
        foreach (float x in new[] { -42f, 0f, 42f }) pen.Fill(Shape.Round(5, x - 10, 0, x - 10, -68, x, -80, x + 10, -68, x + 10, 0), Straw, 4);
    }

    static void DrawDoor(Pen pen, float x, float width, float height, SKColor colour)
    {
        float half = width / 2;
        pen.Piece(() =>
        {
            // The sides are straight up to half - height, then two curves meet at the top. For
            // Door, half is 42 and the curves start at -106 and meet at -148. The height must be
            // at least half the width, or the sides would start downwards.
            SKPath door = Shape.Svg($"M{x - half} 0V{half - height}Q{x - half} {-height} {x} {-height}Q{x + half} {-height} {x + half} {half - height}V0Z");
            pen.Fill(door, colour, 6);
            foreach (float at in new[] { -0.33f, 0.33f }) pen.Stroke(Shape.Curve(x + half * at, -height, x + half * at, 0), Shade(colour), 4, door);
        });
        pen.Mark(Shape.Oval(x + half * 0.62f, -height * 0.42f, 4.5f, 4.5f), Sun);
    }

    static void DrawWindow(Pen pen, float x, float y) => pen.Piece(() =>
    {
        // The pane reaches from y - 18 to y + 20, so its middle, where the crossbar goes, is y +
        // 1.
        pen.Fill(Shape.Box(x - 18, y - 18, 36, 38, 8), Mix(Night, Denim, 0.3f), 0);
        pen.Stroke(Shape.Svg($"M{x} {y - 18}V{y + 20}M{x - 18} {y + 1}H{x + 18}"), Clay, 5);
    });
}
