using SkiaSharp;

namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>Fish with signs, the signs that ask for them, and the rock that is none.</summary>
static class Pictures
{
    static readonly SKColor skin = Mix(Lake, Denim, 0.35f), pale = Clear(Mix(Sky, Denim, 0.35f), 0.5f);

    static readonly IReadOnlyDictionary<SignedColour, Scales> scales = new Dictionary<SignedColour, Scales>
    {
        [SignedColour.Pink] = Scales.Dots, [SignedColour.Green] = Scales.Waves, [SignedColour.Red] = Scales.Plain, [SignedColour.Yellow] = Scales.Stripes,
    };

    public static readonly Picture
        ToLeft = Pen.Draw(pen => DrawWay(pen, toRight: false)),
        ToRight = Pen.Draw(pen => DrawWay(pen, toRight: true)),
        Big = Pen.Draw(pen => DrawSizes(pen, isBig: true)),
        Small = Pen.Draw(pen => DrawSizes(pen, isBig: false)),
        Bubble = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 0, 12, 12), Clear(Milk, 0.45f));
            pen.Mark(Shape.Oval(-4, -4, 4, 4), Milk);
        }),
        Rock = Pen.Draw(pen => DrawRock(pen, isAwake: false)),
        RockAwake = Pen.Draw(pen => DrawRock(pen, isAwake: true)),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(6, -6, 0.62f, () => Animals.GreatFish.Draw(pen));
            pen.At(-58, 66, 0.72f, () => Fish(SignedColour.Pink, hasSign: true).Draw(pen));
            pen.At(62, 72, 0.62f, () => Fish(SignedColour.Yellow, hasSign: true).Draw(pen), flip: true);
        });

    public static Living Fish(SignedColour colour, bool hasSign) => new SignedFish(new Fish(colour.Colour) { Scales = hasSign ? Scales.Plain : scales[colour] }, hasSign ? colour : null);

    /// <summary>A fish before an arrow that goes the same way.</summary>
    static void DrawWay(Pen pen, bool toRight) => pen.At(0, 0, 1, () =>
    {
        pen.At(-22, 0, 0.9f, () => Animals.OrangeFish.Draw(pen));
        pen.Fill(Shape.Round(6, 52, -13, 84, -13, 84, -34, 124, 0, 84, 34, 84, 13, 52, 13), Olive, 5);
    }, flip: !toRight);

    /// <summary>Both sizes side by side; the one that isn't meant is a shadow.</summary>
    static void DrawSizes(Pen pen, bool isBig)
    {
        void Draw(float x, float y, float size, bool isMeant) => pen.At(x, y, size, () =>
        {
            if (isMeant) Animals.OrangeFish.Draw(pen);
            else pen.Mark(Shape.Blob(-58, 0, -38, -25, 2, -38, 42, -27, 62, 2, 42, 28, 2, 36, -38, 24).Plus(Shape.Round(6, -44, 0, -88, -32, -80, 0, -88, 32)), pale);
        });
        Draw(-34, 0, 1.1f, isBig);
        Draw(82, 16, 0.52f, !isBig);
    }

    /// <summary>Overgrown, with its foot at 0. Only the eye gives it away.</summary>
    static void DrawRock(Pen pen, bool isAwake)
    {
        SKColor stone = Mix(Mix(Lake, Heather, 0.35f), Denim, 0.3f), moss = Mix(Olive, Lake, 0.4f);
        SKPath body = Shape.Svg($"M-470 20C-460 -60 -400 -90 -350 -150C-290 -230 -200 -250 -120 -300C-20 -360 120 -372 220 -330C330 -290 400 -210 440 -120C470 -60 480 -20 490 20Z");
        pen.Mark(body, Mix(stone, Night, 0.12f));
        pen.Mark(body.Move(-10, 14), stone, body);
        foreach (var (x, y, w, h) in new[] { (-260f, -110f, 60f, 26f), (-120f, -200f, 74f, 28f), (-60f, -70f, 80f, 30f), (300f, -60f, 70f, 24f), (60f, -300f, 66f, 18f) }) pen.Mark(Shape.Oval(x, y, w, h), Mix(stone, Night, 0.08f), body);
        foreach (var (x, y, size, flip) in new[] { (-330f, -150f, 1.1f, false), (-150f, -276f, 0.9f, true), (-40f, -326f, 1.2f, false), (380f, -196f, 1, true) }) pen.At(x, y, size, () => Growth.Seaweed(pen, moss), flip: flip);
        pen.At(-230, -226, 1, () => Growth.Reef(pen, Mix(Coral, Lake, 0.4f)));
        pen.Stroke(Shape.Curve(150, -60, 260, -40, 400, -84), Mix(stone, Night, 0.35f), 9, body);
        SKPath eye = Shape.Oval(230, -196, 84, isAwake ? 80 : 60);
        pen.Mark(Shape.Oval(230, -196, 98, 92), Mix(stone, Night, 0.1f), body);
        if (!isAwake)
        {
            pen.Stroke(Shape.Arc(150, -190, 230, -158, 310, -190), Mix(stone, Night, 0.4f), 9);
            return;
        }
        pen.Mark(eye, Mix(Milk, Sky, 0.25f));
        pen.Mark(Shape.Oval(214, -188, 42, 48), Mix(Night, Denim, 0.2f), eye);
        pen.Mark(Shape.Oval(198, -208, 13, 14), Milk);
    }

    /// <summary>The great fish from the front with its mouth wide open, 1200 wide. The middle of the tongue is at 0.</summary>
    public static void DrawMouth(Pen pen)
    {
        pen.Line = 7;
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Blob(side * 520, -60, side * 640, -150, side * 720, -90, side * 640, 40), Lake, 12);
        SKPath head = Shape.Blob(-560, 40, -520, -210, -330, -360, 0, -400, 330, -360, 520, -210, 560, 40, 400, 220, 0, 260, -400, 220);
        pen.Fill(head, skin, 22);
        SKPath mouth = Shape.Blob(-390, -40, -300, -190, 0, -240, 300, -190, 390, -40, 300, 110, 0, 150, -300, 110);
        pen.Fill(mouth, Mix(Pomegranate, Cocoa, 0.45f), 0);
        foreach (float size in new[] { 1, 0.72f, 0.45f }) pen.Mark(Shape.Oval(130, -60, 300 * size, 200 * size), Clear(Sun, 0.13f), mouth);
        pen.Inlay(Shape.Blob(-320, 70, -180, -6, 0, -20, 180, -6, 320, 70, 240, 200, -240, 200), Mix(Coral, Rose, 0.3f), mouth, 10);
        foreach (int side in new[] { -1, 1 })
        {
            pen.Fill(Shape.Oval(side * 400, -226, 62, 62), Milk, 6);
            pen.Mark(Shape.Oval(side * 400 - side * 16, -212, 32, 36), Cocoa);
            pen.Mark(Shape.Oval(side * 400 - side * 16 - 10, -226, 10, 10), Milk);
            pen.Mark(Shape.Oval(side * 470, -96, 34, 26), Clear(Coral, 0.6f));
        }
    }

    /// <summary>A fish with the sign of its colour on its side.</summary>
    sealed record SignedFish(Fish Fish, SignedColour? Colour) : Living
    {
        protected override void DrawBody(Pen pen, Moment at)
        {
            Fish.Draw(pen, at);
            if (Colour is not null) pen.Draw(Colour.Sign, -16, -9, 15, Colour.Ink);
        }
    }
}
