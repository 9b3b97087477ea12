/*
 * Makes the pictures once and holds them in static fields. Inside a drawing y grows downwards, so
 * what stands on the road has negative numbers above its foot at 0. Comes enlarges an obstacle by
 * 1.2, Front gives ox, donkey and camel the same legs, body and head, and Ahead makes the three
 * shadows. What is drawn later covers what was drawn before, so the calls have to go from back to
 * front.
 */
namespace Kelmo.Games.CuraDeNaama1;

/// <summary>What lies in the way, each with its foot at 0 and as wide as a lane; what lies flat on the road; and the icon.</summary>
static class Pictures
{
    public static readonly Picture
        Ox = Comes(pen =>
        {
            pen.Shadow(0, 0, 165);
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Box(side * 150 - 19, -150, 38, 156, 14), Mix(Chestnut, Cocoa, 0.3f), 5);
            pen.Piece(() =>
            {
                SKPath hay = Shape.Fluff(0, -275, 172, 118, 12);
                pen.Fill(hay, Mix(Straw, Sun, 0.4f), 9);
                foreach (var (x, y) in new[] { (-90f, -300f), (-20, -340), (70, -310), (110, -250), (-130, -240) })
                    pen.Stroke(Shape.Curve(x - 26, y, x, y + 14, x + 26, y - 6), Clay, 6, hay);
                // The board comes after the hay and hides its lower edge.
                pen.Fill(Shape.Box(-152, -205, 304, 62, 12), Clay, 7);
            });
            Front(pen, Animals.Ox, Brick, head: 215);
        }),
        Donkey = Comes(pen =>
        {
            pen.Shadow(0, 0, 150);
            // The body reaches 88 to each side, and the baskets at 112 are drawn over its flanks.
            Front(pen, Animals.Donkey, Mushroom, head: 230, up: 14);
            foreach (int side in new[] { -1, 1 }) pen.At(side * 112, -62, 0.95f, () => Things.FruitBasket(pen));
        }),
        Sheep = Comes(pen =>
        {
            pen.Shadow(0, 0, 160);
            // The two at the sides stand 46 and 50 higher, so farther away, and come first: the
            // middle one covers them.
            foreach (var (x, y, size) in new[] { (-84f, -46f, 140f), (88, -50, 140), (0, 0, 165) })
            {
                foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Box(x + side * 24 - 8, y - 36, 16, 40, 6), Chestnut, 4);
                pen.Fill(Shape.Fluff(x, y - 78, 72, 58, 10), Milk, 7);
                pen.At(x, y - 106, 1, () => Ui.Centred(Animals.Sheep.Head, size * 0.78f).Draw(pen.Canvas));
            }
        }),
        Camel = Comes(pen =>
        {
            pen.Shadow(0, 0, 150);
            pen.Fill(Shape.Fluff(0, -290, 84, 66, 9), Sand, 7);
            // They reach from 50 to 134 on each side; the body that Front draws next covers their
            // inner part, so that they seem to hang behind it.
            pen.Piece(() => { foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Box(side * 92 - 42, -240, 84, 96, 22), side < 0 ? Pomegranate : Lake, 7); });
            Front(pen, Animals.Camel, Sand, head: 190, up: 90);
        }),
        /// <summary>The sun is behind whoever comes, and so each throws its shadow ahead along its lane.</summary>
        LeftShadow = Ahead(-1), MiddleShadow = Ahead(0), RightShadow = Ahead(1),
        Pebble = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(3, 4, 32, 11), Clear(Plum, 0.3f));
            pen.Mark(Shape.Oval(0, 0, 30, 10), Mix(Mushroom, Linen, 0.3f));
            pen.Mark(Shape.Oval(-6, -3, 16, 4), Mix(Linen, Milk, 0.4f));
        }),
        Tuft = Pen.Draw(pen => pen.At(0, 0, 2.2f, () => Growth.Tuft(pen, Mix(Olive, Meadow, 0.4f)))),
        DryTuft = Pen.Draw(pen => pen.At(0, 0, 2.2f, () => Growth.Tuft(pen, Mix(Clay, Olive, 0.35f)))),
        /// <summary>The wind has blown them from the fruit trees.</summary>
        Petals = Pen.Draw(pen =>
        {
            foreach (var (x, y) in new[] { (-84f, 0f), (-40f, -16f), (-8f, 12f), (30f, -6f), (72f, 10f), (96f, -12f) })
            {
                pen.Mark(Shape.Oval(x + 2, y + 3, 14, 6), Clear(Plum, 0.2f));
                pen.Mark(Shape.Oval(x, y, 14, 6), Mix(Rose, Milk, 0.5f));
            }
        }),
        Dust = Pen.Draw(pen => pen.Mark(Shape.Fluff(0, 0, 34, 26, 7), Clear(Mix(Linen, Sand, 0.4f), 0.85f))),
        SmallDust = Pen.Draw(pen => pen.Mark(Shape.Fluff(0, 0, 20, 16, 6), Clear(Milk, 0.85f))),
        Milestone = Pen.Draw(pen =>
        {
            pen.Shadow(0, 0, 52);
            pen.Piece(() => pen.Fill(Shape.Box(-9, -60, 18, 62, 4), Clay, 5));
            // The board lies from 40 to 104 above the foot: the number that LastPicture.Dizzy puts
            // at height 70 has to stay on it.
            pen.Piece(() => pen.Fill(Shape.Round(8, -62, -104, 44, -104, 78, -72, 44, -40, -62, -40), Straw, 8));
        }),
        GameIcon = Pen.Draw(pen =>
        {
            SKPath frame = Shape.Box(-100, -100, 200, 200, 26);
            pen.Inside(frame, () =>
            {
                pen.At(0, 0, 0.36f, () => Lands.Avenue.Draw(pen.Canvas));
                // Static fields are set in the order of the text, so Ox has to stay above this
                // one.
                pen.At(-52, 8, 0.28f, () => Ox.Draw(pen.Canvas));
                pen.At(0, 92, 0.98f, () => Cast.Kiro.Draw(pen, Pose.Come(0.2f) with { Behind = true }));
            });
        }, SkiaSharp.SKRect.Create(-100, -100, 200, 200));

    /// <summary>As wide as a lane.</summary>
    static Picture Comes(Action<Pen> draw) => Pen.Draw(pen => pen.At(0, 0, 1.2f, () => draw(pen)));

    /// <summary>An animal that comes straight towards us.</summary>
    static void Front(Pen pen, Animal who, SKColor fur, float head, float up = 0)
    {
        // The feet end at 4 whatever up is: for 90 the box begins at -186 and is 190 high.
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Box(side * 44 - 17, -96 - up, 34, 100 + up, 13), Mix(fur, Shade(fur), 0.5f), 6);
        pen.Fill(Shape.Oval(0, -122 - up, 88, 74), fur, 9);
        // The head rises faster than the body, so a tall animal gets a neck: 50 lie between the
        // two centres when up is 0, 77 when it is 90.
        pen.At(0, -172 - up * 1.3f, 1, () => Ui.Centred(who.Head, head).Draw(pen.Canvas));
    }

    /// <param name="lane">-1 is the left one: what lies flat there runs aside as it comes nearer.</param>
    static Picture Ahead(int lane) => Pen.Draw(pen =>
    {
        const float Nearer = 0.95f, Half = 128;
        float aside = lane * Road.LaneWidth * Nearer, down = Road.Drop * Nearer;
        // At the feet it reaches 128 to each side and is darkest; at the near end it reaches 128 *
        // 1.95, about 250, around a middle moved aside with the lane.
        pen.Gradient(Shape.Round(30, -Half, -14, Half, -14, aside + Half * (1 + Nearer), down, aside - Half * (1 + Nearer), down), 0, down, Clear(Plum, 0.55f), Clear(Plum, 0.32f));
    });
}
