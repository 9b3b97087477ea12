/*
 * Draws the molehills, the wheat and weeds that grow from them, and the sowers in their disguise.
 * Most are fixed pictures in static fields, put together by the private draw methods, so that a
 * weed looks the same in the field and on the cards. The walking bush is a record instead, drawn
 * anew from a moment of its movement. In the pen's measure minus y is up, and plants and hills
 * stand with their feet near 0, so a scene can place them by the ground.
 */
namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>Molehills and what grows out of them, and the sowers in their disguise.</summary>
static class Pictures
{
    /// <summary>
    /// The loose leaf, the hat and the walking bush share one leaf colour, so that the sower's hat
    /// is seen to be his bush.
    /// </summary>
    static readonly SKColor earth = Mix(Chestnut, Clay, 0.75f), light = Mix(Sun, Milk, 0.25f), leaf = Mix(Olive, Cypress, 0.4f);

    /// <summary>
    /// Static fields are filled from top to bottom. The colours must therefore stand above the
    /// pictures, and Wheat and Weeds above SmallWheat, SmallWeeds and Wish, which take them as
    /// values; moved further down, they would be handed on still unset.
    /// </summary>
    public static readonly Picture
        Hole = Pen.Draw(pen => DrawHill(pen, isLit: false)),
        LitHole = Pen.Draw(pen => DrawHill(pen, isLit: true)),
        /// <summary>The earth out of which something has grown.</summary>
        Heap = Pen.Draw(DrawHeap),
        Wheat = Pen.Draw(pen =>
        {
            // From the outside in: sizes 1.02, 1.09 and 1.16 at 22, 11 and 0 from the middle, so
            // the largest stalk comes last and stands before the others.
            foreach (int i in new[] { -2, 2, -1, 1, 0 }) pen.At(i * 11, 0, 1.16f - 0.07f * Math.Abs(i), () => Things.Wheat(pen), i * 10);
        }),
        Weeds = Pen.Draw(pen =>
        {
            foreach (var (x, size, flip) in new[] { (-14f, 0.86f, true), (20f, 0.8f, false), (0f, 1.1f, false) }) pen.At(x, 0, size, () => DrawWeed(pen), flip ? -14 : 8, flip);
        }),
        SmallWheat = Ui.Centred(Wheat, 62), SmallWeeds = Ui.Centred(Weeds, 62),
        /// <summary>Why a level was lost.</summary>
        MoreWeeds = Pen.Draw(pen =>
        {
            pen.At(-70, 40, 0.62f, () => Things.Wheat(pen));
            foreach (int i in new[] { 0, 1, 2 }) pen.At(i * 44 - 20, 40, 0.8f, () => DrawWeed(pen));
        }),
        /// <summary>With Grumo in it.</summary>
        Hammock = Pen.Draw(pen =>
        {
            // Grumo comes before the cloth, which then covers part of him, so that he lies in the
            // hammock and not on it.
            pen.At(0, 16, 0.95f, () => (Animals.Grumo with { Mischief = Mischief.Sit }).Draw(pen));
            pen.Fill(Shape.Svg($"M-118 -52C-70 20 70 20 118 -52C76 -20 -76 -20 -118 -52Z"), Coral, 7);
            pen.At(28, -36, 0.4f, () => Things.Wheat(pen), 70);
        }),
        Crumb = Pen.Draw(pen => pen.Fill(Shape.Oval(0, 0, 9, 7), earth, 3)),
        Leaf = Pen.Draw(pen => pen.Fill(Shape.Svg($"M-14 0C-6 -12 8 -12 16 0C8 10 -6 10 -14 0Z"), leaf, 3)),
        /// <summary>Around wheat the field is bright.</summary>
        Sunny = Pen.Draw(pen => pen.At(0, 0, 1, () => pen.Mark(Shape.Oval(0, 4, 140, 46), Clear(Sun, 0.32f)))),
        Wish = Ui.Hazy(Wheat, light, 0.45f),
        GameIcon = Pen.Draw(pen =>
        {
            // Wheat, then heap, then bush: the earth covers the feet of the stalks, and the bush
            // stands in front of both.
            foreach (int i in new[] { -1, 1, 0 }) pen.At(i * 14 + 54, 68, 1.06f, () => Things.Wheat(pen), i * 12 + 4);
            pen.At(54, 78, 0.8f, () => DrawHeap(pen));
            pen.At(-34, 84, 0.98f, () => new WalkingBush(Animals.Grumo).Draw(pen));
        });

    /// <summary>On tiptoe with a sack of weeds. The bush has become a hat.</summary>
    public static Grumo Thief(Grumo grumo) => grumo with { Mischief = Mischief.Sneak, Holds = WeedSack, Wears = BushHat };

    static void WeedSack(Pen pen) => Things.Sack(pen, Plum);

    static void BushHat(Pen pen) => Things.Bush(pen, leaf);

    /// <summary>Crooked, with jagged leaves and hanging burrs: nobody takes it for wheat, not even at night.</summary>
    static void DrawWeed(Pen pen)
    {
        SKColor green = Mix(Mint, Heather, 0.35f);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Tube(Shape.Svg($"M0 0Q-14 -60 0 -112Q12 -156 48 -142"), 9), green, 2);
            pen.Fill(Shape.Tube(Shape.Svg($"M-4 -66Q-12 -112 -42 -108"), 8), green, 2);
            pen.Fill(Shape.Round(2, -2, -14, -22, -26, -24, -42, -40, -44, -46, -62, -28, -58, -18, -50, -6, -44), green, 4);
            pen.Fill(Shape.Round(2, 0, -30, 20, -38, 22, -54, 38, -56, 46, -76, 28, -72, 16, -64, 2, -58), green, 4);
        });
        // Each burr hangs just below the end of a stem: the stems end at (48, -142) and (-42,
        // -108), the burrs sit 16 and 14 lower. If a stem is bent otherwise, its burr must move
        // too.
        foreach (var (x, y) in new[] { (50f, -126f), (-44f, -94f) }) pen.Fill(Shape.Star(x, y, 21, 0.6f, 9), Mix(Heather, Plum, 0.35f), 4);
    }

    static void DrawHeap(Pen pen) => pen.Fill(Shape.Svg($"M-62 6C-52 -18 -28 -26 0 -26S52 -18 62 6Q0 18 -62 6Z"), earth, 7);

    /// <summary>Soft earth with a hole; lit, it glows from within.</summary>
    static void DrawHill(Pen pen, bool isLit)
    {
        SKColor soil = isLit ? Mix(earth, Apricot, 0.55f) : Mix(earth, Mushroom, 0.4f);
        // The widest and faintest oval comes first; the smaller ones lie over it, so the glow
        // grows stronger towards the middle. All three come before the hill, or they would veil
        // it.
        if (isLit)
            foreach (var (size, strength) in new[] { (1.3f, 0.14f), (1f, 0.2f), (0.76f, 0.25f) }) pen.Mark(Shape.Oval(0, -36, 120 * size, 76 * size), Clear(Sun, strength));
        pen.Shadow(0, 6, 92);
        pen.Piece(() => pen.Fill(Shape.Svg($"M-88 8C-78 -24 -50 -46 0 -46S78 -24 88 8Q0 26 -88 8Z"), soil, 9));
        foreach (var (x, y) in new[] { (-58f, -4f), (-22f, 8f), (30f, 6f), (62f, -6f) }) pen.Mark(Shape.Oval(x, y, 8, 5), Mix(soil, Linen, 0.25f));
        SKPath mouth = Shape.Oval(0, -30, 52, 17);
        pen.Fill(mouth, isLit ? light : Mix(Cocoa, Chestnut, 0.2f), 0);
        // The dark hill is done here. Up to this point both have the same outline, so the lit one
        // covers the dark one when it is shown in the same place.
        if (!isLit) return;
        pen.Mark(Shape.Oval(0, -27, 36, 10), Milk, mouth);
        // Five rays fan out of the mouth: 20 apart, from -40 to 40, each leaning 13 more than the
        // last, from -26 to 26.
        foreach (int i in new[] { -2, -1, 0, 1, 2 }) pen.At(i * 20, -38, 1, () => pen.Mark(Shape.Svg($"M-7 0L-13 -74Q0 -82 13 -74L7 0Z"), Clear(light, 0.4f)), i * 13);
    }

    /// <summary>A bush with feet, ears, and eyes that look out of it.</summary>
    public sealed record WalkingBush(Grumo Inside) : Living
    {
        protected override void DrawBody(Pen pen, Moment at)
        {
            pen.Shadow(0, 0, 80);
            foreach (int side in new[] { -1, 1 })
            {
                // The right foot runs half a beat behind the left, so that they take turns. The
                // knee is reckoned halfway between hip and foot and follows by itself.
                float later = side > 0 ? 0.5f : 0, x = side * 26 + at.Swing(10, later), y = -8 + at.Lift(12, later);
                pen.Fill(Shape.Limb(side * 24, -40, (side * 24 + x) / 2, -26, x, y - 4, 18, 16), Inside.Fur, 3);
                pen.Fill(Shape.Oval(x + 7, y, 22, 11), Inside.Fur, 4);
            }
            // Body and face move together, apart from the feet, and come after the legs so that
            // the leaves hide where these begin.
            pen.At(0, -28 + at.Lift(5), 0.92f, () =>
            {
                foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Blob(side * 26, -84, side * 34, -122, side * 62, -134, side * 62, -104, side * 50, -78), Inside.Fur, 5);
                pen.Piece(() =>
                {
                    pen.Fill(Shape.Fluff(0, -52, 84, 56, 11), leaf, 12);
                    foreach (var (x, y) in new[] { (-54f, -32f), (-26f, -16f), (20f, -14f), (56f, -36f), (-44f, -72f), (40f, -78f), (0f, -92f) })
                        pen.Mark(Shape.Oval(x, y, 11, 6), Mix(leaf, Mint, 0.4f));
                });
                pen.Mark(Shape.Oval(4, -56, 48, 22), Mix(Cocoa, Cypress, 0.35f));
                foreach (int side in new[] { -1, 1 })
                {
                    DrawEye(pen, at, 4 + side * 19, -54);
                    pen.Stroke(Shape.Svg($"M{4 + side * 5} -64L{4 + side * 38} -80"), Cocoa, 8);       // up to something
                }
            }, at.Swing(4));
        }

        static void DrawEye(Pen pen, Moment at, float x, float y)
        {
            // A closed eye is only a bent line; without the return the open eye would be drawn
            // over it.
            if (at.Blink)
            {
                pen.Stroke(Shape.Arc(x - 11, y, x, y + 6, x + 11, y), Milk, 4);
                return;
            }
            SKPath eye = Shape.Oval(x, y, 14, 14);
            pen.Mark(eye, Milk);
            pen.Mark(Shape.Oval(x + 4, y + 2, 6.5f, 8), Cocoa, eye);
        }
    }
}
