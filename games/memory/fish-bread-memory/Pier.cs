/*
 * Builds the pier from one still picture and a few moving props. Draw paints water, shadow,
 * planks, posts and net into Planks; View lays glints and ripples over it, and Bow gives the boat
 * as an object of its own. Draw and Glint share Plank and Gap, so that the light stays between the
 * planks when these change. The picture counts from its top left corner with y downward, the scene
 * from its middle with y upward, which is why Glint starts from 360.
 */
namespace Kelmo.Games.LoavesAndFishes;

/// <summary>A fishing pier from above, in the clear light of an early morning. The light dances on the water between its planks.</summary>
static class Pier
{
    public const float BoysSize = 1.5f;

    const float Plank = 64, Gap = 9, End = 1070;

    public static readonly Vector2 Boy = new(-540, -316);

    static readonly SKColor wood = Mix(Linen, Milk, 0.3f), water = Mix(Lake, Sky, 0.35f);

    public static readonly Picture Planks = Land.Wide(Draw);

    static readonly Picture
        glint = Pen.Draw(pen => pen.Mark(Shape.Box(-70, -3, 140, 6, 3), Milk)),
        ripple = Pen.Draw(pen => pen.Stroke(Shape.Curve(-44, 0, -22, -7, 0, 0, 22, 7, 44, 0), Clear(Milk, 0.75f), 6)),
        bow = Pen.Draw(pen =>
        {
            pen.Line = 7;
            SKPath hull = Shape.Svg($"M0 -330C86 -250 140 -120 148 40H-148C-140 -120 -86 -250 0 -330Z");
            pen.Piece(() =>
            {
                pen.Fill(hull, Coral, 14);
                pen.Inlay(Shape.Svg($"M0 -280C66 -212 112 -104 118 40H-118C-112 -104 -66 -212 0 -280Z"), Mix(Chestnut, Clay, 0.4f), hull, 12);
            });
            // Both boards stay centred and get narrower towards the bow: at -150 the box starts at
            // -103 and is 206 wide, at -40 it starts at -109.6 and is 219.2 wide.
            foreach (float y in new[] { -150f, -40 }) pen.Fill(Shape.Box(-112 - y * 0.06f, y, 224 + y * 0.12f, 40, 8), Straw, 6);
            for (int turn = 0; turn < 3; turn++) pen.Stroke(Shape.Oval(0, -196, 30 - turn * 9, 22 - turn * 7), Mix(Linen, Sand, 0.5f), 6);
        });

    /// <summary>
    /// Ten planks leave nine gaps, one for each glint.
    /// </summary>
    public static SceneObject View() => new("Pier") { new Prop(Planks), Enumerable.Range(0, 9).Select(Glint), Enumerable.Range(0, 5).Select(Ripple) };

    /// <summary>A boat lies at the pier, close in front.</summary>
    public static SceneObject Bow() => new("Bow", at: Place.BottomRight(74, 40), scale: 0.95f, order: 1) { new Sway(2.5f, 3.4f), new Prop(bow) { Angle = 8 } };

    /// <summary>Runs along between two planks, and is gone.</summary>
    static SceneObject Glint(int gap) => new Prop(glint, at: (0, 360 - (gap + 1) * (Plank + Gap) + Gap / 2), name: "Glint")
    {
        // The length varies from 5 to 8 with the gap, so that the glints don't run in step.
        new TweenPlayer("Dance", 5 + gap * 7 % 4, (it, t) =>
        {
            // X runs from -560 to 340 and then jumps back. The sine below is 0 at each quarter of
            // the way, and so also at the jump, which therefore isn't seen; in between the glint
            // flares up four times.
            it.X = -560 + 900 * ((t + gap * 0.37f) % 1);
            it.Alpha = 0.85f * MathF.Abs(MathF.Sin((t + gap * 0.37f) * MathF.Tau * 2));
        }, Ease.Linear) { PlaysWhenShown = true, Again = true },
    };

    /// <summary>
    /// X lies between 520 and 571, to the right of the pier's shadow, which ends at 454 in the
    /// scene. Alpha goes through one whole sine wave in a round, so the repeat has no seam.
    /// </summary>
    static SceneObject Ripple(int number) => new Prop(ripple, at: (520 + number * 47 % 90, 230 - number * 105), name: "Ripple")
    {
        new TweenPlayer("Rock", 4 + number % 3, (it, t) => it.Alpha = 0.5f + 0.5f * MathF.Sin((t + number * 0.2f) * MathF.Tau), Ease.Linear) { PlaysWhenShown = true, Again = true },
    };

    static void Draw(Land land)
    {
        Pen pen = land.Pen;
        pen.Gradient(Shape.Box(-10, -10, 1300, 740, 0), 0, 720, Mix(water, Milk, 0.35f), water);
        land.Ripples(20, 710, Clear(Milk, 0.5f), 40);
        // Painted before the planks, so it shows only in the gaps and past the plank ends, as far
        // as 24 beyond End.
        pen.Mark(Shape.Box(-10, -10, End + 34, 740, 0), Clear(Night, 0.22f));                         // the pier's shadow on the water
        for (int row = 0; row < 10; row++)
        {
            // The remainder is taken before the subtraction: the planks end 0 to 17 short of End,
            // the first three at 1070, 1055 and 1062.
            float y = row * (Plank + Gap), end = End - row * 37 % 22;
            SKColor tone = Mix(wood, row % 3 == 0 ? Milk : Sand, 0.12f + row * 5 % 4 * 0.05f);
            // This darker box is 6 taller than the light one painted over it; the strip left below
            // gives the plank its thickness.
            pen.Mark(Shape.Box(-20, y, end + 20, Plank, 7), Mix(tone, Heather, 0.42f));
            pen.Mark(Shape.Box(-20, y, end + 20, Plank - 6, 7), tone);
            for (int vein = 0; vein < 3; vein++)
            {
                float x = (row * 311 + vein * 423) % 1000;
                pen.Stroke(Shape.Curve(x, y + 18 + vein * 12, x + 50, y + 14 + vein * 12, x + 120, y + 19 + vein * 12), Clear(Heather, 0.28f), 4);
            }
            foreach (float x in new[] { 70f, 560, End - 46 }) pen.Mark(Shape.Oval(x, y + Plank / 2, 5, 5), Clear(Plum, 0.4f));
        }
        foreach (float y in new[] { 96f, 398 })
        {
            pen.Mark(Shape.Oval(End + 8, y + 12, 40, 34), Clear(Night, 0.25f));
            pen.Mark(Shape.Oval(End, y, 36, 34), Mix(Clay, Heather, 0.4f));
            pen.Mark(Shape.Oval(End - 2, y - 4, 27, 25), Mix(Sand, Linen, 0.4f));
            pen.Stroke(Shape.Oval(End - 2, y - 4, 15, 13), Clear(Clay, 0.5f), 4);
        }
        DrawNet(pen);
        land.Grain();
    }

    /// <summary>Spread out to dry, with its floats.</summary>
    static void DrawNet(Pen pen)
    {
        SKPath net = Shape.Blob(-30, 150, 60, 128, 150, 150, 232, 196, 214, 262, 150, 300, 96, 372, -30, 400);
        pen.Mark(net.Move(4, 8), Clear(Plum, 0.14f));
        SKColor cord = Mix(Cypress, Lake, 0.4f);
        // Thirty cords each way, 26 apart, go 320 down and 320 sideways, so they cross at right
        // angles. They begin and end outside the net and are cut to its outline, which is drawn
        // afterwards and covers the cut ends.
        for (int i = -12; i < 18; i++)
        {
            pen.Stroke(Shape.Svg($"M{i * 26 - 60} 100L{i * 26 + 260} 420"), Clear(cord, 0.75f), 4, net);
            pen.Stroke(Shape.Svg($"M{i * 26 + 60} 100L{i * 26 - 260} 420"), Clear(cord, 0.75f), 4, net);
        }
        pen.Stroke(net, cord, 7);
        // The floats have numbers of their own that follow the points of the net's outline: if
        // that changes, they have to be moved too.
        foreach (var (x, y) in new[] { (60f, 128f), (150, 150), (232, 198), (212, 262), (150, 300), (96, 370) })
        {
            pen.Mark(Shape.Oval(x + 3, y + 5, 15, 15), Clear(Plum, 0.3f));
            pen.Mark(Shape.Oval(x, y, 15, 15), Coral);
            pen.Mark(Shape.Oval(x - 4, y - 4, 5, 5), Mix(Coral, Milk, 0.6f));
        }
    }
}
