/*
 * Draws the signs, marks, rock and great fish of the game in code. The fixed pictures are static
 * fields, made once and shared by the scenes, while Fish makes a new living fish at each call. The
 * rock and the great fish are drawn from the same outline, with eye and mouth in the same places,
 * so that one can be known in the other. Static fields get their values in the order of the text,
 * so the colours, the outline and the grey fish stand above the pictures that use them.
 */
using SkiaSharp;

namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>Fish with signs, the signs that ask for them, and the rock that is none.</summary>
static class Pictures
{
    static readonly SKColor skin = Mix(Lake, Denim, 0.35f), pale = Mix(Silver, Milk, 0.5f);

    /// <summary>
    /// Outline of both the great fish and the rock. Y grows downwards: the back reaches up to -346
    /// and the lowest points lie at 40. Whoever changes it must look at the eye, mouth, moss and
    /// cracks too, which have fixed places on it.
    /// </summary>
    static readonly SKPath body = Shape.Round(46, -480, 20, -440, -96, -330, -150, -276, -236, -130, -272, -60, -346, 120, -372, 260, -330, 372, -240, 430, -120, 486, 20);

    /// <summary>
    /// Without a sign, the scales tell the colours apart as well as the hue does. Each colour needs
    /// its entry, for the lookup in Fish throws on one that is missing.
    /// </summary>
    static readonly IReadOnlyDictionary<SignedColour, Scales> scales = new Dictionary<SignedColour, Scales>
    {
        [SignedColour.Pink] = Scales.Dots, [SignedColour.Green] = Scales.Waves, [SignedColour.Red] = Scales.Plain, [SignedColour.Yellow] = Scales.Stripes,
    };

    /// <summary>On all signs that don't mean a colour: grey, for whoever sees a coloured one looks for that colour.</summary>
    static readonly Fish anyFish = new(Mix(Heather, Silver, 0.3f)), notMeant = new(pale);

    public static readonly Picture
        ToLeft = Pen.Draw(pen => DrawWay(pen, toRight: false)),
        ToRight = Pen.Draw(pen => DrawWay(pen, toRight: true)),
        Big = Pen.Draw(pen => DrawSizes(pen, isBig: true)),
        Small = Pen.Draw(pen => DrawSizes(pen, isBig: false)),
        /// <summary>For the small boards with their counts.</summary>
        LeftMark = Pen.Draw(pen => pen.At(0, 0, 1, () => DrawArrow(pen), flip: true)), RightMark = Pen.Draw(DrawArrow),
        BigMark = Pen.Draw(pen => anyFish.Draw(pen)), SmallMark = Pen.Draw(pen => pen.At(0, 0, 0.62f, () => anyFish.Draw(pen)), new SKRect(-80, -50, 80, 50)),
        Bubble = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 0, 12, 12), Clear(Milk, 0.45f));
            pen.Mark(Shape.Oval(-4, -4, 4, 4), Milk);
        }),
        Rock = Pen.Draw(pen => DrawRock(pen, isAwake: false)),
        RockAwake = Pen.Draw(pen => DrawRock(pen, isAwake: true)),
        /// <summary>What is under the moss.</summary>
        GreatFish = Pen.Draw(DrawGreatFish),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(8, -58, 1.3f, () => Fish(SignedColour.Pink, hasSign: false).Draw(pen), flip: true);
            pen.At(-22, 62, 0.95f, () => Fish(SignedColour.Yellow, hasSign: false).Draw(pen));
            pen.At(44, -30, 1, () => PointingHand.Look(pressing: true).Draw(pen.Canvas));
        });

    /// <summary>
    /// A fish has either its sign on plain scales or the scales of its colour and no sign. The null
    /// passed on is what keeps SignedFish from drawing one.
    /// </summary>
    public static Living Fish(SignedColour colour, bool hasSign) => new SignedFish(new Fish(colour.Colour) { Scales = hasSign ? Scales.Plain : scales[colour] }, hasSign ? colour : null);

    /// <summary>Fish without a colour, and an arrow that goes the same way.</summary>
    static void DrawWay(Pen pen, bool toRight) => pen.At(0, 0, 1, () =>
    {
        // Drawn as going to the right, two fish and then the arrow; the flip at the end mirrors
        // all of it for the left, so both signs stay alike.
        foreach (var (x, y) in new[] { (-62f, -26f), (-28, 22) }) pen.At(x, y, 0.8f, () => anyFish.Draw(pen));
        pen.At(44, 0, 1.15f, () => DrawArrow(pen));
    }, flip: !toRight);

    /// <summary>No fish is blue: it can't mean a colour.</summary>
    static void DrawArrow(Pen pen) => pen.Fill(Shape.Round(7, 0, -18, 38, -18, 38, -46, 92, 0, 38, 46, 38, 18, 0, 18), Denim, 6);

    /// <summary>Both sizes side by side, and a tick on the one that is meant.</summary>
    static void DrawSizes(Pen pen, bool isBig)
    {
        // The size that is meant is drawn in the darker grey of anyFish, the other in the pale
        // notMeant. Places and sizes are the same on both signs; only the greys and the tick
        // change.
        pen.At(-34, 0, 1.15f, () => (isBig ? anyFish : notMeant).Draw(pen));
        foreach (float y in new[] { -22f, 28 }) pen.At(96, y, 0.52f, () => (isBig ? notMeant : anyFish).Draw(pen));
        pen.At(isBig ? 14 : 126, isBig ? -40 : -46, 1, () => Ui.Right.Draw(pen.Canvas));
    }

    static void DrawGreatFish(Pen pen)
    {
        pen.Fill(body, skin, 18);
        pen.Mark(Shape.Svg($"M-470 30C-300 -60 -60 -40 150 -66C280 -42 380 -60 486 -100V40H-470Z"), Mix(Milk, Sky, 0.25f), body);
        for (int i = 0; i < 9; i++)
        {
            // Nine scales in rows of five and four, 84 apart, with each odd one 20 higher. For i =
            // 3 this gives x = -38 and y = -160, for i = 6 it gives x = -206 and y = -224.
            float x = -290 + i % 5 * 84, y = -140 - i / 5 * 84 - i % 2 * 20;
            pen.Stroke(Shape.Curve(x, y, x + 28, y + 24, x + 56, y), Clear(Milk, 0.4f), 8, body);
        }
        pen.Stroke(Shape.Curve(170, -66, 290, -30, 430, -104), Cocoa, 11, body);
        pen.Mark(Shape.Oval(150, -110, 34, 20), Clear(Coral, 0.5f), body);
        // DrawRock has these three ovals with the same numbers, so the rock's open eye is the eye
        // of the fish. Change them together.
        pen.Fill(Shape.Oval(230, -200, 84, 80), Milk, 6);
        pen.Mark(Shape.Oval(214, -192, 42, 48), Cocoa);
        pen.Mark(Shape.Oval(198, -212, 13, 14), Milk);
        pen.Fill(Shape.Blob(-60, -60, 30, -90, 60, -30, -20, 20, -90, 10), Mix(skin, Night, 0.1f), 8);
    }

    /// <summary>Overgrown, with its foot at 0. Only the eye gives it away.</summary>
    static void DrawRock(Pen pen, bool isAwake)
    {
        // The other greys are mixed from stone, so a new stone colour carries its shadow and light
        // along.
        SKColor stone = Mix(Mix(Mushroom, Heather, 0.4f), Lake, 0.42f), dark = Mix(stone, Night, 0.22f), light = Mix(stone, Mint, 0.22f), moss = Mix(Olive, Lake, 0.35f);
        pen.Mark(body, dark);
        // The same outline, moved 12 to the left and 16 down and kept within the first, leaves a
        // dark rim along the top and the right.
        pen.Mark(body.Move(-12, 16), stone, body);
        pen.Mark(Shape.Round(20, -330, -150, -276, -236, -130, -272, -170, -180, -290, -110), light, body);
        pen.Mark(Shape.Round(20, -60, -346, 120, -372, 60, -300, -60, -270, -120, -290), light, body);
        foreach (var (x, y, turn) in new[] { (-210f, -90f, 20f), (-20f, -170f, -30f), (60f, -50f, 10f), (-370f, -50f, -16f) })
            pen.At(x, y, 1, () => pen.Stroke(Shape.Svg($"M-44 -16L-14 0L-20 20L18 34"), dark, 7), turn);
        foreach (var (x, y, size, flip) in new[] { (-330f, -140f, 1.1f, false), (-150f, -266f, 0.9f, true), (-50f, -336f, 1.2f, false), (384f, -220f, 0.8f, true) })
            pen.At(x, y, size, () => Growth.Seaweed(pen, moss), flip: flip);
        pen.At(-236, -226, 1, () => Growth.Reef(pen, Mix(Coral, Lake, 0.3f)));
        // Starts where the mouth of the great fish starts, at 170, -66.
        pen.Stroke(Shape.Curve(170, -66, 280, -42, 420, -92), dark, 10, body);
        // A socket 16 wider and 14 higher on each side than the eye, so that a ring of darker
        // stone stays around it when it is open.
        pen.Mark(Shape.Oval(230, -200, 100, 94), Mix(stone, Night, 0.1f));
        if (!isAwake)
        {
            pen.Stroke(Shape.Arc(146, -196, 230, -158, 314, -196), dark, 10);
            // Three lashes below the closed lid. For side = -1 the line goes from 182, -168 to
            // 170, -146, for side = 0 straight down from 230, -160 to 230, -138: the outer ones
            // begin 8 higher and spread by 12.
            foreach (int side in new[] { -1, 0, 1 }) pen.Stroke(Shape.Svg($"M{230 + side * 48} {Math.Abs(side) * -8 - 160}L{230 + side * 60} {Math.Abs(side) * -8 - 138}"), dark, 8);
            return;
        }
        SKPath eye = Shape.Oval(230, -200, 84, 80);
        pen.Mark(eye, Mix(Milk, Sky, 0.2f));
        pen.Mark(Shape.Oval(214, -192, 42, 48), Mix(Night, Denim, 0.2f), eye);
        pen.Mark(Shape.Oval(198, -212, 13, 14), Milk);
    }

    /// <summary>The great fish from the front with its mouth wide open, 1200 wide. The middle of the tongue is at 0.</summary>
    public static void DrawMouth(Pen pen)
    {
        pen.Line = 7;
        // The fins come before the head, which then covers their inner ends: they begin at 520 and
        // the head reaches to 560.
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Blob(side * 520, -60, side * 640, -150, side * 720, -90, side * 640, 40), Lake, 12);
        SKPath head = Shape.Blob(-560, 40, -520, -210, -330, -360, 0, -400, 330, -360, 520, -210, 560, 40, 400, 220, 0, 260, -400, 220);
        pen.Fill(head, skin, 22);
        SKPath mouth = Shape.Blob(-390, -40, -300, -190, 0, -240, 300, -190, 390, -40, 300, 110, 0, 150, -300, 110);
        pen.Fill(mouth, Mix(Pomegranate, Cocoa, 0.45f), 0);
        // Three clear ovals of 300, 216 and 135 lie on each other, so the light is strongest in
        // the middle. Their x of 130 is also that of the lamp in LastPicture.
        foreach (float size in new[] { 1, 0.72f, 0.45f }) pen.Mark(Shape.Oval(130, -60, 300 * size, 200 * size), Clear(Sun, 0.13f), mouth);
        pen.Inlay(Shape.Blob(-320, 70, -180, -6, 0, -20, 180, -6, 320, 70, 240, 200, -240, 200), Mix(Coral, Rose, 0.3f), mouth, 10);
        foreach (int side in new[] { -1, 1 })
        {
            pen.Fill(Shape.Oval(side * 400, -226, 62, 62), Milk, 6);
            // The pupils lie at 384 and -384, both 16 nearer to the middle than the eyes, while
            // the glints below are moved 10 to the left in both.
            pen.Mark(Shape.Oval(side * 400 - side * 16, -212, 32, 36), Cocoa);
            pen.Mark(Shape.Oval(side * 400 - side * 16 - 10, -226, 10, 10), Milk);
        }
    }

    /// <summary>A fish with the sign of its colour on its side.</summary>
    sealed record SignedFish(Fish Fish, SignedColour? Colour) : Living
    {
        protected override void DrawBody(Pen pen, Moment at)
        {
            Fish.Draw(pen, at);
            // Comes after the fish, so that the body doesn't cover the sign.
            if (Colour is not null) pen.Draw(Colour.Sign, -14, -13, 13, Colour.Ink);
        }
    }
}
