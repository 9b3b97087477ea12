using System.Collections.Concurrent;
using SkiaSharp;

namespace Kelmo.Games.ACuraDoCegoBartimeu2;

static class Pictures
{
    public static readonly SKColor Earth = Mix(Clay, Rose, 0.2f);

    static readonly Term spanish = new("", "", "es");

    /// <summary>Some letters have other dots there.</summary>
    public static bool IsSpanish => spanish.Now != "";

    static readonly ConcurrentDictionary<(char, Seen, bool), Picture> tablets = [];

    static readonly ConcurrentDictionary<(char, bool), Picture> lit = [];

    static readonly ConcurrentDictionary<(char, bool, bool), Picture> wanted = [];

    /// <summary>A letter whose dots are in the chart.</summary>
    public static readonly TextStyle Sought = new(38, Mix(Sun, Milk, 0.45f), Weight.Bold);

    public static readonly Picture
        /// <summary>Woven in stripes, with a fringe along its upper edge. Its foot is the screen's lower edge.</summary>
        Carpet = Pen.Draw(pen =>
        {
            const float Height = 432;
            for (int x = -640; x <= 640; x += 20) pen.Stroke(Shape.Arc(x, -Height, x + 3, -Height - 9, x - 2, -Height - 18), Linen, 5);
            SKPath mat = Shape.Box(-660, -Height, 1320, Height + 20, 0);
            SKColor[] stripes = [Brick, Apricot, Plum, Lake, Plum, Apricot, Brick];
            float top = -Height;
            foreach (var (i, colour) in stripes.Index())
            {
                float high = i == 3 ? 150 : i % 2 == 0 ? 56 : 36;
                pen.Mark(Shape.Box(-660, top, 1320, high + 1, 0), colour, mat);
                if (colour == Plum) for (int x = -640; x < 680; x += 80) pen.Mark(Shape.Round(4, x - 22, top + high / 2, x, top + 9, x + 22, top + high / 2, x, top + high - 9), Light(colour));
                top += high;
            }
        }, SKRect.Create(-650, -456, 1300, 470)),
        /// <summary>A tablet belongs here.</summary>
        Hollow = Pen.Draw(pen =>
        {
            SKPath place = Shape.Blob(-36, -50, 0, -55, 36, -50, 41, 0, 37, 48, 0, 53, -37, 48, -41, 0);
            pen.Mark(place, Clear(Mix(Night, Cocoa, 0.5f), 0.75f));
            pen.Stroke(place, Mix(Apricot, Milk, 0.4f), 5);
        }),
        Cloak = Ui.Centred(Pen.Draw(pen => Things.Cloak(pen, Clay))),
        /// <summary>He can see.</summary>
        Sees = Ui.Centred(Cast.BartimaeusSeeing.Portrait(), 210),
        /// <summary>Behind the question.</summary>
        Strip = Pen.Draw(pen => pen.Fill(Shape.Box(-425, -36, 850, 72, 36), Milk, 5)),
        /// <summary>What he sees first, beside the face: the sun on the town, and everybody who is glad with him.</summary>
        Morning = Pen.Draw(pen =>
        {
            Scenery.Jericho.Draw(pen.Canvas);
            pen.Glow(0, -60, 560, Clear(Mix(Sun, Milk, 0.5f), 0.95f));
            foreach (var (who, x, y, scale) in new[]
            {
                (Cast.Andrew, -350f, 196f, 1.15f), (Cast.James, 350f, 196f, 1.15f), (Cast.Peter, -560f, 240f, 1.5f), (Cast.John, 560f, 240f, 1.5f),
                (Cast.GirlWithFlower, -440f, 330f, 1.5f), (Cast.Kiro, 424f, 316f, 1.4f),
            }) pen.At(x, y, scale, () => who.Draw(pen, Pose.Cheer));
        }),
        /// <summary>Before its gate he sits.</summary>
        Town = Scenery.Jericho,
        Face = DrawFace(Look.Open), Blinking = DrawFace(Look.Blink),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(-40, -16, 1.25f, () => Things.LetterClay(pen, "A"), -8);
            pen.At(44, 20, 1.25f, () => Things.LetterClay(pen, "B"), 7);
        });

    /// <summary>A letter of the chart that shines.</summary>
    public static Picture Lit(char letter) => lit.GetOrAdd((letter, IsSpanish), key => Pen.Draw(pen => CCB2_BrailleController.DrawLetter(pen, letter, key.Item2, isLit: true)));

    /// <summary>A letter of the chart, for a page that explains.</summary>
    public static Picture InChart(char letter)
    {
        bool spanish = IsSpanish;
        return Pen.Draw(pen => CCB2_BrailleController.DrawLetter(pen, letter, spanish));
    }

    /// <summary>The dots that a place waits for.</summary>
    /// <param name="alone">Else they are smaller, with room for the letter below them.</param>
    public static Picture Wanted(char letter, bool alone) => wanted.GetOrAdd((letter, alone, IsSpanish), key =>
        Pen.Draw(pen => Braille.Draw(pen, letter, 0, alone ? 0 : -19, alone ? 32 : 23, Clear(Mix(Sun, Milk, 0.45f), 0.9f), key.Item3)));

    /// <summary>Before it is read one sees only its dots.</summary>
    public static Picture Tablet(char letter, Seen seen) => tablets.GetOrAdd((letter, seen, IsSpanish), key => Pen.Draw(pen =>
    {
        bool isSpanish = key.Item3;
        if (seen == Seen.Dark)
        {
            blank.Draw(pen.Canvas);
            Braille.Draw(pen, letter, 0, 0, 32, Milk, isSpanish);
        }
        else
        {
            pen.Glow(0, 0, 96, Clear(Mix(Sun, Apricot, 0.3f), 0.7f));
            Things.LetterClay(pen, $"{letter}", shown: seen == Seen.Read, isSpanish);
        }
    }));

    /// <summary>Everything but the opening between two lids.</summary>
    public static SKPath AroundEye(float open)
    {
        SKPath whole = Shape.Box(-700, -700, 1400, 1400, 0);
        float high = 760 * open;
        return open < 0.01f ? whole : whole.Minus(Shape.Svg($"M-1500 0Q0 {-high * 2} 1500 0Q0 {high * 2} -1500 0Z"));
    }

    /// <summary>He has hidden under it; a girl lifts its edge.</summary>
    public static Why UnderHisCloak() => new(Why.Time,
        new Prop(tent, at: (110, Why.Ground)),
        new Person(Cast.GirlWithFlower with { InRight = null }, at: (240, Why.Ground), scale: 0.95f, Gesture.Point, facesLeft: true));

    /// <summary>What is asked, for who can't read it.</summary>
    public static Picture Asked(int level) => asked[level - 1];

    static readonly Picture blank = Pen.Draw(pen => Things.LetterClay(pen, "", shown: false));

    static readonly Picture[] asked =
    [
        OnPaper(Cast.Bartimaeus.Portrait(), Sky),
        OnPaper(Ui.Silhouette(Cloak, Plum), Sun),
        OnPaper(Ui.Silhouette(Pen.Draw(Things.CityGate), Plum), Sun),
    ];

    /// <summary>A square picture with a question mark: nothing to press.</summary>
    static Picture OnPaper(Picture shown, SKColor ground) => Pen.Draw(pen =>
    {
        pen.Line = 4;
        pen.Fill(Shape.Box(-70, -70, 140, 140, 10), Milk, 0);
        pen.Mark(Shape.Box(-60, -60, 120, 120, 4), Mix(ground, Milk, 0.35f));
        pen.At(-8, 4, 1, () => Ui.Centred(shown, 96).Draw(pen.Canvas));
        new TextBlock("?", new TextStyle(58, Coral, Weight.Bold) { Edge = 7, EdgeColour = Milk }).Draw(pen.Canvas, 42, -30);
    });

    static readonly Picture tent = Pen.Draw(pen =>
    {
        pen.Shadow(0, 0, 100);
        pen.Piece(() =>
        {
            SKPath cloth = Shape.Svg($"M-104 0C-96 -80 -60 -160 0 -168C60 -160 96 -80 112 -10L60 0Z");
            pen.Fill(cloth, Clay, 10);
            foreach (int x in new[] { -74, -42 }) pen.Stroke(Shape.Curve(x, -10, x + 8, -70, x / 3, -140), Shade(Clay), 5, cloth);
            pen.Stroke(Shape.Curve(-104, -14, -40, -10, 20, -12, 112, -20), Sun, 7, cloth);
        });
        SKPath gap = Shape.Svg($"M-20 0C-22 -70 20 -104 44 -100C70 -90 78 -50 84 -4Z");
        pen.Mark(gap, Mix(Cocoa, Night, 0.4f));
        pen.Inside(gap, () => pen.At(34, -44, 0.8f, () => (Cast.Bartimaeus with { Mood = Mood.Sad }).DrawPortrait(pen, Look.Blink)));
        foreach (int x in new[] { 16, 52 }) pen.Fill(Shape.Oval(x, -4, 15, 10), Cast.Bartimaeus.Skin, 4);      // somebody sits under it
    });

    static Picture DrawFace(Look look) => Pen.Draw(pen => pen.At(0, 800, 5.6f, () => Cast.Jesus.Draw(pen, Pose.Welcome, look, shadow: false)), SKRect.Create(-660, -420, 1320, 900));
}
