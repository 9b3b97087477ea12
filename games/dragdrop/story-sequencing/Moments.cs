/*
 * Makes the nine pictures of the story, all in one space of 560 by 574 where y grows downwards.
 * Each entry of All joins an hour with a drawing method. The method lays a background first, with
 * Room, Den or Sky, which take their light from the hour, and then sets people and things on it
 * with Put. What is drawn later covers what was drawn earlier, so the order of calls in a method
 * is the depth of its picture.
 */
namespace Kelmo.Games.DanielNaCova;

/// <summary>
/// The nine pictures of the story, in their order. In each of them the sky tells the hour, and a part shows one place from where
/// one always stands, so that only the story changes. Its people are as large as fits.
/// </summary>
static class Moments
{
    public const float Width = 560, Height = 574;

    /// <summary>How many belong to a part.</summary>
    public const int PerPart = 3;

    enum Hour { Morning, Noon, Evening, Night }

    /// <summary>Below it hangs the ring for the number.</summary>
    const float Feet = 506;

    /// <summary>
    /// Static fields are set in the order in which they are written, so this and the opening must
    /// stay before All, whose drawings use them.
    /// </summary>
    static readonly SKColor wood = Mix(Clay, Linen, 0.2f);

    /// <summary>Each part has one wide opening.</summary>
    static readonly SKPath opening = Shape.Svg($"M44 262V150Q44 24 280 24T516 150V262Z");

    /// <summary>
    /// The index carries the meaning: divided by PerPart it gives the part, and the rest gives the
    /// place within it. Index 4, DanielStillPrays, has 4 / 3 = 1, the second part, and 4 % 3 = 1,
    /// its second picture. So the pictures of a part must stay together, three to each.
    /// </summary>
    public static readonly Picture[] All =
    [
        Picture(Hour.Morning, Morning), Picture(Hour.Noon, Noon), Picture(Hour.Night, Night),
        Picture(Hour.Morning, TheLawIsSealed), Picture(Hour.Noon, DanielStillPrays), Picture(Hour.Evening, DanielIsLedAway),
        Picture(Hour.Evening, HungryLions), Picture(Hour.Night, TheAngel), Picture(Hour.Morning, TheKingIsGlad),
    ];

    static Picture Picture(Hour hour, Action<Land, Hour> draw) => Land.Sized(Width, Height, land => draw(land, hour));

    static void Morning(Land land, Hour hour)
    {
        Room(land, hour);
        Put(land, pen => Animals.Rooster.Draw(pen), 462, Feet, 1.9f, flip: true);
        Put(land, pen => Cast.Daniel.Draw(pen, Pose.Kneel), 200, Feet, 2.35f);
    }

    static void Noon(Land land, Hour hour)
    {
        Room(land, hour);
        Put(land, Held.BasketOfBread, 448, 392, 3.2f);
        Put(land, pen => Cast.Daniel.Draw(pen, Pose.Kneel), 200, Feet, 2.35f);
    }

    static void Night(Land land, Hour hour)
    {
        // Only the room and Daniel are drawn in the blue light. The glow and the lamp come after
        // it, so that they keep their own colours.
        land.InLight(Denim, 0.22f, () =>
        {
            Room(land, hour);
            Put(land, pen => (Cast.Daniel with { Mood = Mood.Asleep }).Draw(pen, Pose.Kneel), 200, Feet, 2.35f);
        });
        land.Glow(430, 420, 200, Sun, 0.8f);
        Put(land, Held.OilLamp, 418, 490, 3.2f);
    }

    /// <summary>The king presses his seal on the new law.</summary>
    static void TheLawIsSealed(Land land, Hour hour)
    {
        Room(land, hour, Mix(Lilac, Linen, 0.35f));
        Put(land, pen => Law(pen, isSealed: false), 418, 372, 2.5f);
        Put(land, pen => Cast.Darius.Draw(pen, Pose.Point), 150, Feet, 2.2f);
        Put(land, Stamp, 330, 388, 3.2f);
    }

    /// <summary>For all to see, with the law beside him.</summary>
    static void DanielStillPrays(Land land, Hour hour)
    {
        // The man is handed to Room as the view, because he has to be drawn after the sky, cut off
        // at the opening, and before the frame is painted over its edge.
        Room(land, hour, view: () => Put(land, pen => (Cast.JealousMan with { Mood = Mood.Angry }).Draw(pen, Pose.Point), 440, 400, 1.6f, flip: true));
        Put(land, pen => Law(pen, isSealed: true), 462, 448, 1.6f);
        Put(land, pen => Cast.Daniel.Draw(pen, Pose.Kneel), 200, Feet, 2.35f);
    }

    static void DanielIsLedAway(Land land, Hour hour)
    {
        Sky(land, Shape.Box(0, 0, Width, Height, 0), hour);
        land.Pen.Gradient(Shape.Svg($"M-10 290Q280 250 570 290V590H-10Z"), 270, Height, Mix(Sand, Coral, 0.3f), Mix(Sand, Clay, 0.4f));
        Put(land, pen => Cast.PrisonGuard.Draw(pen, Pose.Point), 92, 470, 1.75f);
        Put(land, pen => (Cast.Daniel with { Mood = Mood.Sad }).Draw(pen, Pose.Droop), 248, 480, 1.9f);
        Pit(land, 420, 480, 1.3f);
    }

    static void HungryLions(Land land, Hour hour)
    {
        Den(land, hour, () => { });
        foreach (float x in new[] { 190f, 370 }) land.Pen.Stroke(Shape.Curve(x, -10, x, 400), Straw, 12);      // he is let down standing on a board
        Put(land, pen => (Cast.Daniel with { Mood = Mood.Surprised }).Draw(pen, Pose.Welcome, shadow: false), 280, 396, 1.5f);
        // The board comes after Daniel, so that it covers his feet at 396. It reaches 24 beyond
        // each rope: from 166 to 394, with the ropes at 190 and 370.
        land.Pen.Fill(Shape.Box(166, 388, 228, 26, 8), wood, 6);
        Lions(land, Temper.Sly);
    }

    static void TheAngel(Land land, Hour hour)
    {
        Den(land, hour, () => { });
        land.Glow(280, 220, 330, Sun, 0.9f);
        Put(land, pen => Cast.Angel.Draw(pen, Pose.Welcome), 280, 424, 2);
        Lions(land, Temper.Asleep);
        Put(land, pen => Cast.Daniel.Draw(pen, Pose.Pray), 280, 494, 1.25f);
    }

    /// <summary>He looks down into the den: nobody has been eaten.</summary>
    static void TheKingIsGlad(Land land, Hour hour)
    {
        // As the den's view the king is cut off at the edge of the hole, so he seems to stand
        // outside and above.
        Den(land, hour, () => Put(land, pen => (Cast.Darius with { Mood = Mood.Laugh }).Draw(pen, Pose.Cheer), 400, 400, 1.55f));
        Put(land, pen => (Animals.Lion with { Does = Doing.Sleep }).Draw(pen), 352, Feet, 2);
        Put(land, pen => (Cast.Daniel with { Mood = Mood.Laugh }).Draw(pen, Pose.Cheer), 150, Feet, 2);
    }

    /// <summary>A room with its open window.</summary>
    static void Room(Land land, Hour hour, SKColor? wall = null, Action? view = null)
    {
        land.Wall(wall ?? Mix(Apricot, Linen, 0.62f));
        Sky(land, opening, hour);
        if (view is not null) land.Pen.Inside(opening, view);
        // The frame follows the sky and the view, so that it hides the edge where they are cut
        // off. The sill, from 256 to 282, then covers the frame's lower side at 262.
        land.Pen.Stroke(opening, wood, 18);
        land.Pen.Mark(Shape.Box(20, 256, 520, 26, 8), Mix(wood, Cocoa, 0.2f));
        land.Floor(454, wood);
    }

    /// <summary>Seen from its ground; the sky is above.</summary>
    static void Den(Land land, Hour hour, Action view)
    {
        SKColor rock = hour switch { Hour.Night => Mix(Denim, Lilac, 0.3f), Hour.Evening => Mix(Clay, Coral, 0.4f), _ => Mix(Sand, Linen, 0.2f) };
        land.Pen.Gradient(Shape.Box(0, 0, Width, Height, 0), 0, Height, Mix(rock, Milk, 0.12f), Shade(rock));
        foreach (var (x, y) in new[] { (30f, 330f), (430, 300), (230, 410), (20, 480), (450, 440) }) land.Pen.Mark(Shape.Box(x, y, 110, 46, 20), Clear(Milk, 0.16f));
        SKPath hole = Shape.Svg($"M30 -10C40 150 120 236 280 236S520 150 530 -10Z");
        Sky(land, hole, hour);
        land.Pen.Inside(hole, view);
        land.Pen.Stroke(hole, Mix(rock, Cocoa, 0.25f), 12);
    }

    /// <summary>
    /// Cut off at the given shape, so one sky serves for a window, a hole or the whole picture. The
    /// coloured box ends at 320: a taller shape needs something over the rest, as DanielIsLedAway
    /// has its ground.
    /// </summary>
    static void Sky(Land land, SKPath within, Hour hour) => land.Pen.Inside(within, () =>
    {
        Pen pen = land.Pen;
        SKColor[] colours = hour switch
        {
            Hour.Morning => [Mix(Pal.Sky, Lilac, 0.3f), Rose, Sun],
            Hour.Noon => [Mix(Lake, Pal.Sky, 0.55f), Pal.Sky, Mix(Pal.Sky, Milk, 0.6f)],
            Hour.Evening => [Mix(Plum, Coral, 0.4f), Coral, Apricot],
            _ => [Pal.Night, Mix(Pal.Night, Denim, 0.7f)],
        };
        pen.Gradient(Shape.Box(0, 0, Width, 320, 0), 0, 270, colours);
        if (hour == Hour.Night)
        {
            land.Moon(130, 120, 52);
            foreach (var (x, y, size) in new[] { (270f, 70f, 13f), (420f, 90f, 15f), (350f, 150f, 10f), (460f, 190f, 12f) }) pen.Mark(Shape.Star(x, y, size, 0.34f, 4, 0.06f), Milk);
        }
        else
        {
            (float x, float y, SKColor sun) = hour switch
            {
                Hour.Morning => (132f, 206f, Mix(Sun, Apricot, 0.35f)),
                Hour.Noon => (280f, 110f, Sun),
                _ => (420f, 206f, Mix(Sun, Coral, 0.45f)),
            };
            // Night was handled above, so the last case of the sun's position is the evening. The
            // pale disc has a radius of 92 and is drawn first, which leaves 30 of it showing
            // around the sun of 62.
            pen.Mark(Shape.Oval(x, y, 92, 92), Clear(Milk, 0.35f));
            pen.Mark(Shape.Oval(x, y, 62, 62), sun);
        }
        pen.Mark(Shape.Oval(280, 300, 360, 72), Mix(Meadow, hour == Hour.Noon ? Mint : Plum, hour == Hour.Night ? 0.6f : 0.2f));
    });

    /// <summary>Their heads, from close by. Hungry ones lick their lips.</summary>
    static void Lions(Land land, Temper temper)
    {
        foreach (var (beast, x) in new[] { (Animals.Lion, 104f), (Animals.Lioness, 456f) })
            Put(land, pen =>
            {
                (beast with { Temper = temper }).DrawHead(pen, blink: temper == Temper.Asleep);
                if (temper == Temper.Asleep) return;
                SKPath mouth = Shape.Svg($"M-14 19Q4 26 22 19Q22 40 4 40T-14 19Z");
                pen.Fill(mouth, Mix(Cocoa, Pomegranate, 0.3f), 3);
                pen.Inside(mouth, () => pen.Mark(Shape.Oval(4, 38, 12, 9), Rose));
            }, x, 440, 2.1f, flip: x > 280);
    }

    /// <summary>The den from above: two lions look out.</summary>
    static void Pit(Land land, float x, float y, float size) => Put(land, pen =>
    {
        pen.Mark(Shape.Oval(0, 0, 120, 42), Mix(Clay, Sand, 0.3f));
        SKPath hole = Shape.Oval(0, -4, 104, 32);
        pen.Mark(hole, Mix(Pal.Night, Cocoa, 0.6f));
        // The heads may stick out above y 0, but below it they show only inside the hole, whose
        // front edge therefore cuts them off as if they stood in it.
        pen.Inside(Shape.Box(-130, -160, 260, 160, 0).Plus(hole), () =>
        {
            pen.At(-46, -12, 0.9f, () => Animals.Lion.DrawHead(pen));
            pen.At(48, -6, 0.9f, () => Animals.Lioness.DrawHead(pen));
        });
    }, x, y, size);

    /// <summary>What it forbids is seen on it: to pray.</summary>
    static void Law(Pen pen, bool isSealed)
    {
        pen.Fill(Shape.Box(-52, -70, 104, 140, 6), Linen, 6);
        foreach (int end in new[] { -74, 74 }) pen.Fill(Shape.Box(-62, end - 10, 124, 20, 10), Straw, 4);
        pen.At(0, 24, 0.42f, () => Cast.Daniel.Draw(pen, Pose.Kneel, shadow: false));
        pen.Stroke(Shape.Oval(0, -10, 45, 45), Pomegranate, 9);
        // The bar runs through the ring's middle at (0, -10): its ends are 31 away in x and in y,
        // about 44 in all, just within the radius of 45.
        pen.Stroke(Shape.Curve(-31, 21, 31, -41), Pomegranate, 9);
        if (!isSealed) return;
        pen.Fill(Shape.Fluff(18, 50, 24, 24, 9), Pomegranate, 5);
        pen.Mark(Shape.Star(18, 50, 12), Rose);
    }

    static void Stamp(Pen pen)
    {
        pen.Fill(Shape.Box(-9, -44, 18, 40, 8), Clay, 4);
        pen.Fill(Shape.Box(-20, -10, 40, 18, 6), Pomegranate, 4);
    }

    /// <summary>
    /// Moves the pen to (x, y) and scales, and if asked mirrors, what the thing draws around its
    /// own origin. With Feet as y, a figure stands on that line.
    /// </summary>
    static void Put(Land land, Action<Pen> thing, float x, float y, float size, bool flip = false) => land.Pen.At(x, y, size, () => thing(land.Pen), flip: flip);
}
